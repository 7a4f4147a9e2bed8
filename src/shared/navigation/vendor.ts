import { pages } from '@/container/pages'
import { expiringStorage, storage } from '@/container/storage'
import { guid } from '@/container/system'
import { $store } from '@/store'
import { getCurrency } from '@/common/areas'
import { commonDialogs } from '@/common/commonDialogs'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { timeToString } from '@/common/time'

const ADULT_GOODS = 1253
const FIFTEEN_DAYS = 1_296_000

/** Navigation by link, the badges of the tab bar, and small things that many pages share. */
export const $vendor = {
  goto(route: string) {
    if (route) pages.push(route)
  },

  /** Follows a link of an older designed widget. */
  golink(route = '') {
    if (route === '/pages/index/home?coupon=1') pages.relaunch(route)
    else $vendor.goto(route)
  },

  /** Follows a link of a designed page or a menu; the tab pages are switched to. */
  golink2: (route = '') => $vendor.goto(route),

  goBack,

  /** Names the page on top, where the container draws its bar. */
  setTitle(title: string) {
    if (pages.top) pages.top.title = title
  },

  /** Shows the cart tab's badge. */
  setTabBarNum(count: number, isKept = false) {
    $store.commit('setCartCount', Math.max(0, count))
    if (isKept) storage.write('tabBarNum', count)
  },

  /** Shows the mine tab's dot. */
  setTabBarNum2(isShown: unknown) {
    $store.commit('setMineDot', Boolean(isShown))
  },

  /** Opens a product of an older list; adult goods ask for the person's age once in 15 days. */
  async isSex(parentId: number | string, productId: number | string) {
    const open = () => pages.push('/pages/shop/info', { id: productId })
    if (Number(parentId) !== ADULT_GOODS || expiringStorage.get('isAdult') === 1) return open()
    await commonDialogs.alertmethod(
      i18n.years18,
      () => {
        open()
        $store.commit('setAdult', 1)
        expiringStorage.put('isAdult', 1, FIFTEEN_DAYS)
      },
      i18n.adultPro,
      undefined,
      i18n.ino,
      i18n.iyes,
    )
  },

  timeToString,
  getCurrency,

  /** A whole number from 1 to the bound. */
  randNums: (bound = 999_999) => 1 + Math.floor(Math.random() * bound),

  /** 16 hexadecimal digits. */
  uuid: () => guid().replaceAll('-', '').slice(0, 16),
}
