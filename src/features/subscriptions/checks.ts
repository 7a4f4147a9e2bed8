/*
 * Finds the first thing that keeps a subscription form from being sent, and returns its message,
 * or undefined when nothing is wrong. The kind decides which fields count: prices and the link
 * matter only for links.
 */
import type { SubscriptionForm } from '@/api/subscription'
import { i18n, text } from '@/common/i18n'
import { isKnown } from '@/common/reading'
import { Kind } from './subscription'

const LOWEST = 300
const HIGHEST = 9_999_999

type Checked = Pick<
  SubscriptionForm,
  | 'subscribeType'
  | 'siteId'
  | 'keywords'
  | 'sellerName'
  | 'proUrl'
  | 'minPrice'
  | 'maxPrice'
  | 'comboCode'
  | 'currentPayMethod'
>

function priceFault(price: string): string | undefined {
  if (!isKnown(price)) return i18n.subscribe.subScribe24
  if (Number(price) > HIGHEST) return text('subscribe.subScribe28', { max: HIGHEST })
  // The negated comparison also stops text that isn't a number: 'abc' gives NaN, which passes the
  // line above but isn't at least 300.
  if (!(Number(price) >= LOWEST)) return text('subscribe.subScribe29', { min: LOWEST })
}

/** The first fault of the form, in the order of the page. */
export function findFault(form: Checked): string | undefined {
  const { subscribe } = i18n
  const kind = Number(form.subscribeType)
  const isByLink = kind === Kind.link
  // Equal prices fail too. With only the lower price left empty this passes, as 0 < 1000, and
  // priceFault names the gap further down.
  if (isByLink && !(Number(form.minPrice) < Number(form.maxPrice))) return subscribe.subScribe27
  if (!isKnown(form.siteId)) return subscribe.subScribe20
  if (kind === Kind.keyword && !form.keywords) return subscribe.subScribe21
  if (kind === Kind.seller && !form.sellerName) return subscribe.subScribe22
  if (isByLink && !form.proUrl) return subscribe.subScribe23
  const fault = isByLink && (priceFault(form.minPrice) ?? priceFault(form.maxPrice))
  if (fault) return fault
  if (!isKnown(form.comboCode)) return subscribe.subScribe25
  if (!form.currentPayMethod) return subscribe.subScribe26
}
