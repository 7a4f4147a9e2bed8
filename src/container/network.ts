/** No reply came: no network, a refused connection, or too long a wait. */
export class NoReply extends Error {
  override name = 'NoReply'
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

/** Answers whatever the server replied, with any status; rejects with `NoReply` only. */
export async function send({ method, address, headers, body, milliseconds }: Request): Promise<Reply> {
  let text: string
  let status: number
  try {
    const response = await fetch(address, {
      method,
      headers,
      body,
      signal: AbortSignal.timeout(milliseconds),
    })
    status = response.status
    text = await response.text()
  } catch {
    throw new NoReply()
  }
  try {
    return { status, data: JSON.parse(text) }
  } catch {
    return { status, data: text }
  }
}
