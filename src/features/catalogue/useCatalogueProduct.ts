/*
 * Loads a product of the own catalogue, records the visit and switches the favourite mark. A reply
 * is normalised by `readCatalogueProduct` before it is put in `product`, which the page shows and
 * `handleEditCollect` works on. That ref is shallow, so a change shows only when the whole object
 * is replaced, not when one of its fields is set.
 */
import { pageBrowseHistoryApi, productBrowseHistoryApi } from '@/api/member'
import { getSelfProductDetailApi } from '@/api/product'
import { cleanLink } from '@/common/cleanLink'
import { OWN_CATALOGUE } from '@/common/constVars'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import type { Query } from '@/container/route'
import { appConfig } from '@/request/config'
import { switchFavourite } from '@/shared/goods/favourite'
import { isStillIn } from '@/shared/member/session'
import { shallowRef } from 'vue'
import {
  type CatalogueProduct,
  idOf,
  pictureOf,
  priceOf,
  readCatalogueProduct,
  textOf,
} from './catalogueProduct'

/**
 * Shared by the history and the favourites. A product without a price is recorded with 0.
 */
const factsOf = (product: CatalogueProduct) => ({
  siteId: product.storeId!,
  productName: textOf(product.name) || product.title || '',
  productLink: '',
  productId: idOf(product)!,
  price: priceOf(product) ?? 0,
  picture: pictureOf(product),
})

/** Adds the product to the member's history. */
function recordVisit(product: CatalogueProduct) {
  void productBrowseHistoryApi(factsOf(product), 'quiet')
  void pageBrowseHistoryApi({ page: JSON.stringify(product), productId: idOf(product)! }, 'quiet')
}

/** A product of the own catalogue, and loading it. */
export function useCatalogueProduct() {
  const product = shallowRef<CatalogueProduct>()

  const loading = useLoaded(async ({ id = '', siteId, url = '', ...more }: Query) => {
    const { isBuyForMe = false, isEsProduct = false, isRefresh = false } = more
    // Read before the request, so that the check before recording the visit uses the token that
    // was current when loading began.
    const { membertoken } = appConfig
    const { data } = await getSelfProductDetailApi({
      attribute: '',
      id,
      isBuyForMe,
      isEsProduct,
      isRefresh,
      siteId: siteId || 0,
      url: cleanLink(url),
    })
    // A reply without a product or an id leaves `product` as it was and records no visit.
    if (!data || idOf(data) === undefined) return
    // The first id that isn't empty counts. If it comes to 0 or isn't a number, `OWN_CATALOGUE`
    // takes its place.
    const storeId = Number(data.storeId || data.siteId || siteId) || OWN_CATALOGUE
    product.value = readCatalogueProduct({ ...data, storeId, url: data.url || cleanLink(url) })
    if (isStillIn(membertoken)) recordVisit(product.value)
    return product.value
  })

  const handleEditCollect = waiting(async () => {
    const shown = product.value
    if (!shown) return
    const isCollect = await switchFavourite(
      { ...factsOf(shown), conts: shown.details ?? '' },
      Boolean(shown.isCollect),
    )
    // The count follows the member's own mark without loading again: 5 becomes 6 when added and 4
    // when removed.
    const collectionCount = shown.collectionCount + (isCollect ? 1 : -1)
    product.value = { ...shown, isCollect, collectionCount }
  })

  return { product, loading, handleEditCollect }
}
