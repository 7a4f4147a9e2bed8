import { ownWords } from '@/common/ownWords'

const known = ownWords({
  新品: { en: 'New', zh_CN: '全新', zh_TW: '全新', ja_JP: '新品' },
  中古: { en: 'Used', zh_CN: '二手', zh_TW: '二手', ja_JP: '中古' },
  予約: { en: 'Pre-order', zh_CN: '预订', zh_TW: '預訂', ja_JP: '予約' },
  新古: { en: 'Like new', zh_CN: '几乎全新', zh_TW: '幾乎全新', ja_JP: '新古' },
  '送料込み(出品者負担)': {
    en: 'Shipping included (seller pays)',
    zh_CN: '含运费（卖家承担）',
    zh_TW: '含運費（賣家負擔）',
    ja_JP: '送料込み(出品者負担)',
  },
})

/**
 * Common words of the marketplaces in the member's language. All other words stay Japanese. Use the result for
 * display only: prices, marks and notices are looked up by the marketplace's own word.
 */
export const marketWord = (word: string): string => known[word as keyof typeof known] ?? word
