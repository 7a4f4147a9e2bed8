/*
 * Translates by swapping known Japanese texts inside sourceText for the same text in the target
 * language. The list of them is gathered once, when translation is called.
 */
import type { Translation, TranslationRequest } from '../src/api/system'
import type { Family } from './frame'
import { commentWords } from './goods/comments'
import { descriptionWords } from './goods/descriptions'
import type { State } from './state'
import type { Words } from './texts'

/** Everything that the sample sellers write is known in three languages; other texts stay as they are. */
export function translation({ goods }: State): Family {
  // Longest first, so that a short text does not break up a longer one that contains it.
  const known: Words[] = [...goods.map(({ title }) => title), ...descriptionWords, ...commentWords].sort(
    ([, , one], [, , other]) => other.length - one.length,
  )
  return {
    'POST /app/system/translate'({ sourceText, targetLanguage }: TranslationRequest): Translation {
      const place = { en: 0, zh: 1, ja: 2 }[targetLanguage]
      // The replacement is a function so that a "$" in a text stays a plain character.
      const message = known.reduce((text, words) => text.replaceAll(words[2], () => words[place]), sourceText)
      return { code: 200, message }
    },
  }
}
