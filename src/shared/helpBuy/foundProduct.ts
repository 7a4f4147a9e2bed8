import { getBuyForMeDetailApi, type HelpBuyDetail, type ProductDetail } from '@/api/product'
import { $constVars, OWN_CATALOGUE } from '@/common/constVars'
import { withoutBlanks } from '@/common/valider'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { openProduct } from '@/shared/goods/openProduct'

/** What the service knows about the product behind a link of any shop. An empty record when it knows nothing. */
export const findByLink = async (link: string): Promise<HelpBuyDetail> =>
  (await getBuyForMeDetailApi({ url: withoutBlanks(link), isBuyForMe: true })).data ?? {}

/** An id alone is not enough. For some shops the service knows nothing more. */
const isRecognised = (found: HelpBuyDetail): found is ProductDetail =>
  Boolean(found.title || found.url || Number(found.storeId))

/** Goods of these sites are bought in another way, on pages of their own. */
const hasOwnPage = ({ storeId }: ProductDetail) =>
  [$constVars.site_id_yahoodp, OWN_CATALOGUE].some(site => site === Number(storeId))

/** Opens the page of a product found behind a link; answers false when the service didn't recognise one. */
export function openFound(found: HelpBuyDetail): boolean {
  if (!isRecognised(found)) return false
  if (hasOwnPage(found) && openProduct(found)) return true
  appConfig.helpBuyProInfo = found
  return pages.push('/dedidi/pages/goods-detail/index', { isHelpBUy: 1 })
}
