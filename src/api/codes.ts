/**
 * The server's codes for the status of things, and the groups of codes that lists ask for. In requests and in the
 * address of a page, a group is sent as texts.
 */

type Code<Codes> = Codes[keyof Codes]

/** Of a product order, and of the package that contains it. */
export const OrderStatus = {
  /** Help-buy orders: staff look at them before they can be paid. */
  inReview: 5,
  unpaid: 8,
  paid: 10,
  /** Of a package: its goods are being bought, and it has no weight yet. */
  buying: 13,
  bought: 14,
  onItsWay: 15,
  arrived: 16,
  warehoused: 17,
  /** In a delivery that has been paid; it may still be in the warehouse. */
  sent: 18,
  cancelled: 1,
  paymentExpired: 2,
  /** Refused, or sold out. */
  unavailable: 4,
  refunded: 12,
} as const
export type OrderStatus = Code<typeof OrderStatus>

/** The tabs of the product orders. Refunded ones are asked for by `RefundStatus.refunded`. */
export const orderGroups = {
  unpaid: [8],
  paid: [10, 13, 14, 15, 16],
  warehoused: [17],
  closed: [1, 2, 4],
  refunded: [12],
} as const satisfies Record<string, OrderStatus[]>

/** "None" is not 0. */
export const RefundStatus = { none: 1, underWay: 2, partial: 3, refunded: 4, failed: 5 } as const
export type RefundStatus = Code<typeof RefundStatus>

/** How an order was made; `forwarded` goods were sent in by the member. */
export const OrderType = { normal: 0, helpBuy: 1, supplement: 2, bid: 3, forwarded: 4 } as const
export type OrderType = Code<typeof OrderType>

/** What a member asks of an order that is under way. */
export const UserOperation = { none: 0, urge: 1, refund: 2 } as const
export type UserOperation = Code<typeof UserOperation>

export const DeliveryStatus = {
  unpaid: 1,
  toBePacked: 3,
  packing: 4,
  toBeShipped: 5,
  shipped: 6,
  received: 7,
  cancelled: 2,
  paymentExpired: 9,
} as const
export type DeliveryStatus = Code<typeof DeliveryStatus>

/** The tabs of the deliveries. Those with a supplement due are `shipped` ones, asked for with `isReplenished`. */
export const deliveryGroups = {
  unpaid: [1],
  toBeShipped: [3, 4, 5],
  shipped: [6],
  completed: [7],
  closed: [2, 9],
} as const satisfies Record<string, DeliveryStatus[]>

/** Whether more has to be paid for a delivery. Missing before it has been weighed. */
export const ReviewPayStatus = { due: 0, settled: 1 } as const
export type ReviewPayStatus = Code<typeof ReviewPayStatus>

/** Of a member's post about a delivery; after `none` and `rejected` the member may post. */
export const PostStatus = { none: 0, inReview: 1, accepted: 2, rejected: 3 } as const
export type PostStatus = Code<typeof PostStatus>

export const ServiceFeeType = { photos: 1, split: 9, discard: 10 } as const
export type ServiceFeeType = Code<typeof ServiceFeeType>

/** What a service is ordered for: one order or single goods, goods that are being bought, a package. */
export const ServiceSourceKind = { order: 1, purchaseOrder: 2, package: 3 } as const
export type ServiceSourceKind = Code<typeof ServiceSourceKind>

/** Of a service order that is paid. */
export const ServiceOrderStatus = { open: 0, done: 1 } as const
export type ServiceOrderStatus = Code<typeof ServiceOrderStatus>

/** The lists of the service page. */
export const ServiceList = { available: 1, underWay: 2, all: 3 } as const
export type ServiceList = Code<typeof ServiceList>

export const BidStatus = {
  unpaid: 1,
  bidding: 2,
  won: 3,
  payingSeller: 5,
  ordered: 6,
  lost: 4,
  cancelled: 7,
} as const
export type BidStatus = Code<typeof BidStatus>

/** The tabs of the bids. */
export const bidGroups = {
  bidding: [1, 2],
  won: [3, 5, 6],
  lost: [4],
  cancelled: [7],
} as const satisfies Record<string, BidStatus[]>

export const AuctionStatus = { notBegun: 1, running: 2, over: 3 } as const
export type AuctionStatus = Code<typeof AuctionStatus>

export const SubscriptionStatus = { unpaid: 1, active: 2, ended: 3 } as const
export type SubscriptionStatus = Code<typeof SubscriptionStatus>

/** Of a message to a seller. */
export const SellerMessageStatus = { inReview: 1, rejected: 2, toBeSent: 3, sent: 4, failed: 5 } as const
export type SellerMessageStatus = Code<typeof SellerMessageStatus>

/** What is paid for. */
export const PayType = {
  /** Goods, or the forwarding of a parcel. */
  order: 0,
  delivery: 1,
  /** The member's own balance. */
  recharge: 2,
  /** The supplement of a delivery. */
  supplement: 3,
  service: 4,
  bid: 5,
  subscription: 6,
  sellerMessage: 7,
} as const
export type PayType = Code<typeof PayType>

/** Why the balance changed. */
export const WalletRecordType = {
  paidIn: 1,
  spent: 2,
  refunded: 3,
  given: 4,
  frozen: 5,
  released: 6,
} as const
export type WalletRecordType = Code<typeof WalletRecordType>
