import { type AddCartRecord, addCartApi } from '@/api/memberCart'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { isPrice } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { refreshMember } from '@/shared/member/session'
import { $store } from '@/store'
import { words } from './words'

/** What may be bought. Goods without a known price can't be bought, and the member is told. */
export function priced(record: AddCartRecord): AddCartRecord | undefined {
  if (isPrice(record.price)) return record
  $toastUtils.tips(words.noPrice)
}

export async function addToCart(record: AddCartRecord) {
  await orLookAgain(addCartApi(record), refreshMember)
  $toastUtils.tips(i18n.addSuccess)
  void refreshMember()
}

/** Opens order confirmation without using the cart. */
export function buyNow(record: AddCartRecord) {
  $store.commit('setBuyNowProInfo', record)
  pages.push('/dedidi/member/pay/ddown', { isBuyNow: 1, isBuyForMe: 0 })
}
