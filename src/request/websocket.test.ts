import { beforeEach, expect, test, vi } from 'vitest'

class Socket {
  static all: Socket[] = []
  onopen?: () => void
  onerror?: () => void
  onclose?: () => void
  onmessage?: (event: { data: string }) => void
  send = vi.fn()
  /**
   * Reports the close at once, so closing on silence leads straight to the reconnect pause without
   * a further step in the test.
   */
  close = vi.fn(() => this.onclose?.())
  constructor(readonly address: string) {
    Socket.all.push(this)
  }
  pong = () => this.onmessage?.({ data: 'pong' })
}

const onOpen = vi.fn()

beforeEach(async () => {
  vi.useFakeTimers()
  vi.stubGlobal('WebSocket', Socket)
  // Without this, the import below would return the same module with its old instance, still tied
  // to a socket of the previous test. The import has to come after it, and after the global
  // WebSocket is replaced, since getInstance connects immediately.
  vi.resetModules()
  Socket.all = []
  const { WebsocketUtil } = await import('./websocket')
  const first = WebsocketUtil.getInstance('wss://server', 30_000, onOpen)
  // The address and period of a later call are ignored: the first connection is returned.
  expect(WebsocketUtil.getInstance('wss://another', 1)).toBe(first)
})

/**
 * The newest socket, looked up at each use, because a reconnection replaces it.
 */
const socket = () => Socket.all.at(-1)!

test('nothing is sent before the server speaks', () => {
  socket().onopen?.()
  expect(onOpen).toHaveBeenCalledWith(socket())
  // Opening alone starts no interval, so even ten minutes pass in silence. Only the "pong" below
  // starts it, and one period of 30 seconds later the first heartbeat goes out.
  vi.advanceTimersByTime(600_000)
  expect(socket().send).not.toHaveBeenCalled()
  socket().pong()
  vi.advanceTimersByTime(30_000)
  expect(socket().send.mock.calls).toEqual([['心跳ing']])
})

test('a late answer keeps the connection, silence ends it', () => {
  socket().pong()
  // The heartbeat at 30 s sets the close for 90 s. The pong at 85 s cancels it and starts afresh:
  // next heartbeat at 115 s, close due at 175 s. Advancing 89 s reaches 174 s, so the socket is
  // still open, and one more second closes it.
  vi.advanceTimersByTime(85_000)
  socket().pong()
  vi.advanceTimersByTime(89_000)
  expect(socket().close).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1_000)
  expect(socket().close).toHaveBeenCalledOnce()
  // The pause between a close and the new connection.
  vi.advanceTimersByTime(3_000)
  expect(Socket.all).toHaveLength(2)
})

test('an error and its close lead to one new connection, each time', () => {
  // The error schedules a connection and the close finds it already pending, so only one is made.
  // The second round proves that the pending timer is cleared once it has fired; otherwise no
  // third socket would appear. The new socket never gets a pong, so the rest of the minute brings
  // no heartbeat and no further close.
  for (const count of [2, 3]) {
    socket().onerror?.()
    socket().onclose?.()
    vi.advanceTimersByTime(60_000)
    expect(Socket.all).toHaveLength(count)
  }
})
