import { PayType } from '@/api/codes'
import { type Page, type PageAddress, pages } from '@/container/pages'
import { readRoute } from '@/container/route'
import { $store } from '@/store'

/** The pages that show what the member has paid for, or still has to pay. */
export const placeOf = {
  [PayType.order]: '/dedidi/pages/order/orderList?id=0',
  [PayType.delivery]: '/dedidi/pages/order/orderList2?id=0',
  [PayType.recharge]: '/dedidi/member/wallet/index',
  [PayType.supplement]: '/dedidi/pages/order/orderList2?id=0',
  [PayType.service]: '/dedidi/pages/order/orderList?id=0',
  [PayType.bid]: '/dedidi/pages/myBidding/myBidding?id=0',
  [PayType.subscription]: '/dedidi/pages/goods-subscribe/subscribe-setting',
  [PayType.sellerMessage]: '/dedidi/pages/leave-message/message-history',
} as const satisfies Record<PayType, PageAddress>

/** Where something shows that may have worked, or may still be on its way: these lists look again by themselves. */
const outcomes: Partial<Record<PayType, PageAddress>> = {
  [PayType.order]: `${placeOf[PayType.order]}&isAwaited=1`,
  [PayType.delivery]: `${placeOf[PayType.delivery]}&isAwaited=1`,
  // The delivery is older than most, so its own tab.
  [PayType.supplement]: '/dedidi/pages/order/orderList2?id=6&isAwaited=1',
  [PayType.service]: `${placeOf[PayType.service]}&isAwaited=1`,
  // What was bought at once is no running bid any more.
  [PayType.bid]: '/dedidi/pages/myBidding/myBidding?id=1,2,3,5,6&isAwaited=1',
  [PayType.subscription]: `${placeOf[PayType.subscription]}?isAwaited=1`,
}
export const outcomeOf = (payType: PayType) => outcomes[payType] ?? placeOf[payType]

/** Replaces only the page that pays. If the login has expired, another page may be open now. */
export const replace = (page: Page, ...target: Parameters<typeof pages.replace>) =>
  pages.top === page && pages.replace(...target)

/** Opens a list in place of the top page, and of the same list below, which wouldn't look for late entries. */
export function openInstead(list: PageAddress) {
  if (pages.all.at(-2)?.route.path === readRoute(list).path) pages.back()
  return pages.replace(list)
}

/** Opens the page that shows whether a payment has worked. */
export function showPlace(payType: PayType, page: Page) {
  if (pages.top !== page) return
  const isRunningBid = payType === PayType.bid && !$store.state.buyFirstOrderInfo?.isBoughtNow
  if (payType === PayType.subscription) openInstead(outcomeOf(payType))
  else if (isRunningBid) pages.replace(`${placeOf[payType]}&isAwaited=1`)
  else if (payType !== PayType.recharge || !pages.back()) pages.replace(outcomeOf(payType))
}
