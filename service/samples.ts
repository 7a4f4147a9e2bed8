import { addMembers } from './members/sample'
import type { State } from './state'

/** Something to see on every page for the first member, and nothing for the second. */
export function addSamples(state: State) {
  addMembers(state)
}
