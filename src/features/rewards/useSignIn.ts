/*
 * Signs the member in for today and keeps the server's history of one month. An answer sets
 * `history` and `isSign` together, and a sign-in ends by showing the current month again. `month`
 * changes at once, before the answer for it has come.
 */
import { ref } from 'vue'
import { getDictBizByNameApi } from '@/api/dictBiz'
import { type SignInMonth, singInApi, singInHistoryApi } from '@/api/member'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { newest, waiting, whileWaiting } from '@/common/waiting'
import { appConfig } from '@/request/config'
import { thisMonth } from './months'

/** The daily sign-in, and the calendar of past months. */
export function useSignIn() {
  const month = ref(thisMonth())
  const history = ref<Partial<SignInMonth>>({})
  const isSign = ref(false)
  const descTips = ref('')
  /** The coins for today. */
  const earned = ref<number>()

  const ask = newest(
    async (wanted: string) => {
      // The parts stay text, so "2026-08" is asked for as year "2026" and month "08", with its
      // zero.
      const [year, number] = wanted.split('-') as [string, string]
      return (await singInHistoryApi({ year, month: number })).data
    },
    found => {
      history.value = found ?? {}
      isSign.value = found?.isSignIn === true
    },
  )

  function show(wanted: string) {
    month.value = wanted
    return whileWaiting(() => ask(wanted))
  }

  async function loadTip() {
    const { data } = await getDictBizByNameApi({ name: 'gold_description' })
    const tip = listOf(data).find(({ keyValue }) => keyValue === 'desc')
    if (tip) descTips.value = appConfig.showResult(tip, 'value')
  }

  const signIn = waiting(async () => {
    if (isSign.value) return
    const { data } = await orLookAgain(singInApi(), () => show(thisMonth()))
    // Set before the month is loaded again, so if that loading fails, the sign-in still counts
    // here and `earned` has its number.
    isSign.value = true
    earned.value = Number(data?.goldAmount) || 0
    await show(thisMonth())
  })

  return { month, history, isSign, descTips, earned, show, renew: () => ask(month.value), loadTip, signIn }
}
