import { computed, reactive, shallowRef } from 'vue'
import { type DictEntry, type DictName, getDictBizByNameApi } from '@/api/dictBiz'
import type { Id } from '@/api/wrapper'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'

/** The names of the server's codes in the member's language. Until they have been loaded, every name is empty. */
export function useNames(dictionary: DictName) {
  const entries = shallowRef<DictEntry[]>([])
  const list = computed(() =>
    entries.value.map(entry => ({ code: entry.keyValue, name: appConfig.showResult(entry, 'value') })),
  )
  return reactive({
    list,
    nameOf: (code: Id | undefined) =>
      list.value.find(entry => String(entry.code) === String(code))?.name ?? '',
    async load() {
      entries.value = listOf((await getDictBizByNameApi({ name: dictionary })).data)
    },
  })
}

export type Names = ReturnType<typeof useNames>
