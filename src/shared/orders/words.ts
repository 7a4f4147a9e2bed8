import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  noData: ['暂无相关数据', '目前沒有相關資料', 'There are no orders here', '該当する注文はありません'],
})
