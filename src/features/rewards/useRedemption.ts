/*
 * Sends a typed code to the server, keeps the reply as `result`, and then loads the list of
 * earlier codes again so that it includes the new one. The three known outcomes go straight to the
 * page, while other replies pass through `CheckLogin` first. The records and the rules can also be
 * loaded on their own, without a code.
 */
import { ref, shallowRef } from 'vue'
import { getRedemption, getRedemptionRecord, type Redemption } from '@/api/legacy/member'
import { getRich } from '@/api/legacy/notices'
import { i18n } from '@/common/i18n'
import { CheckLogin } from '@/common/legacyReply'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { serverMinute } from '@/common/time'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'

const RULES = 4523

export const REDEEMED = 1
const FAILED = 0
const USED_UP = -1

/** Redeems codes for coupons and coins, and lists what earlier codes have brought. */
export function useRedemption() {
  const code = ref('')
  const result = shallowRef<Redemption>()
  const recordList = shallowRef<{ time: string; bonus: string }[]>([])
  const ruleContent = ref('')

  async function loadRecords() {
    const { Records } = await getRedemptionRecord()
    recordList.value = listOf(Records).map(({ AddTime, Bonus }) => ({
      time: serverMinute(AddTime),
      bonus: Bonus,
    }))
  }

  async function loadRules() {
    ruleContent.value = (await getRich(RULES)).Conts
  }

  const send = waiting(async () => {
    const reply = await orLookAgain(getRedemption(code.value), loadRecords)
    const isOutcome = [REDEEMED, FAILED, USED_UP].includes(reply.code)
    // The three outcomes skip `CheckLogin`, so a used-up code (-1) still reaches `result`. When
    // `CheckLogin` answers true for another reply, `result` keeps its old value and the records
    // aren't loaded here.
    if (!isOutcome && CheckLogin({ statusCode: 200, data: reply })) return
    result.value = reply
    await loadRecords()
  })

  const redeem = () => (code.value ? send() : $toastUtils.tips(i18n.v2.conversionPlaceholder))

  return { code, result, recordList, ruleContent, loadRecords, loadRules, redeem }
}

/** The picture with the text for the result of a code. An unknown result counts as a failure. */
export const outcomePicture = (code: number) =>
  ({ [REDEEMED]: 'success_icon', [USED_UP]: 'repetition_icon' })[code] ?? 'fail_text_icon'
