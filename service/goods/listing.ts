import type { ListingInfo } from '../../src/api/product'
import { stateOf, states } from './filters'
import type { Good } from './index'
import { firstGoods } from './table'

/** Private sellers list one piece of each thing there. */
export const isPrivate = ({ site }: Good) => [3, 4, 102].includes(site)

export const sellerPays = { name: '送料込み(出品者負担)' }
const buyerPays = { name: '着払い(購入者負担)' }

/** Whether the warehouse pays the carrier at the door. */
export const isSentCollect = (good: Good) => isPrivate(good) && good.id % 3 === 2

/** Where a private seller lives, and how the goods are sent. The first seller hasn't decided yet. */
export function listingOf(good: Good): ListingInfo {
  const { id } = good
  const pick = (names: string[]) => ({ name: names[id % names.length] })
  return {
    item_condition: { name: states[stateOf(good) - 1][2] },
    shipping_from_area: pick(['大阪府', '東京都', '京都府', '北海道', '福岡県']),
    shipping_payer: isSentCollect(good) ? buyerPays : sellerPays,
    shipping_method:
      id === firstGoods[0]
        ? { name: '未定' }
        : pick(['らくらくメルカリ便', 'ゆうゆうメルカリ便', 'レターパック', 'クリックポスト']),
    shipping_duration: pick(['1~2日で発送', '2~3日で発送', '4~7日で発送']),
  }
}
