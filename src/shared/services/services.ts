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

/** The goods that a service may take: those that no other service has. */
export const candidatesFor = (service: FilledService, services: FilledService[], products: ServedProduct[]) =>
  products.filter(
    ({ id }) =>
      !services.some(other => other.id !== service.id && other.proList.some(held => held.id === id)),
  )

/** Yen for all goods together, with every digit. */
export const totalMoney = (services: FilledService[]): string =>
  services
    .reduce(
      (sum, { proList, discountPrice }) => sum.add(calculator(discountPrice || 0).multiply(proList.length)),
      calculator(0).add(0),
    )
    .toFixed()

export const chosenServices = (services: FilledService[]) => services.filter(({ proList }) => proList.length)
