import type { State } from '../state'

/** Something that people at the service do after a while: buy, receive, ship. */
export interface Errand {
  due: number
  run: () => void
}

export function leaveToStaff(state: State, seconds: number, run: () => void) {
  state.errands.push({ due: Date.now() + seconds * 1000, run })
}

/** Does what is due by then. What follows from it waits for the next time. */
export function letStaffWork(state: State, until = Date.now()) {
  const due = state.errands.filter(errand => errand.due <= until)
  state.errands = state.errands.filter(errand => errand.due > until)
  for (const { run } of due) run()
}
