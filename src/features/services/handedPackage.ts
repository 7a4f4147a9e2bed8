import { goBack } from '@/common/goBack'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { onLoad, usePage, useTimers } from '@/container/hooks'
import type { ServiceCard, ServiceGoods } from './serviceCards'
import { words } from './words'

/** The package for which a service is ordered. */
export type HandedPackage = Pick<ServiceCard, 'orderSn' | 'weight' | 'sizeWeight' | 'goods'>

const readGoods = ({ id = '', title = '', price, count, img = '' }: Partial<ServiceGoods>): ServiceGoods => ({
  id,
  title,
  price,
  count: count || 1,
  img,
})

/** Reads the JSON text of a package; nothing when it is none. */
export function readPackage(text: string): HandedPackage | undefined {
  try {
    const { orderSn, weight, sizeWeight, goods } = JSON.parse(text) as Partial<HandedPackage>
    if (!orderSn) return
    return {
      orderSn,
      weight: weight || 0,
      sizeWeight: sizeWeight || 0,
      goods: listOf(goods).map(readGoods),
    }
  } catch {
    return
  }
}

/** The package that the page's address carries. Without one the member is told, and the page closes. */
export function useHandedPackage(): HandedPackage | undefined {
  const { orderInfo } = usePage().query
  const { after } = useTimers()
  const handed = orderInfo ? readPackage(orderInfo) : undefined
  onLoad(() => {
    if (handed) return
    $toastUtils.tips(orderInfo ? words.unreadableOrder : words.noOrder)
    after(1500, () => goBack())
  })
  return handed
}
