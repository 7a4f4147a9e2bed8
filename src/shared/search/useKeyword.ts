import { shallowReactive } from 'vue'

/** Answers a word in Japanese, or nothing when it doesn't know it. */
export type Translate = (word: string) => Promise<string | undefined>

/** What stands in a search box. While it is asked to, it is translated before it is searched for. */
export function useKeyword(translate: Translate, text = '') {
  const keyword = shallowReactive({ text, isTranslating: false })
  /** What the box held before, and what it got in its place. */
  let last = { typed: '', translation: '' }
  let untranslated = ''

  /**
   * What to search for. The box shows it, unless something else has been typed meanwhile. For a word without translation
   * only a new search asks again.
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
   * Without translation the typed word comes back, but never in place of a newer one. Answers whether there is a word,
   * to be searched for anew.
   */
  function switchTranslation(isOn = !keyword.isTranslating): boolean {
    keyword.isTranslating = isOn
    if (!isOn && keyword.text === last.translation) keyword.text = last.typed
    return keyword.text !== ''
  }

  return Object.assign(keyword, { toSearch, switchTranslation })
}

export type Keyword = ReturnType<typeof useKeyword>
