import { making } from './making'
import { get, post } from './wrapper'

/**
 * A phone number is sent without its calling code. That is the prefix: "+81". For an e-mail address the prefix is
 * empty.
 */
export interface Credentials {
  accountName: string
  accountNamePrefix: string
  password: string
}

/** What the account of another company says about its owner. Apple sends no `unionId`. */
export interface ThirdLogin {
  loginType: 'WECHAT' | 'APPLE'
  name: string
  photoUrl: string
  openId: string
  unionId?: string
  sex: number | string
}

/** What members fill in about themselves. Fields that they didn't fill in are missing. */
export interface ProfileUpdate {
  nickName?: string
  birthdate?: string
  avatar?: string
  /** 1 male, 2 female. */
  sex?: number
  mobile?: string
  mobileCode?: string
  mobilePrefix?: string
  email?: string
  emailCode?: string
  wechatName?: string
  wechatOpenId?: string
  interestTagIds: number[]
}

export interface Registration {
  password: string
  /** "1" by phone, "2" by e-mail. */
  registerType: '1' | '2'
  registerValue: string
  registerValuePrefix: string
  inviteCode: string
  areaId: number
  updateMemberProfileDTO: ProfileUpdate
}

export interface Registered {
  token: string
  /** Whether the member got coins for the profile. */
  receivedPoints: boolean
  pointAmount: number
}

/** Where to send a code that proves an e-mail address or a phone number. */
export interface CodeRequest {
  /** "1" by SMS, "2" by e-mail. */
  sendType: '1' | '2'
  sendTarget: string
  sendTargetPrefix: string
  /** The solved puzzle; an SMS needs one. */
  captchaKey?: string
}

/** A picture with a hole, and the piece that fits into it. Sizes are pixels of the big picture. */
export interface SlideCaptcha {
  captchaKey: string
  masterImageBase64: string
  thumbImageBase64: string
  displayX: number
  displayY: number
  masterWidth: number
  masterHeight: number
  thumbWidth: number
  thumbHeight: number
}

export interface SlideAnswer {
  type: '6'
  captchaKey: string
  captchaX1: number
  captchaY1: number
}

export interface PictureCaptcha {
  base64Img: string
  codeKey: string
}

/** Answers the login token. */
export const loginApi = get<string, Credentials>('/app/auth/login')
export const thirdLoginApi = post<string, ThirdLogin>('/app/auth/third/login')
export const registerApi = making('login', post<Registered, Registration>('/app/auth/register'))
export const sendCaptchaApi = making('inbox', post<unknown, CodeRequest>('/app/auth/sendCaptcha'))
export const sendCaptchaTestApi = post('/app/auth/sendCaptcha/test')
/** A phone number is joined to its prefix here. */
export const checkCaptchaCodeApi = post<unknown, { sendTarget: string; captchaCode: string }>(
  '/app/auth/checkCaptchaCode',
)
export const getSlideCaptchaApi = post<SlideCaptcha, { type: '6' }>('/app/auth/getGoImgCaptcha')
export const verifySlideCaptchaApi = post<unknown, SlideAnswer>('/app/auth/checkImgCaptcha')
export const getImgCaptchaNewApi = get<PictureCaptcha, { ticket: string }>('/app/auth/getImgCaptchaNew')
