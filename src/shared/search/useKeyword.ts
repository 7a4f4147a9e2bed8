import { shallowReactive } from 'vue'

/** Answers a word in Japanese, or nothing for an unknown word. */
export type Translate = (word: string) => Promise<string | undefined>

/** The text in a search box. If the switch is on, it is translated before the search. */
export function useKeyword(translate: Translate, text = '') {
  const keyword = shallowReactive({ text, isTranslating: false })
  /** The text in the box before, and its translation. */
  let last = { typed: '', translation: '' }
  let untranslated = ''

  /**
   * What to search for. The box shows it, unless something else has been typed meanwhile. A word without a
   * translation is looked up again only by a new search.
   */
  async function toSearch(isNew = true): Promise<string> {
    const typed = keyword.text
    if (!keyword.isTranslating || !typed || typed === last.translation) return typed
    if (!isNew && typed === untranslated) return typed
    const translation = await translate(typed)
    untranslated = translation ? '' : typed
    if (!translation) return typed
    if (keyword.isTranslating && keyword.text === typed) {
      keyword.text = translation
      last = { typed, translation }
    }
    return translation
  }

  /**
   * When translation is switched off, the typed word comes back, unless there is a newer text. Answers whether there
   * is a word to search for again.
   */
  function switchTranslation(isOn = !keyword.isTranslating): boolean {
    keyword.isTranslating = isOn
    if (!isOn && keyword.text === last.translation) keyword.text = last.typed
    return keyword.text !== ''
  }

  return Object.assign(keyword, { toSearch, switchTranslation })
}

export type Keyword = ReturnType<typeof useKeyword>
