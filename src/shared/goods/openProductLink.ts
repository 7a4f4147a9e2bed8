import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import { findByLink } from '@/shared/helpBuy/foundProduct'
import { openProduct } from './openProduct'

/** Opens the page of a product of which only the address at its marketplace is known. */
export const openProductLink = waiting(async (link: string) => {
  const page = pages.top
  const found = await findByLink(link)
  if (pages.top !== page) return
  if (!openProduct(found)) $toastUtils.tips(i18n.v2.other7)
})
