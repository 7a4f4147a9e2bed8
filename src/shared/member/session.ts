import { getMemberDetailApi, type MemberRecord, updateMemberApi } from '@/api/member'
import { addressOf, type Page, pages, runHooks } from '@/container/pages'
import { storage } from '@/container/storage'
import { system } from '@/container/system'
import { appConfig } from '@/request/config'
import type { PagePath } from '@/routes'
import { UnreadableReply } from '@/request/httpClient'
import { $store } from '@/store'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { isOfPhone } from './phoneStorage'
import { isProductPage } from '@/shared/goods/openProduct'
import { $vendor } from '@/shared/navigation/vendor'

const HOME_TAB = '/dedidi/pages/dindex'
const LOGIN_PAGE = '/member/user/login'
const MINE_TAB = '/dedidi/pages/wode1'
const PHONE_BINDING = '/dedidi/member/bindMobile/index'

/** Keeps a member's record, and shows its counts on the tab bar. */
function keepMember(record: MemberRecord) {
  $store.commit('setMemberInfo', record)
  $vendor.setTabBarNum(record.cartNum, true)
  // Unpaid orders light the dot too: only the page that counts them puts it out.
  if (record.customerUnReadNum > 0) $vendor.setTabBarNum2(true)
}

/** Fetches the member's record anew, beside whatever else the page does. A reply without one changes nothing, nor does one that comes after a logout. */
export async function refreshMember(): Promise<MemberRecord | undefined> {
  const token = appConfig.membertoken
  const { data } = await getMemberDetailApi(undefined, 'quiet')
  if (!data || appConfig.membertoken !== token) return
  keepMember(data)
  return data
}

/** Tells the server which phone the member uses, when that has changed since the last report. */
async function reportDevice({ deviceAccess }: MemberRecord) {
  const { platform, brand, deviceId } = system
  const reported = appConfig.deviceInfo && appConfig.deviceInfo.deviceAccess
  if (reported && reported === deviceAccess && reported === deviceId) return
  const report = { systemType: platform, deviceName: brand, deviceAccess: deviceId }
  await updateMemberApi(report, 'quiet')
  appConfig.deviceInfo = report
}

/** Begins the visit of a member whose record has just come. Without a phone number he is sent to bind one. */
async function beginVisit(member: MemberRecord) {
  if (!member.mobile || !member.mobilePrefix) pages.relaunch(PHONE_BINDING)
  await reportDevice(member).catch(() => {}) // the next visit reports again
}

/** For pages on which a visit begins, each time they are seen: the member's record anew, and what follows from it. */
export async function greetMember(): Promise<MemberRecord | undefined> {
  if (!appConfig.membertoken) return
  const member = await refreshMember()
  if (member) await beginVisit(member)
  return member
}

/** Goods of any shop begin as a link, on the page that says what to know first. */
const isWish = (page: Page) => isProductPage(page) || page.route.path === '/dedidi/member/help-buy/attention'

/** The way to what the visitor wants to buy: the page that is seen, or the last one below it. */
function wayToWish() {
  const wish = pages.all.findLastIndex(isWish)
  return pages.all
    .slice(0, wish + 1)
    .filter(({ route }) => !route.isTabBar)
    .map(addressOf)
}

/** Asks for a login. What the visitor wants to buy stays beneath, to be there when they are back. */
const openLogin = () => pages.stack([...wayToWish(), LOGIN_PAGE])

/** Opens the app anew for who has just signed in: at a tab page, and over it the wish that led them here. */
function beginAt(tab: PagePath, member?: MemberRecord) {
  const way = wayToWish()
  pages.stack([tab, ...way])
  // Tab pages greet members themselves, once they are seen.
  if (way.length) void (member ? beginVisit(member) : greetMember())
}

/** Keeps the token of a new login and opens the app at its home page, unless the member has gone on from the given one. */
export function Loginok(token: string, hasSpree = false, page = pages.top) {
  if (hasSpree) storage.write('spreetoken', 1)
  appConfig.membertoken = token
  if (page === pages.top) beginAt(HOME_TAB)
}

/**
 * Keeps the token and the record of a new login, and opens the app on the mine tab. Who has left the page on which he
 * signed in stays where he went, and sees that page as a member.
 */
export async function signIn(token: string, page: Page | undefined) {
  if (!token) throw new UnreadableReply()
  appConfig.membertoken = token
  const member = await refreshMember().catch(() => undefined) // the next page asks again
  // Prices and shipping are those of his country, whatever the phone was told before.
  if (member?.areaId) appConfig.currency = member.areaId
  if (page === pages.top) beginAt(MINE_TAB, member)
  else if (pages.top) await runHooks(pages.top, 'show')
}

/** Forgets who was signed in, with all that is theirs. What a visitor has begun waits for their login. */
export function dropLogin() {
  if (appConfig.membertoken) {
    storage.keepOnly(isOfPhone)
    $store.reset()
    appConfig.buyFirstOrderInfo = undefined
  }
  $store.commit('emptyMemberInfo')
  $store.commit('emptyMemberBuyProInfo')
  $vendor.setTabBarNum(0)
  $vendor.setTabBarNum2(false)
}

/** Logs out who is sure of it. The server isn't told. */
export async function logOut() {
  if (!(await $toastUtils.questionAsync(i18n.confirmLogout))) return
  dropLogin()
  pages.relaunch(HOME_TAB)
}

/**
 * The server no longer knows a token: after its message has been read, the login page. Of several such replies only
 * the first leads there, and none takes away a login made since. A visitor who has gone on to another page stays there.
 */
export function leaveExpiredLogin(token: string, page = pages.top) {
  setTimeout(() => {
    if (appConfig.membertoken !== token || (!token && page !== pages.top)) return
    dropLogin()
    if (pages.top?.route.path !== LOGIN_PAGE) openLogin()
  }, 500)
}

/** Tells a visitor that this needs a login, and after he has read it opens the login page. */
export function askForLogin() {
  $toastUtils.tips(i18n.v2.other23)
  setTimeout(() => {
    if (appConfig.membertoken) return
    dropLogin()
    openLogin()
  }, 1500)
}
