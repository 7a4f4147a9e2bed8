import { getMemberDetailApi, type MemberRecord } from '@/api/member'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { $store } from '@/store'
import { $vendor } from './vendor'

const LOGIN_PAGE = '/member/user/login'
const MINE_TAB = '/dedidi/pages/wode1'

/** Keeps a member's record, and shows its counts wherever they are kept. */
function keepMember(record: MemberRecord) {
  appConfig.memberInfo = record
  appConfig.cartCount = record.cartNum
  appConfig.mineDot = record.customerUnReadNum > 0
  $vendor.setTabBarNum(record.cartNum)
  $vendor.setTabBarNum2(appConfig.mineDot)
}

/** Fetches the member's record anew. */
export async function refreshMember(): Promise<MemberRecord> {
  const { data } = await getMemberDetailApi()
  if (data) keepMember(data)
  return data
}

/** Keeps the token and the record of a new login, and opens the app on the mine tab. */
export async function signIn(token: string) {
  appConfig.membertoken = token
  await refreshMember()
  pages.relaunch(MINE_TAB)
}

/** Forgets who was signed in. */
export function dropLogin() {
  $store.commit('emptyMemberInfo')
  $store.commit('emptyMemberBuyProInfo')
  $vendor.setTabBarNum(0)
  $vendor.setTabBarNum2(false)
  appConfig.cartCount = 0
  appConfig.mineDot = false
}

/**
 * The server no longer knows a token: after its message has been read, the login page. Of several such replies only
 * the first leads there, and none takes away a login made since.
 */
export function leaveExpiredLogin(token: string) {
  setTimeout(() => {
    if (appConfig.membertoken !== token) return
    dropLogin()
    if (pages.top?.route.path !== LOGIN_PAGE) pages.relaunch(LOGIN_PAGE)
  }, 500)
}
