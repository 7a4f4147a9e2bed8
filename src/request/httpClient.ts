import { NoReply, type Reply, type Request, send, upload } from '@/container/network'
import { appConfig } from './config'
import { failureWords, UntoldFailure } from './failures'
import { languageOf } from './languages'

export type Parameters = Record<string, unknown>

/** No reply came. The server may have done what was asked, or not. */
export class NetworkFailure extends UntoldFailure {
  override name = 'NetworkFailure'
  constructor(
    message: string = failureWords().noNetwork,
    override readonly wasSent = true,
  ) {
    super(message)
  }
}

/** What came is no reply of the server, but a gateway's error page, or nothing at all. */
export class UnreadableReply extends NetworkFailure {
  override name = 'UnreadableReply'
  constructor() {
    super(failureWords().noAnswer)
  }
}

/** Who asks, from where, and in which language. Uploads carry the same. */
function memberHeaders(): Record<string, string> {
  const language = languageOf(appConfig.CU_LANG)
  return {
    Authorization: appConfig.membertoken || '*',
    currency: String(appConfig.currency || 6),
    lang: String(language.number),
    'Accept-Language': language.accept,
    Memberenv: appConfig.memberEnv,
  }
}

/**
 * Parameters as a query or a form. A list inside goes with commas between its entries, a record as its JSON text; what is
 * missing stays out.
 */
export function toForm(parameters: Parameters): string {
  const form = new URLSearchParams()
  for (const [name, value] of Object.entries(parameters)) {
    if (value === undefined || value === null) continue
    const isRecord = typeof value === 'object' && !Array.isArray(value)
    form.append(name, isRecord ? JSON.stringify(value) : String(value))
  }
  return form.toString()
}

const addressOf = (path: string) =>
  `${appConfig.baseUrl2.replace(/\/$/, '')}/${path.replace(/^\//, '').replace(/\/$/, '')}`

async function bodyOf(reply: Promise<Reply>): Promise<unknown> {
  try {
    return (await reply).data
  } catch (error) {
    throw error instanceof NoReply ? new NetworkFailure(undefined, error.wasSent) : error
  }
}

const patience = () => appConfig.timeout * 1000

const reply = (request: Omit<Request, 'milliseconds'>) =>
  bodyOf(send({ ...request, milliseconds: patience() }))

const withForm = (method: 'POST' | 'PUT' | 'DELETE') => (path: string, parameters: Parameters) =>
  reply({
    method,
    address: addressOf(path),
    headers: requestHeaders('application/x-www-form-urlencoded'),
    body: toForm(parameters),
  })

const requestHeaders = (contentType: string) => ({
  Accept: 'application/json, text/plain, */*',
  'Content-Type': contentType,
  ...memberHeaders(),
})

const json = 'application/json;charset=UTF-8'

/** The one client of the REST interface. Each operation resolves with the reply's body, whatever its status. */
export const HttpClient = {
  getAsync(path: string, parameters: Parameters) {
    const query = toForm(parameters)
    return reply({
      method: 'GET',
      address: addressOf(path) + (query && `?${query}`),
      headers: requestHeaders(json),
    })
  },

  postAsync: (path: string, parameters: Parameters) =>
    reply({
      method: 'POST',
      address: addressOf(path),
      headers: requestHeaders(json),
      body: JSON.stringify(parameters),
    }),

  postGetAsync: withForm('POST'),
  putAsync: withForm('PUT'),
  deleteAsync: withForm('DELETE'),

  uploadFileAsync(path: string, file: File, fields: Parameters, onProgress?: (percent: number) => void) {
    const body = new FormData()
    body.append('file', file)
    for (const [name, value] of Object.entries(fields)) body.append(name, String(value))
    const address = addressOf(path)
    return bodyOf(upload({ address, headers: memberHeaders(), body, milliseconds: patience(), onProgress }))
  },
}
