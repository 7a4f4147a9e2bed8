/*
 * Joins the filter rows of a site, their choices and the member's selection into one object for
 * the page. Rows and request fields follow `siteMark()`, while the selection stays until `reset`.
 * The choices come from a dictionary that is empty until `load` has brought it, except those of
 * the sale status, which are written here.
 */
import { computed, proxyRefs, ref } from 'vue'
import { productDictBizApi, type SearchChoice } from '@/api/dictBiz'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import { filterFields, type FilterRow, noNarrowing, rowsOf, SALE_STATUS, tapped } from './filters'
import { useSideData } from './useSideData'
import { words } from './words'

interface Choice {
  value: Id
  name: string
}

/** The filters of a search: a price range, and the filters that the site has. */
export function useNarrowing(siteMark: () => string | undefined) {
  const { data: dictionary, load } = useSideData<SearchChoice[]>(
    async () => listOf((await productDictBizApi({}, 'quiet')).data),
    [],
  )
  const narrowing = ref(noNarrowing())

  const toQuery = () => filterFields(siteMark(), narrowing.value)

  const choicesOf = (group: string): Choice[] =>
    group === SALE_STATUS
      ? [
          { value: 1, name: words.onSale },
          { value: 2, name: words.alsoSold },
        ]
      : dictionary.value
          .filter(({ keyName }) => keyName === group)
          .map(choice => ({ value: choice.keyValue, name: appConfig.showResult(choice, 'value') }))

  return proxyRefs({
    values: narrowing,
    rows: computed(() =>
      rowsOf(siteMark()).map(row => ({
        ...row,
        name: i18n.v2[row.title],
        choices: choicesOf(row.group),
      })),
    ),

    /** Whether there is any filter beside the usual one for sold goods. */
    isUsed: computed(
      () => JSON.stringify(toQuery()) !== JSON.stringify(filterFields(siteMark(), noNarrowing())),
    ),

    load,
    reset: () => (narrowing.value = noNarrowing()),
    toQuery,

    // `includes` compares strictly, so 1 doesn't match '1'. The chosen values must keep the type
    // that `choicesOf` gives them.
    isChosen: ({ group }: FilterRow, { value }: Choice) =>
      narrowing.value.chosen[group]?.includes(value) ?? false,

    /** Answers whether the tap has changed anything. */
    choose(row: FilterRow & { choices: Choice[] }, { value }: Choice): boolean {
      const all = row.choices.map(choice => choice.value)
      const before = narrowing.value.chosen[row.group] ?? []
      const after = tapped(row, all, before, value)
      narrowing.value.chosen[row.group] = after
      // `tapped` returns a new array each time, so the contents are compared as text. A second tap
      // on the only choice compares '3' with '3' and answers false.
      return after.join() !== before.join()
    },
  })
}
