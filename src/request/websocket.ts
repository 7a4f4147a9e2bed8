type Timer = ReturnType<typeof setTimeout>

const SILENCE = 60_000
const PAUSE = 3_000

/**
 * One connection that lives as long as the app. The server speaks first: each "pong" restarts the heartbeat. If the
 * server says nothing for too long, the connection is closed and opened again.
 */
export class WebsocketUtil {
  private static instance?: WebsocketUtil
  private socket!: WebSocket
  private heartbeat?: Timer
  private closing?: Timer
  private reconnecting?: Timer

  /** The first call connects; later ones answer the same connection. `onOpen` hears of every socket that opens. */
  static getInstance(address: string, period: number, onOpen?: (socket: WebSocket) => void) {
    return (WebsocketUtil.instance ??= new WebsocketUtil(address, period, onOpen))
  }

  private constructor(
    private readonly address: string,
    private readonly period: number,
    private readonly onOpen?: (socket: WebSocket) => void,
  ) {
    this.connect()
  }

  private connect() {
    const socket = new WebSocket(this.address)
    this.socket = socket
    socket.onopen = () => this.onOpen?.(socket)
    socket.onerror = () => this.reconnect()
    socket.onclose = () => this.reconnect()
    socket.onmessage = ({ data }) => {
      if (data === 'pong') this.reset().start()
    }
  }

  send(data: string) {
    this.socket.send(data)
  }

  start() {
    this.heartbeat = setInterval(() => {
      this.send('心跳ing')
      // Counts from the first heartbeat without an answer.
      this.closing ??= setTimeout(() => this.socket.close(), SILENCE)
    }, this.period)
  }

  reset(): this {
    clearInterval(this.heartbeat)
    clearTimeout(this.closing)
    this.closing = undefined
    return this
  }

  /** An error and the close that follows it lead to one new connection. */
  reconnect() {
    this.reset()
    this.reconnecting ??= setTimeout(() => {
      this.reconnecting = undefined
      this.connect()
    }, PAUSE)
  }
}
