/*
 * Serves the trial card page in the browser, from the link that opens it to the thanks after
 * paying. The legacy address turns an id into a checkout and redirects to the page for its key.
 * There a GET only shows the sum and the button, and a POST settles the payment. Both look up the
 * checkout in the state by the key, so the page depends on nothing else that the browser sends but
 * its language.
 */
import { Hono } from 'hono'
import type { LanguageCode } from '../../src/request/languages'
import { Refusal } from '../frame'
import { inWords } from '../money'
import type { State } from '../state'
import { browserLanguage, webPage } from '../system/webPages'
import { type Words, wordsIn } from '../texts'
import { paymentWith } from './older'
import { checkOut, fromBalance, settle } from './pay'
import { dueOf } from './payables'
import { paymentOf } from './rules'

const title: Words = ['Pay by card', '信用卡支付', 'カードでのお支払い']
const payNow: Words = ['Pay', '支付', '支払う']
const trial: Words = [
  'This is a trial: no card is needed, and none is charged.',
  '此为演示页面，无需银行卡，也不会扣款。',
  'これはデモです。カードは不要で、請求もありません。',
]
const done: Words = ['Paid. Thank you!', '支付成功，谢谢！', 'お支払いが完了しました']
const goBack: Words = [
  'Go back to see your order.',
  '请返回查看您的订单。',
  '前の画面に戻って注文をご確認ください。',
]
const gone: Words = ['This page has ended', '该页面已失效', 'このページは終了しました']

const style = `
body{max-width:360px;padding-top:48px;font-size:14px;text-align:center}
h1{margin:0;font-size:16px}
strong{display:block;margin:16px 0 24px;font-size:32px;line-height:40px}
button{width:100%}
p{color:#575757}`

/** The answer replaces the page in the history, so that the back key doesn't lead to a used button. */
const inPlace = `<script>
  document.forms[0].onsubmit = event => {
    event.preventDefault()
    fetch('', { method: 'POST' })
      .then(reply => reply.text())
      .then(text => (document.documentElement.innerHTML = text))
  }
</script>`

const page = (language: LanguageCode, heading: string, content: string) =>
  webPage(language, heading, `<style>${style}</style>${content}`)

/**
 * The page to which a card payment leads. Going back pays nothing. The app learns the outcome when it asks for the
 * order again.
 */
export const cardPages = (state: State) =>
  new Hono()
    /** The legacy interface leads here by the order's id alone. */
    .get('/PurchasingPayment/:page{StripeCardPay(New)?}', context => {
      const { origin } = new URL(context.req.url)
      try {
        const payment = paymentWith(state, context.req.query('id'))
        // The target is handled by the route below: no checkout is expected under the key gone, so
        // it answers with the page for unknown keys.
        if (payment.status !== 'open') return context.redirect('/pay/gone')
        // The sum is what is still due now, so a part that the balance paid ahead isn't asked for
        // again.
        const checkout = { payment: payment.sn, yen: dueOf(state, payment), way: 'credit_card' } as const
        return context.redirect(checkOut(state, origin, checkout).message!)
      } catch (error) {
        // A refusal is an expected outcome and leads to the ended page; other errors go on to the
        // caller.
        if (!(error instanceof Refusal)) throw error
        return context.redirect('/pay/gone')
      }
    })
    .on(['GET', 'POST'], '/pay/:key', context => {
      const language = browserLanguage(context.req.header('accept-language'))
      const say = (words: Words) => wordsIn(language, words)
      const checkout = state.checkouts[context.req.param('key')]
      if (!checkout) return context.html(page(language, say(gone), ''), 404)
      const payment = paymentOf(state, checkout.payment)
      // The card pays only what the balance doesn't: of 700 yen with 300 from the balance, the
      // page shows JPY 400. This is worked out before settle runs, so the thanks name the same sum
      // as the button's page did.
      const byCard = checkout.yen - fromBalance(state, payment, checkout)
      const sum = `<strong>JPY ${inWords(byCard)}</strong>`
      const thanks = () => context.html(page(language, say(done), `${sum}<p>${say(goBack)}</p>`))
      if (context.req.method === 'GET') {
        // Reloading after payment shows the thanks again and no button.
        if (payment.status === 'paid') return thanks()
        const button = `<form method="post"><button>${say(payNow)}</button></form>`
        return context.html(page(language, say(title), `${sum}${button}<p>${say(trial)}</p>${inPlace}`))
      }
      try {
        settle(state, payment, checkout)
        return thanks()
      } catch (error) {
        if (!(error instanceof Refusal)) throw error
        // The member sees the refusal's own words as the heading. The page has no button, so
        // trying again means going back.
        return context.html(page(language, say(error.words), `<p>${say(goBack)}</p>`), 409)
      }
    })
