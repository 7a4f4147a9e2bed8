/*
 * Answers the app's requests about coupons: it lists the ones a member has, works out which of
 * them fit a choice of cart lines and what they take off, and hands out those on offer. All of it
 * rests on state.coupons, where a coupon carries just the number of its definition, so its worth
 * is looked up anew for each answer. Pricing picks the cart lines first, then passes them with the
 * coupons to couponCuts. Pricing changes no state and reserves no coupon; listing marks coupons as
 * read, and receiving adds a new one.
 */
import type { CouponListQuery, CouponOrder, CouponPricing, MemberCoupon } from '../../src/api/coupon'
import { priceOf } from '../cart/rules'
import { type Caller, type Family, Refusal } from '../frame'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { listPage } from '../pages'
import { levelOf } from '../rewards/levels'
import type { State } from '../state'
import { beijingTime, days } from '../time'
import { wordsIn } from '../texts'
import { type Coupon, giveCoupon, isExpired, isFree, isUsed } from './rules'
import { configOf, definitionOf, shippingCoupons } from './definitions'
import { couponCuts, ownCoupons } from './prices'

/**
 * A coupon without dates never expires, which the client sees as null for both. The value of
 * isRead is copied here, so a later change to the coupon doesn't reach the answer.
 */
export const memberCouponOf = ({ id, definition, from, until, isRead }: Coupon): MemberCoupon => ({
  id,
  couponConfigJson: configOf(definition),
  expirationDateStart: from ? beijingTime(from) : null,
  expirationDateEnd: until ? beijingTime(until) : null,
  isRead,
})

/** Every coupon that members may take: how many there are, how many each may have, how long they last, from which level. */
const offers = [
  { definition: 1, quantity: null, perMember: 3, days: 30, level: 0 },
  { definition: 3, quantity: 100, perMember: 1, days: 14, level: 0 },
  { definition: 9, quantity: 50, perMember: 1, days: 30, level: 3 },
  { definition: 6, quantity: 0, perMember: 1, days: 30, level: 0 },
]

export function coupon(state: State): Family {
  const own = ({ account }: Caller) => state.coupons.filter(({ owner }) => owner === account.member.id)

  // The ids are turned into numbers before they are compared. The lines come in the order of the
  // cart, and an id that isn't in the cart is passed over without a refusal.
  const linesOf = ({ cartProductId }: CouponOrder, { account }: Caller) =>
    account.cart.filter(({ id }) => cartProductId.map(Number).includes(id))

  return {
    'GET /app/member/couponListByUser'(query: CouponListQuery, caller) {
      // Zero counts as given, so use=0 asks for unused coupons, while a missing or empty value
      // leaves that filter out.
      const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''
      // A used coupon doesn't count as expired, even after its last day: it is found under use=1
      // and expire=0, so the two groups never overlap.
      const coupons = own(caller).filter(
        coupon =>
          (!isGiven(query.use) || Number(isUsed(state, coupon)) === Number(query.use)) &&
          (!isGiven(query.expire) ||
            Number(isExpired(coupon) && !isUsed(state, coupon)) === Number(query.expire)) &&
          (!isGiven(query.type) || definitionOf(coupon.definition).type === Number(query.type)),
      )
      const page = listPage(coupons, query)
      // Must come before the loop that sets isRead, or each coupon would look as if the member had
      // seen it already.
      const list = page.list.map(memberCouponOf)
      for (const coupon of page.list) coupon.isRead = true
      return { ...page, list }
    },

    'POST /app/member/canUseCouponList'(order: CouponOrder, caller): MemberCoupon[] {
      // A coupon drops out when its discount is 0, which happens below its threshold or when none
      // of the lines is from its sites.
      const usable = couponCuts(
        own(caller).filter(coupon => isFree(state, coupon) && !shippingCoupons.includes(coupon.definition)),
        linesOf(order, caller),
      ).filter(({ discount }) => discount > 0)
      // With no usable coupon this is -Infinity, which does no harm because there is nothing left
      // to compare with it. Coupons that tie for the highest discount are all marked.
      const most = Math.max(...usable.map(({ discount }) => discount))
      return usable.map(({ coupon, discount }) => ({
        ...memberCouponOf(coupon),
        currentMaximumDiscount: discount === most,
      }))
    },

    'POST /app/member/calculateSelectedCouponsAmount'(
      { usedCouponIds, ...order }: CouponOrder & { usedCouponIds: number[] },
      caller,
    ): CouponPricing {
      const lines = linesOf(order, caller)
      // Refuses the whole choice if one id isn't a free coupon of this member, or if two coupons
      // are of the same kind.
      const used = couponCuts(ownCoupons(state, caller.account.member.id, usedCouponIds), lines)
      const totalDiscountAmount = sum(used.map(({ discount }) => discount))
      // Each discount is worked out on the full lines, not on what another coupon leaves: goods of
      // 6,000 yen with definition 1 lose 500.
      const totalPrice = priceOf(lines, caller.area).totalPrice - totalDiscountAmount
      return {
        totalPrice,
        totalPriceShow: moneyOf(caller.area).amount(totalPrice),
        totalDiscountAmount,
        usedCoupons: used.map(({ coupon, discount }) => ({
          couponName: wordsIn(caller.language, definitionOf(coupon.definition).words),
          discountAmount: discount,
          couponType: definitionOf(coupon.definition).couponType,
        })),
      }
    },

    'POST /app/member/canReceiveCouponList': (query: { pageNum: number; size: number }) =>
      listPage(
        offers.map(offer => ({
          id: offer.definition,
          ...configOf(offer.definition),
          expirationInfo: {
            type: 1,
            expireStart: beijingTime(Date.now()),
            expireEnd: beijingTime(Date.now() + offer.days * days),
          },
          quantity: offer.quantity,
          receiveQuantity: state.coupons.filter(({ definition }) => definition === offer.definition).length,
        })),
        query,
      ),

    /**
     * Answers 0 when the member gets the coupon, 2 when none is left, 6 when their level is too low, 7 when they have
     * had enough of them.
     */
    'POST /app/member/receiveCoupon/:couponConfigId'({ couponConfigId }: { couponConfigId: string }, caller) {
      const offer = offers.find(({ definition }) => definition === Number(couponConfigId))
      if (!offer) throw new Refusal(['This coupon is gone', '该优惠券已下架', 'このクーポンは終了しました'])
      // Counts used and expired coupons too, so neither gives a place back. For definition 6,
      // whose quantity is 0, even an empty list reaches the limit.
      const taken = state.coupons.filter(({ definition }) => definition === offer.definition)
      const owner = caller.account.member.id
      // The order of these checks decides the answer when several apply: a level that is too low
      // is told before an empty stock, and that before the member's own limit.
      if (levelOf(state, owner) < offer.level) return 6
      if (offer.quantity !== null && taken.length >= offer.quantity) return 2
      // For definition 1, a member with two coupons passes (2 < 3) and gets a third; the next
      // request finds three and answers 7.
      if (taken.filter(coupon => coupon.owner === owner).length >= offer.perMember) return 7
      giveCoupon(state, owner, offer.definition, offer.days)
      return 0
    },
  }
}
