// @vitest-environment node
import type { AddressInfo } from 'node:net'
import { type ServerType, serve } from '@hono/node-server'
import { afterEach, beforeEach, describe, expect, test } from 'vitest'
import { makeService } from './app'
import { makeState, type State } from './state'

/**
 * The tests share this state with the running service, so they can look up goods and count
 * accounts without a call.
 */
let state: State
let server: ServerType
let origin: string

beforeEach(async () => {
  state = makeState()
  // Port 0 lets the system choose a free port, so the tests don't collide with another server.
  server = serve({ fetch: makeService(state).fetch, port: 0 })
  // The port is known once the server listens, so the origin can't be built earlier.
  await new Promise(resolve => server.once('listening', resolve))
  origin = `http://localhost:${(server.address() as AddressInfo).port}`
})
afterEach(() => void server.close())

interface Reply<Data> {
  code: number
  message: string
  data: Data
}

/**
 * A body makes it a POST, otherwise it is a GET. The result is the `code` inside the reply, not
 * the HTTP status. The token `*` stands for someone who hasn't signed in, and `lang` 1 brings the
 * English messages that the tests compare.
 */
async function call<Data = unknown>(path: string, body?: object, token = '*'): Promise<Reply<Data>> {
  const response = await fetch(origin + path, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization: token, lang: '1', 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  })
  // Rejects when the answer is no JSON, which the test of unreadable answers relies on.
  return response.json()
}

const codeOf = async (...sent: Parameters<typeof call>) => (await call(...sent)).code

async function signIn(name = 'mei@example.com', password = 'sakura88', prefix = '') {
  // The parameters are encoded here, so the plus sign of a prefix like +61 isn't read as a blank.
  const query = new URLSearchParams({ accountName: name, accountNamePrefix: prefix, password })
  return call<string>(`/app/auth/login?${query}`)
}

/** Solves a slide puzzle as a person would: the piece's picture begins at the place where it belongs. */
async function solvePuzzle(miss = 0) {
  const { data } = await call<{ captchaKey: string; thumbImageBase64: string }>(
    '/app/auth/getGoImgCaptcha',
    {},
  )
  // The picture is a data URL. What follows the comma is decoded to the SVG text, whose `viewBox`
  // starts with the x and y of the piece.
  const piece = atob(data.thumbImageBase64.split(',')[1])
  const [x, y] = piece
    .match(/viewBox="(\d+) (\d+)/)!
    .slice(1)
    .map(Number)
  // `miss` moves the answer sideways only. The tests use 4, which is still accepted, and 9, which
  // is not.
  const answer = { type: '6', captchaKey: data.captchaKey, captchaX1: x + miss, captchaY1: y }
  // The key is returned after a failure too, so that a test can show that it opens nothing.
  return { captchaKey: data.captchaKey, code: await codeOf('/app/auth/checkImgCaptcha', answer) }
}

// Capitals in an address make no difference, while a phone number needs its own calling code: the
// same digits pass with +61 and fail with +81.
test.each([
  ['mei@example.com', 'sakura88', '', 200],
  ['Mei@Example.com', 'sakura88', '', 200],
  ['412345678', 'sakura88', '+61', 200],
  ['412345678', 'sakura88', '+81', 500],
  ['mei@example.com', 'sakura89', '', 500],
  ['nobody@example.com', 'sakura88', '', 500],
  ['', '', '', 500],
])('%s with %s behind "%s" signs in with code %i', async (name, password, prefix, code) => {
  expect((await signIn(name, password, prefix)).code).toBe(code)
})

test('a login ends with a new password, and the other members keep theirs', async () => {
  const { data: old } = await signIn()
  const target = {
    sendTarget: 'mei@example.com',
    sendTargetPrefix: '+61',
    messageType: 'FORGET_PASSWORD_EMAIL',
  }
  const reset = { ...target, newPassword: 'sakura99', confirmPassword: 'sakura99', captchaCode: '123456' }
  // The right code counts for nothing before one has been sent.
  expect(await codeOf('/app/member/forgetUpdatePassword', reset), 'no code was sent').toBe(500)

  await call('/app/member/sendEmailOrSMS', target)
  expect(await codeOf('/app/member/forgetUpdatePassword', { ...reset, captchaCode: '654321' })).toBe(500)
  // The wrong code just before hasn't used up the right one.
  expect(await codeOf('/app/member/forgetUpdatePassword', reset)).toBe(200)
  // The token from before the change is refused, so a new password ends the logins that were open.
  expect(await codeOf('/app/member/getMemberDetail', undefined, old)).toBe(401)
  expect((await signIn('mei@example.com', 'sakura99')).code).toBe(200)
  expect((await signIn('noa@example.com', 'momiji77')).code).toBe(200)
})

test('who never signed in is asked to, not to do it again', async () => {
  expect(await call('/app/member/getMemberDetail')).toMatchObject({ code: 401, message: 'Please sign in' })
  const ended = await call('/app/member/getMemberDetail', undefined, 'ended')
  expect(ended).toMatchObject({ code: 401, message: 'Please sign in again' })
})

test.each([
  ['0', '软胶'],
  ['3', '軟膠'],
])('a translation into Chinese comes in the script of language %s', async (lang, words) => {
  // Doesn't use `call`, which fixes the language at 1.
  const response = await fetch(`${origin}/app/system/translate`, {
    method: 'POST',
    headers: { lang, 'Content-Type': 'application/json' },
    body: JSON.stringify({
      targetLanguage: 'zh',
      sourceText: state.goods.find(({ id }) => id === 10101)?.title[2],
    }),
  })
  expect((await response.json()).data.message).toContain(words)
})

test('one solved puzzle lets one SMS go out', async () => {
  const sms = { sendType: '1', sendTarget: '9012345678', sendTargetPrefix: '+81' }
  expect(await codeOf('/app/auth/sendCaptcha', { ...sms, captchaKey: '' })).toBe(500)

  const missed = await solvePuzzle(9)
  expect(missed.code).toBe(500)
  // A key whose puzzle was missed is as useless as an empty one.
  expect(await codeOf('/app/auth/sendCaptcha', { ...sms, captchaKey: missed.captchaKey })).toBe(500)

  const { code, captchaKey } = await solvePuzzle(4)
  expect(code).toBe(200)
  expect(await codeOf('/app/auth/sendCaptcha', { ...sms, captchaKey })).toBe(200)
  // The first SMS used up the key, so the same request fails now.
  expect(await codeOf('/app/auth/sendCaptcha', { ...sms, captchaKey })).toBe(500)
})

test('a member in Belgium gets a code: the English table has a blank behind that calling code', async () => {
  const { captchaKey } = await solvePuzzle(4)
  // The tab is part of the input. The check below uses +32 without it, so the service has to drop
  // it before it stores the target.
  const sms = { sendType: '1', sendTarget: '470123456', sendTargetPrefix: '+32\t', captchaKey }
  expect(await codeOf('/app/auth/sendCaptcha', sms)).toBe(200)
  const code = { sendTarget: '+32470123456', captchaCode: '123456' }
  expect(await codeOf('/app/auth/checkCaptchaCode', code)).toBe(200)
})

describe('registering', () => {
  const form = {
    registerType: '2',
    registerValue: 'ren@example.com',
    registerValuePrefix: '',
    password: 'tsubaki5',
    inviteCode: '',
    areaId: 9,
    updateMemberProfileDTO: { email: 'ren@example.com', nickName: 'Ren', interestTagIds: [1] },
  }
  // Has a code sent to the address and confirms it, which registering requires.
  const prove = async () => {
    await call('/app/auth/sendCaptcha', {
      sendType: '2',
      sendTarget: 'ren@example.com',
      sendTargetPrefix: '',
    })
    const code = { sendTarget: 'ren@example.com', captchaCode: '123456' }
    expect(await codeOf('/app/auth/checkCaptchaCode', code)).toBe(200)
  }

  test('opens an account for a proven address only', async () => {
    // The same form is refused here and accepted after `prove`, so the proof alone makes the
    // difference.
    expect(await codeOf('/app/auth/register', form)).toBe(500)
    await prove()
    const { data } = await call<{ token: string }>('/app/auth/register', form)
    const { data: member } = await call('/app/member/getMemberDetail', undefined, data.token)
    expect(member).toMatchObject({ nickName: 'Ren', email: 'ren@example.com', areaId: 9, balance: 0 })
    expect(await codeOf('/app/auth/register', form), 'the address is taken').toBe(500)
  })

  test('a refused form opens nothing and can be sent again', async () => {
    await prove()
    const { length } = state.accounts
    // The email is proven but this phone number is not, and one unproven contact is enough to
    // refuse the form.
    const unprovenPhone = { ...form.updateMemberProfileDTO, mobile: '9012345678', mobilePrefix: '+81' }
    expect(await codeOf('/app/auth/register', { ...form, updateMemberProfileDTO: unprovenPhone })).toBe(500)
    expect(state.accounts).toHaveLength(length)
    // The refusal didn't use up the proof of the address, so the corrected form passes without a
    // new code.
    expect(await codeOf('/app/auth/register', form)).toBe(200)
  })
})

test('a member writes switches, not the balance', async () => {
  const { data: token } = await signIn()
  await call('/app/member/updateMember', { noticeEmailEnabled: 0, balance: 9_999_999 }, token)
  const { data } = await call('/app/member/getMemberDetail', undefined, token)
  // The switch has changed and the balance is still that of the samples, though both were in one
  // request.
  expect(data).toMatchObject({ noticeEmailEnabled: 0, balance: 50_000 })
})

describe('the operator makes calls fail', () => {
  const path = '/app/system/getVersion'
  // Sets a fault for this path. It strikes once unless `times` says otherwise.
  const fail = (fault: object) => call('/operator/fault', { path, ...fault })

  test.each([
    [
      { as: 'code', code: 503, message: 'Closed for repairs' },
      { code: 503, message: 'Closed for repairs' },
    ],
    [{ as: 'expired' }, { code: 401 }],
  ])('with %o', async (fault, reply) => {
    await fail(fault)
    expect(await call(path)).toMatchObject(reply)
    // The fault is used up, so the next call is answered normally.
    expect(await codeOf(path), 'once only').toBe(200)
  })

  test('with a lost or an unreadable answer, as often as asked', async () => {
    await fail({ as: 'lost', times: 2 })
    // The connection gives no answer at all, so `fetch` itself rejects; with `garbage` an answer
    // arrives and parsing it fails.
    await expect(call(path)).rejects.toThrow()
    await expect(call(path)).rejects.toThrow()
    await fail({ as: 'garbage' })
    await expect(call(path)).rejects.toThrow(SyntaxError)
    expect(await codeOf(path)).toBe(200)
  })

  test('with a slow answer', async () => {
    await fail({ as: 'slow', seconds: 0.2 })
    const start = performance.now()
    expect(await codeOf(path)).toBe(200)
    // The delay is 200 ms; the limit of 190 leaves room for timers that fire slightly early.
    expect(performance.now() - start).toBeGreaterThan(190)
  })
})

test('a call that nobody has built is refused by its name', async () => {
  expect(await call('/app/order/unheardOf')).toMatchObject({
    code: 404,
    message: 'The service does not know GET /app/order/unheardOf',
  })
  // The older address replies in another form: code 0 and `msg` instead of 404 and `message`.
  const legacy = await fetch(`${origin}/revuzir/Face.ashx?t=UnheardOf&lang=1`)
  expect(await legacy.json()).toMatchObject({ code: 0, msg: 'The service does not know UnheardOf' })
})

test('an uploaded picture comes back; what could carry a script does not go in', async () => {
  const upload = async (type: string) => {
    // No content type is set by hand, because `fetch` has to add the boundary of the form itself.
    const body = new FormData()
    // The content is the same for both uploads, so what decides is the type that the file
    // declares.
    body.append('file', new File(['<svg/>'], 'a', { type }))
    const response = await fetch(`${origin}/app/resource/azure`, { method: 'POST', body })
    return (await response.json()) as Reply<{ location: string }>
  }
  const { data } = await upload('image/png')
  // `location` is a path on the service, so the origin goes in front.
  const picture = await fetch(origin + data.location)
  expect(picture.headers.get('content-type')).toBe('image/png')
  expect(await picture.text()).toBe('<svg/>')
  expect((await upload('image/svg+xml')).code).toBe(500)
})
