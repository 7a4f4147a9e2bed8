import type { ProductQuery, SelfProductQuery } from '@/api/product'
import { saveSearch } from '@/api/search'
import { findGoods } from '@/shared/goods/findGoods'
import type { Product } from '@/shared/goods/productCards'
import { useGoods } from '@/shared/goods/useGoods'
import type { Keyword } from './useKeyword'

/** How many times a page repeats a search that has found nothing. */
const REPEATS = 5

/** The other values of a search, beside the words. */
export type Choices = Omit<ProductQuery, 'page' | 'keywords'>

/** A search for goods of a site, page by page. Only the results of the last search are shown. */
export function useSearch(
  keyword: Keyword,
  choices: () => Choices | Promise<Choices>,
  ofCatalogue?: (query: ProductQuery) => SelfProductQuery,
) {
  let repeats = 0
  /**
   * All pages of a result use the query of the first page, also when the member has typed or chosen something else.
   */
  let asked: Promise<Omit<ProductQuery, 'page'>>
  /** The words by which the goods on the screen were found. */
  let words = ''
  /** True for new words. They are translated and saved once, not again when only a filter changes. */
  let isNew = false

  async function ask() {
    const [keywords, chosen] = await Promise.all([keyword.toSearch(isNew), choices()])
    return { ...chosen, keywords }
  }

  const goods = useGoods(async page => {
    if (page === 1) asked = ask()
    const mine = asked
    const query = { ...(await mine), page }
    if (mine === asked) words = query.keywords ?? ''
    const find = () => findGoods(query, ofCatalogue?.(query))
    let found = await find()
    while (!found.items.length && repeats < REPEATS && mine === asked) {
      repeats++
      found = await find()
    }
    if (mine === asked) record(query, found.items)
    return found
  })

  function record({ keywords, siteId = '' }: ProductQuery, found: Product[]) {
    if (isNew && keywords && found.length)
      saveSearch({ searchKeyword: keywords, siteId }, 'quiet').catch(() => {}) // the member has the goods
    isNew = false
  }

  /** For the words in the box. */
  function search() {
    keyword.text = keyword.text.trim()
    if (keyword.text === '&') keyword.text = ''
    isNew = true
    return goods.restart()
  }

  return {
    goods,
    search,
    /** The same words, with another choice. */
    startOver: () => goods.restart(),
    /** Puts the words of the last search back into the box. */
    restoreWords: () => (keyword.text = words),
  }
}
