import { ref, shallowRef } from 'vue'
import {
  DrawKind,
  type DrawCounts,
  getLotteryRecord,
  getRandPrize,
  lotteryDataInit,
  lotteryShare,
} from '@/api/legacy/lottery'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { timeToString } from '@/common/time'
import { $toastUtils } from '@/common/toastUtils'
import { whileWaiting } from '@/common/waiting'
import { useTimers } from '@/container/hooks'
import { onLegacyHost } from '@/features/design/legacyHost'
import { appConfig } from '@/request/config'
import { shareMiniProgram } from '@/shared/sharing/shareMiniProgram'

const FULL_TURN = 360

/** The wheel starts at 0 and stops inside a sector, not near its edges. Sectors are counted from 1. */
export const stopAngle = (sectors: number, won: number, chance = Math.random()) =>
  5 * FULL_TURN + (FULL_TURN / sectors) * (won - 1 + 0.2 + 0.6 * chance)

/** From the answer to the prize: the turn, and a moment to look. */
const SHOWN_AFTER = 3500

const inOwnWords = (chinese: string, english: string) => (appConfig.CU_LANG === 'zh_CN' ? chinese : english)

/** A wheel of the legacy interface. Free draws are used up first; those that cost coins are asked about. */
export function useOlderWheel() {
  const timers = useTimers()
  const counts = shallowRef({ free: 0, event: 0, coins: 0 })
  const sectors = shallowRef<string[]>([])
  /** 0 while the wheel isn't turning and no prize is shown. */
  const angle = ref(0)
  const prize = ref<string>()
  const records = shallowRef<{ name: string; time: string }[]>()
  let isDrawing = false

  function count({ FreeCount, ActiveCount, InteCount }: DrawCounts) {
    const [free = 0, event = 0, coins = 0] = [FreeCount, ActiveCount, InteCount].map(
      number => Number(number) || 0,
    )
    counts.value = { free, event, coins }
  }

  async function load() {
    const reply = await lotteryDataInit({})
    count(reply)
    sectors.value = listOf(reply.list).map(({ Name, UKName }) => inOwnWords(Name, UKName))
  }

  /** Answers nothing when the member has no draw left, or doesn't want to pay coins. */
  async function chooseKind(): Promise<DrawKind | undefined> {
    const { free, event, coins } = counts.value
    if (free > 0) return DrawKind.free
    if (event > 0) return DrawKind.event
    if (coins <= 0) return void (await $toastUtils.notice(i18n.todayNoDraw, i18n.iwarning))
    if (await $toastUtils.questionAsync(i18n.surePointDraw, i18n.iwarning)) return DrawKind.coins
  }

  async function showRecords() {
    records.value = []
    const { list } = await whileWaiting(() => getLotteryRecord({}))
    if (records.value)
      records.value = listOf(list).map(({ PrizeName, PrizeUKName, AddTime }) => ({
        name: inOwnWords(PrizeName, PrizeUKName),
        time: timeToString(AddTime, 'y-m-d h:i:s'),
      }))
  }

  /**
   * When the answer to a draw got lost, it may have won. So the prizes open, and the number of draws is loaded again.
   */
  const lookForPrize = () => Promise.all([load(), showRecords()])

  async function draw() {
    const kind = await chooseKind()
    if (kind === undefined) return
    const reply = await orLookAgain(getRandPrize(kind), lookForPrize)
    if (reply.code === 0) return void (await $toastUtils.notice(reply.msg, i18n.iReminder))
    if (reply.code !== 1) return
    count(reply)
    const won = Number(reply.OrderID)
    angle.value = stopAngle(sectors.value.length || 1, won)
    timers.after(SHOWN_AFTER, () => (prize.value = sectors.value[won - 1] ?? ''))
  }

  return {
    angle,
    prize,
    records,
    load,
    showRecords,

    async startDraw() {
      if (isDrawing || angle.value > 0) return
      isDrawing = true
      try {
        await draw()
      } finally {
        isDrawing = false
      }
    },

    /** The next draw starts from rest. */
    closePrize() {
      angle.value = 0
      prize.value = undefined
    },

    async share() {
      const picture = onLegacyHost('/Upload/config/ShareTimeline.png')
      if (!(await shareMiniProgram({ title: 'TolviMall', picture, path: 'pages/index/index' }))) return
      const { code, ZhuanPanCount } = await lotteryShare({})
      if (code !== 2 || !ZhuanPanCount) return
      counts.value = { ...counts.value, free: Number(ZhuanPanCount) }
      $toastUtils.tips(i18n.shareSuccess)
    },
  }
}
