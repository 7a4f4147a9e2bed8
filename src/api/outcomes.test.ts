/*
 * Checks what a call's reply becomes for the caller and for the member: data, a kind of failure, a
 * toast, or a report of an expired login. Only `fetch` is replaced, so the real wrapper and HTTP
 * client run in each test. A test sets the reply first, then makes the call, then reads the toasts
 * from the page.
 */
import { closeToast } from 'vant'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { setLanguage } from '@/common/i18n'
import { ExpiredLogin, RefusedCall, SettledFailure } from '@/request/failures'
import { NetworkFailure, UnreadableReply } from '@/request/httpClient'
import { type AddCartRecord, addCartApi } from './memberCart'
import { getLoadCurrencyApi, getVersionApi } from './system'
import { listenToExpiredLogins } from './wrapper'

const fetch = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
const expired = vi.fn()
// Registered once for all tests; clearing the mock before each one forgets its calls but keeps it
// listening.
listenToExpiredLogins(expired)

async function shownMessages() {
  // Vue renders a toast on the next tick, so reading the page sooner would miss it.
  await nextTick()
  return [...document.querySelectorAll('.van-toast')].map(toast => toast.textContent)
}

beforeEach(() => {
  localStorage.clear()
  vi.stubGlobal('fetch', fetch)
  expired.mockClear()
})
afterEach(async () => {
  vi.useRealTimers()
  closeToast(true)
  // Closed toasts may take a moment to leave the page, and a leftover would be counted among the
  // next test's messages.
  await vi.waitFor(async () => expect(await shownMessages()).toEqual([]))
})

// The `code` in the body decides, not the HTTP status: a 500 that carries code 200 still succeeds.
test.each([
  [200, { code: 200, data: { isPhoto: 1 } }],
  [500, { code: 200, data: { isPhoto: 1 } }],
])('HTTP %i with %j succeeds', async (status, body) => {
  fetch.mockResolvedValue(Response.json(body, { status }))
  expect((await getVersionApi()).data).toEqual({ isPhoto: 1 })
  expect(await shownMessages()).toEqual([])
})

// A code of "200" as text is a refusal, yet "401" as text still ends the login. A refusal without
// a message gets a default text, while a body without a code shows nothing.
test.each([
  ['{"code":500,"message":"Sold out"}', RefusedCall, ['Sold out']],
  ['{"code":"200","message":"Nearly"}', RefusedCall, ['Nearly']],
  ['{"code":500}', RefusedCall, ['操作失败，请重试']],
  ['<h1>Bad gateway</h1>', UnreadableReply, []],
  ['', UnreadableReply, []],
  ['null', UnreadableReply, []],
  ['{"status":404}', UnreadableReply, []],
  ['{"code":401,"message":"Sign in again"}', ExpiredLogin, ['Sign in again']],
  ['{"code":"401","message":"Sign in again"}', ExpiredLogin, ['Sign in again']],
])('%s fails', async (body, failure, messages) => {
  // The token is stored as JSON, hence the inner quotes; the listener gets it without them.
  localStorage.setItem('membertoken', '"t0k"')
  fetch.mockResolvedValue(new Response(body))
  await expect(getVersionApi()).rejects.toBeInstanceOf(failure)
  expect(await shownMessages()).toEqual(messages)
  expect(expired.mock.calls.map(([token]) => token)).toEqual(failure === ExpiredLogin ? ['t0k'] : [])
})

test('a call that answers its data alone fails like the others', async () => {
  fetch.mockResolvedValue(Response.json({ code: 401 }))
  await expect(getLoadCurrencyApi()).rejects.toBeInstanceOf(ExpiredLogin)
})

const gone = async () => Response.json({ code: 401, message: 'Gone' })
// The last two rows get the same 401 reply and differ only in the stored token.
test.each([
  ['no network', 't0k', () => Promise.reject(new TypeError('Failed to fetch')), [SettledFailure, []]],
  ['a refusal', 't0k', async () => Response.json({ code: 500, message: 'Busy' }), [SettledFailure, []]],
  ['an expired login', 't0k', gone, [ExpiredLogin, ['Gone']]],
  ['a visitor', '', gone, [SettledFailure, []]],
] as const)(
  'a quiet call fails without a word, unless the login has expired: %s',
  async (_, token, answer, expected) => {
    localStorage.setItem('membertoken', JSON.stringify(token))
    fetch.mockImplementation(answer)
    await expect(getVersionApi({}, 'quiet')).rejects.toBeInstanceOf(expected[0])
    expect(await shownMessages()).toEqual(expected[1])
  },
)

test('without a network a call fails and shows nothing', async () => {
  fetch.mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(getVersionApi()).rejects.toThrow('无网络，请检查网络设置')
  expect(await shownMessages()).toEqual([])
})

test('a call waits 25 seconds', async () => {
  vi.useFakeTimers()
  // Never answers and rejects only on abort, so the call can end only through its own time limit.
  fetch.mockImplementation(
    (_, { signal }) => new Promise((_, reject) => signal!.addEventListener('abort', reject)),
  )
  const settled = vi.fn()
  getVersionApi().catch(settled)
  await vi.advanceTimersByTimeAsync(24_999)
  expect(settled).not.toHaveBeenCalled()
  // 24,999 ms and 201 ms make 25,200 ms, which leaves 200 ms of slack past the limit.
  await vi.advanceTimersByTimeAsync(201)
  expect(settled).toHaveBeenCalledWith(expect.any(NetworkFailure))
})

// When the reply is lost or unreadable, the goods may have been added all the same, so the message
// names the cart. Offline or after a refusal there is no such doubt.
test.each([
  [
    'an answer that got lost',
    true,
    () => Promise.reject(new TypeError('Failed to fetch')),
    /“Shopping Cart”/,
  ],
  ['an error page on the way', true, async () => new Response('<h1>Bad gateway</h1>'), /“Shopping Cart”/],
  ['a phone without a network', false, () => Promise.reject(new TypeError('Failed to fetch')), /^No network/],
  ['a refusal', true, async () => Response.json({ code: 500, message: 'Sold out' }), /^Sold out$/],
] as const)('what is told after %s, when a call makes something', async (_, isOnline, answer, told) => {
  await setLanguage('en')
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  fetch.mockImplementation(answer)
  await expect(addCartApi({} as AddCartRecord)).rejects.toThrow(told)
})
