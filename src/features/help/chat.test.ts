/*
 * Checks the message that opens a chat with customer service and the address that carries it. The
 * first test picks a message by hour and topic; the others build an address and read its
 * parameters back, so that they compare what would arrive and not how it is encoded.
 */
import { expect, test } from 'vitest'
import { chatAddress, messageAbout } from './chat'

/**
 * The &, #, ? and = in these texts would cut or split the address if they were not encoded.
 */
const product = { id: 7, title: '急須 & 湯呑 #1', url: 'https://shop.example/a?b=1&c=2' }
const order = '自动消息：您需要咨询的订单号是否为[7400100045]?'
const away = '自动消息：客服在线咨询时间为周一到周日早上8:00至下午18:00'

/** Of several reasons the last one counts. Outside office hours none of them is sent. */
test.each([
  [{ hour: 10 }, undefined, undefined],
  [{ hour: 10, orderNum: '7400100045' }, order, 'service'],
  [{ hour: 10, orderNum: '7400100045', custinfo: 'A & B' }, 'A & B', undefined],
  [{ hour: 17, custinfo: 'A', product }, /\[急須 & 湯呑 #1\|id=7\|url=https:.*&c=2\]/, 'service'],
  [{ hour: 10, orderNum: '7400100045', product: {} }, order, 'service'],
  [{ hour: 18, product }, away, 'service'],
  [{ hour: 7 }, away, 'service'],
  [{ hour: 8 }, undefined, undefined],
])('%o is told as %s', (topic, contents, sendType) => {
  // The hours 8 and 17 are within office hours, 7 and 18 are not. An empty product does not count
  // as a reason, so the order number before it is used.
  const message = messageAbout(topic)
  // A string only has to be contained in the message, and its brackets are taken literally; the
  // product case uses a pattern instead.
  if (contents) expect(message?.contents).toMatch(contents)
  else expect(message).toBeUndefined()
  expect(message?.sendType).toBe(sendType)
})

const guest = { id: '0123456789abcdef', number: 42 }
/**
 * Decodes the parameters, then parses the two that hold JSON. Without a triggerMessage the message
 * stays undefined.
 */
const readBack = (address: string) => {
  const sent = Object.fromEntries(new URL(address).searchParams)
  return {
    ...sent,
    customer: JSON.parse(sent.customer!),
    message: sent.triggerMessage && JSON.parse(sent.triggerMessage),
  }
}

test('whatever the texts hold, each arrives whole and none begins another parameter', () => {
  const message = messageAbout({ hour: 10, product })
  const address = chatAddress({
    info: {
      memInfo: {
        customerId: 'm&1',
        id: 5,
        name: 'めい&uniqueId=9',
        email: 'mei@example.com',
        mobilePhone: null,
      },
      salesCount: 3,
      isPurchaseHeCong: 'https://chat.example/?site=1&',
    },
    guest,
    language: 'ja_JP',
    productName: '急須',
    message,
  })
  // The given address already ends in "&", so the parameters are appended directly. The "&" in the
  // customer's id must arrive as %26, or the id would end after "m".
  expect(address).toMatch(/^https:\/\/chat\.example\/\?site=1&channelId=local4&language=cn&uniqueId=m%261&/)
  const sent = readBack(address)
  expect(sent.message).toEqual(message)
  expect(sent.customer).toEqual({
    名称: 'めい&uniqueId=9',
    商品: '急須',
    邮箱: 'mei@example.com',
    手机: null,
    会员ID: 5,
    订单数量: 3,
    token: '',
    tokenType: '',
  })
})

test('a visitor is known by the phone', () => {
  // No customerId and a member id of 0 mean a visitor, so the guest's id takes the place of both,
  // and the name is built from the guest's number.
  const info = { memInfo: { id: 0 }, isPurchaseHeCong: 'https://chat.example/?' }
  const sent = readBack(chatAddress({ info, guest, language: 'en', productName: '' }))
  expect(sent).toMatchObject({ channelId: 'local3', language: 'en', uniqueId: guest.id })
  expect(sent.customer).toMatchObject({ 名称: '游客42', 会员ID: guest.id })
})
