import { addMembers } from './members/sample'
import { addMessages } from './messages/sample'
import { addOrders } from './orders/sample'
import { fillBalance } from './progress/sample'
import type { State } from './state'

/** Something to see on every page for the first member, and nothing for the second. */
export function addSamples(state: State) {
  const mei = addMembers(state)
  addOrders(state, mei)
  addMessages(state, mei)
  fillBalance(state, mei, 50_000)
}
