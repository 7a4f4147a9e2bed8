/*
 * Fills a state with sample data by calling one helper for each area of the service. The helpers
 * share the state and write into it. The members come first, because the other helpers need the
 * first member's id or account as owner.
 */
import { addBids } from './bids/sample'
import { addCoupons } from './coupons/sample'
import { addDeliveries } from './deliveries/sample'
import { addForwardings } from './forwarding/sample'
import { addMembers } from './members/sample'
import { addMessages } from './messages/sample'
import { addOrders } from './orders/sample'
import { fillBalance } from './progress/sample'
import { addInvitations } from './rewards/invitations'
import { addSpins } from './rewards/wheel'
import { addServiceOrders } from './services/sample'
import { addSellerMessages } from './sellerMessages/sample'
import type { State } from './state'
import { addSubscriptions } from './subscriptions/sample'

/** The first member has something to see on every page, the second has nothing yet. */
export function addSamples(state: State) {
  const mei = addMembers(state)
  const { id } = mei.member
  addOrders(state, id)
  addServiceOrders(state, id)
  // Takes the whole account, where the others take the id.
  addDeliveries(state, mei)
  addCoupons(state, id)
  addBids(state, id)
  addForwardings(state, id)
  addSellerMessages(state, id)
  addSubscriptions(state, id)
  addMessages(state, id)
  addInvitations(state, id)
  addSpins(state, id)
  // The service test expects a balance of exactly 50,000 for this member.
  fillBalance(state, id, 50_000)
}
