import { tell } from '../messages/rules'
import type { State } from '../state'
import { beijingTime } from '../time'
import { type LanguageCode } from '../../src/request/languages'
import { wordsIn } from '../texts'
import { newsOf } from './news'
import type { Thing } from './thing'

/** The only way to another status: keeps the moment, and tells the member what he wants to know. */
export function move<T extends Thing>(state: State, thing: T, status: T['status']) {
  thing.status = status
  thing.log.push({ status, at: Date.now() } as never)
  delete thing.rests
  const { words, isTold } = newsOf(thing, status)
  if (isTold) tell(state, thing, words)
}

/** What a detail page tells of a thing's way, the newest first. */
export const logOf = (thing: Thing, language: LanguageCode) =>
  [...thing.log].reverse().map(({ status, at }) => ({
    createTime: beijingTime(at),
    content: wordsIn(language, newsOf(thing, status).words),
  }))
