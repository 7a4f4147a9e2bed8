import type { ProductQuery, SelfProductQuery } from '@/api/product'
import { saveSearch } from '@/api/search'
import { findGoods } from '@/shared/goods/findGoods'
import type { Product } from '@/shared/goods/productCards'
import { useGoods } from '@/shared/goods/useGoods'
import type { Keyword } from './useKeyword'

/** So often, as long as its page lives, a search asks again when it got nothing. */
const REPEATS = 5

/** What is searched for beside the words. */
export type Choices = Omit<ProductQuery, 'page' | 'keywords'>

/** A search for goods of a site, page by page. Whatever was asked last is what shows. */
export function useSearch(
  keyword: Keyword,
  choices: () => Choices | Promise<Choices>,
  ofCatalogue?: (query: ProductQuery) => SelfProductQuery,
) {
  let repeats = 0
  /** Further pages ask for the same as the first, whatever is typed or chosen meanwhile. */
  let asked: Promise<Omit<ProductQuery, 'page'>>
  /** What the goods on the screen were found by. */
  let words = ''
  /** The words were just asked for: they are translated and recorded once, and not again with each other choice. */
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
    /** Forgets what was typed since the last search. */
    restoreWords: () => (keyword.text = words),
  }
}
