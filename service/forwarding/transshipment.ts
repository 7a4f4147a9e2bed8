/*
 * Lets members announce parcels and look them up again. Creating one opens a single payment, makes
 * one order for each announced item and stores a forwarding record, all with the same payment
 * number. Reading goes back along that number, from the record to its payment and orders.
 * `conditionsOf` decides both whether the warehouse address is shown and whether a parcel is
 * accepted.
 */
import { OrderType, PayType } from '../../src/api/codes'
import type { ForwardingCondition, TransshipmentOrder, TransshipmentRequest } from '../../src/api/order'
import type { NewPayment } from '../../src/api/pay'
import { type Family, Refusal } from '../frame'
import { moneyOf } from '../money'
import { newId } from '../numbers'
import { newOrder, ordersOfPayment } from '../orders/rules'
import { contentPage } from '../pages'
import { openPayment, paymentOf } from '../payments/rules'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { wordsIn } from '../texts'
import { beijingTime } from '../time'
import { conditionsOf, type Forwarding, forwardingFee } from './rules'

/** Forwarding of parcels that members have sent to the warehouse from elsewhere. */
export function transshipment(state: State): Family {
  // The creation time comes from the first order, so this relies on the payment having at least
  // one; creation keeps that rule by refusing an empty item list. Until the parcel is paid, `paid`
  // is undefined, and so are the three fields read from it.
  const recordOf = ({ id, payment, carrier, number, expected }: Forwarding): TransshipmentOrder => {
    const { paid } = paymentOf(state, payment)
    const orders = ordersOfPayment(state, payment)
    return {
      payId: id,
      paySn: payment,
      createTime: beijingTime(begunAt(orders[0])),
      orderProductVOS: orders.map(({ product, price }) => ({
        imageUrl: product.cover,
        name: product.name,
        attribute: product.attribute,
        price,
      })),
      companyName: carrier,
      companyNum: number,
      estimatedTime: expected,
      transshipmentOrderFee: forwardingFee.feeAmount,
      payWay: paid?.way,
      paymentSerialNumber: paid?.serialNumber,
      paidTime: paid && beijingTime(paid.at),
    }
  }
  // Newest first, since records are pushed at the end; `filter` has made a new array, so `reverse`
  // leaves the order in the state alone.
  const own = (member: number) => state.forwardings.filter(({ owner }) => owner === member).reverse()

  return {
    'GET /app/order/getConsoCondition'(_, { account: { member }, language }): ForwardingCondition {
      const conditions = conditionsOf(state, member)
      const isMet = conditions.isPlaceOrder && conditions.isRealName
      return {
        ...conditions,
        message: isMet
          ? ''
          : wordsIn(language, [
              'Please meet both conditions first',
              '请先满足以下条件',
              '先に条件を満たしてください',
            ]),
        address: isMet
          ? {
              name: `Selvane ${member.id}`,
              phone: '+81 6-0000-0000',
              address: `大阪府大阪市住之江区南港東 4-10-21 Selvane 倉庫 ${member.id}`,
              zipCode: '559-0031',
            }
          : undefined,
      }
    },

    'GET /app/system/getTransshipmentOrderFeeConfig': () => [forwardingFee],

    'POST /app/order/createTransshipmentOrder'(
      request: TransshipmentRequest,
      { account: { member }, area },
    ): NewPayment {
      const { isPlaceOrder, isRealName } = conditionsOf(state, member)
      // The conditions count here too, because this call can arrive without the address having
      // been asked for. Refusing before the payment is opened means that a rejected form leaves no
      // records behind.
      if (!isPlaceOrder || !isRealName || !request.orderInfoDTOS.length || !request.companyNum)
        throw new Refusal([
          'Please complete the form first',
          '请先完善转运信息',
          '転送情報をすべて入力してください',
        ])
      const { sn: payment } = openPayment(state, { type: PayType.order, owner: member.id })
      // The fee is for the parcel, not for each item: only index 0 carries it, so three items get
      // handling fees of 500, 0 and 0.
      for (const [index, goods] of request.orderInfoDTOS.entries())
        newOrder(state, {
          owner: member.id,
          payment,
          type: OrderType.forwarded,
          product: {
            id: goods.categoryId,
            siteId: 0,
            isEsProduct: false,
            sellersId: null,
            name: goods.productName,
            cover: goods.imageUrl,
            link: goods.linkUrl,
            attribute: goods.attributeValue,
          },
          price: Number(goods.price),
          count: Number(goods.count),
          fees: { handling: index ? 0 : forwardingFee.feeAmount, shipping: 0, writing: 0, services: 0 },
          remark: goods.remark,
        })
      state.forwardings.push({
        id: newId(state),
        owner: member.id,
        payment,
        carrier: request.companyName,
        number: request.companyNum,
        expected: request.estimatedTime,
      })
      // The sum is the fee alone; the prices of the goods are not part of it.
      return {
        payOrderSn: payment,
        orderSumPrice: forwardingFee.feeAmount,
        orderSumPriceShow: moneyOf(area).show(forwardingFee.feeAmount),
      }
    },

    'POST /app/order/getTransshipmentOrderList': (
      query: { pageNum: number; pageSize: number; payOrderSn: string },
      { account },
    ) => {
      // Without a number to look for, the empty text is included in every payment number, so all
      // of the member's parcels are found.
      const found = own(account.member.id).filter(({ payment }) => payment.includes(query.payOrderSn ?? ''))
      return { content: contentPage(found, query).content.map(recordOf) }
    },

    'GET /app/order/getTransshipmentOrder'({ payId }: { payId: string }, { account }) {
      // The id arrives as text and is compared as a number. Only the caller's own parcels are
      // searched, so another member's id is answered like an unknown one.
      const forwarding = own(account.member.id).find(({ id }) => id === Number(payId))
      if (!forwarding)
        throw new Refusal(['We can’t find this parcel', '未找到该转运单', '荷物が見つかりません'])
      return recordOf(forwarding)
    },
  }
}
