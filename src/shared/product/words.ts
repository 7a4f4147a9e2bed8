/*
 * Holds the four-language texts for choosing, buying and sharing a product; priced shows noPrice
 * when a record's price can't be read as one.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseSpec: {
    en: 'Please select the specifications',
    zh_CN: '请选择规格',
    zh_TW: '請選擇規格',
    ja_JP: '種類を選択してください',
  },
  noPrice: {
    en: 'This has no price at the moment and can’t be bought',
    zh_CN: '暂时没有价格，无法购买',
    zh_TW: '暫時沒有價格，無法購買',
    ja_JP: '現在は価格が確認できないため、購入できません',
  },
  createPoster: { en: 'Make a poster', zh_CN: '生成海报', zh_TW: '製作海報', ja_JP: 'ポスターを作る' },
  copyLink: { en: 'Copy the link', zh_CN: '复制链接', zh_TW: '複製連結', ja_JP: 'リンクをコピー' },
})
