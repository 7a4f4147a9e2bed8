/*
 * Turns a stored delivery into the shapes that the app reads: a row of the list, the bill with its
 * coupons, and the full detail. Each of them starts from the delivery, looks up its orders and
 * payment data by number, and changes nothing itself. The bill shows full prices next to the
 * coupons that would lower them, while the detail shows what is left after the coupons used.
 * Fields about the carrier or a review stay undefined until the delivery has one.
 */
import { ReviewPayStatus } from '../../src/api/codes'
import type { ChargedService, DeliveryDetail, DeliveryOrder, DeliveryPayInfo } from '../../src/api/delivery'
import { memberCouponOf } from '../coupons/coupon'
import { couponsFor, isFree } from '../coupons/rules'
import { shippingCoupons } from '../coupons/definitions'
import { shippingCuts } from '../coupons/shipping'
import type { Caller } from '../frame'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { ordersInPackage, worthOf } from '../orders/rules'
import { storageOf } from '../orders/packages'
import { paidWith } from '../orders/records'
import { paymentOf } from '../payments/rules'
import { thumbnail } from '../pictures'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { wordsIn, wordsInAll } from '../texts'
import { beijingTime } from '../time'
import { type Delivery, fullPriceOf, priceOfDelivery, reviewPayStatusOf } from './rules'
import { lineOf } from './lines'
import { postStatusOf } from './posts'
import { packingService } from './services'
import { trackingAddress, wayOf } from './tracking'

/** How deliveries look to the app. */
const packagesOf = (state: State, delivery: Delivery) =>
  state.packages.filter(({ sn }) => delivery.packages.includes(sn))

/**
 * Follows the order in which the delivery names its packages, so the pictures in the list and the
 * goods in the detail come in the same order.
 */
const ordersOf = (state: State, delivery: Delivery) =>
  delivery.packages.flatMap(sn => ordersInPackage(state, sn))

const chargedServices = ({ services }: Delivery): ChargedService[] =>
  services.map(({ serviceFeeId, yen }) => {
    // The service is expected to exist: planDelivery leaves out unknown ids before a delivery is
    // stored. The yen are those fixed at that time, already multiplied where a service is charged
    // for each package.
    const { name, type } = packingService(serviceFeeId)!
    return { serviceFeeVo: { ...wordsInAll('name', name), type }, totalAmount: yen }
  })

/** The names of a chosen service, in the three fields that the list has for it. */
function serviceNames(delivery: Delivery, field: 'fixedServiceName' | 'boxServiceName', kinds: string[]) {
  const chosen = delivery.services.map(({ serviceFeeId }) => packingService(serviceFeeId)!)
  // The first chosen service of one of these kinds gives the names. Without one the three fields
  // are still sent, as empty text.
  return wordsInAll(field, chosen.find(({ kind }) => kinds.includes(kind))?.name ?? ['', '', ''])
}

/**
 * The carrier is missing until the parcel is handed over, so both number fields and the company
 * are undefined before that. Afterwards shippingNo and expressNo hold the same number.
 */
export function deliveryOrderOf(state: State, delivery: Delivery, { language }: Caller): DeliveryOrder {
  const { id, sn, status, carrier, isSelfDeclared, adminRemark } = delivery
  return {
    id,
    sn,
    status,
    reviewPayStatus: reviewPayStatusOf(state, delivery),
    isShowOrder: postStatusOf(state, delivery),
    createTime: beijingTime(begunAt(delivery)),
    paymentExpireTime: beijingTime(paymentOf(state, sn).expires),
    productInfo: ordersOf(state, delivery).map(({ product }) => ({ cover: thumbnail(product.cover) })),
    selfDeclaration: isSelfDeclared ? 1 : 0,
    ...serviceNames(delivery, 'fixedServiceName', ['reinforceAll', 'reinforceOne']),
    ...serviceNames(delivery, 'boxServiceName', ['box']),
    payableAmount: priceOfDelivery(state, delivery),
    logisticsName: wordsIn(language, lineOf(delivery).name),
    shippingNo: carrier?.number,
    expressCompany: carrier && wordsIn(language, carrier.company),
    expressNo: carrier?.number,
    adminRemark,
  }
}

/** What a new delivery costs, and why. */
export function payInfoOf(state: State, delivery: Delivery, { area, language }: Caller): DeliveryPayInfo {
  const { sn, owner, fees, weight } = delivery
  const packages = packagesOf(state, delivery)
  const orders = ordersOf(state, delivery)
  const { rate, show } = moneyOf(area)
  // The price before coupons and coins, since the member may still choose them.
  const yen = fullPriceOf(delivery)
  // Adds up one kind of weight over all packages, so neither sum has to match the weight charged
  // for. Packages of 1.2 and 2 kg with size weights of 1.5 and 0.8 give 3.2 and 2.3 here, while
  // chargedWeight takes the larger of each pair and gives 3.5. A package not yet measured counts
  // as zero.
  const kilograms = (of: 'weight' | 'sizeWeight') =>
    Math.round(sum(packages.map(({ size }) => size?.[of] ?? 0)) * 100) / 100
  // Each coupon is tried alone against this delivery and offered only if it takes something off.
  // Days of storage are added up over the packages: 3 and 10 days give 13, where the older preview
  // shows the longest, 10.
  return {
    deliverySn: sn,
    deliverySumPrice: yen,
    deliverySumPriceShow: show(yen),
    rate,
    availableShippingCoupons: state.coupons
      .filter(
        coupon =>
          coupon.owner === owner &&
          shippingCoupons.includes(coupon.definition) &&
          isFree(state, coupon, sn) &&
          shippingCuts([coupon], delivery)[0].yen > 0,
      )
      .map(memberCouponOf),
    mergeWeight: kilograms('weight'),
    mergeSizeWeight: kilograms('sizeWeight'),
    packageNum: packages.length,
    productNum: orders.length,
    productCount: sum(orders.map(({ count }) => count)),
    productAmounts: sum(orders.map(worthOf)),
    storageDay: sum(packages.map(pack => storageOf(pack).storageDay)),
    storageFee: fees.storage,
    packageInAdditionalFee: fees.additional,
    tariff: 0,
    consolidationFee: 0,
    logisticsName: wordsIn(language, lineOf(delivery).name),
    shippingFee: fees.shipping,
    logisticsServiceFee: fees.handling,
    weight,
    serviceFees: chargedServices(delivery),
  }
}

/**
 * Unlike the bill, this uses the coupons tied to the payment, and takes each cut off the row it
 * belongs to.
 */
export function deliveryDetailOf(state: State, delivery: Delivery, caller: Caller): DeliveryDetail {
  const { sn, status, address, fees, weight, review, carrier, declaration } = delivery
  const orders = ordersOf(state, delivery)
  const { paid } = paymentOf(state, sn)
  // The rows of the bill have no line for coupons, so each is what is left of it.
  const cuts = shippingCuts(couponsFor(state, sn), delivery)
  // Called without a type, it matches the cuts that have no serviceType, which are those on
  // shipping itself. With a type it gives the cuts on that service. Shipping of 2420 yen with a
  // cut of 500 is shown as 1920.
  const cutOf = (type?: number) =>
    sum(cuts.filter(({ serviceType }) => serviceType === type).map(({ yen }) => yen))
  // The customs value comes from the declared rows if there are any, so 2 pieces at 1500 yen make
  // 3000; otherwise it is the worth of the orders. The supplement is sent only while its payment
  // is due, even though the review may still hold the amount.
  return {
    sn,
    status,
    contactName: address.contactName,
    contactPhone: address.contactPhone,
    addrFullCountry: address.country,
    addrState: address.state,
    addrCity: address.city,
    addrDistrict: address.district,
    addrDetail: address.detail,
    productDetailVOs: orders.map(({ product, price }) => ({
      pic: thumbnail(product.cover),
      name: product.name,
      amount: price,
      link: product.link,
    })),
    totalCustomsValue: declaration.length
      ? sum(declaration.map(({ number, price }) => Number(number) * Number(price)))
      : sum(orders.map(worthOf)),
    totalCustomsCurrency: 'JPY',
    declarationInfo: declaration.map(({ name, number, price }) => ({ name, number, price })),
    shippingFee: fees.shipping - cutOf(),
    weight,
    packageInAdditionalFee: fees.additional,
    storageFee: fees.storage,
    tariff: 0,
    paymentDeliveryDetail: {
      logisticsServiceFee: fees.handling,
      serviceFees: chargedServices(delivery).map(({ serviceFeeVo, totalAmount }) => ({
        serviceFeeVo,
        totalAmount: totalAmount - cutOf(serviceFeeVo.type),
      })),
    },
    payableAmount: priceOfDelivery(state, delivery),
    weightReview: review?.weight,
    sizeWeight: review?.sizeWeight,
    length: review?.length,
    width: review?.width,
    height: review?.height,
    shippingFeeReview: review?.shippingFee,
    returnAmount: review?.returned,
    supplementAmount:
      reviewPayStatusOf(state, delivery) === ReviewPayStatus.due ? review?.supplement?.yen : undefined,
    expressNo: carrier?.number,
    expressCompany: carrier && wordsIn(caller.language, carrier.company),
    logisticsUrl: carrier && trackingAddress(caller.origin, carrier.number),
    paidWay: paid?.way,
    ...paidWith(state, sn, caller.area),
    deliveryLogs: wayOf(delivery, caller.language),
  }
}
