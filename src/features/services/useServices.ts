/*
 * Holds the tab, keyword and filter of the service list and loads its pages. The fields the member
 * edits are kept apart from the copy that the requests use, so pages of one list share one query.
 * Edits reach the server when the list starts over, which changeTab does itself; after toggle the
 * caller has to restart the paging.
 */
import { markRaw, reactive } from 'vue'
import { ServiceList } from '@/api/codes'
import { batchOf } from '@/api/paged'
import { serviceFeeOrderListApi } from '@/api/serviceFee'
import { listOf } from '@/common/reading'
import { type Paging, usePaging } from '@/components/usePaging'
import type { Kind } from './kinds'
import { cardsOf, type ServiceCard } from './serviceCards'

/** The packages and service orders of one tab, as searched and filtered. */
export function useServices() {
  const own = reactive({
    activeTab: ServiceList.available as ServiceList,
    keyword: '',
    selectedServices: [] as Kind[],
  })

  /** The query of the list on the screen. The member may have changed the filter without confirming it. */
  let asked = { ...own }
  const paging: Paging<ServiceCard> = usePaging(async page => {
    // No chunks means that a new list begins, the one moment to take over the current choices.
    // Copying on each page would mix differently filtered rows in one list.
    if (!paging.chunks.length) asked = { ...own }
    const { activeTab: orderType, keyword, selectedServices } = asked
    const { data } = await serviceFeeOrderListApi({
      orderType,
      pageNum: page,
      pageSize: 10,
      ...(selectedServices.length && { ticketType: selectedServices.join() }),
      ...(keyword && { keyword }),
    })
    // The size must match the pageSize sent above. hasMore comes from the server's batch, so rows
    // that cardsOf leaves out don't affect it.
    const { items, hasMore } = batchOf(data, page, 10)
    return { items: cardsOf(listOf(items), orderType), hasMore }
  })

  // Extends the reactive object itself, so the methods and the caller share the same state.
  // markRaw keeps Vue from wrapping the paging object in a second proxy.
  return Object.assign(own, {
    paging: markRaw(paging),
    // The new tab must be set before the restart, whose first request copies it. Choosing the
    // current tab again loads nothing.
    changeTab(tab: ServiceList) {
      if (tab === own.activeTab) return
      own.activeTab = tab
      return paging.restart()
    },
    // Builds a new array instead of changing the old one. The copy in asked is shallow and shares
    // the array, so a push would alter the query of the list on screen. If filtering shortens the
    // list, the kind was chosen and is now removed; otherwise it is added at the end.
    toggle(kind: Kind) {
      const others = own.selectedServices.filter(chosen => chosen !== kind)
      own.selectedServices =
        others.length < own.selectedServices.length ? others : [...own.selectedServices, kind]
    },
  })
}
