import { proxyRefs, shallowRef } from 'vue'
import { storage } from '@/container/storage'

/** The spelling is wrong, but it is on the phones of all members. */
const KEY = 'keywordHsitory'

export const searchedWords = (): string[] => {
  const words = storage.read<string[]>(KEY)
  return Array.isArray(words) ? words.map(String) : []
}

/** What the member has searched for, the latest first. It stays on the phone. */
export function useSearchHistory() {
  const words = shallowRef(searchedWords())
  function write(list: string[]) {
    words.value = list
    storage.write(KEY, list)
  }

  return proxyRefs({
    words,
    add: (word: string) => write([word, ...words.value.filter(other => other !== word)]),
    remove: (word: string) => write(words.value.filter(other => other !== word)),
    clear: () => write([]),
  })
}
