/** What WeChat says about the person who signs in. */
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
 * Sign-in with accounts of other companies, by way of the phone. Each answers nothing when the person cancels, or
 * when the phone doesn't have that company's app. A browser never has it.
 */
export const accounts = {
  wechat: async (): Promise<WechatUser | undefined> => undefined,
  apple: async (): Promise<AppleUser | undefined> => undefined,
}
