import type { PayType } from '@/api/codes'
import { $toastUtils } from '@/common/toastUtils'
import { onShow, usePage } from '@/container/hooks'
import { addressOf, pages } from '@/container/pages'
import { expiringStorage } from '@/container/storage'
import { showPlace } from './places'
import { words } from './words'

const KEY = 'cardPayment'
const HOUR = 3600

interface CardPayment {
  sn: string
  payType: PayType
  /** The page that asked for the payment. */
  page: string
}

/** Remembers a payment on the page for cards. Phones like to end an app while the bank's own app confirms. */
export const rememberCardPayment = (payment: CardPayment) => expiringStorage.put(KEY, payment, HOUR)
export const forgetCardPayment = () => expiringStorage.remove(KEY)

/**
 * Only the member knows what became of a payment on the page for cards. Back where they came from, which looks as if
 * nothing had happened, they are asked, or they might pay twice. `bill` tells the number of its payment, where it has one.
 */
export function useCardQuestion(bill: () => { payType: PayType; sn?: string }) {
  const page = usePage()
  onShow(async () => {
    const left = expiringStorage.get<CardPayment>(KEY)
    const { payType, sn } = bill()
    if (!left || left.payType !== payType) return
    if (sn === undefined ? left.page !== addressOf(page) : left.sn !== sn) return
    forgetCardPayment()
    const { hasPaid, paid, notYet } = words
    if ((await $toastUtils.questionAsync(hasPaid, '', paid, notYet)) && pages.top === page)
      showPlace(payType, page)
  })
}
