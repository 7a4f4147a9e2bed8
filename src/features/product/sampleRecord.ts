import type { ProductDetail, VariantEntry } from '@/api/product'

/** A variant with a choice for each axis: `variantOf({ 色: '赤' }, 100)`. */
export const variantOf = (
  choices: Record<string, string>,
  price: number,
  more: Partial<VariantEntry> = {},
) => ({
  info: Object.entries(choices).map(([name, value]) => ({ name, value })),
  image: `/${Object.values(choices).join('-')}.png`,
  price,
  priceOld: price + 50,
  quantity: 1,
  ...more,
})

/** A product record for tests, without variants unless they are given. */
export const sampleRecord = (fields: Partial<ProductDetail> = {}): ProductDetail => ({
  id: 7,
  storeId: 3,
  isEsProduct: true,
  url: 'https://mercari.example/item/7?a=b&c=d',
  title: '急須',
  details: '<p>常滑焼</p>',
  image: '/main.png',
  images: ['/main.png', '/side.png'],
  storelogo: '',
  minprice: 900,
  maxprice: 900,
  minpriceold: 1000,
  maxpriceold: 1000,
  maxpriceshowold: '1000 JPY',
  minpriceshow: 'NZD 10.08',
  iscan: false,
  labels: '新品',
  num_likes: 0,
  collection: false,
  collectionCount: 0,
  isdel: 0,
  isforbidden: 0,
  isBanned: false,
  isCategoryOnline: true,
  isRiskSeller: false,
  addCartHint: '',
  param: [],
  originalParam: [],
  isShowSeller: 0,
  updatetime: '2026-01-02 03:04:05',
  classid: '501',
  classname: 'Tableware',
  postalTaxNumber: '',
  postalTaxRate: '',
  ...fields,
})
