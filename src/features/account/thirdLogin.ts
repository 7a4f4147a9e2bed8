/*
 * Turns what the app's WeChat or Apple sign-in hands over into the one shape that the sign-in
 * request takes, told apart by loginType. Without an account the undefined passes straight
 * through, so the caller can stop before sending anything.
 */
import type { ThirdLogin } from '@/api/auth'
import { accounts } from '@/container/accounts'

/** The fields for signing in with another company's account; undefined without such an account. */
export const thirdLogins = {
  async wechat(): Promise<ThirdLogin | undefined> {
    const user = await accounts.wechat()
    return (
      user && {
        loginType: 'WECHAT',
        name: user.nickName,
        photoUrl: user.avatarUrl,
        openId: user.openId,
        unionId: user.unionId,
        sex: user.gender,
      }
    )
  },

  async apple(): Promise<ThirdLogin | undefined> {
    const user = await accounts.apple()
    return (
      user && {
        loginType: 'APPLE',
        openId: user.openId,
        name: user.familyName + user.givenName,
        photoUrl: '',
        sex: '',
      }
    )
  },
}
