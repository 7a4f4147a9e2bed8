/*
 * Answers the app's calls about messages to sellers: which templates are left, sending one,
 * listing them and muting the answers. A template goes out free of charge, while a member's own
 * text opens a payment under the same number as the message and stays out of the list until that
 * is paid. Messages live in `state.sellerMessages`, and their later stages come from the steps,
 * not from here.
 */
import { PayType, SellerMessageStatus } from '../../src/api/codes'
import type {
  LeaveMessageOrder,
  LeaveMessagePayment,
  LeaveMessageRequest,
  MessageTemplate,
} from '../../src/api/leaveMessage'
import type { Id } from '../../src/api/wrapper'
import type { LanguageCode } from '../../src/request/languages'
import { type Family, Refusal } from '../frame'
import { logoOf } from '../goods/sites'
import { moneyOf } from '../money'
import { newId, newNumber } from '../numbers'
import { contentPage } from '../pages'
import { isPaid, openPayment } from '../payments/rules'
import { begin, begunAt } from '../progress/thing'
import type { State } from '../state'
import { type Words, wordsIn, wordsInAll } from '../texts'
import { beijingTime } from '../time'
import { priceOfText, type SellerMessage } from './rules'
import { ownTexts } from './sample'

/** Free texts; an id is the place in the list, from 1. */
const templates: Words[] = [
  ['Is this item still available?', '请问商品还在吗？', 'こちらはまだ購入できますか？'],
  ['Does everything work as it should?', '请问功能是否都正常？', '動作に問題はありませんか？'],
  ['Would you lower the price a little?', '请问可以便宜一点吗？', '少しお値下げいただけますか？'],
  ['Could you pack it with extra care?', '麻烦加固包装，谢谢！', '丁寧な梱包をお願いできますか？'],
]

export function leaveMessage(state: State): Family {
  // The handlers find messages through this, so a member can't reach those of another. It returns
  // a new array.
  const own = (member: number) => state.sellerMessages.filter(({ owner }) => owner === member)

  // Product ids may be numbers or texts, so both sides are compared as text.
  const isUsed = (member: number, productId: Id, template: number) =>
    own(member).some(
      ({ product, templateId }) => String(product.id) === String(productId) && templateId === template,
    )

  // Builds what the app shows. `isMuted` goes out under the name `receiveMessage`, so true there
  // means that answers are off.
  const recordOf = (message: SellerMessage, language: LanguageCode): LeaveMessageOrder => {
    const { id, sn, status, product, text, isMuted, log } = message
    // A message stores its Japanese wording only. If that matches a template or a sample text, the
    // member reads it in their own language; any other text is shown as it was written.
    const written = [...templates, ...ownTexts].find(([, , japanese]) => japanese === text)
    // The first entry that is past the review gives its time; until there is one, `reviewTime`
    // stays undefined.
    const reviewed = log.find(entry => entry.status !== SellerMessageStatus.inReview)
    return {
      id,
      leaveMessageSn: sn,
      status,
      receiveMessage: isMuted,
      productId: product.id,
      siteId: product.siteId,
      storeId: product.siteId,
      productUrl: product.url,
      url: product.url,
      isEsProduct: true,
      productImage: product.picture,
      productName: product.name,
      productAmount: product.yen,
      siteImage: logoOf(product.siteId),
      memberMessageBody: written ? wordsIn(language, written) : text,
      leaveMessageBody: text,
      reviewTime: reviewed && beijingTime(reviewed.at),
      createTime: beijingTime(begunAt(message)),
    }
  }

  return {
    /** Each can be sent once for a product. */
    'GET /app/leaveMessage/getAvailableTemplate': (
      { productId }: { productId: string },
      { account },
    ): MessageTemplate[] =>
      templates.map((words, index) => ({
        id: index + 1,
        ...wordsInAll('message', words),
        enable: !isUsed(account.member.id, productId, index + 1),
      })),

    'POST /app/leaveMessage/preCreate'(
      request: LeaveMessageRequest,
      { account, area },
    ): LeaveMessagePayment | undefined {
      const owner = account.member.id
      // Template 2 is at index 1. Without a `templeId` the index is NaN and nothing is found, so
      // the request counts as a text of the member's own.
      const template = templates[Number(request.templeId) - 1]
      const text = template ? wordsIn('ja_JP', template) : (request.memberMessageBody ?? '').trim()
      // Both refusals come before a number is taken or anything is stored, so a refused request
      // leaves no trace.
      if (!text || text.length > 500)
        throw new Refusal(['Please enter a message', '请输入留言内容', 'メッセージを入力してください'])
      if (template && isUsed(owner, request.productId, Number(request.templeId)))
        throw new Refusal(['You have sent this already', '该留言已发送过', 'このメッセージは送信済みです'])
      const sn = newNumber(state)
      // The payment shares the message's number. `isPaid` later looks it up by that, and the app
      // pays with it.
      if (!template) openPayment(state, { sn, type: PayType.sellerMessage, owner })
      state.sellerMessages.push({
        ...begin('sellerMessage', sn, owner, SellerMessageStatus.inReview),
        id: newId(state),
        payment: template ? undefined : sn,
        templateId: template ? Number(request.templeId) : undefined,
        product: {
          id: request.productId,
          siteId: Number(request.siteId),
          name: request.productName,
          picture: request.productImage,
          url: request.productUrl,
          yen: Number(request.productAmount) || 0,
        },
        text,
        isMuted: false,
      })
      // Nothing is to be paid for a template, so there is no payment to return.
      if (template) return
      return {
        leaveMessageOrderSn: sn,
        orderSumPrice: priceOfText,
        orderSumPriceShow: moneyOf(area).show(priceOfText),
      }
    },

    /** An unpaid text is in no list. */
    'POST /app/leaveMessage/getLeaveMessageOrderList'(
      query: { pageNum: number; pageSize: number },
      { account, language },
    ) {
      // `own` and `filter` make new arrays, so sorting newest first doesn't reorder the state.
      const messages = own(account.member.id)
        .filter(({ payment }) => !payment || isPaid(state, payment))
        .sort((one, other) => begunAt(other) - begunAt(one))
      return contentPage(
        messages.map(message => recordOf(message, language)),
        query,
      )
    },

    'GET /app/leaveMessage/updateReceiveMessage'(
      { leaveMessageId }: { leaveMessageId: string },
      { account },
    ) {
      // The id arrives as text from the query. Another member's message is reported as gone, like
      // one that doesn't exist.
      const message = own(account.member.id).find(({ id }) => id === Number(leaveMessageId))
      if (!message) throw new Refusal(['This message is gone', '该留言不存在', 'メッセージが見つかりません'])
      // This is a switch: a second call turns the answers on again.
      message.isMuted = !message.isMuted
    },
  }
}
