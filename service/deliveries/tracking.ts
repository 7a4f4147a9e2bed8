import { Hono } from 'hono'
import { logOf } from '../progress/move'
import type { State } from '../state'
import { browserLanguage, webPage } from '../system/webPages'
import { type Words, wordsIn } from '../texts'

const unknown: Words = [
  'No parcel has this number.',
  '没有找到该单号的包裹。',
  'この番号の荷物は見つかりませんでした。',
]

export const trackingAddress = (origin: string, number: string) => `${origin}/parcels/${number}`

/** Stands in for the carriers' own sites, which tell where a parcel is. */
export const trackingPage = (state: State) =>
  new Hono().get('/parcels/:number{[A-Z0-9]+}', context => {
    const language = browserLanguage(context.req.header('accept-language'))
    const number = context.req.param('number')
    const delivery = state.deliveries.find(({ carrier }) => carrier?.number === number)
    const content = delivery
      ? logOf(delivery, language)
          .map(({ createTime, content }) => `<p>${createTime.split(' ')[0]} · ${content}</p>`)
          .join('')
      : `<p>${wordsIn(language, unknown)}</p>`
    return context.html(webPage(language, number, content))
  })
