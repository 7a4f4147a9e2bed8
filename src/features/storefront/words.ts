/*
 * Holds the names of eight product categories in four languages, and the order in which to list
 * them.
 */
import { ownWords } from '@/common/ownWords'

/** The usual categories, until the server's have been loaded. */
export const categoryWords = ownWords({
  toys: { en: 'Toys', zh_CN: '玩具周边', zh_TW: '玩具周邊', ja_JP: 'おもちゃ・グッズ' },
  digital: { en: 'Electronics', zh_CN: '数码配件', zh_TW: '數位配件', ja_JP: 'デジタル用品' },
  clothes: { en: 'Fashion', zh_CN: '服装配饰', zh_TW: '服裝配飾', ja_JP: 'ファッション' },
  home: { en: 'Home', zh_CN: '家居用品', zh_TW: '居家用品', ja_JP: '生活用品' },
  sports: { en: 'Sports & Outdoors', zh_CN: '运动户外', zh_TW: '運動戶外', ja_JP: 'スポーツ・アウトドア' },
  beauty: { en: 'Beauty', zh_CN: '美妆护肤', zh_TW: '美妝保養', ja_JP: '美容・コスメ' },
  food: { en: 'Food & Drinks', zh_CN: '食品饮料', zh_TW: '食品飲料', ja_JP: '食品・飲料' },
  books: { en: 'Books & Stationery', zh_CN: '图书文具', zh_TW: '圖書文具', ja_JP: '本・文房具' },
})

/**
 * With `as const` the entries are typed as these literal keys instead of plain strings. A further
 * category needs its words above and its key here.
 */
export const usualCategories = [
  'toys',
  'digital',
  'clothes',
  'home',
  'sports',
  'beauty',
  'food',
  'books',
] as const
