/*
 * Gives the words for a status, looked up by kind of thing and status number, and says whether the
 * member is also told. When `move` changes a status it asks `newsOf` and passes the words to
 * `tell` if `isTold` is set; `logOf` asks again for each log entry and uses only the words. A log
 * keeps just numbers and times, so a changed text here also changes how older entries read.
 */
import { OrderStatus, OrderType } from '../../src/api/codes'
import type { Words } from '../texts'
import type { Thing } from './thing'

/**
 * What one status says, in the order English, Chinese, Japanese; `wordsIn` picks by language, so
 * the order matters.
 */
interface Line {
  words: Words
  /** The member also gets a message. */
  isTold?: boolean
}

/**
 * For the log alone: `isTold` stays undefined, and `move` skips `tell`.
 */
const said = (...words: Words): Line => ({ words })
/**
 * For the log and a message. The message goes out only through `move`; a status that `begin` or
 * `live` writes into the log sends none.
 */
const told = (...words: Words): Line => ({ words, isTold: true })

/** What the log of a detail page says of each status, and what members get a message about. */
const lines: { [Kind in Thing['kind']]: Record<number, Line> } = {
  order: {
    5: said(
      'Order placed. We are looking at it',
      '订单已提交，等待审核',
      'ご注文を受け付けました。確認中です',
    ),
    8: said(
      'Order placed. Please pay',
      '订单已提交，等待支付',
      'ご注文を受け付けました。お支払いをお待ちしています',
    ),
    10: said('Paid', '订单已支付', 'お支払いが完了しました'),
    13: told('We are buying your item', '正在为您采购商品', '商品の購入手続き中です'),
    14: said('We have bought your item', '商品已采购', '商品を購入しました'),
    15: said('The seller has sent your item', '卖家已发货', '出品者が商品を発送しました'),
    16: said('Your item has arrived at our warehouse', '商品已到达仓库', '商品が倉庫に届きました'),
    17: told(
      'Your item is in our warehouse. Have it sent home from your product orders',
      '商品已入库，可在商品订单中申请合单',
      '商品が入庫しました。「商品注文」から同梱をお申し込みください',
    ),
    18: said('Your item is part of a delivery', '商品已合单', '商品は同梱発送に入りました'),
    1: said('Order cancelled', '订单已取消', 'ご注文をキャンセルしました'),
    2: told('The time to pay is over', '支付超时，订单已关闭', 'お支払い期限が過ぎました'),
    4: told('Your item can’t be had any more', '商品缺货，订单已关闭', '商品をご用意できませんでした'),
    12: told('Your money is back in your balance', '订单已退款至余额', '代金を残高に返金しました'),
  },
  package: {
    13: said('Being bought', '采购中', '購入手続き中'),
    17: said('Weighed and stored', '已称重入库', '計量して入庫しました'),
    18: said('Part of a delivery', '已合单', '同梱発送に入りました'),
  },
  delivery: {
    1: said(
      'Packages merged. Please pay',
      '合单已提交，等待支付',
      '同梱を受け付けました。お支払いをお待ちしています',
    ),
    3: said('Paid. Waiting to be packed', '已支付，等待打包', 'お支払いが完了しました。梱包をお待ちください'),
    4: said('Being packed', '正在打包', '梱包中です'),
    5: told('Packed and weighed', '已打包称重，等待发货', '梱包と計量が済み、発送を待っています'),
    6: told('Your parcel is on its way', '包裹已发出', 'お荷物を発送しました'),
    7: said('Received', '已签收', '受け取りが完了しました'),
    2: said('Cancelled', '合单已取消', '同梱をキャンセルしました'),
    9: told('The time to pay is over', '支付超时，合单已关闭', 'お支払い期限が過ぎました'),
  },
  post: {
    1: said('Your post is being reviewed', '晒单审核中', '投稿を審査中です'),
    2: told(
      'Your post was accepted: 500 yen and two coupons are yours',
      '晒单审核通过，500日元和两张优惠券已发放',
      '投稿が承認され、500円とクーポン2枚をお送りしました',
    ),
    3: told('Your post was rejected', '晒单未通过审核', '投稿が承認されませんでした'),
  },
  service: {
    0: said('Ordered', '已提交', '受け付けました'),
    1: said('Done', '已完成', '完了しました'),
  },
  bid: {
    1: said(
      'Bid placed. Please pay',
      '竞拍已提交，等待支付',
      '入札を受け付けました。お支払いをお待ちしています',
    ),
    2: said('Bidding', '竞拍中', '入札中です'),
    3: told('You have won', '恭喜您，竞拍成功', '落札しました'),
    4: told(
      'There is a higher bid. Your money has been returned',
      '已有更高的出价，款项已退回',
      'より高い入札がありました。返金が完了しました',
    ),
    5: said('We are paying the seller', '正在支付卖家', '出品者へ支払い中です'),
    6: said('The order is placed', '已生成订单', '注文を作成しました'),
    7: said('Cancelled', '已取消', 'キャンセルしました'),
  },
  // Their steps write the messages.
  sellerMessage: {
    1: said('In review', '审核中', '審査中'),
    2: said('Rejected', '审核未通过', '承認されませんでした'),
    3: said('Waiting to be sent', '待发送', '送信待ち'),
    4: said('Sent', '已发送', '送信済み'),
    5: said('Not sent', '发送失败', '送信できませんでした'),
  },
  subscription: {
    1: said('Please pay', '待支付', '支払い待ち'),
    2: said('Active', '生效中', '有効'),
    3: said('Ended', '已失效', '終了'),
  },
}

/** Its bid was paid before. */
const wonOrder = said('Ordered for your winning bid', '竞拍成功，已生成订单', '落札した商品を注文しました')

/**
 * The kind has to come first, as the same number means different things: 1 is a cancelled order
 * but a delivery that waits for payment. An unpaid order that came from a bid gets `wonOrder`,
 * because the usual line would ask for money again. Each status that a kind can reach needs an
 * entry: without one this returns undefined, and `move` throws after it has already written status
 * and log.
 */
export const newsOf = (thing: Thing, status: number): Line =>
  thing.kind === 'order' && thing.type === OrderType.bid && status === OrderStatus.unpaid
    ? wonOrder
    : lines[thing.kind][status]
