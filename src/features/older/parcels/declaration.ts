/*
 * Supports the form for customs declarations. A row starts empty, takes over the fields of a
 * chosen category, and is checked for its first missing field. The categories themselves become a
 * tree of options, named in the member's language.
 */
import type { HsCategory } from '@/api/legacy/delivery'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import type { CategoryOption } from '@/shared/categories/CategoryWheels.vue'

/** The customs declaration of one product. */
export interface DeclarationRow extends Pick<
  HsCategory,
  'Conts' | 'HSCode' | 'JPName' | 'Name' | 'UKConts' | 'UKName'
> {
  /** Of the category. */
  ID: Id
  Number: string
  /** Yen for one piece. */
  Price: string
  /** The ordered product. */
  OPID: Id
}

/**
 * Each call makes a new object, so that rows can be changed independently.
 */
export const emptyRow = (): DeclarationRow => ({
  Conts: '',
  HSCode: '',
  ID: '',
  JPName: '',
  Name: '',
  Number: '',
  Price: '',
  UKConts: '',
  UKName: '',
  OPID: '',
})

/**
 * Copies only the fields that a row has, which leaves the child categories behind.
 */
export function fromCategory({ Conts, HSCode, ID, JPName, Name, UKConts, UKName }: HsCategory) {
  return { Conts, HSCode, ID, JPName, Name, UKConts, UKName }
}

/** The first missing field of a row. */
export function missingIn({ OPID, ID, Number: number, Price }: DeclarationRow): string {
  if (!OPID) return i18n.plzChooseGoods
  if (!ID) return i18n.v2.report5
  // The field is renamed to number because the global Number is needed here. An empty text, 0 and
  // words are all refused.
  if (!Number(number)) return i18n.v2.report6
  return Price ? '' : i18n.v2.report7
}

const withOwnDeclaration = ['DHL', 'Fedex', 'EMS', 'Japan Post: shipping by sea']
/**
 * The names must match exactly. Without a line the answer is false.
 */
export const takesOwn = (line?: { UKName?: string }) => withOwnDeclaration.includes(line?.UKName ?? '')

export function categoryName({
  Name,
  UKName,
  JPName,
}: Pick<HsCategory, 'Name' | 'UKName' | 'JPName'>): string {
  // Name stands in where a translation is empty.
  if (appConfig.CU_LANG === 'en') return UKName || Name
  return appConfig.CU_LANG === 'ja_JP' ? JPName || Name : Name
}

/**
 * Calls itself for the child categories and ends where there are none.
 */
export const categoryOptions = (categories?: HsCategory[] | null): CategoryOption<HsCategory>[] =>
  listOf(categories).map(category => ({
    text: categoryName(category),
    value: category.ID,
    category,
    children: categoryOptions(category.ChildClass),
  }))
