/*
 * Answers the turntable's requests from the wheel module: its state and a draw for the signed-in
 * member, and the winners for everyone.
 */
import type { Family } from '../frame'
import type { State } from '../state'
import { draw, wheelOf, winners } from './wheel'

export const marketing = (state: State): Family => ({
  'POST /app/marketing/turntable/getTurntableInfo': (_, { account }) => wheelOf(state, account.member.id),
  'POST /app/marketing/turntable/getTurntableCarousel': () => winners(state),
  'POST /app/marketing/turntable/prizeDraw': (_, { account }) => draw(state, account.member.id),
})
