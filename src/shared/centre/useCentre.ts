/*
 * Gathers what the member's own page shows: the record from the store, the counts of waiting
 * things, the flag of the area and a picture that offers the sign-up reward. `load` starts the
 * requests, and the refs fill as the answers arrive. For a visitor it stops after the areas, so
 * the flag works without a sign-in. `claimReward` takes the offer away and asks the server for the
 * reward.
 */
import { computed, ref, shallowRef } from 'vue'
import {
  getMemberOrderNumApi,
  type MemberRecord,
  type OrderCounts,
  receiveRegisterRewardApi,
} from '@/api/member'
import { baseDataConfigApi, type RewardPicture } from '@/api/system'
import { orFind } from '@/common/lostAnswers'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { appConfig } from '@/request/config'
import { fetchAreas, knownAreas } from '@/shared/member/areas'
import { greetMember, refreshMember } from '@/shared/member/session'
import { $vendor } from '@/shared/navigation/vendor'
import { $store } from '@/store'
import { words } from './words'

/** Offered to those who have no area yet. */
const FIRST_AREA = 9

/**
 * Compared as text, so that 0 and '0' both count as not yet received. A missing `registerAward`
 * becomes 'undefined' and offers nothing.
 */
const hasReward = ({ registerAward, registerReceiveId }: MemberRecord) =>
  String(registerAward) === '0' && Boolean(registerReceiveId)

/** The data of the member's own page. If a part can't be loaded again, it stays as it was. */
export function useCentre() {
  const member = computed(() => $store.state.memberInfo)
  const counts = shallowRef<Partial<OrderCounts>>({})
  const areas = shallowRef(knownAreas())
  const reward = shallowRef<RewardPicture>()
  /** Somebody is signed in, but their record couldn't be loaded. */
  const isUnknown = ref(false)

  // The token is compared again after the request: if the member signed out or changed meanwhile,
  // the answer belongs to somebody else and must touch neither the counts nor the tab bar.
  async function countWaiting() {
    const token = appConfig.membertoken
    const { data } = await getMemberOrderNumApi({}, 'quiet')
    if (appConfig.membertoken !== token) return
    counts.value = data ?? {}
    const { pendingPayment, pendingLogisticsFee, bidingCount } = counts.value
    // Counts may be missing or come as text: `Number(undefined)` is NaN, which isn't above 0,
    // while '3' sets the mark.
    const all = [pendingPayment, pendingLogisticsFee, bidingCount, member.value.customerUnReadNum]
    $vendor.setTabBarNum2(all.some(count => Number(count) > 0))
  }

  // Offers the reward only if the entry for the current language has both pictures.
  async function offerReward() {
    const { data } = await baseDataConfigApi({}, 'quiet')
    const pictures = data?.content?.details?.find(({ lang }) => Number(lang) === appConfig.CU_LANG_Num)
    if (pictures?.popPicture && pictures.receivePicture) reward.value = pictures
  }

  return {
    member,
    counts,
    reward,
    isUnknown,
    flag: computed(() => {
      // The member's area comes first, then the chosen currency, then the default. Ids are
      // compared as text because they may be numbers or strings.
      const own = member.value.areaId || appConfig.currency || FIRST_AREA
      return areas.value.find(({ id }) => String(id) === String(own))?.img
    }),

    async load() {
      isUnknown.value = false
      void fetchAreas('quiet').then(found => (areas.value = found.areas))
      if (!appConfig.membertoken) return
      try {
        const record = await greetMember()
        if (record && hasReward(record)) void offerReward()
      } finally {
        // Runs even if the greeting failed. What counts is whether the store has a record with an
        // id, so a record loaded earlier keeps the page known.
        isUnknown.value = !member.value.id
        await countWaiting()
      }
    },

    claimReward: waiting(async () => {
      reward.value = undefined
      // The second function answers from a fresh record whether the reward has been received:
      // `hasReward` no longer holds for it. If `orFind` throws, the tip below isn't shown.
      await orFind(receiveRegisterRewardApi(), async () => {
        const record = await refreshMember()
        return record && !hasReward(record)
      })
      $toastUtils.tips(words.received)
    }),
  }
}
