import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  onSale: ['仅在售', '僅在售', 'Only available for sale', '販売のみ'],
  alsoSold: ['含售罄', '含售罄', 'Including sold out items', '売り切れを含む'],
  byPhoto: ['以图搜索', '以圖搜尋', 'Search by photo', '画像で検索'],
  forget: ['删除', '刪除', 'Remove', '削除'],
  forgetAll: ['清空', '清空', 'Remove all', 'すべて削除'],
  prices: ['切换价格货币', '切換價格幣別', 'Currency of the prices', '価格の通貨'],
})
