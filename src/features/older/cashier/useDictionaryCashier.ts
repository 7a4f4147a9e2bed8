/*
 * Runs the cashier for a payment that an earlier page has left in `appConfig`. Each time the page
 * shows, the record is read again and, if there is one, the ways to pay are loaded. `handlePay`
 * then either goes straight to a payment app or asks for the balance password, which `confirm`
 * hands to the same `pay`. The record and the chosen way are shared by these steps, so both must
 * be set before `pay` does anything.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { PayType } from '@/api/codes'
import { getDictBizByNameApi } from '@/api/dictBiz'
import { getPayMethodApi, type NewPayment, type PayWay, type PendingPayment } from '@/api/pay'
import { i18n } from '@/common/i18n'
import { inYen } from '@/common/price'
import { isKnown, isSum, listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { onShow, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { paymentApps } from '@/container/payment'
import { appConfig } from '@/request/config'
import { refreshMember } from '@/shared/member/session'
import { canBePaidHere, lookAtPlace, type Payment, providers, requestPayment } from '@/shared/payment/payment'
import { describeWays } from '@/shared/payment/payWays'
import { placeOf } from '@/shared/payment/places'
import { onlyOnce } from '@/shared/payment/unfinished'
import { usePaying } from '@/shared/payment/usePaying'
import { words } from '../words'
import { openWallet } from './useBalancePayment'

/**
 * The payment from the page before. Its fields may have two kinds of names. Without a sum there is nothing to pay.
 */
function recordOf(left: Partial<PendingPayment & NewPayment> | undefined) {
  const sn = left?.payOrderSn ?? left?.sn
  const price = left?.orderSumPrice ?? left?.price
  // Without a number or a valid sum the result is undefined, which stops both the loading and
  // `pay`.
  return sn && isKnown(price) && isSum(price)
    ? {
        sn,
        price,
        priceShow: left?.orderSumPriceShow || left?.priceShow || inYen(price),
        payType: Number(left?.payType ?? 0) as PayType,
      }
    : undefined
}

/** Pays the payment that another page has put into `appConfig`, by a payment app or from the balance. */
export function useDictionaryCashier() {
  // Kept so that `pay` can tell later whether the member is still on this page.
  const page = usePage()
  const payWay = ref<PayWay | ''>('')
  const isAskingPassword = ref(false)

  const record = shallowRef(recordOf(appConfig.buyFirstOrderInfo))
  const loaded = useLoaded(async () => {
    const [dictionary, open] = await Promise.all([
      getDictBizByNameApi({ name: 'pay_method' }),
      getPayMethodApi({ isBalance: false }),
    ])
    const keys = listOf(open.data)
    // The member is fetched only if the balance is among the open ways. Otherwise `balance` reads
    // 0.
    const member = keys.includes('balance') ? await refreshMember() : undefined
    return { ways: describeWays(dictionary.data, keys), member }
  })
  onShow(() => {
    record.value = recordOf(appConfig.buyFirstOrderInfo)
    return record.value && loaded.load()
  })

  const paying = usePaying()
  const pay = paying(async (payPassword?: string) => {
    if (!record.value || !payWay.value) return
    // The password field is left out entirely when there is none, as for payment apps.
    const payment: Payment = { ...record.value, payWay: payWay.value, ...(payPassword && { payPassword }) }
    if (!canBePaidHere(payment)) return
    await onlyOnce(placeOf[payment.payType], 'unknownOutcome', async () => {
      const message = await requestPayment(payment, page)
      // Leaves before the password sheet is closed, so the sheet stays open if it was.
      if (message === undefined) return
      isAskingPassword.value = false
      const provider = providers[payment.payWay]
      // The balance has no provider, so the server's answer alone settles it as paid. An app
      // answers true, false, or undefined when the outcome isn't known.
      const isPaid = !provider || (await paymentApps.pay(provider, message))
      // Whatever page the member has opened during the payment stays open.
      if (pages.top !== page) return
      if (isPaid) pages.replace('/member/pay/success2')
      else if (isPaid === undefined) lookAtPlace(payment, page)
      else pages.relaunch('/member/pay/failed')
    })
  })

  return reactive({
    record,
    loaded,
    payWay,
    isAskingPassword,
    balance: computed(() => Number(loaded.value?.member?.balance ?? 0)),

    async handlePay() {
      if (payWay.value === 'union_pay') return $toastUtils.tips(words.closedWay)
      // These ways need no password here, so they skip the sheet.
      if (payWay.value && providers[payWay.value]) return pay()
      // Here, every other way means paying from the balance.
      payWay.value = 'balance'
      // The flag is compared as a number, so 1 and "1" both count. With anything else, or no
      // member loaded, the member is asked a question, and agreeing opens the wallet.
      if (Number(loaded.value?.member?.balancePayEnabled) === 1) isAskingPassword.value = true
      else if (await $toastUtils.questionAsync(i18n.v2.other10, i18n.itips)) openWallet()
    },
    confirm: (password: string) => pay(password),
  })
}
