import { watch } from 'vue'
import { getMemberDetailApi, type MemberRecord, updateMemberApi } from '@/api/member'
import { forgetAhead } from '@/container/history'
import { addressOf, type Page, type PageAddress, pages, runHooks } from '@/container/pages'
import { storage, windowStorage } from '@/container/storage'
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

/**
 * Whose things are stored: the id of the member who was last signed in, for the phone and for each window. An expired
 * login changes nothing here, since mostly the same member signs in again.
 */
const OWNER = 'owner'
const ownerOf = (place: typeof storage) => place.read<string>(OWNER)

/** Deletes what belongs to the member: orders under way, searches, drafts. */
function forgetMember(isKept = isOfPhone) {
  storage.keepOnly(key => isKept(key) || key === OWNER)
  storage.remove(OWNER) // The last one: other windows begin anew when it goes.
  forgetWindow()
}

function forgetWindow() {
  forgetAhead()
  windowStorage.clear()
  $store.reset()
  appConfig.buyFirstOrderInfo = undefined
}

/**
 * Keeps a member's record, and shows its counts on the tab bar. What somebody else has left on this phone is deleted
 * first.
 */
function keepMember(record: MemberRecord) {
  const owner = String(record.id ?? '')
  if (owner && ownerOf(storage) && ownerOf(storage) !== owner)
    forgetMember(key => isOfPhone(key) || key === 'membertoken')
  if (owner) for (const place of [storage, windowStorage]) place.write(OWNER, owner)
  $store.commit('setMemberInfo', record)
  $vendor.setTabBarNum(record.cartNum, true)
  // Unpaid orders show the dot too. Only the page that counts them may hide it.
  if (record.customerUnReadNum > 0) $vendor.setTabBarNum2(true)
}

/** Whether the member who was signed in with a token still is. A late answer must not end up with the next one. */
export const isStillIn = (token: string) => Boolean(token) && appConfig.membertoken === token

/**
 * Fetches the member's record anew, beside whatever else the page does. A reply without a record changes nothing, and
 * neither does one that comes after a logout.
 */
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

/**
 * Begins a visit, once the member's record has been loaded. A member without a phone number is sent to the page for
 * binding one.
 */
async function beginVisit(member: MemberRecord) {
  if (!member.mobile || !member.mobilePrefix) pages.relaunch(PHONE_BINDING)
  await reportDevice(member).catch(() => {}) // the next visit tries again
}

/**
 * For pages on which a visit begins, each time they are seen: loads the member's record again, and does what follows
 * from it.
 */
export async function greetMember(): Promise<MemberRecord | undefined> {
  if (!appConfig.membertoken) return
  const member = await refreshMember()
  if (member) await beginVisit(member)
  return member
}

/** Pages from which somebody buys: those of a product, and the first one of help-buy. */
const isWish = (page: Page) => isProductPage(page) || page.route.path === '/dedidi/member/help-buy/attention'

/** The open pages up to what somebody wants to buy, without the tab pages. */
function wayToWish() {
  const wish = pages.all.findLastIndex(isWish)
  return pages.all
    .slice(0, wish + 1)
    .filter(({ route }) => !route.isTabBar)
    .map(addressOf)
}

/** The pages that were open when a login expired. The same member finds them again, as after a reload. */
const LEFT = 'leftPages'

// Who leaves the login page, and signs in much later, wants none of them any more.
watch(
  () => pages.all.some(({ route }) => route.path === LOGIN_PAGE),
  isOpen => isOpen || windowStorage.remove(LEFT),
)

/** Asks for a login. What the visitor wants to buy stays open below, for after the login. */
function openLogin(left: PageAddress[] = []) {
  windowStorage.write(LEFT, left)
  pages.stack([...wayToWish(), LOGIN_PAGE])
}

interface Entry {
  member?: MemberRecord
  /** What is open and stored isn't somebody else's, whose login has expired. */
  isSame: boolean
}

/** Takes a new login, and finds out whose it is. */
async function enter(token: string): Promise<Entry> {
  const owner = ownerOf(storage)
  appConfig.membertoken = token
  const member = await refreshMember().catch(() => undefined) // the next page tries again
  return { member, isSame: !owner || owner === String(member?.id) }
}

/** After a login, opens the pages that were left, or a tab page, and over it the page of what the member wanted to buy. */
function beginAt(tab: PagePath, { member, isSame }: Entry) {
  const left = windowStorage.read<PageAddress[]>(LEFT) || []
  windowStorage.remove(LEFT)
  const way = isSame ? wayToWish() : []
  pages.stack(isSame && left.length ? left : [tab, ...way])
  // Tab pages do this by themselves.
  if (!pages.top?.route.isTabBar) void (member ? beginVisit(member) : greetMember())
}

/** Keeps the token of a new login and opens the app at its home page, unless the member has gone on from the given one. */
export async function Loginok(token: string, hasSpree = false, page = pages.top) {
  if (hasSpree) storage.write('spreetoken', 1)
  appConfig.membertoken = token
  const entry = ownerOf(storage) ? await enter(token) : { isSame: true }
  if (page === pages.top || !entry.isSame) beginAt(HOME_TAB, entry)
}

/**
 * Saves the token and the record of a new login, and opens the mine tab. A member who has left the login page
 * meanwhile stays on the new page, which is shown again for a member.
 */
export async function signIn(token: string, page: Page | undefined) {
  if (!token) throw new UnreadableReply()
  const entry = await enter(token)
  // Prices and shipping are for the member's own area, not for the one that was chosen on this phone.
  if (entry.member?.areaId) appConfig.currency = entry.member.areaId
  if (page === pages.top || !entry.isSame) beginAt(MINE_TAB, entry)
  else if (pages.top) await runHooks(pages.top, 'show')
}

/** Deletes only the login. What the member has begun waits for the next one. */
function endLogin() {
  $store.commit('emptyMemberInfo')
  $vendor.setTabBarNum(0)
  $vendor.setTabBarNum2(false)
}

/**
 * Deletes the login and everything that belongs to the member. What a visitor has begun is kept for their login. If
 * another window has noticed first that the login has expired, only the member's record is still there.
 */
export function dropLogin() {
  if (appConfig.membertoken || $store.state.memberInfo.id) forgetMember()
  endLogin()
}

/** Logs out, after a question. The server isn't told. */
export async function logOut() {
  if (!(await $toastUtils.questionAsync(i18n.confirmLogout))) return
  dropLogin()
  pages.relaunch(HOME_TAB)
}

/**
 * The server no longer accepts a token. Opens the login page, after a moment for reading the message. Of several such
 * replies only the first one does so, and a newer login isn't touched. If a visitor has gone to another page, that
 * stays open.
 */
export function leaveExpiredLogin(token: string, page = pages.top) {
  setTimeout(() => {
    if (appConfig.membertoken !== token || (!token && page !== pages.top)) return
    endLogin()
    // If another window has noticed it first, there is no token any more.
    const isMembers = token || ownerOf(windowStorage)
    if (pages.top?.route.path !== LOGIN_PAGE) openLogin(isMembers ? pages.all.map(addressOf) : [])
  }, 500)
}

/** Tells a visitor that this needs a login, and opens the login page a moment later. */
export function askForLogin() {
  $toastUtils.tips(i18n.v2.other23)
  setTimeout(() => {
    if (appConfig.membertoken) return
    endLogin()
    openLogin()
  }, 1500)
}

/**
 * When the member has signed out in another window, or somebody else has signed in there, this one begins anew: it must
 * not order or pay for one of them with what the other has chosen.
 */
export function followOtherWindows() {
  const check = () => {
    const [owner, former] = [storage, windowStorage].map(ownerOf)
    if (owner === former) return
    if (former) {
      forgetWindow()
      pages.relaunch(HOME_TAB)
    }
    windowStorage.write(OWNER, owner)
  }
  const { id } = $store.state.memberInfo
  if (id && !ownerOf(storage)) storage.write(OWNER, String(id))
  check()
  addEventListener('storage', check)
}
