import { onShow } from '@/container/hooks'

/**
 * For ways out that may change what a page shows, to the cashier for instance. Answers what to call before the member
 * leaves: when he comes back, he finds things as they are then.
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
