import { computed, reactive, ref, shallowRef } from 'vue'
import { type CartQuery, cartListApi, refreshCartProductStatusApi } from '@/api/memberCart'
import type { SiteInfo } from '@/api/site'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { waiting } from '@/common/waiting'
import { onShow, usePage } from '@/container/hooks'
import type { CartOptions } from './options'
import { useCartSettings } from './useCartSettings'
import { useServerCart } from './useServerCart'

const HELP_BUY = 1

/** Which part of the cart a page shows, and how it gets there. */
export function useCartView(options: CartOptions) {
  const page = usePage()
  const settings = useCartSettings()

  /** After adding a help-buy item, members see it at once. */
  const currentTabIndex = ref(page.query.isBuyForMe ? HELP_BUY : 0)
  const isHelpBuy = computed(() => currentTabIndex.value === HELP_BUY)
  /** The only site shown; none for all of them. */
  const currentSite = shallowRef<SiteInfo>()
  const isChoosingSite = ref(false)
  const helpSiteId = computed(() => options.helpSiteId(settings.sites.value))
  /** Which lines the page shows, as the server is asked for them. */
  const querParams = computed<CartQuery>(() =>
    isHelpBuy.value
      ? { siteId: helpSiteId.value, isBuyForMe: true }
      : { siteId: currentSite.value?.id ?? '' },
  )
  const bottomData = reactive({ isEdit: false, isShowDetails: false })
  const server = useServerCart(
    () => (isHelpBuy.value ? 'buyForMeProductVOS' : 'siteProductVOS'),
    // Help-buy goods may have another site id than the one in the request.
    ({ siteId }) => isHelpBuy.value || !currentSite.value || siteId === currentSite.value.id,
  )

  const fetchList = () => cartListApi({ ...querParams.value, keyword: '' })
  const getCartList = () => server.send(fetchList)

  /**
   * For calls without a site. They answer with the whole cart, so the sums aren't those of the goods on the screen.
   */
  const sendForAll = (call: typeof refreshCartProductStatusApi) =>
    server.send(async () => {
      const answer = await call()
      return currentSite.value ? fetchList() : answer
    })
  const handleUpdateList = async () => {
    if (!isHelpBuy.value) await sendForAll(refreshCartProductStatusApi)
  }
  const fetching = (load: () => Promise<void>) => waiting(load, () => i18n.v2.other24)
  const openCartList = fetching(getCartList)

  /**
   * If the answer to a change got lost, the change may have been made. Order confirmation uses the server's cart, so
   * the cart is loaded again. If that fails too, no cart is shown.
   */
  const orLoadAnew = <Result>(change: Promise<Result>) =>
    orLookAgain(change, async () => {
      try {
        await openCartList()
      } catch (error) {
        server.lose()
        throw error
      }
    })

  /** A cart that is on the screen already stays in use while it is loaded again. */
  async function loadInit() {
    const loaded = server.data.value ? getCartList() : openCartList()
    await Promise.allSettled([loaded, settings.load()])
    // The refresh answers the cart too, so a failed load before it doesn't matter.
    if (settings.isRefreshCartAuto.value && !isHelpBuy.value) await handleUpdateList()
    else await loaded
  }
  onShow(loadInit)

  const resetBottom = () => Object.assign(bottomData, { isEdit: false, isShowDetails: false })

  async function changeView() {
    resetBottom()
    server.clear()
    page.scroller?.scrollTo(0, 0)
    await openCartList()
  }

  return {
    settings,
    server,
    sendForAll,
    currentTabIndex,
    isHelpBuy,
    currentSite,
    isChoosingSite,
    querParams,
    bottomData,
    /** The sites by which the cart can be filtered. */
    filterSites: computed(() => settings.sites.value.filter(({ id }) => id !== helpSiteId.value)),

    async onTabChange(index: number) {
      if (index === currentTabIndex.value) return
      currentTabIndex.value = index
      currentSite.value = undefined
      await changeView()
    },

    async handleChangeSite(site?: SiteInfo) {
      currentSite.value = site
      isChoosingSite.value = false
      await changeView()
    },

    /** The member has pulled the page down. */
    async handleRefresherrefresh() {
      resetBottom()
      await getCartList()
    },

    openCartList,
    orLoadAnew,
    handleUpdateList: fetching(handleUpdateList),
  }
}

export type ServerCart = ReturnType<typeof useServerCart>
export type CartView = Omit<ReturnType<typeof useCartView>, 'settings' | 'server'>
