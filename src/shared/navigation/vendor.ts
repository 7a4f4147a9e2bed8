import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { guid } from '@/container/system'
import { $store } from '@/store'
import { getCurrency } from '@/common/areas'
import { goBack } from '@/common/goBack'
import { timeToString } from '@/common/time'

/** Navigation by link, the badges of the tab bar, and small things that many pages share. */
export const $vendor = {
  goto(route: string) {
    if (route) pages.follow(route)
  },

  /** Follows a link of an older designed widget. */
  golink(route = '') {
    if (route === '/pages/index/home?coupon=1') pages.follow(route, {}, 'relaunch')
    else $vendor.goto(route)
  },

  /** Follows a link of a designed page or a menu; the tab pages are switched to. */
  golink2: (route = '') => $vendor.goto(route),

  goBack,

  /** Sets the title of the current page, if the container draws its bar. */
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

  timeToString,
  getCurrency,

  /** A whole number from 1 to the bound. */
  randNums: (bound = 999_999) => 1 + Math.floor(Math.random() * bound),

  /** 16 hexadecimal digits. */
  uuid: () => guid().replaceAll('-', '').slice(0, 16),
}
