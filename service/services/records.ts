/*
 * Turns stored services and packages into the records that the app reads, without changing the
 * state. A service order becomes a summary with one entry for each source, or one for each new
 * package of a split, and each entry lists its goods. The detail view spreads that summary and
 * adds how and when it was paid. Stored sources hold only ids and numbers, so goods, photos and
 * weights are looked up in the state at the time of reading.
 */
import { ServiceFeeType } from '../../src/api/codes'
import type {
  ServiceOrder as ServiceRecord,
  ServiceOrderDetail,
  ServiceOrderProduct,
  ServiceOrderSource,
  ServicePackage,
} from '../../src/api/serviceFee'
import type { LanguageCode } from '../../src/request/languages'
import { type Order, ordersInPackage } from '../orders/rules'
import { gramsOf, type Package, weigh } from '../orders/packages'
import { paymentOf } from '../payments/rules'
import { serviceInScript } from '../texts'
import { thumbnail } from '../pictures'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { beijingTime } from '../time'
import { nameOfService, services } from './catalogue'
import { priceOfServices, type ServedSource, type ServiceOrder } from './rules'

/** Services, and packages that can get some, as the app reads them. */
function goodsRecord(
  order: Order,
  photos: string[],
  language: LanguageCode,
  booked?: ServedSource,
): ServiceOrderProduct {
  // Without a booking, or with an id that the catalogue lacks, this is undefined and the goods get
  // an empty list of fees. The price shown comes from the booking, not from the catalogue.
  const fee = booked && services.find(({ id }) => id === booked.serviceFeeId)
  return {
    id: order.goodId,
    name: order.product.name,
    price: order.price,
    count: order.count,
    pic: thumbnail(order.product.cover),
    pictures: photos.join(),
    saleOrderSn: order.sn,
    weight: gramsOf(order),
    sizeWeight: gramsOf(order),
    saleOrderProductServiceFees: fee
      ? [
          {
            serviceType: fee.type,
            wmsType: fee.wmsType ?? 0,
            serviceName: serviceInScript(fee, language).name,
            serviceNameEn: fee.nameEn ?? '',
            serviceNameJp: fee.nameJp ?? '',
            servicePrice: booked.yen,
          },
        ]
      : [],
  }
}

/**
 * No booking is passed on, so the goods of a package that is merely listed carry no fees. A
 * package without a size counts as weight 0.
 */
export function packageRecord(state: State, pack: Package, language: LanguageCode): ServicePackage {
  return {
    packageId: pack.id,
    packageSn: pack.sn,
    weight: pack.size?.weight ?? 0,
    sizeWeight: pack.size?.sizeWeight ?? 0,
    saleOrderProductList: ordersInPackage(state, pack.sn).map(order =>
      goodsRecord(order, order.photos, language),
    ),
  }
}

/** Photos of a whole package are listed with the first of its goods; a split lists each new package. */
function sourceRecords(
  state: State,
  type: ServiceFeeType,
  source: ServedSource,
  language: LanguageCode,
): ServiceOrderSource[] {
  // A source for single orders has no contents, so its goods stand in for them. For a package,
  // goods is empty and contents says what was inside.
  const { kind, sn, serviceFeeId, yen, goods, contents = goods, split } = source
  const record = (ids: number[], price: number) => ({
    source: kind,
    sourceSn: sn,
    price,
    serviceFeeName: nameOfService(serviceFeeId, language),
    saleOrderProductList: ids.flatMap((id, index) => {
      const order = state.orders.find(({ goodId }) => goodId === id)
      // With goods of its own, a source marks each of them as booked. For a whole package only the
      // first item is marked, so that a fee of 800 yen doesn't show up once per item.
      const isBooked = type === ServiceFeeType.photos && (goods.length > 0 || !index)
      // Set only for the first item of a whole-package source. If no package has that number any
      // more, the item's own photos are used.
      const ofPackage = state.packages.find(pack => pack.sn === sn && !goods.length && !index)
      return order
        ? [goodsRecord(order, ofPackage?.photos ?? order.photos, language, isBooked ? source : undefined)]
        : []
    }),
  })
  // The charge was the price times the number of new packages, so dividing gives the price back:
  // 1000 yen for two packages is shown as 500 each.
  return split ? split.map(ids => record(ids, yen / split.length)) : [record(contents, yen)]
}

export function serviceRecord(state: State, service: ServiceOrder, language: LanguageCode): ServiceRecord {
  const { id, sn, type, sources } = service
  const ids = sources.flatMap(({ goods, contents = goods }) => contents)
  const orders = state.orders.filter(({ goodId }) => ids.includes(goodId))
  // A measured package gives the weight. Services for single orders match no package, and a
  // package may lack a size; then the weight is worked out from the orders themselves.
  const size = state.packages.find(pack => sources.some(source => source.sn === pack.sn))?.size
  const { weight, sizeWeight } = size ?? weigh(orders)!
  return {
    serviceOrderId: id,
    serviceOrderSn: sn,
    serviceOrderCreateTime: beijingTime(begunAt(service)),
    serviceFeeType: type,
    weight,
    sizeWeight,
    serviceFeeOrdeSourceInfoList: sources.flatMap(source => sourceRecords(state, type, source, language)),
  }
}

/**
 * Both ways of paying from the balance share number 3. Ways that aren't listed here become 4 in
 * the detail below.
 */
const wayNumbers: Record<string, number> = { weChat: 1, aliPay: 2, balance: 3, small_amount_no_pwd: 3 }

export function serviceDetail(
  state: State,
  service: ServiceOrder,
  language: LanguageCode,
): ServiceOrderDetail {
  // Until the payment is made, paid is empty: payStatus is 0, and the way, serial number and time
  // stay without a value.
  const { paid } = paymentOf(state, service.payment)
  return {
    ...serviceRecord(state, service, language),
    payStatus: paid ? 1 : 0,
    serviceFeeOrderStatus: service.status,
    payWay: paid && (wayNumbers[paid.way] ?? 4),
    paymentSerialNumber: paid?.serialNumber,
    payTime: paid && beijingTime(paid.at),
    balancePaidCurrency: 'JPY',
    totalPrice: priceOfServices(service),
  }
}
