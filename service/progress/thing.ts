import type { Bid } from '../bids/rules'
import type { Delivery } from '../deliveries/rules'
import type { Post } from '../deliveries/posts'
import type { Order } from '../orders/rules'
import type { Package } from '../orders/packages'
import type { SellerMessage } from '../sellerMessages/rules'
import type { ServiceOrder } from '../services/rules'
import type { State } from '../state'
import type { Subscription } from '../subscriptions/rules'

/** What everything with a status has. Only `move` writes `status` and `log`. */
export interface Moving<Kind extends string, Status extends number> {
  kind: Kind
  sn: string
  /** The member's id. */
  owner: number
  status: Status
  /** When it came to each status, the newest last. */
  log: { status: Status; at: number }[]
  /** When something else happened to it, without a new status. */
  touchedAt?: number
  /** Sample things wait for the operator; staff don't move them unasked. */
  rests?: boolean
}

export type Thing = Order | Package | Delivery | Post | ServiceOrder | Bid | SellerMessage | Subscription

export const thingsOf = (state: State): Thing[] => [
  ...state.orders,
  ...state.packages,
  ...state.deliveries,
  ...state.posts,
  ...state.serviceOrders,
  ...state.bids,
  ...state.sellerMessages,
  ...state.subscriptions,
]

/** The fields of a new thing: what it is, and its status. */
export const begin = <Kind extends string, Status extends number>(
  kind: Kind,
  sn: string,
  owner: number,
  status: Status,
): Moving<Kind, Status> => ({ kind, sn, owner, status, log: [{ status, at: Date.now() }] })

/** The moment of the last change. */
export const since = ({ log, touchedAt = 0 }: Thing) => Math.max(log[log.length - 1].at, touchedAt)

export const begunAt = ({ log }: Thing) => log[0].at
