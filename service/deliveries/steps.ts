/*
 * Defines how a paid delivery moves on: packed, weighed again, shipped, then carried from place to
 * place. The second weighing sets the review and settles the difference in shipping, either by
 * giving yen back or by opening a supplement that the member must pay before confirming receipt.
 */
import { DeliveryStatus, PayType } from '../../src/api/codes'
import { tell } from '../messages/rules'
import { inWords } from '../money'
import { newNumber } from '../numbers'
import { sizeWeightOf } from '../orders/packages'
import { giveBack, openPayment, paymentOf } from '../payments/rules'
import type { Step } from '../progress/steps'
import type { State } from '../state'
import { days } from '../time'
import type { Delivery } from './rules'
import { areaOf, handOver, shippingFeeOf } from './lines'
import { isTravelling, travelOn } from './tracking'

const { toBePacked, packing, toBeShipped, shipped } = DeliveryStatus

/** The second weighing: with its filling, the parcel is heavier than its packages by so much. */
const weighAgain = (by: number) => (state: State, delivery: Delivery) => {
  const { lineId } = delivery
  // Rounded to hundredths of a kilogram and kept at 0.1 or more: 2.35 kg less 0.5 gives 1.85,
  // while 0.5 less 0.5 gives 0.1 instead of 0.
  const weight = Math.max(0.1, Math.round((delivery.weight + by) * 100) / 100)
  // With no change in weight the charged fee is kept as it is, so the equal step can neither
  // return nor ask for yen.
  const shippingFee = by ? shippingFeeOf(lineId, weight, areaOf(delivery)) : delivery.fees.shipping
  const difference = shippingFee - delivery.fees.shipping
  // The height follows the weight: 1.85 kg gives 15 + 2 = 17.
  const [length, width, height] = [30, 20, Math.ceil(weight * 8) + 2]
  delivery.review = {
    weight,
    sizeWeight: sizeWeightOf(length, width, height),
    length,
    width,
    height,
    shippingFee,
    returned: Math.max(0, -difference),
  }
  if (difference < 0) giveBack(state, paymentOf(state, delivery.sn), -difference)
  if (difference > 0) {
    // The number is made first because the payment and the review must both carry it;
    // reviewPayStatusOf finds the payment through it.
    const sn = newNumber(state)
    openPayment(state, {
      sn,
      type: PayType.supplement,
      owner: delivery.owner,
      expires: Date.now() + 60 * days,
    })
    delivery.review.supplement = { sn, yen: difference }
    const yen = inWords(difference)
    tell(state, delivery, [
      `Your parcel is heavier than expected. Please pay ${yen} yen more`,
      `包裹超出预估重量，请补款 ${yen} 日元`,
      `お荷物が予定より重くなりました。${yen}円を追加でお支払いください`,
    ])
  }
}

/**
 * Three steps leave packing, one for each result of the weighing, and of these just the equal one
 * has a time in seconds. The last step names no new status: the delivery stays shipped while it
 * travels.
 */
export const deliverySteps: Step<Delivery>[] = [
  { name: 'pack', from: [toBePacked], to: packing, seconds: 60 },
  { name: 'equal', from: [packing], to: toBeShipped, seconds: 60, also: weighAgain(0) },
  { name: 'heavier', from: [packing], to: toBeShipped, also: weighAgain(1) },
  { name: 'lighter', from: [packing], to: toBeShipped, also: weighAgain(-0.5) },
  {
    name: 'ship',
    from: [toBeShipped],
    to: shipped,
    seconds: 60,
    also: handOver,
  },
  {
    name: 'travel',
    from: [shipped],
    seconds: 60,
    // Closes the step once each place has its time. It also guards travelOn, which takes for
    // granted that there is a carrier.
    isOpen: (_, delivery) => isTravelling(delivery),
    also: travelOn,
  },
]
