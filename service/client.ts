import { type LanguageCode, languages } from '../src/request/languages'
import { makeService } from './app'
import { makeState } from './state'

/** A service for one test, and calls to it as the sample member in New Zealand, without a network. */
export function startService(state = makeState()) {
  const service = makeService(state)
  const [{ member, tokens }] = state.accounts
  tokens.push('mei')

  /** Answers the data, and throws what the service refuses. Without a body it is a GET. */
  async function call<Data>(path: string, sent?: object, language: LanguageCode = 'en'): Promise<Data> {
    const answer = await service.request(`/app/${path}`, {
      method: sent ? 'POST' : 'GET',
      headers: {
        'content-type': 'application/json',
        authorization: 'mei',
        currency: '6',
        lang: String(languages[language].number),
      },
      body: sent && JSON.stringify(sent),
    })
    const { code, message, data } = await answer.json()
    if (code !== 200) throw new Error(message)
    return data
  }
  /** A command of the legacy interface; answers its whole reply. */
  async function command<Reply>(name: string, sent: Record<string, string | number> = {}): Promise<Reply> {
    const path = name.includes('/') ? `/${name}` : `/revuzir/Face.ashx?t=${name}`
    const body = new URLSearchParams({ ...sent, membertoken: 'mei', lang: '1', cry: '6' } as never)
    return (await service.request(path, { method: 'POST', body })).json()
  }
  return { state, service, member: member.id, call, command }
}
