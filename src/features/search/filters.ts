import type { ProductQuery } from '@/api/product'
import type { Id } from '@/api/wrapper'
import type { i18n } from '@/common/i18n'

/** A search filter, beside the price. */
export interface FilterRow {
  /** Its choices in the server's dictionary. */
  group: string
  title: keyof typeof i18n.v2
  /** The marks of the sites that have it. */
  sites: string[]
  hasOneChoice?: true
  /** The fields of the request for the chosen values. */
  toQuery(values: Id[]): Partial<ProductQuery>
}

/** Has two choices, which aren't in the dictionary. */
export const SALE_STATUS = 'saleStatus'

const isYes = ([first]: Id[]) => Number(first) === 1
const asLabels = (values: Id[]) => ({ others: values.join() })

const filterRows: FilterRow[] = [
  {
    group: SALE_STATUS,
    title: 'screen13',
    sites: ['mercari', 'mercarishop'],
    hasOneChoice: true,
    toQuery: values => ({ saleStatus: values, status: Number(values[0]) }),
  },
  {
    group: 'fineness',
    title: 'screen3',
    sites: ['mercari', 'rakuma'],
    toQuery: values => ({ fineness: values }),
  },
  { group: 'color', title: 'screen4', sites: ['mercari'], toQuery: values => ({ color: values }) },
  {
    group: 'newworld',
    title: 'screen5',
    sites: ['zozotown'],
    hasOneChoice: true,
    toQuery: values => ({ news: values.join() }),
  },
  {
    group: 'discount',
    title: 'screen6',
    sites: ['zozotown'],
    hasOneChoice: true,
    toQuery: values => ({ discounts: isYes(values) }),
  },
  {
    group: 'sale',
    title: 'screen7',
    sites: ['zozotown'],
    hasOneChoice: true,
    toQuery: values => ({ sales: isYes(values) }),
  },
  {
    group: 'grends',
    title: 'screen8',
    sites: ['zozotown'],
    hasOneChoice: true,
    toQuery: values => ({ genders: values.join() }),
  },
  {
    group: 'size',
    title: 'screen9',
    sites: ['zozotown'],
    hasOneChoice: true,
    toQuery: values => ({ sizes: values.join() }),
  },
  { group: 'animate', title: 'screen10', sites: ['animate'], hasOneChoice: true, toQuery: asLabels },
  { group: 'magiSort', title: 'screen10', sites: ['magi'], toQuery: asLabels },
  { group: 'mikiSort', title: 'screen10', sites: ['mikihouse'], toQuery: asLabels },
  { group: 'suruga_lable', title: 'screen5', sites: ['surugaya'], hasOneChoice: true, toQuery: asLabels },
]

export interface Narrowing {
  minPrice: string
  maxPrice: string
  /** The chosen values of each group. */
  chosen: Record<string, Id[] | undefined>
}

/** The filters at the start: only goods that can be bought. */
export const noNarrowing = (): Narrowing => ({ minPrice: '', maxPrice: '', chosen: { [SALE_STATUS]: [1] } })

export const rowsOf = (siteMark = '') => filterRows.filter(({ sites }) => sites.includes(siteMark))

/** The fields of a search request for the chosen filters of a site. */
export function filterFields(siteMark: string | undefined, narrowing: Narrowing): Partial<ProductQuery> {
  const { minPrice, maxPrice, chosen } = narrowing
  const chosenFields = rowsOf(siteMark).map(({ group, toQuery }) =>
    chosen[group]?.length ? toQuery(chosen[group]) : {},
  )
  return Object.assign({}, minPrice && { minPrice }, maxPrice && { maxPrice }, ...chosenFields)
}

/** The chosen values of a row after a tap, in the order of the row. */
export function tapped(
  { hasOneChoice }: Pick<FilterRow, 'hasOneChoice'>,
  all: Id[],
  chosen: Id[],
  value: Id,
): Id[] {
  if (hasOneChoice) return [value]
  return all.filter(other => (other === value) !== chosen.includes(other))
}
