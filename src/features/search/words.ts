/*
 * Holds the texts in four languages for the sale status filter, the search by photo, the removal
 * of entries and the currency of the prices.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  onSale: { en: 'Only available for sale', zh_CN: '仅在售', zh_TW: '僅在售', ja_JP: '販売のみ' },
  alsoSold: { en: 'Including sold out items', zh_CN: '含售罄', zh_TW: '含售罄', ja_JP: '売り切れを含む' },
  byPhoto: { en: 'Search by photo', zh_CN: '以图搜索', zh_TW: '以圖搜尋', ja_JP: '画像で検索' },
  forget: { en: 'Remove', zh_CN: '删除', zh_TW: '刪除', ja_JP: '削除' },
  forgetAll: { en: 'Remove all', zh_CN: '清空', zh_TW: '清空', ja_JP: 'すべて削除' },
  prices: { en: 'Currency of the prices', zh_CN: '切换价格货币', zh_TW: '切換價格幣別', ja_JP: '価格の通貨' },
})
