/*
 * Holds texts on the website that a product comes from, the handling fee and the description of a
 * variant, each in English, simplified and traditional Chinese, and Japanese.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  noticeTitle: {
    en: 'About this website',
    zh_CN: '网站注意事项',
    zh_TW: '網站注意事項',
    ja_JP: 'サイトに関するご注意',
  },
  readNotice: {
    en: 'Your product comes from this website. Please read the notes below.',
    zh_CN: '*您的商品来源于以下网站，请阅读注意事项！',
    zh_TW: '*您的商品來自以下網站，請閱讀注意事項！',
    ja_JP: 'ご希望の商品は次のサイトのものです。注意事項をお読みください。',
  },
  feeWaived: { en: 'No handling fee', zh_CN: '手续费全免', zh_TW: '手續費全免', ja_JP: '手数料無料' },
  attributeExample: {
    en: 'Example: black, size S',
    zh_CN: '例:黑色，S号',
    zh_TW: '例：黑色，S號',
    ja_JP: '例：ブラック、Sサイズ',
  },
})
