/*
 * Keeps one paged list for each tab and a single view that holds tab, filter, order, editing and
 * ticks. Every fetch reads order and site from that view, so a change first replaces the view and
 * then restarts the current list if its rows no longer fit. Deleting works on the ticked ids of
 * the current tab and updates view and list after each batch.
 */
import { computed, shallowRef } from 'vue'
import {
  batchCancelCollectionApi,
  deleteBrowseHistoryApi,
  type FavouritesQuery,
  memberMerchantListApi,
  memberProductBrowseListApi,
  mmemberProductCollectListApi,
} from '@/api/memberList'
import { batchOf, type RecordPage } from '@/api/paged'
import type { ApiResult } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { changed, firstView, needsNewRows } from './view'

const PAGE = 20

/** So many ids fit into the address of a request. */
const IDS = 200

/** The member's favourites and history: one list for each tab. */
export function useFavourites() {
  // A shallow ref notices only a new object, so the view is replaced as a whole and not changed in
  // place.
  const view = shallowRef(firstView)

  const listOf = <Row>(fetch: (query: FavouritesQuery) => Promise<ApiResult<RecordPage<Row>>>) =>
    usePaging(async page => {
      // Read at the time of each fetch, so that a restart after a change already asks with the new
      // site and order.
      const { isAsc, siteId } = view.value
      const { data } = await fetch({ pageNum: page, pageSize: PAGE, isAsc, siteId })
      return batchOf(data, page, PAGE)
    })
  const lists = {
    products: listOf(mmemberProductCollectListApi),
    sellers: listOf(memberMerchantListApi),
    footprints: listOf(memberProductBrowseListApi),
  }
  const list = computed(() => lists[view.value.tab])

  /** The ids for deleting rows. The history can only be deleted as a whole. */
  const ids = computed(() => {
    const { tab } = view.value
    return tab === 'footprints' ? [] : lists[tab].items.map(({ id }) => id)
  })
  // Without the check of the length, an empty list would count as fully ticked, because every() is
  // true for no elements.
  const isAllTicked = computed(
    () => ids.value.length > 0 && ids.value.every(id => view.value.ticked.includes(id)),
  )
  const tick = (ticked: readonly number[]) => (view.value = { ...view.value, ticked })

  function change(wish: Parameters<typeof changed>[1]) {
    // Must be asked before the next line, since it compares the wish with the old view.
    const isOther = needsNewRows(view.value, wish)
    view.value = changed(view.value, wish)
    return isOther ? list.value.restart() : undefined
  }

  const remove = waiting(async () => {
    const { tab } = view.value
    if (tab === 'footprints') return
    while (view.value.ticked.length) {
      const ids = view.value.ticked.slice(0, IDS)
      await batchCancelCollectionApi({ ids, type: tab === 'sellers' ? 2 : 1 })
      // Ticks and rows go only after the server has answered. If a batch fails, the loop stops and
      // exactly the ids not yet deleted stay ticked for another try.
      tick(view.value.ticked.slice(IDS))
      lists[tab].change(<Row extends { id: number }>(rows: Row[]) =>
        rows.filter(({ id }) => !ids.includes(id)),
      )
    }
    $toastUtils.tips(i18n.v2.sellDetails10)
    change({ isEditing: false })
    void list.value.refresh()
  })

  return {
    view,
    lists,
    hasRows: computed(() => list.value.items.length > 0),
    isAllTicked,
    change,
    toggle(id: number) {
      const { ticked } = view.value
      tick(ticked.includes(id) ? ticked.filter(other => other !== id) : [...ticked, id])
    },
    toggleAll: () => tick(isAllTicked.value ? [] : ids.value),
    removeTicked: () => (view.value.ticked.length ? remove() : $toastUtils.tips(i18n.v2.other18)),
    clearHistory: waiting(async () => {
      await deleteBrowseHistoryApi()
      $toastUtils.tips(i18n.v2.other2)
      await lists.footprints.refresh()
    }),
  }
}
