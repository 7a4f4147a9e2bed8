import { $doCryptoJS } from '@/common/cipher'
import { goBack } from '@/common/goBack'
import { pageClick } from '@/api/reporting'
import { askForLogin } from '@/shared/member/session'
import { $vendor } from '@/shared/navigation/vendor'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { $store } from '@/store'
import type { DesignItem } from './design'

/** Links to product pages contain the web address of the product, and its site. */
const leavesApp = (link: string) => link.includes('http') && !link.includes('siteId')

/** Opens a page of the app. A link that is percent-encoded as a whole is decoded first. */
function openPage(link: string) {
  try {
    $vendor.golink2(link.includes('?') ? link : decodeURIComponent(link))
  } catch {
    // An address that can't be decoded belongs to no page.
  }
}

/** Opens a web address in the phone's browser, and anything else in the app. */
export function followLink(link = '') {
  if (leavesApp(link)) appConfig.openBrowser(link)
  else openPage(link)
}

/** Like `followLink`, but web pages need a login, and get the member's number, encrypted. */
export function followBanner(link = '') {
  if (!leavesApp(link)) return openPage(link)
  if (!appConfig.membertoken) return askForLogin()
  const number = $store.state.memberInfo.oldMemberId
  appConfig.openBrowser(number ? `${link}?d=${$doCryptoJS.encrypt(String(number))}` : link)
}

/** Reports the tap, then opens the page. */
export function followReported(link = '', { pagename, name }: DesignItem, picture?: string) {
  pageClick(link, pagename, name, picture)
  $vendor.golink(link)
}

/** Opens a page of the app, without reporting the tap. */
export const followDirect = (link = '') => pages.follow(link)

/** The ways to open a page that a designer may choose from. */
const ways: Record<string, ((link: string) => boolean) | undefined> = {
  redirect: link => pages.follow(link, {}, 'replace'),
  switchTab: link => pages.follow(link, {}, 'switchTab'),
  reLaunch: link => pages.follow(link, {}, 'relaunch'),
  navigateBack: goBack,
}

/** Opens a page in the way that the designer chose; without a choice on top. */
export function followChosen(link = '', way = '') {
  const open = ways[way] ?? followDirect
  open(link)
}
