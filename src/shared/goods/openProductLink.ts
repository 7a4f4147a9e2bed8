import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import { findByLink } from '@/shared/helpBuy/foundProduct'
import { openProduct } from './openProduct'
import { words } from './words'

/** Opens the page of a product of which only the address at its marketplace is known. */
export const openProductLink = waiting(async (link: string) => {
  const page = pages.top
  const found = await findByLink(link)
  if (pages.top !== page) return
  // It may be on sale all the same: the service doesn't know every shop.
  if (!openProduct(found)) $toastUtils.tips(words.notHere)
})
