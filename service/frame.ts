import { type Context, Hono } from 'hono'
import { isLanguageCode, type LanguageCode, languages } from '../src/request/languages'
import type { Account, State } from './state'
import { inLanguage } from './names'
import { type Words, wordsIn } from './texts'

/** What the service answers in place of data; code 401 is an expired login. */
export class Refusal extends Error {
  constructor(
    readonly words: Words,
    readonly code = 500,
  ) {
    super(words[0])
  }
}

/** Data that comes with words for the member. */
export class Answer {
  constructor(
    readonly words: Words,
    readonly data: unknown = null,
  ) {}
}

/** Who calls, from where, and in which language. */
export interface Caller {
  token: string
  language: LanguageCode
  /** The id of the caller's area. */
  area: number
  /** How the caller reaches the service: "http://localhost:5180". */
  origin: string
  /** The signed-in member; refuses the call when there is none. */
  readonly account: Account
}

/**
 * What one server call does: gets the sent values, from path, query and body alike, and the caller; answers the data
 * or throws a `Refusal`. The type of its first parameter says what is sent.
 */
export type Handler = (sent: never, caller: Caller) => unknown

/** The calls of one family, by method and path: `'GET /app/system/notice/:id'`. */
export type Family = Record<string, Handler>

const languageOf = (number: string | undefined): LanguageCode =>
  Object.keys(languages)
    .filter(isLanguageCode)
    .find(code => String(languages[code].number) === number) ?? 'zh_CN'

/** The phone sends it in place of a token when nobody has signed in. */
const noToken = '*'

const signIn: Words = ['Please sign in', '请先登录', '先にログインしてください']
const signInAgain: Words = ['Please sign in again', '登录已过期，请重新登录', 'もう一度ログインしてください']

/** Behind a proxy that speaks https, the service itself is called by http. */
function originOf({ req }: Context): string {
  const address = new URL(req.url)
  return `${req.header('x-forwarded-proto') ?? address.protocol.slice(0, -1)}://${address.host}`
}

/** An app from another host finds the service's pictures only by their whole addresses. */
const withPictures = ({ req }: Context, origin: string, body: string) =>
  /^(cross|same)-site$/.test(req.header('sec-fetch-site') ?? '')
    ? body.replace(/"(?=\/(pictures|uploads|down)\/)/g, `"${origin}`)
    : body

export function callerOf(
  state: State,
  context: Context,
  token: string,
  language: string | undefined,
  area: string | undefined,
): Caller {
  return {
    token,
    language: languageOf(language),
    area: Number(area) || 6,
    origin: originOf(context),
    get account() {
      const account = state.accounts.find(({ tokens }) => tokens.includes(token))
      if (!account) throw new Refusal(token && token !== noToken ? signInAgain : signIn, 401)
      return account
    },
  }
}

/** Path, query and body as one record. */
export async function sentWith(context: Context): Promise<Record<string, unknown>> {
  const { req } = context
  const type = req.header('content-type') ?? ''
  const body =
    req.method === 'GET'
      ? {}
      : type.includes('json')
        ? await req.json().catch(() => ({}))
        : await req.parseBody()
  return { ...req.query(), ...(typeof body === 'object' ? body : { text: body }), ...req.param() }
}

/** A call that isn't built fails with its name; none is answered as if it had worked. */
export const unknownCall = (name: string) =>
  new Refusal(
    [`The service does not know ${name}`, `服务暂不支持 ${name}`, `${name} には対応していません`],
    404,
  )

/** The REST interface over some families. */
export function restInterface(state: State, families: Family[]): Hono {
  const reply = async (context: Context, handle: Handler) => {
    const { req } = context
    const caller = callerOf(
      state,
      context,
      req.header('authorization') ?? '',
      req.header('lang'),
      req.header('currency'),
    )
    try {
      const answer = await handle((await sentWith(context)) as never, caller)
      const { words, data } = answer instanceof Answer ? answer : { words: undefined, data: answer }
      const message = words ? wordsIn(caller.language, words) : ''
      const body = inLanguage(caller.language, req.path, { code: 200, message, data: data ?? null })
      return context.body(withPictures(context, caller.origin, body), 200, {
        'content-type': 'application/json',
      })
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      return context.json({ code: error.code, message: wordsIn(caller.language, error.words), data: null })
    }
  }

  const app = new Hono()
  for (const [call, handle] of families.flatMap(family => Object.entries(family))) {
    const [method, path] = call.split(' ') as [string, string]
    app.on(method, path, context => reply(context, handle))
  }
  return app.all('/app/*', context =>
    reply(context, () => {
      throw unknownCall(`${context.req.method} ${context.req.path}`)
    }),
  )
}
