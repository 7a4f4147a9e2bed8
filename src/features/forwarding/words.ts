/*
 * Holds two messages in four languages, for a warehouse request that failed and for a price that
 * is not plain digits.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  noWarehouse: {
    en: 'The warehouse address did not come. Please try again',
    zh_CN: '获取仓库地址失败',
    zh_TW: '取得倉庫地址失敗',
    ja_JP: '倉庫の住所を取得できませんでした。もう一度お試しください',
  },
  wrongPrice: {
    en: 'Please enter a price in whole yen',
    zh_CN: '请输入正确的价格',
    zh_TW: '請輸入正確的價格',
    ja_JP: '価格は円単位の数字で入力してください',
  },
})
