import { markRaw, reactive, ref } from 'vue'
import type { DictName } from '@/api/dictBiz'
import { i18n } from '@/common/i18n'
import { useReloadOnReturn } from '@/common/useReloadOnReturn'
import { type Batch, type Paging, usePaging } from '@/components/usePaging'
import { onHide, useTimers } from '@/container/hooks'
import type { Query } from '@/container/route'
import { useLateEntries } from '@/shared/payment/useLateEntries'
import { type Period, periodDates } from './periods'
import { useNames } from './useNames'

export interface OrderTab {
  name: string
  /** The codes of its orders; none means all. */
  statuses: string[]
  /** Only deliveries with a supplement to be paid. */
  isReplenished?: boolean
}

/** The query for a list of orders. */
export interface OrderFilter {
  /** An order number, or nothing. */
  search: string
  /** Codes, none for all; an empty text until the member or the page's address chose. */
  statuses: string[] | ''
  isReplenished: boolean
  startTime: string
  endTime: string
}

const ALL = '0'

/** The tab that a page's address names; the first one if no tab has these codes. */
export function tabOf(tabs: OrderTab[], { id = '', isReplenished }: Query): number {
  const index =
    Number(isReplenished) === 1
      ? tabs.findIndex(tab => tab.isReplenished)
      : tabs.findLastIndex(({ statuses }) => statuses.join() === id)
  return Math.max(0, index)
}

/** A list of orders in tabs, with a search and, under the first tab, a period and a status to choose. */
export function useOrderList<Row>(
  tabs: OrderTab[],
  statusNames: DictName,
  load: (filter: OrderFilter, page: number) => Promise<Batch<Row>>,
  idOf?: (order: Row) => unknown,
) {
  const filter = reactive<OrderFilter>({
    search: '',
    statuses: '',
    isReplenished: false,
    ...periodDates(0),
  })
  /** The query of the list on the screen. The member may already be typing another number. */
  let asked: OrderFilter
  const paging: Paging<Row> = markRaw(
    usePaging(page => {
      if (!paging.chunks.length) asked = { ...filter }
      return load(asked, page)
    }, idOf),
  )
  const names = useNames(statusNames)
  const tab = ref(0)
  const period = ref<Period>(0)
  const status = ref(ALL)
  const isSearching = ref(false)
  const { after } = useTimers()
  // Orders may change while the member reads one, or by what the member does on other pages.
  onHide(useReloadOnReturn(paging.refresh))
  useLateEntries(paging)

  function choosePeriod(months: Period) {
    period.value = months
    Object.assign(filter, periodDates(months))
  }

  return reactive({
    tabs,
    tab,
    period,
    status,
    isSearching,
    filter,
    paging,
    names,

    /** What a status can be chosen from. */
    get statusChoices() {
      return [{ code: ALL, name: i18n.dOrderState0 }, ...names.list]
    },

    /** Reads the address of the page; the list then loads by itself. */
    open(query: Query) {
      const { id } = query
      tab.value = tabOf(tabs, query)
      filter.isReplenished = Number(query.isReplenished) === 1
      if (filter.isReplenished) filter.statuses = tabs[tab.value]!.statuses
      else if (id) filter.statuses = id === ALL ? [] : id.split(',')
      return names.load()
    },

    changeTab(index: number) {
      if (index === tab.value) return
      tab.value = index
      filter.statuses = tabs[index]!.statuses
      filter.isReplenished = tabs[index]!.isReplenished ?? false
      choosePeriod(0)
      return paging.restart()
    },

    handleChooseTime(months: Period) {
      choosePeriod(months)
      return paging.restart()
    },

    handleChooseOrderType(code: string) {
      status.value = code
      filter.statuses = code === ALL ? [] : [code]
      filter.isReplenished = false
      return paging.restart()
    },

    /** Opens the search, or closes it and shows everything again. */
    toSearch() {
      isSearching.value = !isSearching.value
      if (isSearching.value) return
      filter.search = ''
      return paging.restart()
    },

    /** Loads the list again, after a moment for reading the message. */
    reloadSoon: () => after(1500, paging.refresh),
  })
}

export type OrderList<Row = unknown> = ReturnType<typeof useOrderList<Row>>
