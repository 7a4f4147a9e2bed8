import { tell } from '../messages/rules'
import type { State } from '../state'
import { beijingTime } from '../time'
import { type LanguageCode } from '../../src/request/languages'
import { wordsIn } from '../texts'
import { newsOf } from './news'
import type { Thing } from './thing'

/** The only way to change a status: keeps the time, and writes the member's message where there is one. */
export function move<T extends Thing>(state: State, thing: T, status: T['status']) {
  thing.status = status
  thing.log.push({ status, at: Date.now() } as never)
  delete thing.rests
  const { words, isTold } = newsOf(thing, status)
  if (isTold) tell(state, thing, words)
}

/** The log on a detail page, the newest entry first. */
export const logOf = (thing: Thing, language: LanguageCode) =>
  [...thing.log].reverse().map(({ status, at }) => ({
    createTime: beijingTime(at),
    content: wordsIn(language, newsOf(thing, status).words),
  }))
