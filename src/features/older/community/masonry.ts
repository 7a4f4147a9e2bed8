import { shallowReactive, shallowRef, watch } from 'vue'
import { newest } from '@/common/waiting'

export interface MasonryItem {
  id: number | string
  Picture?: string
  Name?: string
}

/** Puts each card into the column that is the shortest at that moment. */
export function inShortest<Card extends { itemHeight: number }>(cards: Card[], count: number): Card[][] {
  const columns = Array.from({ length: count }, () => ({ height: 0, cards: [] as Card[] }))
  for (const card of cards) {
    const shortest = columns.reduce((least, column) => (column.height < least.height ? column : least))
    shortest.cards.push(card)
    shortest.height += card.itemHeight
  }
  return columns.map(({ cards }) => cards)
}

async function shapeOf(address = '') {
  const picture = new Image()
  picture.src = address
  await picture.decode()
  return picture.naturalHeight / picture.naturalWidth
}

/**
 * Spreads cards over columns: first by turns, and again by their heights when all pictures have been loaded. If one
 * can't be loaded, the first order stays.
 */
export function useMasonry<Item extends MasonryItem>(
  items: () => Item[],
  count: () => number,
  /** Answers the height of a card on the screen. */
  measure: (item: Item) => Promise<number>,
) {
  const columns = shallowRef<Item[][]>([])
  /** Height by width of the pictures. */
  const shapes = shallowReactive(new Map<Item['id'], number>())

  const balance = newest(
    async (list: Item[], columnCount: number) => {
      const cards: (Item & { itemHeight: number })[] = []
      await Promise.all(
        list.map(async item => {
          shapes.set(item.id, shapes.get(item.id) ?? (await shapeOf(item.Picture)))
          cards.push({ ...item, itemHeight: await measure(item) })
        }),
      )
      return inShortest(cards, columnCount)
    },
    balanced => (columns.value = balanced),
  )

  watch(
    [items, count],
    ([list, columnCount]) => {
      columns.value = Array.from({ length: columnCount }, (_, column) =>
        list.filter((_, place) => place % columnCount === column),
      )
      balance(list, columnCount).catch(() => {})
    },
    { immediate: true },
  )
  return { columns, shapes }
}
