import { newId } from '../numbers'
import type { State } from '../state'
import { days } from '../time'

/** Coupons of each kind: one that never expires, one that is used, one that has expired. */
export function addCoupons(state: State, owner: number) {
  const add = (definition: number, from?: number, until?: number, payment?: string) =>
    state.coupons.push({
      id: newId(state),
      owner,
      definition,
      from: from === undefined ? undefined : Date.now() + from * days,
      until: until === undefined ? undefined : Date.now() + until * days,
      isRead: definition > 2,
      payment,
    })
  add(1, -3, 27)
  add(2, -10, 20)
  add(3)
  add(4, -1, 13)
  add(5, -5, 25)
  add(6, -5, 25)
  add(7, -5, 25)
  add(1, -40, -10)
  add(3, -60, 30, state.payments.find(({ status, type }) => status === 'paid' && type === 0)?.sn)
}
