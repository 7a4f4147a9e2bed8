import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { expiringStorage } from '@/container/storage'
import { $store } from '@/store'

const ADULT_GOODS = 1253
const FIFTEEN_DAYS = 1_296_000

/** Replaces pictures for adults, until the member has confirmed that they are one. */
export const coveredPicture = '/static/img/sex.jpg'

const isForAdults = (category: unknown) => Number(category) === ADULT_GOODS

export const isCovered = (category: unknown) => isForAdults(category) && $store.state.isAdult !== 1

/** Opens a product; adult goods ask for the person's age once in 15 days. */
export async function openForAge(category: unknown, open: () => unknown) {
  if (!isForAdults(category) || expiringStorage.get('isAdult') === 1) return open()
  if (!(await $toastUtils.questionAsync(i18n.years18, i18n.adultPro, i18n.iyes, i18n.ino))) return
  $store.commit('setAdult', 1)
  expiringStorage.put('isAdult', 1, FIFTEEN_DAYS)
  return open()
}
