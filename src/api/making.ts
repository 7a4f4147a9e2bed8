import { i18n } from '@/common/i18n'
import { ownWords } from '@/common/ownWords'
import { UnknownOutcome } from '@/request/failures'
import { NetworkFailure } from '@/request/httpClient'

const words = ownWords({
  inbox: { en: 'your messages', zh_CN: '您的短信或邮箱', zh_TW: '您的簡訊或信箱', ja_JP: 'SMSまたはメール' },
})

/** The titles of the pages on which a member can see whether a call has worked. */
const places = {
  cart: () => i18n.iGouwudai,
  orders: () => i18n.v2.mine15,
  deliveries: () => i18n.v2.mine16,
  posts: () => i18n.share.history2,
  bids: () => i18n.v2.mine26,
  subscriptions: () => i18n.subscribe.subScribe33,
  sellerMessages: () => i18n.v2.leaveMessageHistory,
  wallet: () => i18n.ipurse,
  coins: () => i18n.gold.coinHistory,
  coupons: () => i18n.v2.coupon1,
  /** Of the wheel, and of the older one. */
  spins: () => i18n.turntable.lotteryTabR,
  draws: () => i18n.drawRecord,
  addresses: () => i18n.myAdd,
  favourites: () => i18n.v2.collect1,
  login: () => i18n.ilogin,
  profile: () => i18n.userInfo,
  settings: () => i18n.iset,
  messages: () => i18n.v2.message1,
  /** Outside the app: codes arrive by SMS or e-mail. */
  inbox: () => words.inbox,
}

/**
 * For every call that makes, removes, sends or spends something. When the answer gets lost, the call may have worked. So the
 * message says where to look before trying again.
 */
export const making =
  <Values extends unknown[], Result>(
    place: keyof typeof places,
    send: (...values: Values) => Promise<Result>,
  ) =>
  async (...values: Values): Promise<Result> => {
    try {
      return await send(...values)
    } catch (cause) {
      throw cause instanceof NetworkFailure && cause.wasSent
        ? new UnknownOutcome(places[place](), { cause })
        : cause
    }
  }
