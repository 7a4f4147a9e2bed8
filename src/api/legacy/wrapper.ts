import { CheckLogin } from '@/common/legacyReply'
import { isKnown } from '@/common/reading'
import { toast } from '@/container/dialogs'
import { appConfig } from '@/request/config'
import { failureWords, HandledReply, UntoldFailure } from '@/request/failures'
import type { Parameters } from '@/request/httpClient'
import { $dhttp, $http, type LegacyResponse } from '@/request/legacy'

export type Value = number | string | null

/** Turns a response into the wrapper's result, or throws a failure. */
type Outcome<Result> = (response: LegacyResponse) => Result

const reply =
  (refuse: (message: string) => Error) =>
  <Body>({ data }: LegacyResponse): Body => {
    if (data.code === 1) return data as Body
    throw refuse(data.msg ?? '')
  }

const showMessage = (message: string) => toast(message, { milliseconds: 2000 })

/** The reply of a successful call. On any other code the member sees nothing. */
export const orSilence = reply(message => new HandledReply(message))

/** The reply of a successful call. On any other code the member sees the message. */
export const orToast = reply(message => {
  showMessage(message || failureWords().refused)
  return new HandledReply(message)
})

/** The reply of a successful call. On any other code the message is left for the page to show. */
export const orReject = reply(message => new UntoldFailure(message || failureWords().refused))

/** The reply whatever its code, which the page reads itself. */
export const anyCode = <Body>({ data }: LegacyResponse) => data as Body

/** For commands that may answer their data without any code, which is a success. */
export const orCodeless =
  <Result>(outcome: Outcome<Result>): Outcome<Result> =>
  response =>
    isKnown(response.data.code) || response.statusCode >= 400 ? outcome(response) : (response.data as Result)

/** First lets the reply check deal with the common codes. */
export const checked =
  <Result>(outcome: Outcome<Result>): Outcome<Result> =>
  response => {
    if (CheckLogin(response)) throw new HandledReply(response.data.msg)
    return outcome(response)
  }

/** The whole response in place of its reply. */
export const whole =
  <Body>(outcome: Outcome<Body>): Outcome<LegacyResponse<Body>> =>
  response => ({ ...response, data: outcome(response) })

/** Shows the message of a success too. */
export const withMessage =
  <Result>(outcome: Outcome<Result>): Outcome<Result> =>
  response => {
    const result = outcome(response)
    if (response.data.msg) showMessage(response.data.msg)
    return result
  }

export const nothing = (): Parameters => ({})

/** Sends the caller's record as it is. */
export const allFields = (fields: Parameters = {}) => fields

/**
 * Takes one record of named fields: those that have a default, then those that the caller must give. Its other
 * fields aren't sent.
 */
export const record =
  <Optional extends string, Needed extends string = never>(
    defaults: Record<Optional, Value>,
    ...needed: Needed[]
  ) =>
  (given: Partial<Record<Optional, Value>> & Record<Needed, Value>): Parameters => {
    const fields: Parameters = { ...defaults }
    for (const name of [...needed, ...(Object.keys(defaults) as Optional[])])
      if (given[name] !== undefined) fields[name] = given[name]
    return fields
  }

const wrapper =
  (verb: 'get' | 'post') =>
  <Values extends unknown[], Result>(
    path: string,
    fields: (...values: Values) => Parameters,
    outcome: Outcome<Result>,
  ) =>
  async (...values: Values): Promise<Result> => {
    const client = path.startsWith('?') ? $http : $dhttp
    return outcome(await client[verb](path, { ...fields(...values), membertoken: appConfig.membertoken }))
  }

/** Makes wrappers of one kind: a path, what is sent with the member's token, and what becomes of the response. */
export const get = wrapper('get')
export const post = wrapper('post')
