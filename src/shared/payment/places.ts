import { PayType } from '@/api/codes'

/** Where the member finds what he has paid for, or still has to. */
export const placeOf: Readonly<Record<PayType, string>> = {
  [PayType.order]: '/dedidi/pages/order/orderList?id=0',
  [PayType.delivery]: '/dedidi/pages/order/orderList2?id=0',
  [PayType.recharge]: '/dedidi/member/wallet/index',
  [PayType.supplement]: '/dedidi/pages/order/orderList2?id=0',
  [PayType.service]: '/dedidi/pages/order/orderList?id=0',
  [PayType.bid]: '/dedidi/pages/myBidding/myBidding?id=0',
  [PayType.subscription]: '/dedidi/pages/goods-subscribe/subscribe-setting',
  [PayType.sellerMessage]: '/dedidi/pages/leave-message/message-history',
}
