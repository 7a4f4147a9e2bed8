import { fetchLostPictures } from './lostPictures'

/** No reply came: no network, a refused connection, or too long a wait. */
export class NoReply extends Error {
  override name = 'NoReply'
  /** Without a network the request never leaves the phone. */
  constructor(readonly wasSent: boolean) {
    super()
  }
}

export interface Request {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE'
  address: string
  headers?: Record<string, string>
  body?: string | FormData
  /** How long to wait for the whole reply. */
  milliseconds: number
}

export interface Reply {
  status: number
  /** The body: read as JSON where it is JSON, else its text. */
  data: unknown
}

const read = (status: number, text: string): Reply => {
  try {
    return { status, data: JSON.parse(text) }
  } catch {
    return { status, data: text }
  }
}

/**
 * Some browsers end the open calls of a page as soon as a reload begins. If the new page comes at once, they say so up to
 * 70 ms later. Whoever gets no reply must know that by then: such an end is no failure.
 */
const CLOSING = 200

/** Answers whatever the server replied, with any status; rejects with `NoReply` only. */
export async function send({ method, address, headers, body, milliseconds }: Request): Promise<Reply> {
  let text: string
  let status: number
  const wasOnline = navigator.onLine
  const waiting = new AbortController()
  const patience = setTimeout(() => waiting.abort(), milliseconds)
  try {
    const response = await fetch(address, { method, headers, body, signal: waiting.signal })
    status = response.status
    text = await response.text()
    fetchLostPictures()
  } catch {
    await new Promise(resolve => setTimeout(resolve, CLOSING))
    throw new NoReply(wasOnline)
  } finally {
    clearTimeout(patience)
  }
  return read(status, text)
}

export interface Upload {
  address: string
  headers?: Record<string, string>
  body: FormData
  /** The longest time without any progress. The whole upload may take longer. */
  milliseconds: number
  /** Is called with the part that has been sent, from 0 to 100. */
  onProgress?: (percent: number) => void
}

/** Posts a form with files. Answers and rejects as `send` does. */
export function upload({ address, headers = {}, body, milliseconds, onProgress }: Upload): Promise<Reply> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest()
    const wasOnline = navigator.onLine
    let patience: ReturnType<typeof setTimeout>
    const wait = () => {
      clearTimeout(patience)
      patience = setTimeout(() => request.abort(), milliseconds)
    }
    request.upload.onprogress = ({ loaded, total }) => {
      wait()
      onProgress?.(total ? Math.floor((loaded / total) * 100) : 0)
    }
    request.onload = () => resolve(read(request.status, request.responseText))
    request.onerror = request.onabort = () => reject(new NoReply(wasOnline))
    request.onloadend = () => clearTimeout(patience)
    request.open('POST', address)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    wait()
    request.send(body)
  })
}
