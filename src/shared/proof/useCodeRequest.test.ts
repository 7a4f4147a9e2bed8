/*
 * Runs `useCodeRequest` together with the real slide captcha and API calls, down to a stubbed
 * `fetch`; only `send` is a mock. An SMS request goes from `ask` through the puzzle and its check
 * to `send`, an e-mail request straight to `send`. Fake timers drive the countdown, and `refused`
 * and `puzzles` are set back before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { i18n } from '@/common/i18n'
import { useCodeRequest } from './useCodeRequest'

/** Puzzles are numbered. Calls that `refused` names fail. */
let refused = ''
let puzzles = 0
const scope = effectScope()
const send = vi.fn<(captchaKey?: string) => Promise<unknown>>()
const point = { x: 140, y: 60 }

const request = (options: Partial<Parameters<typeof useCodeRequest>[0]> = {}) =>
  scope.run(() => useCodeRequest({ seconds: 30, findFault: () => undefined, send, ...options }))!

beforeEach(() => {
  vi.useFakeTimers()
  refused = ''
  puzzles = 0
  send.mockReset().mockResolvedValue(undefined)
  vi.stubGlobal('fetch', async (address: string) => {
    // A refusal still arrives with HTTP status 200; only the code in its body tells it from a
    // success.
    if (refused && address.includes(refused)) return Response.json({ code: 500, message: 'Missed' })
    const data = address.includes('getGoImgCaptcha') && { captchaKey: `puzzle ${++puzzles}` }
    return Response.json({ code: 200, data })
  })
})
afterEach(() => vi.useRealTimers())

test('an SMS goes out with the key of the puzzle that was passed, and not before', async () => {
  const code = request()
  await code.ask()
  expect(code.captcha.isShown).toBe(true)

  // Only the check fails, so the try uses up puzzle 1 and puzzle 2 is loaded in its place while
  // the window stays open.
  refused = 'checkImgCaptcha'
  const putBack = vi.fn()
  await code.captcha.check(point, putBack)
  expect(putBack).toHaveBeenCalled()
  expect(code.captcha.isShown).toBe(true)
  expect(send).not.toHaveBeenCalled()

  refused = ''
  await code.captcha.check(point, putBack)
  expect(code.captcha.isShown).toBe(false)
  expect(send.mock.calls).toEqual([['puzzle 2']])
})

test('without a puzzle there is nothing to pass', async () => {
  refused = 'getGoImgCaptcha'
  const code = request()
  await expect(code.ask()).rejects.toThrow('No puzzle')
  expect(code.captcha.isShown).toBe(false)
})

test('the next code has to wait, whether or not the phone slept meanwhile', async () => {
  const code = request({ isBySms: () => false })
  // The countdown starts only after `send` has succeeded, so a refused request can be repeated at
  // once.
  send.mockRejectedValueOnce(new Error('refused'))
  await expect(code.ask()).rejects.toThrow('refused')
  expect(code.label).toBe(i18n.getCode)

  await code.ask()
  expect(code.label).toBe(`30${i18n.second}`)
  vi.advanceTimersByTime(1000)
  expect(code.label).toBe(`29${i18n.second}`)
  // This tap falls into the countdown and sends nothing; the two calls are the refused one and the
  // one after it.
  await code.ask()
  expect(send).toHaveBeenCalledTimes(2)

  // With 29 seconds left the clock goes back an hour. The first tick moves the end to 29 seconds
  // from the new time, the second counts down to 28. Without that shift the wait would grow by the
  // hour.
  vi.setSystemTime(Date.now() - 3_600_000)
  vi.advanceTimersByTime(2000)
  expect(code.label).toBe(`28${i18n.second}`)

  // The end now lies in the past, so the rest is cut off at 0 and the next code may be asked for.
  vi.setSystemTime(Date.now() + 60_000)
  vi.advanceTimersByTime(1000)
  expect(code.label).toBe(i18n.reacquire)
  await code.ask()
  expect(send).toHaveBeenCalledTimes(3)
})

test('a faulty number is told, and asks for no puzzle', async () => {
  const tellFault = vi.fn()
  await request({ findFault: () => 'Too short', tellFault }).ask()
  expect(tellFault).toHaveBeenCalledWith('Too short')
  expect(puzzles).toBe(0)
})
