import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  /** How many goods were found: "12条". */
  finds: ['条', '條', '', '件'],
  all: ['全部', '全部', 'All', 'すべて'],
  lowest: ['最低价', '最低價', 'Lowest price', '最低価格'],
  highest: ['最高价', '最高價', 'Highest price', '最高価格'],
  /** A price that is bound on one side only. */
  upTo: ['最高{price}', '最高{price}', 'Up to {price}', '{price}まで'],
  from: ['{price}起', '{price}起', 'From {price}', '{price}から'],
  noSeller: ['提示', '提示', 'Tip', 'お知らせ'],
})
