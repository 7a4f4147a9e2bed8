// @vitest-environment node
import { expect, test } from 'vitest'
import { startService } from './client'
import { wordsIn } from './texts'

/** The letters that Taiwan's own encoding has, without later additions. */
const taiwans = new Set(
  Array.from({ length: 0xf9 - 0xa4 + 1 }, (_, row) => 0xa4 + row)
    .filter(lead => lead < 0xc7 || lead > 0xc8)
    .flatMap(lead => Array.from({ length: 0xff - 0x40 }, (_, column) => [lead, 0x40 + column]))
    .map(pair => new TextDecoder('big5').decode(Uint8Array.from(pair))),
)
/**
 * Returns the offending letters rather than a count, so a failing test prints them. Kana, digits
 * and punctuation pass, as only Han letters are looked at.
 */
const foreignLetters = (text: string) =>
  [...text].filter(letter => /\p{Script=Han}/u.test(letter) && !taiwans.has(letter)).join('')

/** What remains of an answer for a reader of Chinese; sellers describe their goods in Japanese. */
const readInChinese = (answer: object) =>
  JSON.stringify(answer, (field, value) => (/^(en|jp|details)$|(En|Jp)$/.test(field) ? undefined : value))

const { call } = startService()

// Each row ends with a phrase that the answer must contain. Without it, an answer with no Chinese
// text at all would pass the check of the letters.
test.each([
  ['photo services', 'service/fee/list', { type: 1 }, '拍攝三張'],
  ['packing', 'delivery/mergeDeliveryOptionServiceFee', {}, '氣泡'],
  ['a product of the service itself', 'product/queryProductDetail', { id: 30308 }, '出貨地'],
])('readers in Taiwan get no simplified letters: %s', async (_, path, sent, words) => {
  const text = readInChinese(await call<object>(path, sent, 'zh_TW'))
  expect(text).toContain(words)
  expect(foreignLetters(text)).toBe('')
})

// The pairs differ in wording as well as in script: 待支付 becomes 待付款, 注销 becomes 刪除, and the
// quotation marks change too.
test.each([
  ['使用余额支付订单，或在待支付中查看', '使用餘額支付訂單，或在待付款中查看'],
  ['注销账号前，请先绑定手机号并发布“晒单”', '刪除帳號前，請先綁定手機號碼並發布「曬單」'],
])('%s: read in Taiwan with its own words', (simplified, traditional) => {
  // Only the simplified text is given, since the Taiwanese one is made from it.
  expect(wordsIn('zh_TW', ['', simplified, ''])).toBe(traditional)
})
