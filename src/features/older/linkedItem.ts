import type { FeeRule, LinkedVariant, PurchasingInfo } from '@/api/legacy/products'
import { i18n } from '@/common/i18n'
import { isPrice, listOf } from '@/common/reading'

/** An axis on which there is something to choose. */
export interface Axis {
  name: string
  values: string[]
}

/** What the service knows about the product behind a link. */
export interface KnownItem {
  title: string
  site: string
  axes: Axis[]
  variants: LinkedVariant[]
}

export function knownItem({ code, ItemList }: PurchasingInfo): KnownItem | undefined {
  if (code !== 1) return undefined
  return {
    title: ItemList?.title ?? '',
    site: ItemList?.storename ?? '',
    axes: listOf(ItemList?.axis).flatMap(({ name, values }) =>
      name && listOf(values).length ? [{ name, values: listOf(values) }] : [],
    ),
    variants: listOf(ItemList?.param),
  }
}

/** The first variant that has the chosen value on every axis. */
export const variantOf = ({ axes, variants }: KnownItem, chosen: string[]) =>
  variants.find(({ info }) =>
    axes.every(({ name }, place) =>
      listOf(info).some(entry => entry.name === name && entry.value === chosen[place]),
    ),
  )

/** The buyer's fee for a price. The upper limit wins over the lower one. */
export function feeOf(price: number, { CommissionRate, CommissionMin, CommissionMax }: FeeRule): number {
  const share = Math.round((Number(CommissionRate) || 0) * price)
  return Math.min(Math.max(share, Number(CommissionMin) || 0), Number(CommissionMax) || Infinity)
}

export interface ItemForm {
  name: string
  attribute: string
  /** Yen, as it was typed. */
  price: string
  margin: number
  quantity: number
  guarantee: number
  hasAgreed: boolean
}

/** The first fault. An alert needs a tap, a hint disappears by itself. */
export function faultOf(
  form: ItemForm,
  picture: string | undefined,
  known?: Pick<KnownItem, 'variants'>,
  variant?: LinkedVariant,
  /** The names of the chosen values, as the form has filled them in. */
  usualAttribute = '',
): { alert: string } | { hint: string } | undefined {
  if (!form.hasAgreed) return { alert: i18n.plzReadTerms }
  const isOut = variant ? !variant.enable && form.attribute === usualAttribute : known?.variants.length
  if (isOut) return { alert: i18n.specNoStock }
  if (!form.name.trim()) return { hint: i18n.plzEnterGoodName }
  if (!picture) return { hint: i18n.plzUploadGoodImg }
  if (!isPrice(variant?.price ?? form.price)) return { hint: i18n.plzEnterGoodPrice }
  if (!(form.quantity > 0)) return { hint: i18n.plzEnterGoodNum }
}
