import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  copy: ['复制', '複製', 'Copy', 'コピー'],
  edit: ['编辑', '編輯', 'Edit', '編集'],
  noWarehouse: [
    '获取仓库地址失败',
    '取得倉庫地址失敗',
    'The warehouse address did not come. Please try again',
    '倉庫の住所を取得できませんでした。もう一度お試しください',
  ],
  wrongPrice: [
    '请输入正确的价格',
    '請輸入正確的價格',
    'Please enter a price in whole yen',
    '価格は円単位の数字で入力してください',
  ],
})
