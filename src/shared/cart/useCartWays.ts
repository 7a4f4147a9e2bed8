import type { CartLine } from '@/api/memberCart'
import { OWN_CATALOGUE } from '@/common/constVars'
import { waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import type { CartOptions } from './options'
import type { CartView, ServerCart } from './useCartView'

/** Where the cart leads. */
export function useCartWays(
  { hasOwnCatalogue }: CartOptions,
  { isChanging, settled }: ServerCart,
  { isHelpBuy }: CartView,
) {
  const waitForSums = waiting(settled)

  return {
    /** Goods bought from a link have no product page. */
    getGoodInfo({ productId, siteId, isEsProduct, url }: CartLine) {
      if (isHelpBuy.value) return
      const page = hasOwnCatalogue && siteId === OWN_CATALOGUE ? 'self' : 'index'
      pages.push(`/dedidi/pages/goods-detail/${page}`, { id: productId, siteId, isEsProduct, url })
    },

    /** The form finds the line in storage. */
    handleEditBuyForMe(line: CartLine) {
      storage.write('helpbuy', line)
      const { productId, url, siteId } = line
      pages.push('/dedidi/member/help-buy/goodsDetail', { pid: productId, link: url, siteId, mode: 'edit' })
    },

    /** Order confirmation asks the server what is ticked: first every tick has to be there. */
    async todown() {
      if (isChanging.value) await waitForSums()
      pages.push('/dedidi/member/pay/ddown', { isBuyNow: 0, isBuyForMe: isHelpBuy.value ? 1 : 0 })
    },
  }
}
