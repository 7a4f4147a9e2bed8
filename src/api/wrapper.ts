import { toast } from '@/container/dialogs'
import { type Page, pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { ExpiredLogin, failureWords, RefusedCall, SettledFailure } from '@/request/failures'
import { HttpClient, type Parameters, UnreadableReply } from '@/request/httpClient'

/** An id as the server sends it, or as a page's address carries it. */
export type Id = number | string

/** The body of every REST reply. */
export interface RestReply<Data> {
  code: number
  message: string
  data: Data
}

type ExpiryListener = (token: string, page: Page | undefined) => void
let onExpired: ExpiryListener = () => {}

/**
 * Sets the function that is called when a login has expired, with the token of the refused request and the page that
 * sent it.
 */
export function listenToExpiredLogins(listener: ExpiryListener) {
  onExpired = listener
}

/** `quiet` is for side requests. The member doesn't wait for them, so a failure isn't shown. */
export type Manner = 'quiet'

/** Where a call came from, and how. */
interface Sender {
  token: string
  page?: Page
  manner?: Manner
}

/** One reply of the REST interface. */
export class ApiResult<Data = unknown> {
  constructor(private readonly body: Partial<RestReply<Data>> | null | undefined) {}

  /** The HTTP status doesn't count, and neither does the text "200". */
  get success(): boolean {
    return this.body?.code === 200
  }
  get message(): string {
    return this.body?.message || ''
  }
  get data(): Data {
    return this.body?.data as Data
  }

  /** Says why the server refused and throws, unless the call succeeded. */
  ensureSuccess({ token, page, manner }: Sender): this {
    if (this.success) return this
    const code = this.body?.code
    if ((code ?? '') === '') throw new UnreadableReply()
    // A side request must not open the login page for a visitor.
    if (String(code) === '401' && (token || manner !== 'quiet')) {
      if (this.message) toast(this.message, { milliseconds: 2000 })
      onExpired(token, page)
      throw new ExpiredLogin(this.message)
    }
    const message = this.message || failureWords().refused
    if (manner !== 'quiet') toast(message, { milliseconds: 2000 })
    throw new RefusedCall(message, code)
  }
}

type Operation = (path: string, parameters: Parameters) => Promise<unknown>

/** Sends one request and answers its result, when the server says that it succeeded. */
export async function call<Data>(
  operation: Operation,
  path: string,
  parameters: object | string = {},
  manner?: Manner,
) {
  const sender = { token: appConfig.membertoken, page: pages.top, manner }
  try {
    const body = await operation(path, parameters as Parameters)
    return new ApiResult<Data>(body as RestReply<Data>).ensureSuccess(sender)
  } catch (cause) {
    if (manner !== 'quiet' || cause instanceof SettledFailure) throw cause
    throw new SettledFailure('Nobody was told', { cause })
  }
}

const inBraces = /\{(\w+)\}/g

/** Puts the record's values into the braces of a path, percent-encoded. */
export const fillPath = (path: string, values: object) =>
  path.replace(inBraces, (_, name: string) => encodeURIComponent(String((values as Parameters)[name])))

/**
 * Makes wrappers of one kind. A wrapper takes one record and sends it whole; where its path has names in braces,
 * the record fills these and nothing else is sent.
 */
const wrapper =
  (operation: Operation) =>
  <Data = unknown, Sent extends object = object>(path: string, defaults = {} as Sent) =>
  (sent: Sent = defaults, manner?: Manner): Promise<ApiResult<Data>> =>
    path.includes('{')
      ? call<Data>(operation, fillPath(path, sent), {}, manner)
      : call<Data>(operation, path, sent, manner)

export const get = wrapper(HttpClient.getAsync)
export const post = wrapper(HttpClient.postAsync)
export const postForm = wrapper(HttpClient.postGetAsync)
export const putForm = wrapper(HttpClient.putAsync)
export const deleteForm = wrapper(HttpClient.deleteAsync)
