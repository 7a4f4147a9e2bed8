/*
 * Serves the level centre of the signed-in member, in the language of their request.
 */
import type { Family } from '../frame'
import type { State } from '../state'
import { levelCentreOf } from './levels'

export const levelExperience = (state: State): Family => ({
  'GET /app/member-level-experience/center': (_, { account, language }) =>
    levelCentreOf(state, account.member.id, language),
})
