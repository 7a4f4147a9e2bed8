/*
 * Follows links in the ways that designs offer and compares two traces: the stack of open pages,
 * bottom first, and the addresses given to `window.open`. Before each test storage is cleared,
 * both mocks are emptied and home is made the only open page, so the expected stacks start from
 * there. Calls to `fetch` are recorded and answered with an empty object, which lets a test read
 * the report of a tap.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { $doCryptoJS } from '@/common/cipher'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { $store } from '@/store'
import type { DesignItem } from './design'
import { followBanner, followChosen, followLink, followReported } from './links'

const openWindow = vi.fn()
const fetch = vi.fn<(address: string) => Promise<Response>>(async () => new Response('{}'))

const HOME = '/dedidi/pages/dindex'
const SITES = '/dedidi/pages/zhandian'
const GOODS = '/dedidi/pages/goods-detail/index'
const NOTES = '/dedidi/pages/note/note'
const LOGIN = '/member/user/login'

beforeEach(() => {
  localStorage.clear()
  vi.stubGlobal('open', openWindow.mockClear())
  vi.stubGlobal('fetch', fetch.mockClear())
  pages.register(routes)
  pages.relaunch(HOME)
})

const open = () => pages.all.map(({ route }) => route.path)
const left = () => openWindow.mock.calls.map(([address]) => address)

// "%E0%A4%A" is cut short, so decoding it throws, the error is caught and no page opens.
test.each([
  ['', [HOME], []],
  [NOTES, [HOME, NOTES], []],
  [SITES, [SITES], []],
  [encodeURIComponent(SITES), [SITES], []],
  [encodeURIComponent(`${NOTES}?id=1`), [HOME, NOTES], []],
  ['/dedidi/pages/gone', [HOME], []],
  ['%E0%A4%A', [HOME], []],
  ['https://example.org/a?b=1', [HOME], ['https://example.org/a?b=1']],
  ['javascript:alert("http")', [HOME], []],
])('the link %j', (link, stack, addresses) => {
  followLink(link)
  expect(open()).toEqual(stack)
  expect(left()).toEqual(addresses)
})

const marketplace = 'https://example.jp/item?id=1&sort=%E6%96%B0'
/**
 * This form has a "?" and is followed as it is; its encoded form has none and is decoded once. A
 * second decoding would split the inner address at its "&".
 */
const goods = `${GOODS}?id=7&siteId=3&url=${encodeURIComponent(marketplace)}`

test.each([goods, encodeURIComponent(goods)])('the address of goods arrives whole: %s', link => {
  followLink(link)
  expect(pages.top?.query).toEqual({ id: '7', siteId: '3', url: marketplace })
})

const PARTNER = 'https://example.org/prize?from=app'

test.each([
  [{ oldMemberId: 4711 }, `${PARTNER}?d=${$doCryptoJS.encrypt('4711')}`],
  [{}, PARTNER],
])('a banner tells a partner of the member %j', (memberInfo, address) => {
  localStorage.setItem('membertoken', '"t0k"')
  $store.state.memberInfo = memberInfo
  followBanner(PARTNER)
  expect(left()).toEqual([address])
})

test('a banner asks visitors to sign in before it leaves the app, and opens our own pages for all', () => {
  vi.useFakeTimers()
  followBanner(NOTES)
  expect(open()).toEqual([HOME, NOTES])
  // Storage was cleared, so there is no member token, and the partner's link leads to the login
  // page 1500 ms later instead.
  followBanner(PARTNER)
  vi.advanceTimersByTime(1499)
  expect(open()).toEqual([HOME, NOTES])
  vi.advanceTimersByTime(1)
  expect(open()).toEqual([LOGIN])
  expect(left()).toEqual([])
  vi.useRealTimers()
})

// The encoded link isn't decoded on this path, so home stays alone, yet the tap is still reported
// with the link as given.
test.each([
  [NOTES, [HOME, NOTES]],
  ['', [HOME]],
  [encodeURIComponent(NOTES), [HOME]],
])('a reported tap on %j', (link, stack) => {
  followReported(link, { pagename: 'Home', name: 'Gift' } as DesignItem, '/gift.png')
  expect(open()).toEqual(stack)
  // The report is sent before the page opens, so it is the first call. The base lets `URL` parse a
  // relative address.
  const report = new URL(fetch.mock.calls[0]![0], 'http://localhost').searchParams
  expect(Object.fromEntries(report)).toMatchObject({
    t: 'AddVistitRecord',
    PageName: 'Home-Gift',
    Picture: '/gift.png',
    Link: link,
  })
})

test.each([
  ['', [HOME, GOODS, NOTES]],
  ['navigate', [HOME, GOODS, NOTES]],
  ['redirect', [HOME, NOTES]],
  ['reLaunch', [NOTES]],
  ['switchTab', [HOME, GOODS]],
  ['navigateBack', [HOME]],
])('the designer lets a page open by %j', (way, stack) => {
  // The cases start with home and goods open. "navigate" isn't a key of `ways`, so it opens on top
  // like an empty choice; going back ignores the link and closes goods.
  pages.push(GOODS)
  followChosen(NOTES, way)
  expect(open()).toEqual(stack)
})
