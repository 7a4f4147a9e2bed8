import { type ProductFavourite, productCollectionApi } from '@/api/member'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'

/** Adds a product to the member's favourites, or removes it. Answers whether it is a favourite now. */
export async function switchFavourite(product: ProductFavourite, isFavourite: boolean): Promise<boolean> {
  await productCollectionApi(product, isFavourite ? 0 : 1)
  $toastUtils.tips(isFavourite ? i18n.v2.sellDetails10 : i18n.v2.sellDetails9)
  return !isFavourite
}
