import { shallowRef } from 'vue'

/** Data that a page can work without. It is loaded once. After a failure the next call tries again. */
export function useSideData<Data>(fetch: () => Promise<Data>, atFirst: Data) {
  const data = shallowRef(atFirst)
  let running: Promise<void> | undefined

  const load = () =>
    (running ??= fetch().then(
      result => void (data.value = result),
      () => void (running = undefined),
    ))
  return { data, load }
}
