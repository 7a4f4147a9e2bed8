import type { ChosenService } from '@/api/memberCart'
import type { ServiceFee } from '@/api/serviceFee'
import { calculator } from '@/common/math'

/** Goods for which services can be chosen. */
export interface ServedProduct {
  id: number | string
  image: string
  title?: string
  name?: string
  /** Yen. */
  price: number
  quantity: number
  productServiceFeeVOS?: ChosenService[] | null
}

/** A service for single goods, with the goods that get it. */
export interface FilledService extends ServiceFee {
  proList: ServedProduct[]
}

const SINGLE_GOODS = 1

/** The services for single goods, with the goods that have them already. */
export const fillServices = (catalogue: ServiceFee[], products: ServedProduct[]): FilledService[] =>
  catalogue
    .filter(({ mode }) => mode === SINGLE_GOODS)
    .map(service => ({
      ...service,
      proList: products.filter(({ productServiceFeeVOS }) =>
        productServiceFeeVOS?.some(({ serviceFeeId }) => serviceFeeId === service.id),
      ),
    }))

/**
 * The goods that can be chosen for a service: those without another service. Those that have it already come first.
 */
export function candidatesFor(service: FilledService, services: FilledService[], products: ServedProduct[]) {
  const has = ({ proList }: FilledService, { id }: ServedProduct) => proList.some(held => held.id === id)
  const free = products.filter(
    product => !services.some(other => other.id !== service.id && has(other, product)),
  )
  return free.sort((a, b) => Number(has(service, b)) - Number(has(service, a)))
}

/** Yen for all goods together, exact. */
export const totalMoney = (services: FilledService[]): string =>
  services
    .reduce(
      (sum, { proList, discountPrice }) => sum.add(calculator(discountPrice || 0).multiply(proList.length)),
      calculator(0).add(0),
    )
    .toFixed()

export const chosenServices = (services: FilledService[]) => services.filter(({ proList }) => proList.length)
