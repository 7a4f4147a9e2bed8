import { exchangePointProductApi, type MallProduct } from '@/api/point'
import { orLookAgain } from '@/common/lostAnswers'
import { pages } from '@/container/pages'
import { windowStorage } from '@/container/storage'
import { onlyOnce } from '@/shared/payment/unfinished'

const CHOSEN = 'selectedExchangeItem'
const HISTORY = '/dedidi/member/integral/history'

/** Opens the page on which the product can be paid for. */
export function openProduct(product: MallProduct) {
  windowStorage.write(CHOSEN, product)
  pages.push('/dedidi/member/integral/exchange')
}

export const chosenProduct = () => windowStorage.read<MallProduct>(CHOSEN) || undefined

/** Pays for a product, once. When the answer gets lost, the page that shows the outcome opens. */
export const exchange = ({ id }: MallProduct) =>
  onlyOnce(HISTORY, 'unknownOutcome', () =>
    orLookAgain(exchangePointProductApi({ productId: id, quantity: 1 }), () => pages.replace(HISTORY)),
  )
