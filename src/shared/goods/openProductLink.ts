import { getBuyForMeDetailApi } from '@/api/product'
import { cleanLink } from '@/common/cleanLink'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import { openProduct } from './openProduct'

/** Opens the page of a product of which only the address at its marketplace is known. */
export const openProductLink = waiting(async (link: string) => {
  const page = pages.top
  const { data } = await getBuyForMeDetailApi({ url: cleanLink(link), isBuyForMe: true })
  if (pages.top !== page) return
  if (!data || !openProduct(data)) $toastUtils.tips(i18n.v2.other7)
})
