import { onShow } from '@/container/hooks'

/**
 * For links to pages that may change what this page shows, such as the cashier. Answers a function to call before
 * leaving: the page is loaded again when the member comes back.
 */
export function useReloadOnReturn(reload: () => unknown) {
  let isOutdated = false
  onShow(() => {
    if (!isOutdated) return
    isOutdated = false
    return reload()
  })
  return () => {
    isOutdated = true
  }
}
