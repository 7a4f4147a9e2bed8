import type { PayType } from '@/api/codes'
import { $toastUtils } from '@/common/toastUtils'
import { onShow, usePage } from '@/container/hooks'
import { addressOf, type Page, pages } from '@/container/pages'
import { expiringStorage } from '@/container/storage'
import { hasBeenPaid } from './hasBeenPaid'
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

/**
 * Remembers a payment on the page for cards. Phones often end the app while the member confirms in the bank's app.
 */
export const rememberCardPayment = (payment: CardPayment) => expiringStorage.put(KEY, payment, HOUR)
/** The last one, until its outcome is known. */
export const leftCardPayment = () => expiringStorage.get<CardPayment>(KEY)
export const forgetCardPayment = () => expiringStorage.remove(KEY)

/** What is paid on a page, with the number of the payment if there is one. */
interface Bill {
  payType: PayType
  sn?: string
}

/** The page on which we are asking now. */
let askingOn: Page | undefined

/**
 * Coming back from the page for cards, the page before looks unpaid, and members might pay twice. If the server doesn't
 * know of the payment, we ask them. Closing the app is no answer: then we ask again. Answers true when they have paid and
 * are still on the page.
 */
export async function hasPaidByCard({ payType, sn }: Bill, page: Page): Promise<boolean> {
  const left = leftCardPayment()
  if (!left || left.payType !== payType || askingOn === page) return false
  if (sn === undefined ? left.page !== addressOf(page) : left.sn !== sn) return false
  askingOn = page
  const { hasPaid, paid, notYet } = words
  const isPaid = (await hasBeenPaid(left)) || (await $toastUtils.questionAsync(hasPaid, '', paid, notYet))
  askingOn = undefined
  forgetCardPayment()
  return isPaid && pages.top === page
}

/** Asks this whenever the member comes to this page. If they have paid, opens the page that shows it. */
export function useCardQuestion(bill: () => Bill) {
  const page = usePage()
  onShow(async () => {
    if (await hasPaidByCard(bill(), page)) showPlace(bill().payType, page)
  })
}
