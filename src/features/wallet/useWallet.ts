import { computed, ref, watch } from 'vue'
import { WalletRecordType } from '@/api/codes'
import { rechargeOrConsumeOrOtherApi, walletInfoApi } from '@/api/wallet'
import { fill, i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { onShow } from '@/container/hooks'
import { pages } from '@/container/pages'
import { isEnough, LEAST_TOP_UP, topUpsOf } from './topUps'

/**
 * The member's balance with its newest records, loaded again each time the member comes back, from the cashier for
 * instance.
 */
export function useWallet() {
  const wallet = useLoaded(async () => (await walletInfoApi()).data)
  const kind = ref<WalletRecordType>(WalletRecordType.paidIn)
  const records = useLoaded(async (type: WalletRecordType) =>
    listOf((await rechargeOrConsumeOrOtherApi({ pageNum: 1, size: 5, type })).data?.list),
  )
  watch(kind, type => records.load(type))
  onShow(() => Promise.all([wallet.load(), records.load(kind.value)]))

  return { wallet, kind, records }
}

/** Opens the cashier with the amount of the top-up. */
export function useTopUp(wallet: ReturnType<typeof useWallet>['wallet']) {
  const topUps = computed(() => topUpsOf(wallet.value ?? {}))
  const chosen = ref(0)
  const isTyping = ref(false)

  /** The cashier needs an amount. Without one it would pay the last order. */
  function recharge(amount: number | string) {
    if (!isEnough(amount)) return $toastUtils.tips(fill(i18n.v2.pay3, { num: LEAST_TOP_UP }))
    isTyping.value = false
    pages.push('/dedidi/member/pay/handle/handle', { money: amount })
  }

  return {
    topUps,
    chosen,
    isTyping,
    rechargeChosen() {
      const topUp = topUps.value[chosen.value]
      if (topUp) recharge(topUp.amount)
    },
    rechargeTyped: (amount: string) => (amount ? recharge(amount) : $toastUtils.tips(i18n.v2.pay2)),
  }
}
