import { PayType } from '@/api/codes'
import { type Page, type PageAddress, pages } from '@/container/pages'

/** Where the member finds what he has paid for, or still has to. */
export const placeOf: Readonly<Record<PayType, PageAddress>> = {
  [PayType.order]: '/dedidi/pages/order/orderList?id=0',
  [PayType.delivery]: '/dedidi/pages/order/orderList2?id=0',
  [PayType.recharge]: '/dedidi/member/wallet/index',
  [PayType.supplement]: '/dedidi/pages/order/orderList2?id=0',
  [PayType.service]: '/dedidi/pages/order/orderList?id=0',
  [PayType.bid]: '/dedidi/pages/myBidding/myBidding?id=0',
  [PayType.subscription]: '/dedidi/pages/goods-subscribe/subscribe-setting',
  [PayType.sellerMessage]: '/dedidi/pages/leave-message/message-history',
}

/** Only the page that pays gives way: an expired login may have put another in its place. */
export const replace = (page: Page, ...target: Parameters<typeof pages.replace>) =>
  pages.top === page && pages.replace(...target)

/** Leads from a page that pays to where the member sees what has come of it. */
export function showPlace(payType: PayType, page: Page) {
  if (payType !== PayType.recharge || !pages.back()) replace(page, placeOf[payType])
}
