/*
 * Gives a date label and a notice for an empty list of orders in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  orderDate: { en: 'Order date', zh_CN: '下单时间', zh_TW: '下單時間', ja_JP: '注文日' },
  noData: {
    en: 'There are no orders here',
    zh_CN: '暂无相关数据',
    zh_TW: '目前沒有相關資料',
    ja_JP: '該当する注文はありません',
  },
})
