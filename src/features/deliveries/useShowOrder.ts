/*
 * Holds the form for a post about a delivery: its choices, its pictures and the sending. Three
 * selectors write into the shared `form`, two of them from lists that `getDetail` loads and that
 * are loaded again when found empty. Submitting checks fields and pictures, sends the post, and
 * leaves the page a second later: back if it was sent, otherwise to the history of posts. Call it
 * during a page's setup, since it registers page hooks.
 */
import { computed, proxyRefs, reactive, shallowRef } from 'vue'
import { PostStatus } from '@/api/codes'
import {
  getActivityDetail,
  getListOver60Days,
  getShareHistoryList,
  saveShowOrder,
  type ShowOrderForm,
} from '@/api/showOrder'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { orGoOnIfMade } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { single, whileWaiting } from '@/common/waiting'
import { choose } from '@/container/dialogs'
import { onHide, usePage, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import { beginErrandOutside } from '@/container/system'
import { addressesOf, type Picture } from '@/shared/upload/uploads'
import { words as uploadWords } from '@/shared/upload/words'

/** A post about a delivery. The service checks it and gives a reward. */
export function useShowOrder(orderNumber = '') {
  // The fields are all strings, and `submitForm` relies on that: it calls `trim` on each of them.
  const form = reactive<Omit<ShowOrderForm, 'imgUrls'>>({
    showOrderType: '',
    orderNumber,
    publishTime: '',
    platformName: '',
    showOrderLink: '',
  })
  const lists = shallowRef<Picture[]>([])
  const platforms = shallowRef<string[]>([])
  const orderLists = shallowRef<string[]>([])
  const page = usePage()
  const { wait } = useTimers()
  // Members copy the link of their post in another app.
  onHide(beginErrandOutside)

  const loadPlatforms = () =>
    whileWaiting(async () => {
      const { data } = await getActivityDetail()
      // "a,,b" becomes ["a", "b"], and missing data becomes an empty list, since empty parts are
      // filtered out.
      platforms.value = String(data?.platforms ?? '')
        .split(',')
        .filter(Boolean)
    })
  const loadOrders = () =>
    whileWaiting(async () => {
      orderLists.value = listOf((await getListOver60Days()).data).map(({ sn }) => String(sn))
    })

  /** After a rejected post, another may follow about the same delivery. */
  const isPosted = async () =>
    listOf((await getShareHistoryList({}, 'quiet')).data).some(
      post => post.orderNumber === form.orderNumber && Number(post.auditStatus) !== PostStatus.rejected,
    )

  // A function, so that the names are read in the current language. `openTypeSelector` finds the
  // type again by its name, so the two names must differ.
  const types = () =>
    [
      ['image_text', i18n.share.imageShare],
      ['video', i18n.share.videoShare],
    ] as const

  /** Lets the member choose from a sheet. Answers the chosen text. */
  async function choice(options: readonly string[]) {
    if (!options.length) return void $toastUtils.tips(i18n.v2.NotData)
    const index = await choose({ options: [...options], cancel: i18n.icancel })
    // Index 0 is a valid choice, so a cancelled sheet is told apart by undefined, not by being
    // falsy.
    return index === undefined ? undefined : options[index]
  }

  return proxyRefs({
    form,
    lists,
    showOrderLabel: computed(() => types().find(([type]) => type === form.showOrderType)?.[1] ?? ''),

    getDetail: () => Promise.all([loadPlatforms(), loadOrders()]),

    async openTypeSelector() {
      // After a cancel no name matches, and the former type stays.
      const label = await choice(types().map(([, name]) => name))
      form.showOrderType = types().find(([, name]) => name === label)?.[0] ?? form.showOrderType
    },
    async openOrderSelector() {
      if (!orderLists.value.length) await loadOrders()
      form.orderNumber = (await choice(orderLists.value)) ?? form.orderNumber
    },
    async openPlatformSelector() {
      if (!platforms.value.length) await loadPlatforms()
      form.platformName = (await choice(platforms.value)) ?? form.platformName
    },

    submitForm: single(async () => {
      const imgUrls = addressesOf(lists.value)
      if (!lists.value.length || Object.values(form).some(value => !value.trim()))
        return $toastUtils.tips(i18n.share.required)
      // Two addresses for three pictures, for example, stop the post here, before anything is
      // sent.
      if (imgUrls.length < lists.value.length) return $toastUtils.tips(uploadWords.uploadFailed)
      const isSent = await whileWaiting(() =>
        orGoOnIfMade(
          saveShowOrder({ ...form, imgUrls, publishTime: `${form.publishTime} 00:00:00` }),
          isPosted,
        ),
      )
      if (isSent) $toastUtils.success(i18n.submitSucc)
      await wait(1000)
      // The member may have moved on during the wait; leaving now would close or replace some
      // other page.
      if (pages.top !== page) return
      if (isSent) goBack()
      else pages.replace('/dedidi/pages/order/share-history')
    }),
  })
}
