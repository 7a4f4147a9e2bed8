import { ownWords } from '@/common/ownWords'

const known = ownWords({
  新品: ['全新', '全新', 'New', '新品'],
  中古: ['二手', '二手', 'Used', '中古'],
  予約: ['预订', '預訂', 'Pre-order', '予約'],
  新古: ['几乎全新', '幾乎全新', 'Like new', '新古'],
  '送料込み(出品者負担)': [
    '含运费（卖家承担）',
    '含運費（賣家負擔）',
    'Shipping included (seller pays)',
    '送料込み(出品者負担)',
  ],
})

/**
 * What marketplaces say again and again, as the member reads it; all else stays Japanese. Only for the eye: prices, marks
 * and notices are found by the marketplace's own word.
 */
export const marketWord = (word: string): string => known[word as keyof typeof known] ?? word
