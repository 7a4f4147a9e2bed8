/*
 * Takes the camera permission through each kind of answer. The phone's request and the `ask`
 * dialog are mocks; the store and the banner are real. `want` asks through the store, and `banner`
 * reads the text that is visible at that moment.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { requestPermission } from '@/container/permissionRequest'
import { $store } from '@/store'

/**
 * Hoisted, since the factory of `vi.mock` runs before ordinary constants of this module exist.
 */
const ask = vi.hoisted(() => vi.fn(async () => false))
vi.mock('@/container/dialogs', async actual => ({ ...(await actual<object>()), ask }))

vi.mock('@/container/permissionRequest')
const request = vi.mocked(requestPermission)

const banner = () => document.querySelector('#per-modal:not([hidden])')?.textContent
const want = (customContent?: string) =>
  $store.dispatch('requestPermissions', { permissionID: 'CAMERA', customContent })

beforeEach(async () => {
  localStorage.clear()
  await setLanguage('zh_CN')
  // Storage must be empty by now, because `reset` reads the settled permissions from it.
  $store.reset()
  vi.clearAllMocks()
})

const broken = { code: 8, message: 'No camera' }
// After the name come the phone's answer, the action's result, whether that settles the matter,
// and how often settings are offered. Only 0 leaves it open.
test.each([
  ['granted', async () => 1 as const, 1, true, 0],
  ['refused this time', async () => 0 as const, 0, false, 0],
  ['refused for good', async () => -1 as const, -1, true, 1],
  ['not to be asked for', () => Promise.reject(broken), broken, true, 1],
])('the camera is %s', async (_, answerOf, answer, isSettled, offers) => {
  vi.spyOn(console, 'error').mockReturnValue()
  // Checked while the request is pending, when the banner is up. The action would catch a failure
  // here and return it as a wrong answer.
  request.mockImplementation(name => {
    expect(name).toBe('android.permission.CAMERA')
    expect(banner()).toContain('摄像头权限说明')
    return answerOf()
  })
  expect(await want()).toEqual(answer)
  $store.reset() // as the next start does
  expect($store.state.CAMERA).toBe(isSettled)
  expect(ask).toHaveBeenCalledTimes(offers)
  expect(banner()).toBeUndefined()

  // Only what may still be answered otherwise is explained again, here in the page's own words.
  request.mockImplementation(async () => {
    expect(banner()).toBe(isSettled ? undefined : '摄像头权限说明For your receipt')
    return 1
  })
  expect(await want('For your receipt')).toBe(1)
})

test('an iPhone explains and asks by itself', async () => {
  $store.state.isIos = true
  expect(await want()).toBe(1)
  expect(request).not.toHaveBeenCalled()
})
