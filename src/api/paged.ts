import { isKnown } from '@/common/reading'
import type { Batch } from '@/components/usePaging'

export interface PageQuery {
  /** From 1. */
  pageNum: number
  size: number
}

/** One page of a list. */
export interface ListPage<Row> {
  list: Row[]
  totalPage: number
}

/** One page of a list, as the order and favourites lists send it. */
export interface RecordPage<Row> {
  records: Row[]
  current: number
  pages: number
  total: number
}

/** One page of a list, as the lists of services, messages and forwarded parcels send it. */
export interface ContentPage<Row> {
  content: Row[]
  pageNum: number
  totalPages: number
  total: number
}

type AnyPage<Row> = Partial<ListPage<Row> & RecordPage<Row> & ContentPage<Row>>

/**
 * Reads a page of a list in any of the three shapes. If the server sends no number of pages, its total says whether
 * more follow. Without both, more may follow a full page.
 */
export function batchOf<Row>(
  reply: AnyPage<Row> | null | undefined,
  page: number,
  /** How many were asked for. */
  size: number,
): Batch<Row> {
  const items = reply?.list ?? reply?.records ?? reply?.content ?? []
  const last = reply?.totalPage ?? reply?.pages ?? reply?.totalPages
  if (isKnown(last)) return { items, hasMore: page < Number(last) }
  const total = reply?.total
  return { items, hasMore: isKnown(total) ? page * size < Number(total) : items.length >= size }
}
