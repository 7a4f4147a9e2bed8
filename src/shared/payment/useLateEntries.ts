import { lookQuietly } from '@/common/lostAnswers'
import type { Paging } from '@/components/usePaging'
import { usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'

/** Seconds between the looks. */
const PAUSES = [2, 3, 5, 10]

/** On a list that was opened after a lost answer: the entry may come late, so the list is loaded again a few times. */
export function useLateEntries(paging: Pick<Paging, 'state' | 'refresh'>) {
  const page = usePage()
  const { wait } = useTimers()

  async function lookAgain() {
    for (const seconds of PAUSES) {
      await wait(seconds * 1000)
      const isResting = ['idle', 'ended', 'failed'].includes(paging.state)
      if (isResting && pages.top === page) await lookQuietly(paging.refresh)
    }
  }
  if (page.query.isAwaited) void lookAgain()
}
