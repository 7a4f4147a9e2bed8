import type { Translation, TranslationRequest } from '../../src/api/system'
import type { Family } from '../frame'
import { commentWords } from '../goods/comments'
import { descriptionWords } from '../goods/descriptions'
import { inJapanese } from '../goods/vocabulary'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'

/** Translates what the sample sellers write, which is there in three languages. Other texts stay as they are. */
export function translation({ goods }: State): Family {
  const known: Words[] = [...goods.map(({ title }) => title), ...descriptionWords, ...commentWords].sort(
    ([, , one], [, , other]) => other.length - one.length,
  )
  return {
    'POST /app/system/translate'(
      { sourceText, targetLanguage }: TranslationRequest,
      { language },
    ): Translation {
      if (targetLanguage === 'ja') return { code: 200, message: inJapanese(sourceText) }
      // The request says "zh" for both scripts; the caller's language tells which one.
      const chinese = language === 'zh_TW' ? language : 'zh_CN'
      const target = targetLanguage === 'en' ? 'en' : chinese
      const message = known.reduce(
        (text, words) => text.replaceAll(words[2], () => wordsIn(target, words)),
        sourceText,
      )
      return { code: 200, message }
    },

    'POST /app/system/chatGptTranslate': ({ text = '' }: { text?: string }) => ({ jp: inJapanese(text) }),
  }
}
