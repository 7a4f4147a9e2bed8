/*
 * Holds the fixed tables of codes and texts that the app asks for by name, and serves them through
 * one route. A row pairs a key with its text in three languages; the route makes the key a string
 * and spreads the text over one field per language. dictWords reads the same tables for other code
 * of the service. Two tables are derived while the module loads, fineness from the states of the
 * goods filters and small_amount_password_free from passwordFreeLimits, so a change there shows
 * here without an edit.
 */
import type { DictEntry, DictName } from '../../src/api/dictBiz'
import type { Family } from '../frame'
import { states } from '../goods/filters'
import { inWords } from '../money'
import { type Words, wordsInAll } from '../texts'

/**
 * The key may be a number or a string because both readers compare or send it as a string: 5 and
 * "5" find the same row. Of the tables below, only pay_method fills the remark, with the JSON text
 * from way; elsewhere it goes out as an empty string.
 */
type Row = readonly [keyValue: string | number, words: Words, remark?: string]

/** For a way to pay: its icon, the line under its name, and the least amount for which it is offered. */
const way = (image: string, remark: string, minimum = 0) =>
  JSON.stringify({ image: `/static/images/dedidi/pay/${image}.png`, remark, minimum })

/** Yen. Members choose up to which of these they pay without a password. */
export const passwordFreeLimits = [1000, 3000, 5000, 10000]

/**
 * Rows go out in the order written, not by key: search_order_status begins with 5, 8, 10 and ends
 * with 12, 1, 2, 4. The keys of fineness count from 1, so the state at index 0 gets key 1. way and
 * passwordFreeLimits have to stand above this constant, since both are used while it is built.
 */
const dictionaries: Record<DictName, Row[]> = {
  pay_method: [
    // An order of 0 yen, all paid by coupons, needs a way too.
    ['balance', ['Balance', '余额支付', '残高払い'], way('balance', '', -1)],
    ['aliPay', ['Alipay', '支付宝', 'Alipay'], way('alipay', '')],
    ['weChat', ['WeChat Pay', '微信支付', 'WeChat Pay'], way('wechat', '')],
    ['union_pay', ['UnionPay', '银联支付', '銀聯'], way('unionpay', '')],
    [
      'credit_card',
      ['Credit card', '信用卡', 'クレジットカード'],
      way('card', 'Visa / Mastercard / JCB', 49),
    ],
    [
      'small_amount_no_pwd',
      ['Password-free payment', '小额免密支付', 'パスワード不要払い'],
      way('balance', ''),
    ],
    ['combination', ['Balance and card', '组合支付', '残高とカードの併用'], way('card', '')],
  ],
  search_order_status: [
    [5, ['Being reviewed', '审核中', '確認中']],
    [8, ['Pending payment', '待支付', '支払い待ち']],
    [10, ['Paid', '已支付', '支払い済み']],
    [13, ['Buying', '采购中', '購入手続き中']],
    [14, ['Bought', '已采购', '購入済み']],
    [15, ['Sent to the warehouse', '卖家已发货', '倉庫へ発送済み']],
    [16, ['Being checked in', '入库中', '入庫処理中']],
    [17, ['Warehoused', '已入库', '入庫済み']],
    [18, ['Combined', '已合单', '同梱手続き済み']],
    [12, ['Refunded', '已退款', '返金済み']],
    [1, ['Cancelled', '已取消', 'キャンセル済み']],
    [2, ['Payment expired', '支付超时', '支払い期限切れ']],
    [4, ['Out of stock', '缺货关闭', '在庫切れ']],
  ],
  search_delivery_status: [
    [1, ['Pending shipping fee payment', '待付物流费', '送料支払い待ち']],
    [3, ['To be packed', '待打包', '梱包待ち']],
    [4, ['Packing', '打包中', '梱包中']],
    [5, ['Pending shipment', '待发货', '発送待ち']],
    [6, ['Shipped', '已发货', '発送済み']],
    [7, ['Completed', '已完成', '完了']],
    [2, ['Cancelled', '已取消', 'キャンセル済み']],
    [9, ['Closed', '已关闭', '取引終了']],
  ],
  dp_order_status_dict: [
    [1, ['Pending payment', '待支付', '支払い待ち']],
    [2, ['Bidding', '竞拍中', '入札中']],
    [3, ['Won', '已拍得', '落札']],
    [4, ['Bidding failed', '竞拍失败', '落札できず']],
    [5, ['Paying the seller', '支付卖家中', '出品者へ支払い中']],
    [6, ['Order placed', '已生成订单', '注文作成済み']],
    [7, ['Cancelled', '已取消', 'キャンセル済み']],
  ],
  subscribe_type: [
    [1, ['Keyword', '关键词', 'キーワード']],
    [2, ['Seller', '卖家', '出品者']],
    [3, ['Product link', '商品链接', '商品リンク']],
  ],
  fineness: states.map((words, index) => [index + 1, words]),
  small_amount_password_free: passwordFreeLimits.map(yen => [
    yen,
    [`${inWords(yen)} JPY`, `${inWords(yen)}日元`, `${inWords(yen)}円`],
  ]),
  gold_description: [
    [
      'desc',
      [
        'Sign in every day to collect coins. Exchange them for coupons and gifts.',
        '每天签到可以领取金币，金币可兑换优惠券和礼品。',
        '毎日のチェックインでコインがたまり、クーポンやギフトと交換できます。',
      ],
    ],
  ],
  turntable_source_type: [
    [1, ['Daily visit', '每日登录', '毎日のログイン']],
    [2, ['Paid order', '支付订单', '注文の支払い']],
    [3, ['Invited friend', '邀请好友', '友だち招待']],
  ],
}

/**
 * The DictName type is not checked when a request arrives, so a name such as "colours" is answered
 * with an empty list. dictWords has a fallback for an unknown key only; its name must be one of
 * the tables.
 */
export const dictBiz: Family = {
  'GET /app/dictBiz/byName': ({ name }: { name: DictName }): DictEntry[] =>
    (dictionaries[name] ?? []).map(([keyValue, words, remark = '']) => ({
      keyValue: String(keyValue),
      ...wordsInAll('value', words),
      remark,
    })),
}

/** One entry's text; empty when there is none. */
export const dictWords = (name: DictName, key: string | number): Words =>
  dictionaries[name].find(([keyValue]) => String(keyValue) === String(key))?.[1] ?? ['', '', '']
