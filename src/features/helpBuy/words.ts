import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  noticeTitle: ['网站注意事项', '網站注意事項', 'About this website', 'サイトに関するご注意'],
  readNotice: [
    '*您的商品来源于以下网站，请阅读注意事项！',
    '*您的商品來自以下網站，請閱讀注意事項！',
    'Your product comes from this website. Please read the notes below.',
    'ご希望の商品は次のサイトのものです。注意事項をお読みください。',
  ],
  feeWaived: ['手续费全免', '手續費全免', 'No handling fee', '手数料無料'],
  attributeExample: ['例:黑色，S号', '例：黑色，S號', 'Example: black, size S', '例：ブラック、Sサイズ'],
})
