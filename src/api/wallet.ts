import type { ListPage, PageQuery } from './paged'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** What comes on top of a payment from `minValue` yen on. */
export interface RechargeTier {
  minValue: number
  fixed?: number
  /** Percent. */
  prortion?: number
}

/** The bonus for large top-ups. */
export interface RechargeCampaign {
  id?: number
  /** 1 a sum on top, 2 a share. */
  ruleType: number
  /** 1 yen, 2 coins. */
  type: number
  priceRule?: { rangeDetail?: RechargeTier[] }
}

/** The member's balance. Amounts are yen. */
export interface WalletInfo {
  /** Empty when there is none. */
  email: string
  /** 1: may be paid with. */
  balancePayEnabled: number
  availableBalance: number
  /** The balance in the member's currency. */
  availableBalanceArea: string
  freezeBalance: number
  allOrderAmount: number
  rechargeConfigResp?: RechargeCampaign | null
  /** JSON text of the list of `money`, `gifts` and `less`. */
  rechargeAmountOptionalList: string
}

export interface WalletRecord {
  typeByDict: string
  createTime: string
  /** With a minus when money went out. */
  rechargeAmount: string
  rechargeUnit: string
}

export interface WalletQuery extends PageQuery {
  /** 1 paid in, 2 spent, 3 refunded, 4 paid in by the service, 5 frozen, 6 unfrozen. */
  type: number
}

/** Payments up to the limit need no password. */
export interface SmallPayConfig {
  enabled: boolean
  /** Yen. */
  singleLimit: Id
}

/** A member without an address proves one here. */
export interface BalancePassword {
  password: string
  confirmPassword: string
  email?: string
  captchaCode?: string
  messageType?: string
}

export interface PasswordChange {
  oldPassword: string
  newPassword: string
  confirmPassword: string
  imageCaptcha: string
  imageCaptchaKey: string
}

/** A new password, proved by a code that was sent. */
export interface PasswordReset {
  newPassword: string
  confirmPassword: string
  sendTarget: string
  captchaCode: string
  messageType: string
}

export const walletInfoApi = get<WalletInfo>('/app/member/wallet/info')
export const rechargeOrConsumeOrOtherApi = get<ListPage<WalletRecord>, WalletQuery>(
  '/app/member/rechargeOrConsumeOrOther/record',
)
export const balancePayEnabledApi = post<unknown, BalancePassword>('/app/member/balancePay/enabled')
export const updatePaymentPasswordApi = making(
  'wallet',
  post<unknown, PasswordChange>('/app/member/updatePaymentPassword'),
)
export const forgetPaymentPasswordApi = making(
  'wallet',
  post<unknown, PasswordReset>('/app/member/forgetPaymentPassword'),
)
export const smallPayConfigApi = get<SmallPayConfig>('/app/member/smallPayConfig/get')
export const saveSmallPayConfigApi = post<unknown, SmallPayConfig>('/app/member/smallPayConfig/set')
