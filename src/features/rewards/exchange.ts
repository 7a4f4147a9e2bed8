import { exchangePointProductApi, type MallProduct } from '@/api/point'
import { $toastUtils } from '@/common/toastUtils'
import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { isUnanswered } from '@/request/failures'
import { words } from './words'

const CHOSEN = 'selectedExchangeItem'

/** Opens the page on which the product can be paid for. */
export function openProduct(product: MallProduct) {
  storage.write(CHOSEN, product)
  pages.push('/dedidi/member/integral/exchange')
}

export const chosenProduct = () => storage.read<MallProduct>(CHOSEN) || undefined

/** Pays for a product. Without an answer it may be paid already: the member finds out in his history. */
export async function exchange({ id }: MallProduct) {
  try {
    await exchangePointProductApi({ productId: id, quantity: 1 })
  } catch (error) {
    if (!isUnanswered(error)) throw error
    $toastUtils.tips(words.unknown)
    pages.replace('/dedidi/member/integral/history')
    return false
  }
  return true
}
