/*
 * Checks what greeting, signing in, logging out and an expired login do to storage, the store and
 * the open pages. Those three are real, while `fetch` is a stub that answers with the record in
 * `member`, so a test sets `member` before the step that loads it. Reports of the phone gather in
 * `reports`. Expired logins are handled after a delay, so their tests use fake timers and go back
 * to real ones.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { addressOf, pages } from '@/container/pages'
import { system } from '@/container/system'
import { appConfig } from '@/request/config'
import { routes } from '@/routes'
import { $store } from '@/store'
import { dropLogin, followOtherWindows, greetMember, leaveExpiredLogin, Loginok, signIn } from './session'

const HOME = '/dedidi/pages/dindex'
const BINDING = '/dedidi/member/bindMobile/index'
const LOGIN = '/member/user/login'
const MINE = '/dedidi/pages/wode1'
const LIST = '/pages/shop/list'
const PRODUCT = '/dedidi/pages/goods-detail/self'

const phone = { mobile: '412345678', mobilePrefix: '+61' }
let member: Record<string, unknown> | null = {}
const reports: unknown[] = []

beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
  reports.length = 0
  vi.stubGlobal('fetch', async (address: string, { body }: RequestInit) => {
    if (address.includes('updateMember')) reports.push(JSON.parse(String(body)))
    return Response.json({ code: 200, data: member })
  })
  pages.register(routes)
  pages.relaunch(HOME)
  // Comes after the clearing above, because the token is kept in storage too.
  appConfig.membertoken = 't0k'
})

const here = system.deviceId

// A report is left out only if the last reported id, the server's and this phone's all agree. In
// the last case the member has used another phone since, so this one reports again.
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

test('a refused report is made again, and the page still gets the member', async () => {
  member = phone
  // Keeps the stub of `beforeEach`, which still answers the request for the record.
  const answer = fetch
  vi.stubGlobal('fetch', async (address: string, request: RequestInit) =>
    address.includes('updateMember') ? Response.json({ code: 500 }) : answer(address, request),
  )
  expect(await greetMember()).toEqual(phone)
  // The report is noted only after the server has accepted it, so the next visit sends it again.
  expect(appConfig.deviceInfo).toBe('')
})

// Number and prefix are both required. The cart count is right in each case, because the record is
// kept before the page for binding opens.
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

test('a reply without a record leaves the known one', async () => {
  localStorage.setItem('memberInfo', '{"id":7}')
  member = null
  expect(await greetMember()).toBeUndefined()
  expect(localStorage.getItem('memberInfo')).toBe('{"id":7}')
  expect(pages.top?.route.path).toBe(HOME)
})

test('a record that comes after the logout is not kept', async () => {
  member = { ...phone, cartNum: 3 }
  // Runs up to the request and remembers the token there. The logout then empties the token, so
  // the record no longer fits when it arrives.
  const greeting = greetMember()
  dropLogin()
  await greeting
  expect($store.state.memberInfo).toEqual({})
  expect($store.state.cartCount).toBe(0)
})

test('who leaves takes along what is theirs, and the phone keeps its own', () => {
  // The picture's key is in no list; it stays because it is recognised as the address of a
  // picture.
  const ofPhone = {
    CU_LANG: '"en"',
    currency: '6',
    '/pictures/a.webp': '"/saved/1"',
    showHomeGuidance: 'false',
  }
  const ofMember = {
    catchData: '{"address":{}}',
    keywordHsitory: '["tea"]',
    tempcart: '"7"',
    7400100500: '"1"',
  }
  for (const [key, text] of Object.entries({ ...ofPhone, ...ofMember })) localStorage.setItem(key, text)
  $store.commit('setCustomProInfo', { title: 'Teapot' })
  dropLogin()
  expect(localStorage).toMatchObject(ofPhone)
  for (const key of Object.keys(ofMember)) expect(localStorage.getItem(key)).toBeNull()
  // The store's product is also kept for the window, which has to be cleared apart from the
  // phone's storage.
  expect(JSON.stringify(sessionStorage)).not.toContain('Teapot')
})

// With neither a token nor a member's id, `dropLogin` skips the deletion and resets just the
// login.
test('what a visitor has begun waits for their login', () => {
  appConfig.membertoken = ''
  localStorage.setItem('helpbuy', '{"url":"https://shop.example/1"}')
  dropLogin()
  expect(localStorage.getItem('helpbuy')).not.toBeNull()
})

test('the dot for unpaid orders stays until a page has counted them', async () => {
  member = { ...phone, customerUnReadNum: 0 }
  // A count of 0 says nothing about unpaid orders, so the record may turn the dot on but not off.
  $store.commit('setMineDot', true)
  await greetMember()
  expect($store.state.mineDot).toBe(true)
})

test('a visitor keeps the badge of the cart', async () => {
  appConfig.membertoken = ''
  $store.commit('setCartCount', 2)
  expect(await greetMember()).toBeUndefined()
  expect($store.state.cartCount).toBe(2)
})

// With a token, the first timer empties it and the other four no longer match. Without one the
// token still matches, but the login page is now on top instead of the page that was remembered.
test.each(['t0k', ''])('five expired replies at once lead to one login page, with the token %j', token => {
  vi.useFakeTimers()
  appConfig.membertoken = token
  const open = vi.spyOn(pages, 'stack')
  for (let reply = 0; reply < 5; reply++) leaveExpiredLogin(token)
  vi.runAllTimers()
  expect(open.mock.calls).toEqual([[[LOGIN]]])
  expect(appConfig.membertoken).toBe('')
  vi.useRealTimers()
})

test('a visitor is not called back from another page', () => {
  vi.useFakeTimers()
  appConfig.membertoken = ''
  leaveExpiredLogin('')
  pages.push(BINDING)
  vi.runAllTimers()
  expect(pages.top?.route.path).toBe(BINDING)
  vi.useRealTimers()
})

test('a late expired reply leaves a login alone that was made since', () => {
  vi.useFakeTimers()
  leaveExpiredLogin('t0k')
  // The token is compared when the timer fires, not when the reply comes, so the new login is
  // noticed.
  appConfig.membertoken = 'new'
  vi.runAllTimers()
  expect(appConfig.membertoken).toBe('new')
  expect(pages.top?.route.path).toBe(HOME)
  vi.useRealTimers()
})

test.each([
  ['joins', (token: string) => Loginok(token), HOME],
  ['signs in', (token: string) => signIn(token, pages.top), MINE],
])('a visitor who %s finds the product again for which they were asked to sign in', async (_, enter, tab) => {
  vi.useFakeTimers()
  const addresses = () => pages.all.map(addressOf)
  member = phone
  appConfig.membertoken = ''
  pages.push(LIST)
  pages.push(PRODUCT, { id: '7' })
  pages.push(BINDING)
  leaveExpiredLogin('')
  vi.runAllTimers()
  vi.useRealTimers()
  // The way ends at the product, so the binding page above it is dropped, and the home page is
  // left out as a tab page.
  expect(addresses()).toEqual([LIST, `${PRODUCT}?id=7`, LOGIN])
  await enter('new')
  expect(addresses()).toEqual([tab, LIST, `${PRODUCT}?id=7`])

  pages.switchTab(HOME)
  pages.relaunch(LOGIN)
  await enter('new')
  expect(addresses(), 'forgotten by who has left it').toEqual([tab])
})

// An expired login keeps the owner 7 in storage. If 7 comes back, her searches and pages are still
// there; for 8 they are deleted, and only the tab page opens.
test.each([
  ['the same member finds what is hers', signIn, 7, '["tea"]', [HOME, `${PRODUCT}?id=7`]],
  ['somebody else finds nothing of hers', signIn, 8, null, [MINE]],
  ['nor does who joins', Loginok, 8, null, [HOME]],
] as const)('after an expired login %s', async (_, enter, id, words, open) => {
  vi.useFakeTimers()
  member = { ...phone, id: 7 }
  await greetMember()
  localStorage.setItem('keywordHsitory', '["tea"]')
  $store.commit('setCustomProInfo', { title: 'Teapot' })
  pages.push(PRODUCT, { id: '7' })
  leaveExpiredLogin('t0k')
  vi.runAllTimers()
  vi.useRealTimers()
  expect(appConfig.membertoken).toBe('')
  expect($store.state.memberInfo).toEqual({})

  member = { ...phone, id }
  await (enter === signIn ? signIn('new', pages.top) : Loginok('new'))
  // The token is stored before the record shows whose it is, so deleting the former member's
  // things must spare it.
  expect(appConfig.membertoken).toBe('new')
  expect($store.state.memberInfo).toMatchObject({ id })
  expect(localStorage.getItem('keywordHsitory')).toBe(words)
  expect($store.state.customProInfo).toEqual(words ? { title: 'Teapot' } : undefined)
  expect(pages.all.map(addressOf)).toEqual(open)
})

test('who has left the login page after an expired login finds no old page at a later one', async () => {
  vi.useFakeTimers()
  member = { ...phone, id: 7 }
  await greetMember()
  pages.push(PRODUCT, { id: '7' })
  leaveExpiredLogin('t0k')
  // The async variant lets the watcher see the login page open. Otherwise it would find no change
  // after the relaunch, and the left pages would stay stored.
  await vi.runAllTimersAsync()
  vi.useRealTimers()
  pages.relaunch(MINE)
  await nextTick()
  pages.push(LOGIN)
  await signIn('new', pages.top)
  expect(pages.all.map(addressOf)).toEqual([MINE])
})

test('who notices an expired login only after another window has, finds her pages too', async () => {
  vi.useFakeTimers()
  member = { ...phone, id: 7 }
  await greetMember()
  pages.push(BINDING)
  // The other window has already emptied the token. The owner noted for this window still shows
  // that the pages are a member's, so all are remembered, not just the way to a product.
  appConfig.membertoken = ''
  leaveExpiredLogin('')
  await vi.runAllTimersAsync()
  vi.useRealTimers()
  await signIn('new', pages.top)
  expect(pages.all.map(addressOf)).toEqual([HOME, BINDING])
})

test.each([
  ['signs out', null],
  ['makes room for somebody else', '"8"'],
])('when the member %s in another window, this one begins anew', async (_, owner) => {
  member = { ...phone, id: 7 }
  await greetMember()
  pages.push(PRODUCT, { id: '7' })
  $store.commit('setCustomProInfo', { title: 'Teapot' })
  followOtherWindows()
  // Browsers send this event only to other windows, so the test sends it by hand. Both owners are
  // still 7 here, and nothing happens.
  dispatchEvent(new Event('storage'))
  expect(pages.top?.route.path, 'something else was stored').toBe(PRODUCT)
  // Now the phone's owner is gone or 8, while this window's is still 7, so the next event clears
  // the window and opens the home page.
  if (owner) localStorage.setItem('owner', owner)
  else localStorage.removeItem('owner')
  dispatchEvent(new Event('storage'))
  expect(pages.all.map(addressOf)).toEqual([HOME])
  expect($store.state.customProInfo).toBeUndefined()
})
