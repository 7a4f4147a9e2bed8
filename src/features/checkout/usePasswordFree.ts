import { computed, reactive, ref, shallowRef } from 'vue'
import { getPayMethodApi, type PayWay } from '@/api/pay'
import { type SmallPayConfig, smallPayConfigApi } from '@/api/wallet'
import { onLoad, onShow } from '@/container/hooks'
import { refreshMember } from '@/shared/member/session'

/** Whether an order may be paid from the balance at once, without a password. */
export function usePasswordFree(price: () => number) {
  const balance = ref(0)
  const payMethods = shallowRef<PayWay[]>()
  const smallPay = shallowRef<SmallPayConfig>()

  onLoad(async () => {
    balance.value = Number((await refreshMember())?.balance) || 0
  })
  onLoad(async () => {
    payMethods.value = (await getPayMethodApi()).data ?? []
  })
  onShow(async () => {
    smallPay.value = (await smallPayConfigApi()).data ?? undefined
  })

  return reactive({
    isPay: computed(
      () =>
        Boolean(payMethods.value?.includes('small_amount_no_pwd') && smallPay.value?.enabled) &&
        balance.value > price() &&
        Number(smallPay.value?.singleLimit) > price(),
    ),
    /** The server has said that it is closed. Then an order of 0 yen can't be completed. */
    isBalanceClosed: computed(() => payMethods.value?.includes('balance') === false),
  })
}
