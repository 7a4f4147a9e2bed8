/*
 * Cuts a full list into the page that was asked for and wraps it in the field names that each kind
 * of list expects.
 */
import type { ContentPage, RecordPage } from '../src/api/paged'

/** One page of some rows. Lists name its number and size, and the answer's fields, in three ways. */
function cut<Row>(rows: Row[], page: unknown, size: unknown) {
  // Numbers may come as text. Missing, unreadable or 0 means page 1 and 20 rows.
  const [number, length] = [Number(page) || 1, Number(size) || 20]
  const start = (number - 1) * length
  // For 45 rows, page 3 of size 20 starts at 40 and holds the last 5, with a count of 3. A page
  // past the end is empty, and no rows give a count of 0.
  return { page: rows.slice(start, start + length), number, count: Math.ceil(rows.length / length) }
}

export function listPage<Row>(rows: Row[], sent: { pageNum?: unknown; size?: unknown }) {
  const { page, count } = cut(rows, sent.pageNum, sent.size)
  return { list: page, totalPage: count }
}

export function recordPage<Row>(
  rows: Row[],
  sent: { pageNum?: unknown; pageSize?: unknown },
): RecordPage<Row> {
  const { page, number, count } = cut(rows, sent.pageNum, sent.pageSize)
  return { records: page, current: number, pages: count, total: rows.length }
}

export function contentPage<Row>(
  rows: Row[],
  sent: { pageNum?: unknown; pageSize?: unknown },
): ContentPage<Row> {
  const { page, number, count } = cut(rows, sent.pageNum, sent.pageSize)
  return { content: page, pageNum: number, totalPages: count, total: rows.length }
}
