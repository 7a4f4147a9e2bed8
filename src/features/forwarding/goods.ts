import type { TransshipmentGoods } from '@/api/order'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { addressesOf, type Picture } from '@/shared/upload/uploads'
import { words } from './words'

/** One kind of goods in a parcel, as the member describes it. */
export interface ProductForm {
  link: string
  name: string
  category?: { id: Id; name: string }
  spec: string
  /** Yen, as typed. */
  price: string
  pictures: Picture[]
  quantity: number
  notes: string
}

export const emptyForm = (): ProductForm => ({
  link: '',
  name: '',
  spec: '',
  price: '0',
  pictures: [],
  quantity: 1,
  notes: '',
})

/** Removes what people type by accident: wide digits of Japanese keyboards, and the 0 before a new price. */
export const plainDigits = (price: string) => price.normalize('NFKC').replace(/^0+(?=\d)/, '')

/** The first fault of the form. */
export function faultOf({ link, name, category, price, pictures }: ProductForm) {
  const { v2 } = i18n
  if (!link.trim()) return v2.consolidatedAddToastLink
  if (!name.trim()) return v2.consolidatedAddToastName
  if (!category) return v2.consolidatedAddCategoryPlaceholder
  if (!price) return v2.consolidatedAddToastPrice
  if (!/^\d+$/.test(price)) return words.wrongPrice
  if (!addressesOf(pictures).length) return v2.consolidatedAddToastImage
}

/** Only for forms without a fault. */
export const recordOf = (form: ProductForm): TransshipmentGoods => ({
  imageUrl: addressesOf(form.pictures)[0]!,
  productName: form.name,
  price: Number(form.price),
  count: form.quantity,
  linkUrl: form.link,
  attributeValue: form.spec,
  remark: form.notes,
  categoryId: form.category!.id,
})
