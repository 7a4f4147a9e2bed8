import { DeliveryStatus, ReviewPayStatus } from '../../src/api/codes'
import type { MemberAddress } from '../../src/api/address'
import type { DeclarationItem } from '../../src/api/delivery'
import { couponsFor } from '../coupons/rules'
import { shippingCuts } from '../coupons/shipping'
import { Refusal } from '../frame'
import { tell } from '../messages/rules'
import { sum } from '../numbers'
import { closePayment, isPaid, paymentOf } from '../payments/rules'
import { move } from '../progress/move'
import type { Moving } from '../progress/thing'
import type { State } from '../state'
import type { Words } from '../texts'

/** Packages that a member has sent home together. Its number is also that of its payment. */
export interface Delivery extends Moving<'delivery', DeliveryStatus> {
  id: number
  packages: string[]
  /** As it was when the delivery was ordered. */
  address: MemberAddress
  lineId: number
  isSelfDeclared: boolean
  declaration: DeclarationItem[]
  /** Kilograms that are charged for. */
  weight: number
  /** Yen. */
  fees: { shipping: number; handling: number; storage: number; additional: number }
  /** Yen for services, each with the packages it is for. */
  services: { serviceFeeId: number; yen: number; packages: string[] }[]
  /** What the warehouse found when it weighed the parcel again. */
  review?: {
    weight: number
    sizeWeight: number
    length: number
    width: number
    height: number
    shippingFee: number
    /** Yen that went back. */
    returned: number
    /** The supplement, which is paid under a number of its own. */
    supplement?: { sn: string; yen: number }
  }
  carrier?: {
    company: Words
    number: string
    /** When it came to each place on its way. */
    seen: number[]
  }
  adminRemark: string
  isHidden: boolean
}

/** What a delivery costs, less the coupons that the member has chosen for it last, and the coins. */
export const priceOfDelivery = (state: State, delivery: Delivery) =>
  fullPriceOf(delivery) -
  sum(shippingCuts(couponsFor(state, delivery.sn), delivery).map(({ yen }) => yen)) -
  (paymentOf(state, delivery.sn).coins ?? 0)

export const fullPriceOf = ({ fees, services }: Pick<Delivery, 'fees' | 'services'>) =>
  sum(Object.values(fees)) + sum(services.map(({ yen }) => yen))

/** Null until the parcel has been weighed again. */
export function reviewPayStatusOf(state: State, { review }: Delivery): ReviewPayStatus | null {
  if (!review) return null
  const { supplement } = review
  return supplement && !isPaid(state, supplement.sn) ? ReviewPayStatus.due : ReviewPayStatus.settled
}

export const deliveryWith = (state: State, packSn: string, status: DeliveryStatus) =>
  state.deliveries.find(delivery => delivery.status === status && delivery.packages.includes(packSn))

const packageGone: Words = [
  'Your unpaid parcel was cancelled: one of its packages is being split or discarded. Please merge the others again',
  '未付款的合单已取消：其中的包裹正在分箱或丢弃。请将其余包裹重新合单',
  '未払いの同梱をキャンセルしました。荷物の一つが分割または廃棄されます。残りの荷物をもう一度同梱してください',
]

/** Cancels the delivery that would take this package along, and says so. */
export function closeUnpaid(state: State, packSn: string) {
  const unpaid = deliveryWith(state, packSn, DeliveryStatus.unpaid)
  if (!unpaid) return
  cancelDelivery(state, unpaid)
  tell(state, unpaid, packageGone)
}

export function cancelDelivery(state: State, delivery: Delivery) {
  closePayment(state, paymentOf(state, delivery.sn))
  move(state, delivery, DeliveryStatus.cancelled)
}

export const tooLate = new Refusal([
  'This is no longer possible',
  '当前状态无法操作',
  '現在の状態では操作できません',
])

/** The member confirms that these parcels have arrived. */
export function receive(state: State, deliveries: Delivery[]) {
  if (deliveries.some(({ status }) => status !== DeliveryStatus.shipped)) throw tooLate
  if (deliveries.some(delivery => reviewPayStatusOf(state, delivery) === ReviewPayStatus.due))
    throw new Refusal([
      'Please make the additional payment first',
      '请先完成补款',
      '先に追加のお支払いをお済ませください',
    ])
  for (const delivery of deliveries) move(state, delivery, DeliveryStatus.received)
}

const closed: DeliveryStatus[] = [DeliveryStatus.cancelled, DeliveryStatus.paymentExpired]

/** Takes a cancelled delivery off the member's list. */
export function hideDelivery(delivery: Delivery) {
  if (!closed.includes(delivery.status)) throw tooLate
  delivery.isHidden = true
}
