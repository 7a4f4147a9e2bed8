import { proxyRefs, shallowRef } from 'vue'
import { getConsoConditionApi } from '@/api/order'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { SettledFailure } from '@/request/failures'
import { warehouseOf, type WarehouseInfo } from './application'
import { words } from './words'

/** The warehouse's address, for members who may send parcels; others see what they have to do first. */
export function useWarehouse() {
  const warehouseInfo = shallowRef<WarehouseInfo>()
  const consoCondition = shallowRef<{ isPlaceOrder: boolean; isRealName: boolean }>()

  return proxyRefs({
    warehouseInfo,
    consoCondition,

    /** Without an answer it can be asked for again. */
    handleGetWarehouse: waiting(async () => {
      try {
        const { isPlaceOrder, isRealName, address } = (await getConsoConditionApi()).data ?? {}
        if (isPlaceOrder && isRealName && address) warehouseInfo.value = warehouseOf(address)
        else consoCondition.value = { isPlaceOrder: Boolean(isPlaceOrder), isRealName: Boolean(isRealName) }
      } catch (error) {
        if (error instanceof SettledFailure) throw error
        $toastUtils.tips(words.noWarehouse)
      }
    }),
  })
}

export type Warehouse = ReturnType<typeof useWarehouse>
