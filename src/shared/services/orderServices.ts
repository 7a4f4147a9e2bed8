import { PayType } from '@/api/codes'
import { type ServiceRequestEntry, serviceFeeAppendApi } from '@/api/serviceFee'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { openCashier } from '@/shared/payment/openCashier'

/** Orders services and opens the cashier, where all are paid together. Answers whether the cashier was opened. */
export async function orderServices(detailReqList: ServiceRequestEntry[], told: string) {
  const page = pages.top
  const { data } = await serviceFeeAppendApi({ detailReqList })
  if (pages.top !== page) return false
  const { sn = '', totalPrice = 0, priceCurrencyShow = '', totalPriceShow = '' } = data ?? {}
  const priceShow = priceCurrencyShow + totalPriceShow
  const isOpen = openCashier(
    { sn, price: totalPrice, priceShow, payType: PayType.service },
    { canCombine: false },
  )
  if (isOpen) $toastUtils.success(told)
  return isOpen
}
