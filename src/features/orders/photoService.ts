import { ServiceSourceKind } from '@/api/codes'
import type { SaleOrder } from '@/api/order'
import type { ServiceFee, ServiceRequestEntry } from '@/api/serviceFee'
import { calculator } from '@/common/math'
import {
  chosenServices,
  type FilledService,
  type ServedProduct,
  totalMoney,
} from '@/shared/services/services'
import { isPackage, partsOf, sourceOf } from './orderRules'

const WHOLE_PACKAGE = 2

/** Photos of a whole package; for a single order there are none. */
export const packageServices = (catalogue: ServiceFee[], order: SaleOrder) =>
  isPackage(order) ? catalogue.filter(({ mode }) => mode === WHOLE_PACKAGE) : []

const itemsOf = (order: SaleOrder) => (isPackage(order) ? partsOf(order) : [order])

/** The orders that can be photographed one by one. */
export const servedOrders = (order: SaleOrder): ServedProduct[] =>
  itemsOf(order).map(({ sn, cover, name, price, count }) => ({
    id: sn,
    image: cover,
    name,
    price,
    quantity: count,
  }))

/** Yen for everything chosen, exact. */
export const photoTotal = (forPackage: ServiceFee[], forItems: FilledService[]): string =>
  forPackage
    .reduce(
      (sum, { discountPrice }) => calculator(sum).add(discountPrice || 0),
      calculator(totalMoney(forItems)).add(0),
    )
    .toFixed()

/** The request: services for the package have its number, those for goods have their ids. */
export function photoRequest(
  order: SaleOrder,
  forPackage: ServiceFee[],
  forItems: FilledService[],
): ServiceRequestEntry[] {
  const items = itemsOf(order)
  return [
    ...forPackage.map(({ id }) => ({
      serviceFeeId: id,
      source: sourceOf(order),
      sources: [{ sourceId: '', sourceSn: order.sn }],
    })),
    ...chosenServices(forItems).map(({ id, proList }) => ({
      serviceFeeId: id,
      source: ServiceSourceKind.order,
      sources: proList.map(served => ({
        sourceId: items.find(({ sn }) => sn === served.id)!.productId,
        sourceSn: '',
      })),
    })),
  ]
}
