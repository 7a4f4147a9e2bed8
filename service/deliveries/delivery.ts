/*
 * Answers the requests that take packages from the warehouse to the member: checking and merging
 * them, choosing a shipping line, applying coupons, then listing, paying extra, cancelling and
 * receiving. A delivery begins with generatorDelivery; coupons may be recorded for it only while
 * it is unpaid, and the payment itself is handled elsewhere. Lookups by id or number go through
 * find, which sees just the caller's own deliveries. The handlers share the state and leave rules
 * and prices to the modules beside this one and to those for coupons.
 */
import { DeliveryStatus, ReviewPayStatus } from '../../src/api/codes'
import type {
  ConsolidationServiceOptions,
  CouponChoice,
  DeliveryListQuery,
  DeliveryPayInfo,
  DeliveryPayment,
  DeliveryRequest,
  DiscountedDelivery,
  PackageRef,
  Repayment,
  ShippingLine,
} from '../../src/api/delivery'
import type { Id } from '../../src/api/wrapper'
import { couponsFor } from '../coupons/rules'
import { definitionOf } from '../coupons/definitions'
import { ownCoupons } from '../coupons/prices'
import { shippingCuts } from '../coupons/shipping'
import { type Caller, type Family, Refusal } from '../frame'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { listPage } from '../pages'
import { dueOf } from '../payments/payables'
import { paymentOf } from '../payments/rules'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { wordsIn } from '../texts'
import { momentOf } from '../time'
import {
  cancelDelivery,
  type Delivery,
  fullPriceOf,
  hideDelivery,
  receive,
  reviewPayStatusOf,
  tooLate,
} from './rules'
import { areaOf, estimates, linesFor, shippingFees } from './lines'
import { addressOf, chargedWeight, merge, packagesToMerge } from './merge'
import { deliveryDetailOf, deliveryOrderOf, payInfoOf } from './records'
import { optionsOf } from './services'

export function delivery(state: State): Family {
  // Another member's delivery gets the same refusal as one that doesn't exist. It doesn't look at
  // isHidden, so a hidden delivery still opens by its id.
  function find(isMeant: (delivery: Delivery) => boolean, { account }: Caller): Delivery {
    const delivery = state.deliveries.find(one => one.owner === account.member.id && isMeant(one))
    if (!delivery)
      throw new Refusal(['We can’t find this delivery', '未找到该合单', '同梱発送が見つかりません'])
    return delivery
  }
  const byId = (id: Id, caller: Caller) => find(delivery => delivery.id === Number(id), caller)
  const byNumber = (sn: string, caller: Caller) => find(delivery => delivery.sn === sn, caller)

  return {
    'GET /app/system/shipping/calculator': ({ weight, cry }: { weight: string; cry: string }, { language }) =>
      estimates(Number(weight), Number(cry), language),

    'POST /app/delivery/mergeDeliveryVerification'(
      { saleOrderSns }: { saleOrderSns: PackageRef[] },
      { account },
    ) {
      // The packages found are dropped: this call serves only to refuse a choice that can't be
      // merged.
      packagesToMerge(state, account, saleOrderSns)
    },

    'POST /app/delivery/mergeDeliveryOptionLogistics'(
      { saleOrderSns, memberAddressId }: { saleOrderSns: PackageRef[]; memberAddressId: Id },
      { account, language },
    ): { data: ShippingLine[]; tip: string } {
      // Weight and area are worked out once, since both the choice of lines and their fees depend
      // on them.
      const weight = chargedWeight(packagesToMerge(state, account, saleOrderSns))
      const area = areaOf({ address: addressOf(account, memberAddressId) })
      const lines = linesFor(weight, area)
      const tip = wordsIn(language, [
        'No way of shipping takes this parcel to your country. Please choose fewer packages or another address.',
        '暂无可寄往该地区的物流方式，请减少包裹或更换地址。',
        'この荷物をお届けできる発送方法がありません。荷物を減らすか、別の住所をお選びください。',
      ])
      return {
        data: lines.map(line => {
          // Handling is added to both prices as well as shown in serviceCharge, so a client must
          // not add it again. With fees of 2,000 and 1,800 and handling of 200, the line shows
          // 2,200 and 2,000.
          const { price, discountPrice } = shippingFees(line.id, weight, area)
          return {
            id: line.id,
            name: wordsIn(language, line.name),
            expressTip: [line.time, line.note].map(words => wordsIn(language, words)).join('\n'),
            articleId: line.articleId,
            price: price + line.handling,
            discountPrice: discountPrice + line.handling,
            serviceCharge: line.handling,
            selfDeclaration: line.takesDeclaration ? 1 : 0,
          }
        }),
        tip: lines.length ? '' : tip,
      }
    },

    'POST /app/delivery/mergeDeliveryOptionServiceFee': (
      _: object,
      { language },
    ): ConsolidationServiceOptions => ({
      serviceFeeFirm: optionsOf('reinforceAll', language),
      serviceFeeFirmSimilar: optionsOf('reinforceOne', language),
      serviceFeeFirmSimilarKeepOutPackage: optionsOf('outerPackaging', language),
      serviceFeeFirmSimilarRequestBox: optionsOf('box', language),
    }),

    'POST /app/delivery/generatorDelivery': (request: DeliveryRequest, caller): DeliveryPayInfo =>
      payInfoOf(state, merge(state, caller.account, request), caller),

    /** Says what the coupons are worth. Recording the choice is another call, which reserves them. */
    'POST /app/delivery/calculateCouponDiscount'(
      { deliverySn, usedCouponIds }: Required<CouponChoice>,
      caller,
    ): DiscountedDelivery {
      const delivery = byNumber(deliverySn, caller)
      // Passing deliverySn lets coupons that are already bound to this delivery count as free, so
      // a member can price the same choice again.
      const cuts = shippingCuts(ownCoupons(state, delivery.owner, usedCouponIds, deliverySn), delivery)
      const discount = sum(cuts.map(({ yen }) => yen))
      const yen = fullPriceOf(delivery) - discount
      // Within the lists below, yen is the cut of one coupon and hides the payable amount of the
      // same name. A cut with a serviceType goes to the service details and any other into
      // shippingCouponDiscount, so the two together make up the whole discount.
      return {
        payableAmount: yen,
        payableAmountShow: moneyOf(caller.area).show(yen),
        usedCoupons: cuts.map(({ coupon, yen }) => ({
          couponName: wordsIn(caller.language, definitionOf(coupon.definition).words),
          discountAmount: yen,
          couponType: definitionOf(coupon.definition).couponType,
        })),
        shippingCouponDiscount: sum(cuts.map(({ yen, serviceType }) => (serviceType ? 0 : yen))),
        serviceFeeDiscountDetails: cuts.flatMap(({ yen, serviceType }) =>
          serviceType ? { serviceFeeType: serviceType, discountAmount: yen } : [],
        ),
      }
    },

    /** Is called before every payment, with an empty list when the member has chosen no coupon. */
    'POST /app/delivery/recordCouponUsage'({ deliverySn, usedCouponIds = [] }: CouponChoice, caller) {
      if (!deliverySn) return
      const { owner, status } = byNumber(deliverySn, caller)
      // After payment the coupons must stay as they are, since the amount paid was based on them.
      if (status !== DeliveryStatus.unpaid) throw tooLate
      // Has to come before the old coupons are let go: if the new choice is refused, the earlier
      // one stays bound.
      const chosen = ownCoupons(state, owner, usedCouponIds, deliverySn)
      // Frees the old choice first and then binds the new one; the other way round would free the
      // new coupons too. With A and B bound, choosing B alone frees A and binds B again, and an
      // empty list frees both.
      for (const coupon of couponsFor(state, deliverySn)) delete coupon.payment
      for (const coupon of chosen) coupon.payment = deliverySn
    },

    'POST /app/delivery/list/status'(query: DeliveryListQuery, caller) {
      // Accepts one status, a list or none: '7' becomes ['7'], a list stays flat, and a missing
      // status gives an empty list, which lets every status through.
      const statuses = [query.status || []].flat()
      // The filter makes a new array, so sorting it in place doesn't reorder the state. Both ends
      // of the time range are included, and the newest deliveries come first.
      const deliveries = state.deliveries
        .filter(
          delivery =>
            delivery.owner === caller.account.member.id &&
            !delivery.isHidden &&
            (!statuses.length || statuses.includes(String(delivery.status))) &&
            (!query.isReplenished || reviewPayStatusOf(state, delivery) === ReviewPayStatus.due) &&
            (!query.deliverySn || delivery.sn.includes(query.deliverySn.trim())) &&
            (!query.startTime || begunAt(delivery) >= momentOf(query.startTime)) &&
            (!query.endTime || begunAt(delivery) <= momentOf(query.endTime)),
        )
        .sort((one, other) => begunAt(other) - begunAt(one))
      // The page number in the answer is taken from the query and made a number, replacing
      // whatever listPage put there.
      const { list, ...page } = listPage(deliveries, query)
      return {
        ...page,
        pageNum: Number(query.pageNum),
        list: list.map(delivery => deliveryOrderOf(state, delivery, caller)),
      }
    },

    'GET /app/delivery/detail/:id': ({ id }: { id: string }, caller) =>
      deliveryDetailOf(state, byId(id, caller), caller),

    'GET /app/delivery/payInfo/:id'({ id }: { id: string }, caller): DeliveryPayment {
      const delivery = byId(id, caller)
      // Looks up the payment under the delivery's own number, so this isn't the amount of a
      // supplement, which has its own number.
      const yen = dueOf(state, paymentOf(state, delivery.sn))
      return {
        paymentDeliveryDetail: {
          deliverySn: delivery.sn,
          deliverySumPrice: yen,
          deliverySumPriceShow: moneyOf(caller.area).show(yen),
        },
      }
    },

    'GET /app/delivery/getDeliverRepaymentOrder'({ deliverySn }: { deliverySn: string }, caller): Repayment {
      const delivery = byNumber(deliverySn, caller)
      const { supplement } = delivery.review ?? {}
      // A supplement stays on the review after it is paid, so its presence alone doesn't mean that
      // money is due.
      if (!supplement || reviewPayStatusOf(state, delivery) !== ReviewPayStatus.due)
        throw new Refusal([
          'Nothing is due for this delivery',
          '该合单无需补款',
          '追加のお支払いはありません',
        ])
      // The client pays under this number, not under that of the delivery.
      return {
        sn: supplement.sn,
        payableAmount: supplement.yen,
        thirdPaidCurrency: moneyOf(caller.area).currency,
      }
    },

    'POST /app/delivery/cancelDelivery/:id'({ id }: { id: string }, caller) {
      const delivery = byId(id, caller)
      // Only an unpaid delivery can be cancelled; any later status is refused before anything
      // changes.
      if (delivery.status !== DeliveryStatus.unpaid) throw tooLate
      cancelDelivery(state, delivery)
    },

    'POST /app/delivery/hidden/:id'({ id }: { id: string }, caller) {
      hideDelivery(byId(id, caller))
    },

    'POST /app/delivery/modify/status/finish'({ ids }: { ids: Id[] }, caller) {
      // All ids are looked up before receive runs, so a single unknown one refuses the request
      // with no parcel received.
      receive(
        state,
        ids.map(id => byId(id, caller)),
      )
    },
  }
}
