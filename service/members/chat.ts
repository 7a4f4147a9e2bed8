/*
 * Describes the member to a customer-service chat, and serves a page that stands in for that chat.
 * The first half turns the caller's account and orders into the chat's fields, together with the
 * address of the page on the same origin. The second half reads channel, customer and first
 * question from the query string and builds the HTML from them. Messages typed there stay in the
 * browser: the page's script adds them to the list and shows a fixed answer.
 */
import { Hono } from 'hono'
import type { CustomerServiceInfo } from '../../src/api/customerService'
import type { LanguageCode } from '../../src/request/languages'
import type { Family } from '../frame'
import { nameOf } from './accounts'
import { payableOf } from '../orders/rules'
import { sum } from '../numbers'
import type { State } from '../state'
import { browserLanguage, webPage } from '../system/webPages'
import { type Words, wordsIn } from '../texts'

/** The customer-service chat is made by another company. The app tells it who writes. */
export const customerService = (state: State): Family => ({
  'GET /app/customerService/getCustomerService'(_, { token, origin, language }): CustomerServiceInfo {
    // The account is looked up by token here, so a caller whose token belongs to nobody still gets
    // the chat address, with id 0.
    const member = state.accounts.find(({ tokens }) => tokens.includes(token))?.member
    const chat = `${origin}/chat?`
    if (!member) return { memInfo: { id: 0 }, isPurchaseHeCong: chat }
    // Orders of every status count towards the number and the money. The last one in the list
    // gives LastOrderID, which is 0 when there are none.
    const orders = state.orders.filter(({ owner }) => owner === member.id)
    return {
      memInfo: {
        customerId: `member-${member.id}`,
        id: member.id,
        name: nameOf(member, language),
        email: member.email,
        mobilePhone: member.mobilePrefix + member.mobile,
        sexBind: String(member.sex),
        Currency_Bind: String(member.areaId),
      },
      salesCount: orders.length,
      salesMoney: sum(orders.map(payableOf)),
      LastOrderID: orders.at(-1)?.sn ?? 0,
      isPurchaseHeCong: chat,
    }
  },

  'GET /app/member/updateMemberCustomerMessage'(_, { account }) {
    account.member.customerUnReadNum = 0
  },
})

const title: Words = ['Customer service', '在线客服', 'カスタマーサポート']
const greeting: Words = [
  'Hello! How can we help you?',
  '您好！请问有什么可以帮您？',
  'こんにちは。ご用件をお聞かせください。',
]
const answer: Words = [
  'Thank you, we have your message. This is a trial, so nobody will answer it.',
  '谢谢，我们已收到您的消息。此为演示页面，不会有人回复。',
  'メッセージを受け取りました。これはデモのため、担当者からの返信はありません。',
]
const hint: Words = ['Write a message', '请输入消息', 'メッセージを入力']
const send: Words = ['Send', '发送', '送信']

/** The app asks its members in Chinese what they write about; here everybody reads it in their own language. */
const questions: [pattern: RegExp, words: Words][] = [
  [
    /订单号是否为\[(.*)\]/,
    ['Is it about order ', '您要咨询的订单是否为 ', 'ご注文についてのお問い合わせですか：'],
  ],
  [
    /商品是否为\[([^|]*)/,
    ['Is it about this product: ', '您要咨询的商品是否为 ', '商品についてのお問い合わせですか：'],
  ],
  [
    /在线咨询时间/,
    [
      'We are here from 8:00 to 18:00, Beijing time',
      '客服时间为每天8:00至18:00',
      '受付時間は毎日8時〜18時（北京時間）です',
    ],
  ],
]

/** Each language has its own channel. */
const channels: Partial<Record<string, LanguageCode>> = {
  local1: 'zh_CN',
  local2: 'zh_TW',
  local3: 'en',
  local4: 'ja_JP',
}

/**
 * One pass replaces all four characters, so the & of a new reference isn't escaped again: <
 * becomes &#60;. Apostrophes stay as they are, so attributes filled with this text need double
 * quotes, as below.
 */
const escape = (text: string) => text.replace(/[&<>"]/g, letter => `&#${letter.charCodeAt(0)};`)

/**
 * A missing parameter and broken JSON both end as an empty object, so the page still opens, only
 * without the name or the question.
 */
const read = (json = '{}') => {
  try {
    return JSON.parse(json) as Record<string, string>
  } catch {
    return {}
  }
}

/**
 * Turns the app's first message into the reader's language. In English, 订单号是否为[A17] becomes "Is it
 * about order [A17]?". The product pattern stops at the first |, and the pattern for opening hours
 * captures nothing, so its words stand alone.
 */
function opening(language: LanguageCode, contents = ''): string {
  const [pattern, words] = questions.find(([pattern]) => pattern.test(contents)) ?? []
  // A message that fits no pattern is shown as it came.
  if (!pattern || !words) return contents
  const topic = contents.match(pattern)![1]
  return wordsIn(language, words) + (topic ? `[${topic}]?` : '')
}

const style = `
body{display:flex;flex-direction:column;box-sizing:border-box;height:100vh;padding:16px;font-size:14px}
h1{display:none}
small{color:#6e6e6e;text-align:center}
main{flex:1;display:flex;flex-direction:column;align-items:start;gap:8px;padding:16px 0;overflow:auto}
p{max-width:80%;margin:0;padding:8px 12px;border-radius:8px;background:#f2f2f2;overflow-wrap:anywhere}
p.own{align-self:end;background:#fdeef1}
form{display:flex;gap:8px}
input{flex:1;min-width:0;height:44px;padding:0 12px;border:1px solid #8f8f8f;border-radius:8px;font:inherit}
button{height:auto;font-size:14px}`

/**
 * Runs as soon as it is read, so it must come after the main element and the form. Using
 * textContent keeps typed markup as plain text. The timer hands the answer and an empty class to
 * say, which puts the answer on the left after 600 ms.
 */
const script = `
const [form, list] = [document.forms[0], document.querySelector('main')]
const say = (text, kind) => {
  const line = list.appendChild(document.createElement('p'))
  line.className = kind
  line.textContent = text
  line.scrollIntoView()
}
form.onsubmit = event => {
  event.preventDefault()
  const text = form.text.value.trim()
  if (!text) return
  say(text, 'own')
  form.reset()
  setTimeout(say, 600, form.dataset.answer, '')
}`

/** Takes the place of that chat: it shows who writes and what about, and accepts messages. */
export const chatPage = new Hono().get('/chat', context => {
  // A known channel wins over the browser's language; a missing or unknown one falls back to it.
  const language =
    channels[context.req.query('channelId') ?? ''] ?? browserLanguage(context.req.header('accept-language'))
  const say = (words: Words) => escape(wordsIn(language, words))
  // The keys are Chinese in the JSON that is sent. Empty values are filtered out below, so the dot
  // appears only between a name and an address.
  const { 名称: name = '', 邮箱: email = '' } = read(context.req.query('customer'))
  // Still unescaped here; the template escapes it once, and leaves out the whole paragraph when it
  // is empty.
  const about = opening(language, read(context.req.query('triggerMessage')).contents)
  return context.html(
    webPage(
      language,
      say(title),
      `<style>${style}</style>
<small>${[name, email].filter(Boolean).map(escape).join(' · ')}</small>
<main><p>${say(greeting)}</p>${about && `<p>${escape(about)}</p>`}</main>
<form data-answer="${say(answer)}"><input name="text" placeholder="${say(hint)}" aria-label="${say(hint)}" autocomplete="off"><button>${say(send)}</button></form>
<script>${script}</script>`,
    ),
  )
})
