import { getBuyForMeDetailApi, type HelpBuyDetail, type ProductDetail } from '@/api/product'
import { $constVars, OWN_CATALOGUE } from '@/common/constVars'
import { withoutBlanks } from '@/common/valider'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { openProduct } from '@/shared/goods/openProduct'

/** What the service knows of the product behind a link of any shop; an empty record when it knows nothing. */
export const findByLink = async (link: string): Promise<HelpBuyDetail> =>
  (await getBuyForMeDetailApi({ url: withoutBlanks(link), isBuyForMe: true })).data ?? {}

/** A number alone is no product yet: some shops are known only so far. */
const isRecognised = (found: HelpBuyDetail): found is ProductDetail =>
  Boolean(found.title || found.url || Number(found.storeId))

/** Their goods aren't bought like others: pages of their own ask for them. */
const hasOwnPage = ({ storeId }: ProductDetail) =>
  [$constVars.site_id_yahoodp, OWN_CATALOGUE].some(site => site === Number(storeId))

/** Opens the page of a product found behind a link; answers false when the service didn't recognise one. */
export function openFound(found: HelpBuyDetail): boolean {
  if (!isRecognised(found)) return false
  if (hasOwnPage(found) && openProduct(found)) return true
  appConfig.helpBuyProInfo = found
  return pages.push('/dedidi/pages/goods-detail/index', { isHelpBUy: 1 })
}
