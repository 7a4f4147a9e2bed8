/*
 * Estimates shipping prices for a weight and an area. `open` fills the list of areas and selects
 * the one from the app's configuration; `shippingCalculator` checks both inputs before it asks the
 * server, then replaces the estimates.
 */
import { proxyRefs, ref, shallowRef } from 'vue'
import { type AreaEntry, calculatorApi, getLoadCurrencyApi, type ShippingEstimate } from '@/api/system'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting, whileWaiting } from '@/common/waiting'
import { appConfig } from '@/request/config'
import { knownAreas } from '@/shared/member/areas'

/** The price of each line for a parcel to an area. */
export function useCalculator() {
  const weight = ref('')
  const list = shallowRef(knownAreas())
  const navActive = shallowRef<AreaEntry>()
  const logisticsList = shallowRef<ShippingEstimate[]>([])
  const maxServiceCharge = ref(0)

  return proxyRefs({
    weight,
    list,
    navActive,
    logisticsList,
    maxServiceCharge,

    async open() {
      // The request is made only when no areas are known yet.
      if (!list.value.length) list.value = listOf((await whileWaiting(getLoadCurrencyApi)).list)
      // The ids are compared as text, so 5 and '5' match. An area that was chosen before stays
      // chosen.
      navActive.value ??= list.value.find(({ id }) => String(id) === String(appConfig.currency))
    },

    shippingCalculator: waiting(async () => {
      // Written as a negation so that text which isn't a number is stopped too: NaN > 0 is false,
      // and so is NaN <= 0.
      if (!(Number(weight.value) > 0)) return $toastUtils.tips(i18n.plzEnterGoodWeight)
      if (!navActive.value) return $toastUtils.tips(i18n.selCountry)
      const { data } = await calculatorApi({ weight: weight.value, cry: navActive.value.id })
      logisticsList.value = listOf(data)
      const [first] = logisticsList.value
      // The charge is read from the first estimate alone, and becomes 0 if it isn't a number.
      if (first) maxServiceCharge.value = Number(first.maxServiceCharge) || 0
      else $toastUtils.tips(i18n.v2.NotData)
    }),
  })
}
