import { NoReply, send } from '@/container/network'
import { appConfig } from './config'
import { NetworkFailure, type Parameters, toForm, UnreadableReply } from './httpClient'
import { isLanguageCode, languages } from './languages'

/** What every legacy reply may hold; each command adds fields of its own. */
export interface LegacyReply<Key = unknown> {
  /** 1 is success. */
  code: number
  msg: string
  key: Key
}

export interface LegacyResponse<Body = LegacyReply> {
  statusCode: number
  data: Body
}

const MINUTE = 60_000

/** Who asks, in which language, and for which area. The server wants them among the fields. */
function withMember(parameters: Parameters): Parameters {
  const code = appConfig.CU_LANG
  return {
    ...parameters,
    lang: isLanguageCode(code) ? languages[code].number : code,
    membertoken: parameters.membertoken || '*',
    cry: parameters.cry || appConfig.currency || undefined,
  }
}

/** A client of one legacy interface. It answers whatever reply comes, and rejects only when none does. */
function client(root: string) {
  async function request<Body>(
    method: 'GET' | 'POST',
    path: string,
    parameters: Parameters,
  ): Promise<LegacyResponse<Body>> {
    const fields = toForm(withMember(parameters))
    const address = root + path
    try {
      const { status, data } = await send(
        method === 'POST'
          ? {
              method,
              address,
              headers: { 'content-type': 'application/x-www-form-urlencoded' },
              body: fields,
              milliseconds: MINUTE,
            }
          : {
              method,
              address: `${address}${path.includes('?') ? '&' : '?'}${fields}`,
              headers: { 'content-type': 'application/json;charset=UTF-8' },
              milliseconds: MINUTE,
            },
      )
      if (typeof data !== 'object' || data === null) throw new UnreadableReply()
      return { statusCode: status, data: data as Body }
    } catch (error) {
      throw error instanceof NoReply ? new NetworkFailure(undefined, error.wasSent) : error
    }
  }

  return {
    get: <Body = LegacyReply>(path: string, parameters: Parameters = {}) =>
      request<Body>('GET', path, parameters),
    post: <Body = LegacyReply>(path: string, parameters: Parameters = {}) =>
      request<Body>('POST', path, parameters),
  }
}

// A change of server restarts the app, so the addresses are read once.
const { baseUrl, fileUrl, imgUrl } = appConfig

/** The command interface: a path is "?t=" and the name of a command. */
export const $http = { ...client(baseUrl + fileUrl), baseUrl, fileUrl, imgUrl }

/** The purchasing and search interface: a path begins "Purchasing/" or "Elasticsearch/". */
export const $dhttp = { ...client(baseUrl), baseUrl, imgUrl }
