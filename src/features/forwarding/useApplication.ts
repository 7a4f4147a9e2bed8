/*
 * Leads through the steps 0, 1 and 2, and then places the order and opens the cashier. Warehouse,
 * goods and parcel are held here and gathered anew for each check and request. The fee is loaded
 * with the page and, if it is still missing, once more before step 2, since the request cannot be
 * built without it.
 */
import { proxyRefs, reactive, ref, shallowRef } from 'vue'
import { PayType } from '@/api/codes'
import { createTransshipmentOrderApi, getTransshipmentOrderListApi } from '@/api/order'
import { getTransshipmentOrderFeeConfigApi } from '@/api/system'
import { batchOf } from '@/api/paged'
import type { Manner } from '@/api/wrapper'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { onHide, onLoad, useBackKey } from '@/container/hooks'
import { beginErrandOutside } from '@/container/system'
import { openCashier, pendingPayment } from '@/shared/payment/openCashier'
import { usePlacing } from '@/shared/payment/usePlacing'
import {
  type Application,
  isAmong,
  missingAt,
  type ParcelForm,
  requestOf,
  type TransshipmentFee,
} from './application'
import type { ProductForm } from './goods'
import { useWarehouse } from './useWarehouse'

const REVIEW = 2

/** Announces a forwarding in three steps. Then the member pays the fee. */
export function useApplication() {
  const currentStep = ref(0)
  const warehouse = useWarehouse()
  const goods = shallowRef<ProductForm[]>([])
  const parcel = reactive<ParcelForm>({ companyName: '', companyNum: '', estimatedTime: '' })
  // A function and not a stored object, so that every caller gets the fields as they are at that
  // moment.
  const application = (): Application => ({ warehouse: warehouse.warehouseInfo, goods: goods.value, parcel })

  const fee = shallowRef<TransshipmentFee>()
  async function getTransshipmentOrderFeeConfig(manner?: Manner) {
    const [first] = listOf((await getTransshipmentOrderFeeConfigApi({}, manner)).data)
    // An answer without a fee becomes a fee of 0 with the id 0. That still counts as loaded; only
    // a request that has not succeeded leaves the fee undefined.
    fee.value = first ?? { id: 0, feeAmount: 0 }
  }
  onLoad(() => getTransshipmentOrderFeeConfig('quiet'))
  // Members look up links and the tracking number in the shop.
  onHide(beginErrandOutside)

  const placing = usePlacing(PayType.order)
  // Tells whether the order exists already, by comparing tracking number and prices with the first
  // ten forwardings of the member's list.
  const isMade = async () => {
    const newest = await getTransshipmentOrderListApi({ pageNum: 1, pageSize: 10, payOrderSn: '' }, 'quiet')
    return isAmong(listOf(batchOf(newest.data, 1, 10).items), application())
  }
  const stepBack = () => void currentStep.value--
  // On step 0 the condition is false, so the back key is not used for stepping back there.
  useBackKey(() => currentStep.value > 0, stepBack)

  return proxyRefs({
    currentStep,
    warehouse,
    goods,
    parcel,
    fee,
    stepBack,

    handleNext: waiting(async () => {
      const missing = missingAt(currentStep.value, application())
      if (missing) return $toastUtils.tips(missing)
      // The last step needs the fee, so that members know what it costs before sending.
      if (currentStep.value === REVIEW - 1 && !fee.value) await getTransshipmentOrderFeeConfig()
      // If loading the fee throws, this line is not reached and the member stays on the step.
      currentStep.value++
    }),

    /** The cashier replaces this page, so that nothing is sent twice. */
    handleSubmit: () =>
      placing.place({
        // The fee is present here because handleNext does not move on to the last step without it.
        create: () => createTransshipmentOrderApi(requestOf(application(), fee.value!)),
        isMade,
        goOn(order) {
          const payment = pendingPayment(order, PayType.order)
          if (!openCashier(payment, { replaces: true })) placing.lookAtPlace()
        },
      }),
  })
}
