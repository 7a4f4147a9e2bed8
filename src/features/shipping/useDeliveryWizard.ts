/*
 * Leads from a draft to a delivery that can be paid. `offered` loads the lines and services, the
 * page sets `logisticsId` and moves with `changeStep`, and `handleChooseServer` sends the choices
 * with the draft's packages and address. The answer fills `payInfo` before the step becomes 2.
 */
import { computed, proxyRefs, ref, shallowRef } from 'vue'
import {
  type ConsolidationServiceOptions,
  type DeliveryPayInfo,
  type DeliveryRequest,
  generatorDeliveryApi,
  mergeDeliveryOptionLogisticsApi,
  mergeDeliveryOptionServiceFeetApi,
} from '@/api/delivery'
import { isSum, listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { readCoupons } from '@/shared/coupons/coupons'
import { words as paymentWords } from '@/shared/payment/words'
import type { ConsolidationDraft } from './draft'
import { withoutServiceCharge } from './lines'

/** The member's choices on the second step. */
export type DeliveryChoices = Pick<DeliveryRequest, 'selfDeclaration' | 'declarationInfo' | 'serviceFeeInfos'>

/** A kind of service that the server leaves out isn't offered. */
const withoutGaps = (
  services?: Partial<ConsolidationServiceOptions> | null,
): ConsolidationServiceOptions => ({
  serviceFeeFirm: listOf(services?.serviceFeeFirm),
  serviceFeeFirmSimilar: listOf(services?.serviceFeeFirmSimilar),
  serviceFeeFirmSimilarKeepOutPackage: listOf(services?.serviceFeeFirmSimilarKeepOutPackage),
  serviceFeeFirmSimilarRequestBox: listOf(services?.serviceFeeFirmSimilarRequestBox),
})

/** Orders a delivery of the chosen packages, in three steps: the line, the services, and the payment. */
export function useDeliveryWizard({ saleOrderSns, aId: memberAddressId, list }: ConsolidationDraft) {
  // Counts from 0, so the payment is step 2.
  const currentStep = ref(0)
  const logisticsId = ref<number>()
  const payInfo = shallowRef<DeliveryPayInfo>()

  const offered = useLoaded(async () => {
    // The requests don't depend on each other and run together. If one fails, the other's result
    // isn't used either.
    const [logistics, services] = await Promise.all([
      mergeDeliveryOptionLogisticsApi({ saleOrderSns, memberAddressId }),
      mergeDeliveryOptionServiceFeetApi(),
    ])
    // Missing lists become empty and a missing tip an empty text, so readers need no checks of
    // their own. From here on the prices of the lines are without the handling fee.
    return {
      logisticsList: listOf(logistics.data?.data).map(withoutServiceCharge),
      logisticsTips: logistics.data?.tip ?? '',
      serverData: withoutGaps(services.data),
    }
  })

  const canDeclare = computed(() => {
    // Before loading, or when no line matches, `line` is undefined. Number then gives NaN, so
    // nothing can be declared.
    const line = offered.value?.logisticsList.find(({ id }) => id === logisticsId.value)
    return Number(line?.selfDeclaration) === 1
  })

  return proxyRefs({
    packages: list,
    canDeclare,
    currentStep,
    logisticsId,
    payInfo,
    offered,
    changeStep: (step: number) => (currentStep.value = step),

    /** If there is an unpaid delivery of the same packages already, the server replaces it. */
    handleChooseServer: waiting(async (choices: DeliveryChoices) => {
      // A line must be chosen before this is called: the `!` only satisfies the type check and
      // doesn't test the value.
      const request = { logisticsId: logisticsId.value!, memberAddressId, saleOrderSns, ...choices }
      const { data } = await generatorDeliveryApi(request)
      // Without a delivery number and a sum there is nothing to pay, so the step and `payInfo`
      // stay as they were.
      if (!data?.deliverySn || !isSum(data.deliverySumPrice)) return $toastUtils.tips(paymentWords.noPayment)
      const availableShippingCoupons = readCoupons(data.availableShippingCoupons)
      // The converted coupons come after the spread, so that they replace the server's own list.
      payInfo.value = { ...data, availableShippingCoupons }
      currentStep.value = 2
    }),
  })
}
