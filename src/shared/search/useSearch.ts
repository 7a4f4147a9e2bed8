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

const idOf = ({ id, productId }: { id?: unknown; productId?: unknown }) => String(id || productId || '')

/** Marketplaces shift while they are read: some goods of a page come again on the next one. */
export function withoutRepeats(goods: Product[], before: Product[] = []): Product[] {
  const known = new Set(before.map(idOf).filter(Boolean))
  return goods.filter(product => !known.has(idOf(product)))
}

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
  /** Only searches for words are recorded, and each once. */
  let isRecorded = true

  async function ask() {
    const [keywords, chosen] = await Promise.all([keyword.toSearch(), choices()])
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
    const items = page === 1 ? found.items : withoutRepeats(found.items, goods.chunks.at(-1))
    if (mine === asked) record(query, items)
    return { items, hasMore: found.hasMore }
  })

  function record({ keywords, siteId = '' }: ProductQuery, found: Product[]) {
    if (!isRecorded && keywords && found.length)
      saveSearch({ searchKeyword: keywords, siteId }, 'quiet').catch(() => {}) // the member has his goods
    isRecorded = true
  }

  /** For the words in the box. */
  function search() {
    keyword.text = keyword.text.trim()
    if (keyword.text === '&') keyword.text = ''
    isRecorded = false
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
