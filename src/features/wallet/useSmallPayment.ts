import { ref } from 'vue'
import { getDictBizByNameApi } from '@/api/dictBiz'
import { saveSmallPayConfigApi, type SmallPayConfig, smallPayConfigApi } from '@/api/wallet'
import { listOf } from '@/common/reading'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { onLoad } from '@/container/hooks'
import { appConfig } from '@/request/config'
import { isUnanswered } from '@/request/failures'

/** The limit up to which the member pays without a password. */
export function useSmallPayment() {
  const config = ref<SmallPayConfig>()
  const setting = useLoaded(async () => (config.value = (await smallPayConfigApi()).data))
  const limits = useLoaded(async () =>
    listOf((await getDictBizByNameApi({ name: 'small_amount_password_free' })).data).map(entry => ({
      yen: entry.keyValue,
      label: appConfig.showResult(entry, 'value'),
    })),
  )
  onLoad(() => Promise.all([setting.load(), limits.load()]))

  /** The switch changes at once. After the answer it shows what the server has saved. */
  const saveData = waiting(async (change: Partial<SmallPayConfig>) => {
    const before = config.value!
    config.value = { ...before, ...change }
    try {
      await saveSmallPayConfigApi(config.value)
    } catch (error) {
      config.value = before
      if (isUnanswered(error)) void setting.retry()
      throw error
    }
  })

  return { config, setting, limits, saveData }
}
