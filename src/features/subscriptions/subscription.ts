import { SubscriptionStatus } from '@/api/codes'
import type { SubscribedTerm, SubscriptionPlan, SubscriptionRecord } from '@/api/subscription'
import { fill, i18n, joined, text } from '@/common/i18n'
import { amountOf, yenLast } from '@/common/price'
import { isKnown } from '@/common/reading'
import { serverMinute } from '@/common/time'
import type { DetailRow } from '@/shared/orders/detailRows'
import { words } from './words'

/** What a subscription looks for. The server sends numbers, the form has texts. So compare with `Number`. */
export const Kind = { keyword: 1, seller: 2, link: 3 } as const

/** How the form was opened, as the server's codes. */
export const Mode = { begin: 0, revive: 1, renew: 2 } as const

export const statusLabel = (status?: number) =>
  ({
    [SubscriptionStatus.unpaid]: i18n.subscribe.subScribe41,
    [SubscriptionStatus.active]: i18n.subscribe.subScribe42,
    [SubscriptionStatus.ended]: i18n.subscribe.subScribe43,
  })[status ?? 0] ?? ''

/** What the member can do with a subscription besides looking at it. */
export type Action = 'close' | 'renew' | 'remove' | 'revive'

const actions: Record<number, Action[]> = {
  [SubscriptionStatus.active]: ['close', 'renew'],
  [SubscriptionStatus.ended]: ['remove', 'revive'],
}
export const actionsFor = (status: number): Action[] => actions[status] ?? []

/** The text for a subscription in a list. */
export const termOf = (kind: number, term: SubscribedTerm): string =>
  ({ [Kind.keyword]: term.keyword, [Kind.seller]: term.sellerName, [Kind.link]: term.proUrl })[kind] ?? ''

function priceRange({ minPrice, maxPrice }: SubscriptionRecord): string {
  if (!isKnown(minPrice)) return isKnown(maxPrice) ? fill(words.upTo, { price: yenLast(maxPrice) }) : ''
  return isKnown(maxPrice)
    ? `${amountOf(minPrice)} – ${yenLast(maxPrice)}`
    : fill(words.from, { price: yenLast(minPrice) })
}

/** All facts about a subscription, one for each line. */
export function factsOf(record: SubscriptionRecord, kindName: string): DetailRow[] {
  const { subscribe } = i18n
  const kind = Number(record.subscribeType)
  const term = {
    [Kind.seller]: { label: subscribe.subScribe5, value: record.sellerName || record.keywords },
    [Kind.link]: { label: subscribe.subScribe6, value: record.proUrl || record.keywords },
  }[kind] ?? { label: subscribe.subScribe4, value: record.keywords }
  const rows = [
    { label: subscribe.subScribe2, value: record.siteName },
    { label: subscribe.subScribe3, value: kindName },
    { ...term, lang: 'ja' },
    { label: subscribe.subScribe10, value: record.blockedWords, lang: 'ja' },
    { label: subscribe.subScribe11, value: priceRange(record) },
    { label: subscribe.subScribe37, value: record.comboDay, unit: subscribe.subScribe14 },
    { label: subscribe.subScribe38, value: record.comboPrice, isYen: true },
    { label: subscribe.subScribe44, value: Number(record.pushCount) || 0, unit: words.finds },
    { label: subscribe.subScribe39, value: serverMinute(record.subEffectiveTime) },
    { label: subscribe.subScribe40, value: serverMinute(record.subExpirationTime) },
  ]
  return rows.flatMap(row => (isKnown(row.value) ? [{ ...row, value: row.value }] : []))
}

export interface FreeUses {
  keywordFreeNum: number
  sellerFreeNum: number
}

/** The text of a plan's tile; nothing for a plan that isn't offered for this kind. */
export function planLabel(plan: SubscriptionPlan, kind: number, free: FreeUses): string[] | undefined {
  if (plan.comboType === 2)
    return [joined(plan.comboDay, i18n.subscribe.subScribe14), yenLast(plan.comboPrice)]
  const num = { [Kind.keyword]: free.keywordFreeNum, [Kind.seller]: free.sellerFreeNum }[kind] ?? 0
  return plan.comboType === 1 && num > 0 ? [text('subscribe.subScribe54', { num })] : undefined
}
