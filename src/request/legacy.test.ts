/*
 * Exercises both legacy clients against a mocked fetch, so address, headers and fields are checked
 * as they would leave the app. Each test stores settings if it needs them, makes a call, then
 * reads the mock's last call or the settled result. The mock and localStorage are shared by all
 * tests and reset before each one. Between them the tests fix how fields are filled in, and which
 * answers resolve and which reject.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { NetworkFailure } from './httpClient'
import { $dhttp, $http } from './legacy'

const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()

/**
 * Reads the last request in one form for both methods: a POST has its fields in the body, while a
 * GET has no body, so the part after "?" is parsed instead. It needs a request to have been made,
 * since unpacking a missing last call throws.
 */
function sent() {
  const [address, { body }] = server.mock.lastCall!
  const [path, query] = address.split('?')
  return { path, fields: Object.fromEntries(new URLSearchParams(String(body ?? query))) }
}

beforeEach(() => {
  localStorage.clear()
  // A function rather than one fixed Response, because a body can be read only once and the first
  // test makes three calls.
  server.mockReset().mockImplementation(async () => Response.json({ code: 1 }))
  vi.stubGlobal('fetch', server)
})

test('a command goes to the command script, another call below the root', async () => {
  // With no area stored or given, `cry` is undefined and toForm drops it, so neither the address
  // nor the body below has it. The path already holds a "?", so the fields are joined with "&".
  await $http.get('?t=GetSingle1', { id: 7 })
  expect(server.mock.lastCall![0]).toBe('/revuzir/Face.ashx?t=GetSingle1&id=7&lang=&membertoken=*')
  await $http.post('?t=CartPlus', { id: 7 })
  expect(server.mock.lastCall).toEqual([
    '/revuzir/Face.ashx?t=CartPlus',
    expect.objectContaining({
      method: 'POST',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: 'id=7&lang=&membertoken=*',
    }),
  ])
  await $dhttp.get('Purchasing/GetMember')
  expect(sent().path).toBe('/Purchasing/GetMember')
})

// Each row holds what is stored, what the caller passes and what must go out. The stored language
// beats a passed `lang` (7 becomes 1 for English), whereas a passed `cry` beats the stored
// currency (5 over 9), unless it is empty. An unknown code such as "fr" goes out unchanged instead
// of falling back to Chinese.
test.each([
  [{}, {}, { lang: '', membertoken: '*' }],
  [{ CU_LANG: 'zh_CN' }, { membertoken: '' }, { lang: '0', membertoken: '*' }],
  [
    { CU_LANG: 'en', currency: 9 },
    { lang: 7, membertoken: 't' },
    { lang: '1', membertoken: 't', cry: '9' },
  ],
  [{ CU_LANG: 'ja_JP', currency: 9 }, { cry: '' }, { lang: '2', membertoken: '*', cry: '9' }],
  [{ CU_LANG: 'zh_TW', currency: 9 }, { cry: 5 }, { lang: '3', membertoken: '*', cry: '5' }],
  [{ CU_LANG: 'fr' }, {}, { lang: 'fr', membertoken: '*' }],
])('with %j stored, %j goes out as %j', async (stored, given, fields) => {
  // The modules were imported before these values were stored, so the test also relies on language
  // and currency being looked up at each call.
  for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify(value))
  await $dhttp.get('Purchasing/GetMember', given)
  expect(sent().fields).toEqual(fields)
})

// The first case rejects inside fetch. The second does get a reply, but its body is no object, so
// the client throws UnreadableReply. That extends NetworkFailure, which is why one expectation
// covers both.
test.each([
  ['no reply', () => Promise.reject(new TypeError())],
  ["a gateway's page", async () => new Response('<h1>Bad gateway</h1>', { status: 502 })],
])('%s is a failure', async (_, answer) => {
  server.mockImplementation(answer)
  await expect($http.get('?t=GetSingle1')).rejects.toThrow(NetworkFailure)
})

// Only the shape of the body decides: a JSON object is an answer even with status 500. Callers
// must therefore look at `code` themselves, since a refusal doesn't reject.
test('a refusal resolves, whatever its status', async () => {
  server.mockResolvedValue(Response.json({ code: 0, msg: 'no' }, { status: 500 }))
  expect(await $http.get('?t=GetSingle1')).toEqual({ statusCode: 500, data: { code: 0, msg: 'no' } })
})
