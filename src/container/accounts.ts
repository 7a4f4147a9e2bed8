/** What WeChat tells of the person who signs in with it. */
export interface WechatUser {
  openId: string
  unionId: string
  nickName: string
  avatarUrl: string
  gender: number
}

export interface AppleUser {
  openId: string
  familyName: string
  givenName: string
}

/**
 * Accounts of other makers that the phone itself can sign in with. Each answers nothing when the person thinks
 * better of it, and on a phone without that maker's app. A browser is such a phone.
 */
export const accounts = {
  wechat: async (): Promise<WechatUser | undefined> => undefined,
  apple: async (): Promise<AppleUser | undefined> => undefined,
}
