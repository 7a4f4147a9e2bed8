import { japaneseOf } from '@/shared/search/japaneseOf'
import { useKeyword } from '@/shared/search/useKeyword'
import { useSearch } from '@/shared/search/useSearch'

/** The goods of one site, and a search among them. */
export function useSiteSearch(siteId: string) {
  const keyword = useKeyword(japaneseOf)
  const choices = { pageSize: 40, showSignMoney: 1, siteId, recommend: false, status: 1 } as const
  return { keyword, ...useSearch(keyword, () => choices) }
}
