/*
 * Opens one shared sheet for either of two values, prefilled when the store's member record has
 * the value already. Each save callback returns false on empty input; otherwise it sends the
 * value, shows a message and refreshes the member. Both requests go through `orFind` with a second
 * function that refreshes the member and compares the record with what was sent.
 */
import type { MemberRecord } from '@/api/member'
import { bindInviteCodeApi, realNameAuthApi } from '@/api/point'
import { $toast } from '@/common/goldCoinToast'
import { i18n } from '@/common/i18n'
import { orFind } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { whileWaiting } from '@/common/waiting'
import { refreshMember } from '@/shared/member/session'
import { useSettingSheet } from '@/shared/member/useSettingSheet'
import { $store } from '@/store'

/** Whether the member's record has these values already. */
const holds = (member: Partial<MemberRecord> = {}, told: Partial<MemberRecord>) =>
  Object.entries(told).every(([field, value]) => member[field as keyof MemberRecord] === value)

/** Two things that can be set only once: the member's real name, and the invitation code. */
export function useMemberProofs() {
  const { sheet, edit } = useSettingSheet()

  function editRealName() {
    const { idcardNo, idcardFront, idcardBack } = $store.state.memberInfo
    // The number alone decides between showing the stored card and asking for a new one; the two
    // pictures aren't checked.
    const isKnown = Boolean(idcardNo)
    edit(
      'auth',
      i18n.realnameAuth,
      async card => {
        if (!card.idcardNo) {
          $toastUtils.tips(i18n.inpitId)
          return false
        }
        await whileWaiting(async () => {
          // The comparison covers each field of the card with `===`, so one different field makes
          // it false. A match gives `{ data: undefined }`, which has neither points nor a message,
          // so the general text is shown below.
          const { data } = await orFind(
            realNameAuthApi(card),
            async () => holds(await refreshMember(), card) && { data: undefined },
          )
          if (data?.hasPoints === true) $toast.coin(i18n.gold.coins, data.pointAmount)
          else $toastUtils.tips(data?.message || i18n.v2.other2)
          await refreshMember()
        })
      },
      {
        step: isKnown,
        showCancel: !isKnown,
        defaultValues: isKnown ? { idcardNo, idcardFront, idcardBack } : undefined,
      },
    )
  }

  function editInviteCode() {
    const { invitedByCode } = $store.state.memberInfo
    edit(
      'invite',
      i18n.setting.enterInviteCode,
      async inviteCode => {
        if (!inviteCode) {
          $toastUtils.tips(i18n.setting.enterInviteCodeTips)
          return false
        }
        await whileWaiting(async () => {
          // The empty message stands for a code that the record holds already. It is falsy, so the
          // general text takes its place.
          const { message } = await orFind(
            bindInviteCodeApi({ inviteCode }),
            async () => holds(await refreshMember(), { invitedByCode: inviteCode }) && { message: '' },
          )
          $toastUtils.tips(message || i18n.v2.other2)
          await refreshMember()
        })
      },
      { step: Boolean(invitedByCode), defaultValues: invitedByCode },
    )
  }

  return { sheet, editRealName, editInviteCode }
}
