/*
 * Lists the goods that subscriptions have found, page by page, for one kind and, if the member
 * picks one, for a single subscription. The paging function reads the current tab and term when it
 * runs, so a change of either shows only after `goods.restart()`. Loading the first page also
 * loads the kinds if they are missing, and fetches the terms to pick from.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { batchOf } from '@/api/paged'
import { getSubscribeSearchApi, type SubscribedTerm, subscribeListApi } from '@/api/subscription'
import { listOf } from '@/common/reading'
import { newest, waiting } from '@/common/waiting'
import { usePaging } from '@/components/usePaging'
import { pages } from '@/container/pages'
import { findByLink, openFound } from '@/shared/helpBuy/foundProduct'
import { useNames } from '@/shared/orders/useNames'
import { termOf } from './subscription'

/** The goods that the member's subscriptions have found, by kind or for a single subscription. */
export function useFoundGoods() {
  const kinds = useNames('subscribe_type')
  const current = ref(0)
  // NaN until the kinds have been loaded, which is why the paging function loads them before it
  // reads this.
  const kind = computed(() => Number(kinds.list[current.value]?.code))
  const terms = shallowRef<SubscribedTerm[]>([])
  const currentKeyword = ref<number>()
  const loadTerms = newest(getSubscribeSearchApi, ({ data }) => (terms.value = listOf(data)))

  const goods = usePaging(async pageNum => {
    if (!kinds.list.length) await kinds.load()
    if (!kinds.list.length) return { items: [], hasMore: false }
    if (pageNum === 1) void loadTerms({ subscribeType: kind.value }, 'quiet').catch(() => {}) // the goods have been loaded, so a failure here doesn't matter
    // Without a choice the index is -1, which no list has, so the query goes out without a
    // keyword.
    const chosen = terms.value[currentKeyword.value ?? -1]
    const keyword = chosen ? termOf(kind.value, chosen) : ''
    const query = { pageNum, size: 20, keyword, subscribeType: kind.value }
    return batchOf((await subscribeListApi(query)).data, pageNum, 20)
  })

  return reactive({
    kinds,
    kind,
    current,
    terms: computed(() => terms.value.map(term => termOf(kind.value, term))),
    currentKeyword,
    goods,

    async onTabChange(index: number) {
      current.value = index
      // The index belongs to the old tab's terms. Both are cleared before the restart, or the new
      // kind would be searched with a term of the old one.
      currentKeyword.value = undefined
      terms.value = []
      await goods.restart()
    },

    /** A choice counts when its panel closes. */
    onClose: () => goods.restart(),

    getPurchasingInfo: waiting(async (link: string | undefined) => {
      const page = pages.top
      const found = link ? await findByLink(link) : {}
      // The lookup takes a while. If the member has gone to another page by then, nothing is
      // opened over it.
      if (pages.top === page) openFound(found)
    }),
  })
}
