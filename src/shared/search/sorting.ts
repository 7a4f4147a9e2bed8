/** How results are sorted, as the server numbers it. */
export const sorting = { recommended: 1, dearest: 2, cheapest: 3, latest: 5 } as const

export type Sorting = (typeof sorting)[keyof typeof sorting]

export interface Order {
  sortBy: Sorting
  /** Where the arrow of the price points. It stays so while something else is chosen. */
  price: 'up' | 'down'
}

export const startOrder: Order = { sortBy: sorting.recommended, price: 'up' }

/** Each tap on the price turns its arrow; the first one brings the cheapest. */
export const turnPrice = ({ price }: Order): Order =>
  price === 'up' ? { sortBy: sorting.cheapest, price: 'down' } : { sortBy: sorting.dearest, price: 'up' }

/** One site sorts by nothing and knows no categories. */
export const isUnsorted = (siteId?: number) => siteId === 10
