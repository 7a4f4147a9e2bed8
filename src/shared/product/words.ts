import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseSpec: ['请选择规格', '請選擇規格', 'Please select the specifications', '種類を選択してください'],
  noPrice: [
    '暂时没有价格，无法购买',
    '暫時沒有價格，無法購買',
    'This has no price at the moment and can’t be bought',
    '現在は価格が確認できないため、購入できません',
  ],
  createPoster: ['生成海报', '製作海報', 'Make a poster', 'ポスターを作る'],
  copyLink: ['复制链接', '複製連結', 'Copy the link', 'リンクをコピー'],
})
