import type { DeclarationItem } from '@/api/delivery'
import type { ProductCategory } from '@/api/product'
import { i18n } from '@/common/i18n'

export const emptyItem = (): DeclarationItem => ({
  conts: '',
  hscode: '',
  id: '',
  jpname: '',
  name: '',
  number: '',
  opid: '',
  price: '',
  ukconts: '',
  ukname: '',
})

/** The declaration of one kind of goods. */
export const declaredAs = ({ id, hsCode, nameJp, nameEn }: ProductCategory, name: string) => ({
  hscode: hsCode,
  id,
  jpname: nameJp ?? '',
  name,
  ukname: nameEn ?? '',
})

/** What is still missing, in words; an empty text when the item is complete. */
export function missingIn({ id, number, price }: DeclarationItem): string {
  const { report5, report6, report7 } = i18n.v2
  return !id ? report5 : !number ? report6 : !price ? report7 : ''
}
