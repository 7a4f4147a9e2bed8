import { randomUUID } from 'node:crypto'
import type { MemberAddress } from '../../src/api/address'
import type { ProfileUpdate } from '../../src/api/auth'
import type { MemberRecord } from '../../src/api/member'
import type { LanguageCode } from '../../src/request/languages'
import { giveCoins } from './coins'
import { ownership, proveCode, spendProof, targetOf } from './codes'
import { Refusal } from '../frame'
import type { Followed, SeenProduct } from './favourites'
import type { SmallPayConfig } from '../../src/api/wallet'
import type { CartEntry } from '../cart/rules'
import type { State } from '../state'
import { wordsIn } from '../texts'

/** Fields of a member's record that are worked out from other facts. */
type WorkedOut =
  | 'interestTagVOList'
  | 'balance'
  | 'availableBalance'
  | 'cartNum'
  | 'messageUnreadNum'
  | 'isGeneratedOrder'
  | 'level'

export type MemberFacts = Omit<MemberRecord, WorkedOut>

export interface Account {
  member: MemberFacts
  password: string
  /** Six digits; empty until the member has set them. */
  paymentPassword: string
  /** Until when one payment may follow, since the payment password has just been typed. */
  provenUntil?: number
  /** Tokens of the logins that are still valid. */
  tokens: string[]
  /** The code with which friends join. */
  inviteCode: string
  /** The account of another service that signs in here: "LINE:" and its id. */
  guestOf: string
  /** Ids of the interest tags. */
  interests: number[]
  /** The coins for a whole profile have been paid out. */
  hasProfileReward: boolean
  /** Deleted accounts stay, so that their number or address can't register again. */
  isClosed: boolean
  cart: CartEntry[]
  addresses: MemberAddress[]
  /** Which payments need no password. */
  smallPay: SmallPayConfig
  favourites: SeenProduct[]
  followed: Followed[]
  history: SeenProduct[]
  /** Which of the notices to everybody the member has read or deleted, by their ids. */
  notices: Record<string, 'read' | 'deleted'>
}

export const profileReward = 100

const newMember: MemberFacts = {
  id: 0,
  nickName: '',
  avatar: '',
  birthdate: '',
  sex: 0,
  mobile: '',
  mobilePrefix: '',
  email: '',
  wechatName: '',
  wechatOpenId: '',
  areaId: 5,
  IsTest: 0,
  invitedByCode: '',
  idcardNo: '',
  idcardFront: '',
  idcardBack: '',
  customerUnReadNum: 0,
  balancePayEnabled: 0,
  systemType: '',
  deviceName: '',
  deviceAccess: '',
  registerAward: 0,
  registerReceiveId: 1,
  oldMemberId: 0,
  noticeEmailEnabled: 1,
  noticeSystemEnabled: 1,
  noticeLogisticsEnabled: 1,
  noticeOrderEnabled: 1,
}

/** Makes an account. The caller adds it to the others. */
export function newAccount(
  others: Account[],
  member: Partial<MemberFacts>,
  rest: Partial<Account> = {},
): Account {
  const id = 610482 + others.length * 7
  return {
    member: { ...newMember, ...member, id, oldMemberId: id },
    password: '',
    paymentPassword: '',
    tokens: [],
    inviteCode: `SV${id}`,
    guestOf: '',
    interests: [],
    hasProfileReward: false,
    isClosed: false,
    cart: [],
    addresses: [],
    smallPay: { enabled: false, singleLimit: 3000 },
    favourites: [],
    followed: [],
    history: [],
    notices: {},
    ...rest,
  }
}

/** With and without the 0 that is dialled at home it is the same number. */
const writingsOf = (mobile: string) => (mobile ? [mobile.replace(/^0/, ''), mobile.replace(/^0?/, '0')] : [])

const answersTo = ({ member }: Account, target: string) =>
  target === targetOf(member.email) ||
  writingsOf(member.mobile).some(mobile => target === targetOf(mobile, member.mobilePrefix))

/** What a member is called who hasn't chosen a name. */
export const nameOf = ({ nickName, id }: MemberFacts, language: LanguageCode) =>
  nickName || wordsIn(language, [`Member ${id}`, `会员${id}`, `会員${id}`])

/** The account with this address or number; a deleted one counts too. */
export const accountOf = (state: State, target: string) =>
  target ? state.accounts.find(account => answersTo(account, target)) : undefined

export function signIn(account: Account): string {
  const token = randomUUID()
  account.tokens.push(token)
  return token
}

export function refuseTaken(state: State, target: string, owner?: Account) {
  const holder = accountOf(state, target)
  if (holder && holder !== owner)
    throw new Refusal([
      'This number or address belongs to another account',
      '该手机号或邮箱已被注册',
      'この電話番号またはメールアドレスは既に登録されています',
    ])
}

export function refuseUnknownInvite(state: State, code: string) {
  if (!state.accounts.some(({ inviteCode }) => inviteCode === code))
    throw new Refusal([
      'Unknown invitation code. Please correct it or leave it out',
      '邀请码不存在，请修改或留空',
      '招待コードが見つかりません。修正するか、空欄にしてください',
    ])
}

/** The length is the one that the app asks for. */
export function refuseWeak(password: string) {
  if (password.length < 6 || password.length > 20)
    throw new Refusal([
      'A password has 6 to 20 characters',
      '密码长度需为6至20位',
      'パスワードは6〜20文字で設定してください',
    ])
}

/** Takes over what the member filled in; a new number or address needs the code that was sent there. */
export function fillProfile(state: State, account: Account, profile: ProfileUpdate) {
  const { member } = account
  const { mobile = member.mobile, mobilePrefix = member.mobilePrefix, email = member.email } = profile
  const changes = [
    { target: mobile && targetOf(mobile, mobilePrefix), code: profile.mobileCode },
    { target: targetOf(email), code: profile.emailCode },
  ].filter(({ target }) => target && !answersTo(account, target))
  for (const { target, code = '' } of changes) {
    refuseTaken(state, target, account)
    proveCode(state, target, ownership, code)
  }
  for (const { target } of changes) spendProof(state, target)

  const {
    nickName = member.nickName,
    avatar = member.avatar,
    birthdate = member.birthdate,
    sex = member.sex,
    wechatName = member.wechatName,
    wechatOpenId = member.wechatOpenId,
  } = profile
  Object.assign(member, {
    mobile,
    mobilePrefix,
    email,
    nickName,
    avatar,
    birthdate,
    sex,
    wechatName,
    wechatOpenId,
  })
  account.interests = profile.interestTagIds
}

/** Pays the coins for a whole profile, once. */
export function rewardProfile(state: State, account: Account): boolean {
  const { birthdate, sex, mobile, email } = account.member
  const isWhole = !!(birthdate && sex && mobile && email && account.interests.length)
  if (!isWhole || account.hasProfileReward) return false
  account.hasProfileReward = true
  giveCoins(state, account.member.id, profileReward, [
    'Profile completed',
    '完善个人资料',
    'プロフィール完成',
  ])
  return true
}
