import type { PayType } from '@/api/codes'
import { $toastUtils } from '@/common/toastUtils'
import { onShow, usePage } from '@/container/hooks'
import { addressOf, type Page, pages } from '@/container/pages'
import { expiringStorage } from '@/container/storage'
import { showPlace } from './places'
import { words } from './words'

const KEY = 'cardPayment'
const HOUR = 3600

export interface CardPayment {
  sn: string
  payType: PayType
  /** The page that asked for the payment. */
  page: string
}

/** Remembers a payment on the page for cards. Phones like to end an app while the bank's own app confirms. */
export const rememberCardPayment = (payment: CardPayment) => expiringStorage.put(KEY, payment, HOUR)
/** The last one, until its outcome is known. */
export const leftCardPayment = () => expiringStorage.get<CardPayment>(KEY)
export const forgetCardPayment = () => expiringStorage.remove(KEY)

/** What a page asks money for, with the number of its payment, where it has one. */
interface Bill {
  payType: PayType
  sn?: string
}

/**
 * Only the member knows what became of a payment on the page for cards. Back where they came from, which looks as if
 * nothing had happened, they are asked, or they might pay twice. Answers true when they have paid, and are still there.
 */
export async function hasPaidByCard({ payType, sn }: Bill, page: Page): Promise<boolean> {
  const left = leftCardPayment()
  if (!left || left.payType !== payType) return false
  if (sn === undefined ? left.page !== addressOf(page) : left.sn !== sn) return false
  forgetCardPayment()
  const { hasPaid, paid, notYet } = words
  return (await $toastUtils.questionAsync(hasPaid, '', paid, notYet)) && pages.top === page
}

/** Asks so whenever the member comes to this page, and leads those who have paid to where they see it. */
export function useCardQuestion(bill: () => Bill) {
  const page = usePage()
  onShow(async () => {
    if (await hasPaidByCard(bill(), page)) showPlace(bill().payType, page)
  })
}
