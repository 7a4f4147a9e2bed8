import { Hono } from 'hono'
import type { CustomerServiceInfo } from '../../src/api/customerService'
import type { Family } from '../frame'
import { payableOf } from '../orders/orders'
import { sum } from '../numbers'
import type { State } from '../state'
import { browserLanguage, webPage } from '../system/webPages'
import { type Words, wordsIn } from '../texts'

/** Customer service sits at a chat of another maker, which is told who writes. */
export const customerService = (state: State): Family => ({
  'GET /app/customerService/getCustomerService'(_, { token, origin }): CustomerServiceInfo {
    const member = state.accounts.find(({ tokens }) => tokens.includes(token))?.member
    const chat = `${origin}/chat?`
    if (!member) return { memInfo: { id: 0 }, isPurchaseHeCong: chat }
    const orders = state.orders.filter(({ owner }) => owner === member.id)
    return {
      memInfo: {
        customerId: `member-${member.id}`,
        id: member.id,
        name: member.nickName,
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
const handed: Words = [
  'This is where the chat would be. It was handed:',
  '聊天窗口将显示在这里。收到的参数：',
  'ここにチャットが表示されます。受け取った内容：',
]

const escape = (text: string) => text.replace(/[&<>"]/g, letter => `&#${letter.charCodeAt(0)};`)

/** Stands in for the chat: prints what it was handed. */
export const chatPage = new Hono().get('/chat', context => {
  const say = (words: Words) => wordsIn(browserLanguage(context.req.header('accept-language')), words)
  const rows = Object.entries(context.req.query()).map(
    ([name, value]) => `<dt>${escape(name)}</dt><dd>${escape(value)}</dd>`,
  )
  return context.html(
    webPage(
      say(title),
      `<style>dt{color:#6e6e6e;font-size:12px}dd{margin:0 0 16px;overflow-wrap:anywhere}</style><p>${say(handed)}</p><dl>${rows.join('')}</dl>`,
    ),
  )
})
