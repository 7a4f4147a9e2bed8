import type { Id } from '@/api/wrapper'
import { type Page, pages } from '@/container/pages'
import { $constVars, OWN_CATALOGUE } from '@/common/constVars'
import type { PagePath } from '@/routes'

export interface ProductKey {
  id?: Id
  /** Used when the id is missing or empty. */
  productId?: Id
  /** The site that sells the product. */
  storeId?: Id
  isEsProduct?: boolean
  /** Its page at the site. */
  url?: string
}

const PRODUCT_PAGE = '/dedidi/pages/goods-detail/index'

/** The sites whose products have a page of their own. */
const ownPages: Record<number, PagePath> = {
  [OWN_CATALOGUE]: '/dedidi/pages/goods-detail/self',
  [$constVars.site_id_yahoodp]: '/dedidi/pages/goods-detail/bidding',
}

export const isProductPage = ({ route }: Page) =>
  [PRODUCT_PAGE, ...Object.values(ownPages)].includes(route.path)

/** Opens the product page that suits the site, on top or in place of the current page. */
export function openProduct(product: ProductKey, how: 'push' | 'replace' = 'push'): boolean {
  const { storeId, isEsProduct, url } = product
  const id = product.id || product.productId
  if (!id || !storeId) return false
  const path = ownPages[Number(storeId)] ?? PRODUCT_PAGE
  return pages[how](path, { id, siteId: storeId, isEsProduct: isEsProduct ?? false, url: url ?? '' })
}
