import { shallowReactive } from 'vue'
import { ExpiredLogin } from '@/request/failures'
import { newest, whileWaiting } from './waiting'

/**
 * What a page fetches to show. The member waits for it. Of several loads only the newest counts. When nothing came,
 * `LoadFailed` offers to try again.
 */
export function useLoaded<Result, Values extends unknown[]>(fetch: (...values: Values) => Promise<Result>) {
  const own = shallowReactive<{ value?: Result; hasFailed: boolean }>({ hasFailed: false })
  const run = newest(fetch, result => {
    own.value = result
    own.hasFailed = (result ?? undefined) === undefined
  })
  let asked: Values

  async function load(...values: Values) {
    asked = values
    own.hasFailed = false
    try {
      await whileWaiting(() => run(...values))
    } catch (error) {
      // A missing login is no failure: the login page opens.
      own.hasFailed = !(error instanceof ExpiredLogin)
      throw error
    }
  }

  return {
    get value() {
      return own.value
    },
    get hasFailed() {
      return own.hasFailed
    },
    load,
    retry: () => load(...asked),
    /** Fetches it again while the member goes on reading. If that fails, the page stays as it is. */
    renew: () =>
      run(...asked).catch(error => {
        // It may have overtaken the first load. Then the page is still empty.
        if (own.value === undefined) own.hasFailed = !(error instanceof ExpiredLogin)
      }),
  }
}
