import type { State } from '../state'

/** Goods that a member sends to the warehouse. Each becomes an order, and is treated like any other. */
export interface Forwarding {
  id: number
  owner: number
  payment: string
  carrier: string
  number: string
  /** The day on which it should come, as the member gave it. */
  expected: string | null
}

/** Yen for receiving a parcel. */
export const forwardingFee = { id: 1, feeAmount: 500 }

const mainland = 9

/** Who may send parcels: members who have bought something, and in mainland China have shown their identity card. */
export function conditionsOf(state: State, member: { id: number; areaId: number; idcardNo: string }) {
  const isPlaceOrder = state.payments.some(
    ({ owner, type, status }) => owner === member.id && type === 0 && status === 'paid',
  )
  return { isPlaceOrder, isRealName: member.areaId !== mainland || !!member.idcardNo }
}
