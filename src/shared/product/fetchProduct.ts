import { type DetailQuery, searchDetailApi } from '@/api/product'
import { cleanLink } from '@/common/cleanLink'
import type { Query } from '@/container/route'

export type ProductOptions = Pick<DetailQuery, 'id' | 'siteId' | 'isEsProduct' | 'url'>

/** What a route says about its product; nothing without an address. */
export function optionsOf({ id, siteId, isEsProduct, url }: Query): ProductOptions {
  if (!url) return { id: '', siteId: 0, isEsProduct: true, url: '' }
  return { id, siteId, isEsProduct, url: cleanLink(url) }
}

/** The server takes the address percent-encoded here, and only here. */
export const fetchProduct = async (options: DetailQuery) =>
  (await searchDetailApi({ ...options, url: encodeURIComponent(options.url ?? '') })).data
