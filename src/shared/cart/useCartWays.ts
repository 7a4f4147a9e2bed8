import { type CartLine, cartListApi, updateCartApi } from '@/api/memberCart'
import { OWN_CATALOGUE } from '@/common/constVars'
import { listOf } from '@/common/reading'
import { single, whileWaiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { windowStorage } from '@/container/storage'
import type { CartOptions } from './options'
import type { CartView, ServerCart } from './useCartView'

/** The pages that the cart opens. */
export function useCartWays(
  { hasOwnCatalogue }: CartOptions,
  { isChanging, settled }: ServerCart,
  { isHelpBuy, currentSite }: CartView,
) {
  const page = usePage()

  /**
   * Unticks the goods of other sites. They stay in the cart, but aren't part of an order whose sum didn't include
   * them.
   */
  async function untickHidden(shownSite: CartLine['siteId']) {
    const { data } = await cartListApi({ siteId: '', keyword: '' })
    const hidden = listOf(data?.siteProductVOS).filter(
      ({ isCheck, siteId }) => isCheck && siteId !== shownSite,
    )
    for (const { id } of hidden) await updateCartApi({ cartProductId: id, isCheck: false, siteId: '' })
  }

  return {
    /** Opens the product's page. Goods bought from a link have none. */
    getGoodInfo({ productId, siteId, isEsProduct, url }: CartLine) {
      if (isHelpBuy.value) return
      const page = hasOwnCatalogue && siteId === OWN_CATALOGUE ? 'self' : 'index'
      pages.push(`/dedidi/pages/goods-detail/${page}`, { id: productId, siteId, isEsProduct, url })
    },

    /** The form finds the line in storage. */
    handleEditBuyForMe(line: CartLine) {
      windowStorage.write('helpbuy', line)
      const { productId, url, siteId } = line
      pages.push('/dedidi/member/help-buy/goodsDetail', { pid: productId, link: url, siteId, mode: 'edit' })
    },

    /**
     * To order confirmation. That page asks the server what is ticked, so the server must first have the same ticks
     * as the screen.
     */
    todown: single(async () => {
      const { value: site } = currentSite
      if (isChanging.value) await whileWaiting(settled)
      if (site) await whileWaiting(() => untickHidden(site.id))
      if (pages.top === page)
        pages.push('/dedidi/member/pay/ddown', { isBuyNow: 0, isBuyForMe: isHelpBuy.value ? 1 : 0 })
    }),
  }
}
