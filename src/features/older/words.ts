import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  favourites: ['我的收藏', '我的收藏', 'My favourites', 'お気に入り'],
  rules: ['规则说明', '規則說明', 'Rules', 'ルール'],
  close: ['关闭', '關閉', 'Close', '閉じる'],
  siteFail: [
    '网站链接获取失败',
    '網站連結獲取失敗',
    'Failed to get website link',
    'サイトのリンクを取得できませんでした',
  ],
  noIntroduction: ['暂无介绍', '暫無介紹', 'No introduction', '紹介文はありません'],
  enterGood: [
    '请手动填写相关商品信息',
    '請手動填寫相關商品資訊',
    'Please fill in the relevant product information manually',
    '商品情報を手動で入力してください',
  ],
  priceRange: ['价格浮动范围 ', '價格浮動範圍 ', 'Price margin ', '価格の変動幅 '],
  /** Two languages do without. */
  toNextLevel: ['距离{name}还差{num}经验值', '', '{num} experience points away from {name}', ''],
})
