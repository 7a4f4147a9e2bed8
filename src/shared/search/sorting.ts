/** How results are sorted, as the server numbers it. */
export const sorting = { recommended: 1, dearest: 2, cheapest: 3, latest: 5 } as const

export type Sorting = (typeof sorting)[keyof typeof sorting]

export interface Order {
  sortBy: Sorting
  /** The direction of the arrow beside the price. It stays the same while another sorting is chosen. */
  price: 'up' | 'down'
}

export const startOrder: Order = { sortBy: sorting.recommended, price: 'up' }

/** Each tap on the price turns its arrow. The first one sorts by the lowest price. */
export const turnPrice = ({ price }: Order): Order =>
  price === 'up' ? { sortBy: sorting.cheapest, price: 'down' } : { sortBy: sorting.dearest, price: 'up' }

/** One site has no sorting and no categories. */
export const isUnsorted = (siteId?: number) => siteId === 10
