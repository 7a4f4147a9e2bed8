import { type OlderCard, type ProductEntry, entryCard } from '../goods/cells'

/** How a block shows the products that its designer chose. */
export interface Layout {
  /** The number of columns. 'row' can be scrolled sideways; 'turning' shows three and changes by itself. */
  columns: 1 | 2 | 3 | 4 | 'row' | 'turning'
  /** The pictures are on the left. */
  isLine?: boolean
  /** Each has a background colour from the designer. */
  isColoured?: boolean
  /** Reports a tap before it follows the link, or follows it in the way that the designer chose. */
  tap?: 'reported' | 'chosen'
  /** An advertising line below the name. */
  hasMark?: boolean
  /** Has a button that opens the sheet for buying. */
  hasCart?: boolean
  /** Has the same icon, which opens the link of the picture. */
  hasCartLink?: boolean
  /** A text button instead of the cart icon. It buys, or opens the link of the picture. */
  word?: 'ibuy' | 'msqiang'
  /** Shows the usual price only, perhaps with the old one beside it. */
  prices?: 'usual' | 'usualAndOld'
  hasHeading?: boolean
}

export const layouts: Record<string, Layout> = {
  prolist5: { columns: 1, hasMark: true, word: 'ibuy', hasCart: true, prices: 'usual' },
  prolist6: { columns: 1, isLine: true, isColoured: true, prices: 'usual' },
  prolist7: { columns: 1, isLine: true, hasMark: true, isColoured: true, word: 'msqiang', prices: 'usual' },
  prolist8: { columns: 3, hasMark: true, tap: 'reported', hasCart: true },
  reclist1: { columns: 2, tap: 'chosen', prices: 'usual' },
  reclist2: { columns: 'row', tap: 'reported', hasCart: true },
  reclist31: { columns: 4, hasHeading: true, prices: 'usual' },
  reclist32: { columns: 4, hasHeading: true, prices: 'usual' },
  reclist4: { columns: 3, tap: 'reported' },
  reclist5: { columns: 3, hasCart: true, prices: 'usual' },
  reclist6: { columns: 'turning', hasCartLink: true, prices: 'usual' },
  reclist7: { columns: 1, isLine: true, hasMark: true, word: 'msqiang', prices: 'usual' },
  reclist8: { columns: 'row', hasCart: true, prices: 'usualAndOld' },
}

export function cardIn({ prices, hasMark }: Layout, entry: ProductEntry): OlderCard {
  const card = { ...entryCard(entry), mark: (hasMark && entry.mark) || '' }
  if (!prices) return card
  return {
    ...card,
    price: entry.priceshow ?? '',
    oldPrice: (prices === 'usualAndOld' && entry.oldpriceshow) || '',
  }
}

/** The designer can limit the number of products of a block. Without a number it shows all. */
export function shownIn<Entry>(type: string, entries: Entry[], most: unknown): Entry[] {
  return type === 'reclist8' && Number(most) > 0 ? entries.slice(0, Number(most)) : entries
}
