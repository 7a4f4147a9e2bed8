/*
 * Holds the state behind a list of favourites with two tabs, products and sellers, whose pagers
 * share the filters in view. A new filter or tab goes through change, which drops the ticks,
 * writes view and restarts the list now in front. Ticks are product ids as strings; remove sends
 * off the ticked products and reloads their list.
 */
import { computed, shallowReactive, shallowRef } from 'vue'
import { getCollectList, getGetMemberCollectionListApi, updateCollect } from '@/api/legacy/favourites'
import { getSiteList, type LegacySite } from '@/api/legacy/sites'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { onLoad } from '@/container/hooks'

const A_PAGE = 40
const byDefault = { keyword: '', sort: 1, site: '' }

/** A member's favourite products and sellers by the legacy interface, where an empty page ends a list. */
export function useOlderFavourites() {
  const view = shallowReactive({ tab: 'products' as 'products' | 'sellers', ...byDefault, isEditing: false })
  const ticked = shallowRef<string[]>([])
  const counts = shallowReactive({ products: '', sellers: '' })
  const sites = shallowRef<LegacySite[]>([])
  onLoad(async () => (sites.value = listOf(await getSiteList())))

  const query = (page: number) => ({ curr: page, limit: A_PAGE, keyword: view.keyword, site: view.site })
  const products = usePaging(async page => {
    const reply = await getCollectList({ ...query(page), sort: view.sort })
    counts.products = String(reply.totalcount ?? '')
    const items = listOf(reply.products)
    // A short page doesn't end the list: if 45 products come as 40 and 5, a third page is still
    // asked for, and being empty it ends the list.
    return { items, hasMore: items.length > 0 }
  })
  const sellers = usePaging(async page => {
    const reply = await getGetMemberCollectionListApi({ ...query(page), orderby: view.sort })
    counts.sellers = String(reply.totalcount ?? '')
    const items = listOf(reply.datas)
    return { items, hasMore: items.length > 0 }
  })

  const ids = computed(() => products.items.map(({ id }) => String(id)))

  function edit(isEditing: boolean) {
    view.isEditing = isEditing
    ticked.value = []
  }

  function change(wish: Partial<typeof byDefault> & { tab?: typeof view.tab } = {}) {
    edit(false)
    if (wish.tab === view.tab) return
    // A new tab first puts the filters back to their defaults, then the wish goes on top: { tab:
    // 'sellers', keyword: 'a' } leaves sort 1 and no site. Without a tab, filters that aren't
    // named stay.
    Object.assign(view, wish.tab && byDefault, wish)
    return (view.tab === 'products' ? products : sellers).restart()
  }

  const remove = waiting(async () => {
    const chosen = products.items.filter(({ id }) => ticked.value.includes(String(id)))
    await updateCollect({
      itemid: chosen.map(({ id }) => id).join(),
      url: chosen.map(({ url }) => url).join(),
      iscollection: 0,
    })
    // Reached only after the update succeeded, so a failure leaves the ticks in place.
    ticked.value = []
    await products.refresh()
  })

  // An empty list would pass every(), hence the check of the length.
  const isAllTicked = computed(() => ids.value.length > 0 && ids.value.every(id => ticked.value.includes(id)))

  return {
    view,
    counts,
    products,
    sellers,
    ticked,
    isAllTicked,
    siteChoices: computed(() => [
      { text: i18n.v2.allSite1, value: '' },
      ...sites.value.map(({ Name, MarkStr }) => ({ text: Name, value: MarkStr })),
    ]),
    edit,
    change,
    toggle(id: string) {
      // A shallowRef notices only a new array, so a push wouldn't update what is shown.
      ticked.value = ticked.value.includes(id)
        ? ticked.value.filter(other => other !== id)
        : [...ticked.value, id]
    },
    toggleAll: () => (ticked.value = isAllTicked.value ? [] : ids.value),
    removeTicked: () => (ticked.value.length ? remove() : $toastUtils.tips(i18n.selePro)),
  }
}
