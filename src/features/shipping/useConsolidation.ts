import { computed, proxyRefs, ref, shallowRef } from 'vue'
import { getCurrentMemberAddressApi, type MemberAddress } from '@/api/address'
import { orderGroups } from '@/api/codes'
import { mergeDeliveryVerificationApi } from '@/api/delivery'
import { orderListOldApi } from '@/api/order'
import type { Id } from '@/api/wrapper'
import { listOf } from '@/common/reading'
import { useLoaded } from '@/common/useLoaded'
import { useReloadOnReturn } from '@/common/useReloadOnReturn'
import { waiting, whileWaiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { useArticle } from '@/shared/articles/useArticle'
import { draftOf } from './draft'
import { groupPackages, needsNotice, type PackageGroup, totalsOf } from './packages'
import { words } from './words'

/** The article about large and special parcels. */
const NOTICE = 4557

/** One page with more packages than anybody has. */
const ALL = { pageNum: 1, pageSize: 300 }

/** The packages in the warehouse. The member chooses which ones are sent together, and the address. */
export function useConsolidation() {
  const packages = ref<PackageGroup[]>([])
  const addresses = shallowRef<MemberAddress[]>([])
  const currentItemId = ref<Id>(0)
  const isAgree = ref(false)
  const notice = useArticle(NOTICE)
  const page = usePage()

  const chosen = computed(() => packages.value.filter(({ isCheck }) => isCheck))
  const totals = computed(() => totalsOf(chosen.value))
  const currentItem = computed(() =>
    addresses.value.find(({ id }) => String(id) === String(currentItemId.value)),
  )
  const checkAllPro = computed(
    () => packages.value.length > 0 && chosen.value.length === packages.value.length,
  )

  const loaded = useLoaded(async () => {
    const { data } = await orderListOldApi({ orderStatus: orderGroups.warehoused.map(String), ...ALL })
    const ticked = chosen.value.map(({ packSn }) => packSn)
    return (packages.value = groupPackages(listOf(data?.records)).map(pack => ({
      ...pack,
      isCheck: ticked.includes(pack.packSn),
    })))
  })

  async function geAddresstList() {
    addresses.value = listOf((await getCurrentMemberAddressApi()).data)
    // If the chosen address was deleted meanwhile, the default one is used, and the page shows it.
    if (!currentItem.value)
      currentItemId.value = addresses.value.findLast(({ defaultAddr }) => Number(defaultAddr) === 1)?.id ?? 0
  }

  const load = () => Promise.all([loaded.load(), whileWaiting(geAddresstList)])
  const reloadOnReturn = useReloadOnReturn(load)

  /** Saves the choice for the next page, after the server has accepted it. */
  async function toMailMethod() {
    appConfig.mineWrapPro = ''
    const draft = draftOf(chosen.value, currentItemId.value)
    await mergeDeliveryVerificationApi({ saleOrderSns: draft.saleOrderSns })
    if (pages.top !== page) return
    appConfig.mineWrapPro = draft
    reloadOnReturn()
    // The address tells this delivery from others that were paid by card before.
    const packages = draft.list.map(({ packSn }) => packSn).join()
    pages.push('/dedidi/pages/order/consolidation/mailMethod', { packages })
  }

  async function getConsolidationInfo() {
    await notice.load()
    notice.isShown = true
  }

  return proxyRefs({
    packages,
    loaded,
    totals,
    currentItemId,
    currentItem,
    isAgree,
    checkAllPro,
    notice,
    isEmpty: computed(() => loaded.value?.length === 0),
    /** What is missing before the member can go on. */
    missing: computed(() => {
      if (!chosen.value.length) return words.choosePackage
      if (!currentItem.value) return words.chooseAddress
      return isAgree.value ? undefined : words.agree
    }),

    /** `aId` is the address that was chosen in the address list. */
    open({ aId = 0 }: { aId?: Id }) {
      currentItemId.value = aId
      return load()
    },

    /** The address book opens this page again, on top of the old one, which is closed after the order. */
    reloadOnReturn,

    handleAllCheck() {
      const isCheck = !checkAllPro.value
      for (const pack of packages.value) pack.isCheck = isCheck
    },

    handleToMailMethod: waiting(() => (needsNotice(chosen.value) ? getConsolidationInfo() : toMailMethod())),
    toMailMethod: waiting(toMailMethod),
  })
}
