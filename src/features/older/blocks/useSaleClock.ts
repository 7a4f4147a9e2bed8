import { computed, shallowReactive, watch } from 'vue'
import { getLimitTimeStamp, type SaleState } from '@/api/legacy/mall'
import { $eventBus, useEvent } from '@/common/eventBus'
import { listOf } from '@/common/reading'
import { newest } from '@/common/waiting'
import { useTimers } from '@/container/hooks'
import type { DesignItem } from '@/features/design/design'
import { splitSpan, useNow } from '@/features/design/promotion'
import type { ProductEntry } from '../goods/cells'

export interface SaleEntry extends ProductEntry {
  /** Seconds left, and the text before them. Only the first product has them. */
  Timestamp?: number
  ShowTime?: string
  /** What is paid, in tenths: "8.5". */
  discount?: number | string
}

const SECOND = 1000
/** Without a network, the next period is asked for again after this time. */
const RETRY = 30 * SECOND

/** A sale with several periods, one after the other, as long as the server sends another one. */
export function useSaleClock(item: DesignItem<{ prolist: SaleEntry[] }>) {
  const { after } = useTimers()
  const now = useNow()
  const sale = shallowReactive({ products: [] as SaleEntry[], caption: '', end: 0 })

  function begin({ TimeStamp, Tips = '', prolist }: SaleState<SaleEntry>) {
    const seconds = Number(TimeStamp) || 0
    now.value = Date.now()
    Object.assign(sale, {
      products: listOf(prolist),
      caption: Tips,
      end: seconds > 0 ? now.value + seconds * SECOND : 0,
    })
  }
  const { prolist } = item.cont
  begin({ TimeStamp: prolist[0]?.Timestamp, Tips: prolist[0]?.ShowTime, prolist })

  const left = computed(() => Math.max(0, Math.round((sale.end - now.value) / SECOND)))
  watch(left, seconds => {
    if (!seconds && sale.end) after(SECOND, () => $eventBus.emit('updateLimit'))
  })
  const refresh = newest(() => getLimitTimeStamp<SaleEntry>(item.name2 ?? ''), begin)
  // The member hasn't asked for this, so a failure isn't shown.
  const renew = (): Promise<void> => refresh().catch(() => void after(RETRY, renew))
  useEvent('updateLimit', renew)

  return { sale, span: computed(() => (left.value ? splitSpan(left.value) : undefined)) }
}
