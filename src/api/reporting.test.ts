/*
 * Pins the exact addresses that reports request, with `fetch` mocked and the device id taken from
 * local storage.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { pageClick, setQudao, setSidToken } from './reporting'

const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()

beforeEach(() => {
  localStorage.clear()
  localStorage.setItem('container.deviceId', '"phone"')
  // Forgets earlier calls, which could otherwise satisfy a later test; the reports swallow the
  // rejection.
  server.mockReset().mockRejectedValue(new TypeError())
  vi.stubGlobal('fetch', server)
})

// Off iOS the type is 1, and the inland default adds 2, giving 3.
test.each([
  [
    'AddVistitRecord&membertoken=&PageName=home-&Picture=&Link=%2Fa%3Fb%3D1',
    () => pageClick('/a?b=1', 'home'),
  ],
  ['SaveSource&membertoken=&SourceCode=&SSID=phone', () => setQudao()],
  ['SetSSIDtoken&membertoken=&SSID=phone&token=push&Type=3', () => setSidToken('push')],
  ['SetSSIDtoken&membertoken=&SSID=phone&token=push&Type=1', () => setSidToken('push', false)],
])('%s', (command, report) => {
  // Nothing to await: the request must go out before this returns.
  report()
  expect(server).toHaveBeenCalledWith(
    `/revuzir/Face.ashx?t=${command}`,
    expect.objectContaining({ method: 'GET' }),
  )
})

test('an Android phone keeps the id that it first reported', () => {
  setSidToken('push')
  localStorage.setItem('container.deviceId', '"reset"')
  setSidToken('push')
  // Checks the second call, since the first would contain `phone` anyway.
  expect(server.mock.lastCall![0]).toContain('SSID=phone')
})
