import { Hono } from 'hono'
import { DeliveryStatus } from '../../src/api/codes'
import type { LanguageCode } from '../../src/request/languages'
import { tell } from '../messages/rules'
import { logOf } from '../progress/move'
import type { State } from '../state'
import { browserLanguage, webPage } from '../system/webPages'
import { type Words, wordsIn } from '../texts'
import { beijingTime, momentOf } from '../time'
import type { Delivery } from './rules'

/** The places through which a carrier sends a parcel, in order. */
const places: Words[] = [
  ['Left Japan', '已离开日本', '日本を出発しました'],
  ['Arrived in your country. At customs', '已到达目的地，正在清关', 'お届け先の国に到着し、通関中です'],
  ['Out for delivery', '正在派送', '配達に出ています'],
  ['Delivered', '已送达', '配達が完了しました'],
]

const arrived: Words = [
  'Your parcel has been delivered. Please confirm its receipt',
  '包裹已送达，请确认收货',
  'お荷物をお届けしました。受け取りをご確認ください',
]

export const isTravelling = ({ carrier }: Delivery) => Boolean(carrier && carrier.seen.length < places.length)

export function travelOn(state: State, delivery: Delivery) {
  delivery.carrier!.seen.push(Date.now())
  delivery.touchedAt = Date.now()
  if (!isTravelling(delivery)) tell(state, delivery, arrived)
}

/** What its carrier reported about a delivery, the newest entry first. */
const seenOf = ({ carrier }: Delivery, language: LanguageCode) =>
  (carrier?.seen ?? [])
    .map((at, index) => ({ createTime: beijingTime(at), content: wordsIn(language, places[index]) }))
    .reverse()

/** How many entries of its log, the newest first, came after its dispatch. */
const sinceDispatch = ({ status }: Delivery) => (status === DeliveryStatus.received ? 1 : 0)

/**
 * The log of a delivery, the newest entry first: what we did, and what its carrier reported between dispatch and
 * receipt.
 */
export const wayOf = (delivery: Delivery, language: LanguageCode) =>
  logOf(delivery, language).toSpliced(sinceDispatch(delivery), 0, ...seenOf(delivery, language))

const unknown: Words = [
  'No parcel has this number.',
  '没有找到该单号的包裹。',
  'この番号の荷物は見つかりませんでした。',
]

export const trackingAddress = (origin: string, number: string) => `${origin}/parcels/${number}`

/** Times are those of the reader's clock. */
const readersTimes = `<script>
  for (const time of document.querySelectorAll('time'))
    time.textContent = new Date(time.dateTime).toLocaleString(document.documentElement.lang, { dateStyle: 'medium', timeStyle: 'short' })
</script>`

/** Takes the place of the carriers' own sites, which say where a parcel is. */
export const trackingPage = (state: State) =>
  new Hono().get('/parcels/:number{[A-Z0-9]+}', context => {
    const language = browserLanguage(context.req.header('accept-language'))
    const number = context.req.param('number')
    const delivery = state.deliveries.find(({ carrier }) => carrier?.number === number)
    const content = delivery
      ? [...seenOf(delivery, language), logOf(delivery, language)[sinceDispatch(delivery)]]
          .map(({ createTime, content }) => {
            const moment = new Date(momentOf(createTime)).toISOString()
            return `<p><b>${content}</b><br><time datetime="${moment}"></time></p>`
          })
          .join('') + readersTimes
      : `<p>${wordsIn(language, unknown)}</p>`
    return context.html(webPage(language, number, content))
  })
