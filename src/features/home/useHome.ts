import { noticeApi, type SystemNotice } from '@/api/system'
import type { PageQuery } from '@/api/paged'
import { refreshBigMoney } from '@/shared/goods/bigMoney'
import { greetMember } from '@/shared/member/session'
import { listOf } from '@/common/reading'
import { newest } from '@/common/waiting'
import { fetchRecommended } from '@/shared/goods/recommended'
import { useGoods } from '@/shared/goods/useGoods'
import { onShow } from '@/container/hooks'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { useHomeDesign } from '@/features/design/design'
import { shallowRef, watch } from 'vue'

/** The data of the home tab: the designed page, its notices, and an endless list of recommended goods. */
export function useHome() {
  const { design, hasFailed, load: loadDesign } = useHomeDesign()
  const notices = shallowRef<SystemNotice[]>([])
  const loadNotices = newest(
    (query: PageQuery) => noticeApi(query, 'quiet'),
    ({ data }) => (notices.value = listOf(data?.list)),
  )

  function loadTop() {
    loadDesign()
    loadNotices({ pageNum: 1, size: 10 })
  }

  const goods = useGoods(async page => {
    if (page === 1) loadTop()
    return fetchRecommended(page)
  })

  // While the member looks at the first goods, the code of the next pages is loaded.
  watch(
    () => goods.items.length,
    () => pages.prepare('/dedidi/pages/goods-detail/index', '/dedidi/pages/pay/dcart'),
    { once: true },
  )

  onShow(() => {
    if (!appConfig.currency) pages.push('/member/home/currency')
    greetMember()
    refreshBigMoney()
  })

  return { design, hasFailed, loadTop, notices, goods }
}
