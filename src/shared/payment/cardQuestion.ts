import { PayType } from '@/api/codes'
import type { Id } from '@/api/wrapper'
import { inYen } from '@/common/price'
import { $toastUtils } from '@/common/toastUtils'
import { onShow, usePage } from '@/container/hooks'
import { addressOf, type Page, pages } from '@/container/pages'
import { readRoute } from '@/container/route'
import { expiringStorage } from '@/container/storage'
import { hasBeenPaid } from './hasBeenPaid'
import { showPlace } from './places'
import { words } from './words'

const KEY = 'cardPayment'
const DAY = 24 * 3600

export interface CardPayment {
  /** Empty for a top-up. */
  sn: string
  payType: PayType
  /** Yen; older pages don't need it. */
  price?: Id
  /** The page that asked for the payment. */
  page: string
}

/**
 * Remembers a payment on the page for cards. Phones often end the app while the member confirms in the bank's app.
 */
export const rememberCardPayment = (payment: CardPayment) => expiringStorage.put(KEY, payment, DAY)
/** The last one, until its outcome is known. */
export const leftCardPayment = () => expiringStorage.get<CardPayment>(KEY)
export const forgetCardPayment = () => expiringStorage.remove(KEY)

/** What is paid on a page, with the number of the payment if there is one. */
interface Bill {
  payType: PayType
  sn?: string
  /** Yen. Tells one top-up from another. */
  price?: Id
}

/** Whether a page is that of an earlier payment. For deliveries it is, when they have a package in common. */
function isPageOf({ page: address }: CardPayment, page: Page) {
  const packages = page.query.packages?.split(',')
  if (!packages) return address === addressOf(page)
  const former = readRoute(address).query.packages?.split(',') ?? []
  return former.some(sn => packages.includes(sn))
}

/** The page on which we are asking now. */
let askingOn: Page | undefined

/**
 * Coming back from the page for cards, the page before looks unpaid, and members might pay twice. If the server doesn't
 * know of the payment, we ask them. Closing the app is no answer: then we ask again. Answers true when they have paid and
 * are still on the page.
 */
export async function hasPaidByCard({ payType, sn, price }: Bill, page: Page): Promise<boolean> {
  const left = leftCardPayment()
  if (!left || left.payType !== payType || askingOn === page) return false
  if (payType === PayType.recharge && Number(left.price) !== Number(price)) return false
  if (sn === undefined ? !isPageOf(left, page) : left.sn !== sn) return false
  askingOn = page
  const { hasPaid, paid, notYet } = words
  let isPaid = await hasBeenPaid(left)
  if (!isPaid && pages.top === page)
    isPaid = await $toastUtils.questionAsync(hasPaid, inYen(left.price), paid, notYet)
  askingOn = undefined
  // Whoever has gone on meanwhile is asked when they come back.
  if (pages.top !== page) return false
  forgetCardPayment()
  return isPaid
}

/** Asks this whenever the member comes to this page. If they have paid, opens the page that shows it. */
export function useCardQuestion(bill: () => Bill) {
  const page = usePage()
  onShow(async () => {
    if (await hasPaidByCard(bill(), page)) showPlace(bill().payType, page)
  })
}
