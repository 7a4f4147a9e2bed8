import { Hono } from 'hono'
import { Refusal } from '../frame'
import type { State } from '../state'
import { browserLanguage, webPage } from '../system/webPages'
import { type Words, wordsIn } from '../texts'
import { settle } from './pay'
import { paymentOf } from './payments'

const title: Words = ['Pay by card', '信用卡支付', 'カードでのお支払い']
const payNow: Words = ['Pay', '支付', '支払う']
const done: Words = [
  'Paid. Thank you! You can close this page.',
  '支付成功，感谢您的支持！您可以关闭此页面。',
  'お支払いが完了しました。このページを閉じてください。',
]
const gone: Words = ['This page has ended', '该页面已失效', 'このページは終了しました']

/**
 * The page to which a card payment leads. Whoever turns back has paid nothing; the app learns of the outcome when it asks
 * for the order again.
 */
export const cardPages = (state: State) =>
  new Hono().on(['GET', 'POST'], '/pay/:key', context => {
    const language = browserLanguage(context.req.header('accept-language'))
    const say = (words: Words) => wordsIn(language, words)
    const checkout = state.checkouts[context.req.param('key')]
    if (!checkout) return context.html(webPage(say(title), `<p>${say(gone)}</p>`), 404)
    if (context.req.method === 'GET')
      return context.html(
        webPage(
          say(title),
          `<p class="sum">JPY ${checkout.yen}</p><form method="post"><button>${say(payNow)}</button></form>`,
        ),
      )
    try {
      settle(state, paymentOf(state, checkout.payment), checkout)
      return context.html(webPage(say(title), `<p>${say(done)}</p>`))
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      return context.html(webPage(say(title), `<p>${say(error.words)}</p>`), 409)
    }
  })
