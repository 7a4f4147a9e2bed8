import { ownWords } from '@/common/ownWords'

/** The usual categories, until the server's have come. */
export const categoryWords = ownWords({
  toys: ['玩具周边', '玩具周邊', 'Toys', 'おもちゃ・グッズ'],
  digital: ['数码配件', '數位配件', 'Electronics', 'デジタル用品'],
  clothes: ['服装配饰', '服裝配飾', 'Fashion', 'ファッション'],
  home: ['家居用品', '居家用品', 'Home', '生活用品'],
  sports: ['运动户外', '運動戶外', 'Sports & Outdoors', 'スポーツ・アウトドア'],
  beauty: ['美妆护肤', '美妝保養', 'Beauty', '美容・コスメ'],
  food: ['食品饮料', '食品飲料', 'Food & Drinks', '食品・飲料'],
  books: ['图书文具', '圖書文具', 'Books & Stationery', '本・文房具'],
})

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
