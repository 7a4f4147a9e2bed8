/*
 * Calls `greetMember` for members and for a visitor, and looks at the page on top, the cart count
 * and the device reports sent. The stubbed fetch answers every request with the current `member`,
 * so a test sets that first.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { pages } from '@/container/pages'
import { system } from '@/container/system'
import { appConfig } from '@/request/config'
import { $store } from '@/store'
import { greetMember } from './session'

const HOME = '/dedidi/pages/dindex'
const BINDING = '/dedidi/member/bindMobile/index'

const phone = { mobile: '412345678', mobilePrefix: '+61' }
let member: Record<string, unknown> = {}
const reports: unknown[] = []

beforeEach(() => {
  localStorage.clear()
  // The tests share this array, so it is emptied in place.
  reports.length = 0
  vi.stubGlobal('fetch', async (address: string, { body }: RequestInit) => {
    if (address.includes('updateMember')) reports.push(JSON.parse(String(body)))
    return Response.json({ code: 200, data: member })
  })
  pages.register([HOME, BINDING].map(path => ({ path, title: '', bar: 'own' })))
  pages.relaunch(HOME)
  appConfig.membertoken = 't0k'
})

const here = system.deviceId

// Only when both the phone's own note and the server's record name this device is no report due.
test.each([
  ['', here, 1],
  [here, here, 0],
  ['another phone', here, 1],
  [here, 'another phone', 1],
])('reported from %j while the server knows %j', async (reported, known, times) => {
  localStorage.setItem('container.deviceId', JSON.stringify(here))
  if (reported) localStorage.setItem('deviceInfo', JSON.stringify({ deviceAccess: reported }))
  member = { ...phone, deviceAccess: known }
  await greetMember()
  expect(reports).toHaveLength(times)
  expect(appConfig.deviceInfo).toMatchObject({ deviceAccess: here })
})

// The number and its prefix are both needed to stay on the home page; with either one missing, the
// binding page opens.
test.each([
  [phone, HOME],
  [{ mobile: phone.mobile }, BINDING],
  [{ mobilePrefix: phone.mobilePrefix }, BINDING],
])('a member with %j sees %s', async (record, path) => {
  member = { ...record, cartNum: 3 }
  await greetMember()
  expect(pages.top?.route.path).toBe(path)
  expect($store.state.cartCount).toBe(3)
})

// `member` still has a `cartNum` of 3 from the rows above, so keeping a fetched record would show
// 3 here instead of 2.
test('a visitor keeps the badge of his cart', async () => {
  appConfig.membertoken = ''
  appConfig.cartCount = 2
  expect(await greetMember()).toBeUndefined()
  expect($store.state.cartCount).toBe(2)
})
