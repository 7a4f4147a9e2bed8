import { getParsePhotoApi, type ProductSummary, type SelfProductSummary } from '@/api/product'
import { $constVars } from '@/common/constVars'
import type { Product } from './productCards'
import { listOf } from '@/common/reading'
import { type Batch, usePaging } from '@/components/usePaging'

const PICTURES_A_REQUEST = 10

const hasPlaceholder = (product: Product): product is ProductSummary =>
  Number(product.storeId) === $constVars.site_id_surugaya && String(product.image).includes('photo.php')

/** Each site numbers its own goods. Those without a number can't be told apart, so all of them show. */
function numberOf(product: Product) {
  const { id, productId, storeId }: Pick<SelfProductSummary, 'id' | 'productId' | 'storeId'> = product
  const number = id || productId
  return number && `${storeId} ${number}`
}

/**
 * A list of goods that is loaded page by page. One site sends placeholders for some pictures. The server finds the
 * real pictures, which replace the placeholders in the list as soon as the answer comes.
 */
export function useGoods(load: (page: number) => Promise<Batch<Product>>) {
  const paging = usePaging(
    async page => {
      const found = await load(page)
      findPictures(listOf(found.items))
      return found
    },
    // Marketplaces change while the member reads: some goods of a page may come again on the next one.
    numberOf,
  )

  function findPictures(goods: Product[]) {
    const wanted = goods.filter(hasPlaceholder).map(({ id, image }) => ({ productId: id, imageUrl: image }))
    for (let start = 0; start < wanted.length; start += PICTURES_A_REQUEST)
      getParsePhotoApi(wanted.slice(start, start + PICTURES_A_REQUEST), 'quiet').then(
        ({ data }) =>
          showPictures(new Map(listOf(data).map(({ productId, parseUrl }) => [String(productId), parseUrl]))),
        () => {}, // the placeholders stay
      )
  }

  function showPictures(pictures: Map<string, string>) {
    const isFound = (product: Product): product is ProductSummary =>
      hasPlaceholder(product) && pictures.has(String(product.id))
    paging.chunks.forEach((chunk, index) => {
      if (chunk.some(isFound))
        paging.chunks[index] = chunk.map(product =>
          isFound(product) ? { ...product, image: pictures.get(String(product.id))! } : product,
        )
    })
  }

  return paging
}
