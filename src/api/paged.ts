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
