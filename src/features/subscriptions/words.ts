import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  /** How many goods were found: "12条". */
  finds: { en: '', zh_CN: '条', zh_TW: '條', ja_JP: '件' },
  all: { en: 'All', zh_CN: '全部', zh_TW: '全部', ja_JP: 'すべて' },
  lowest: { en: 'Lowest price', zh_CN: '最低价', zh_TW: '最低價', ja_JP: '最低価格' },
  highest: { en: 'Highest price', zh_CN: '最高价', zh_TW: '最高價', ja_JP: '最高価格' },
  /** A price range with only one limit. */
  upTo: { en: 'Up to {price}', zh_CN: '最高{price}', zh_TW: '最高{price}', ja_JP: '{price}まで' },
  from: { en: 'From {price}', zh_CN: '{price}起', zh_TW: '{price}起', ja_JP: '{price}から' },
  noSeller: { en: 'Tip', zh_CN: '提示', zh_TW: '提示', ja_JP: 'お知らせ' },
})
