/*
 * Answers the commands of the older mall from one list, the goods of site 153, which is filtered
 * once. Nearly every command narrows that list, cuts a page out of it and has each good turned
 * into a full product record, of which only the fields of the asked kind of list are sent. The
 * store table ties the commands together: its ids are the hundreds of the category numbers, and
 * its order decides which goods a ranking shows.
 */
import type { MallPage, MallProduct, MallStore } from '../../src/api/legacy/mall'
import type { Caller } from '../frame'
import { listPage } from '../pages'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { categoryName } from './categories'
import { type Good, type Goods, smallPictureOf } from './index'

/** The older mall sells the service's own goods. */
export const mallGoods = (goods: Goods) => goods.filter(({ site }) => site === 153)

/**
 * Sent as ParID in place of the category when the art of a good is sake.
 */
const grownUps = 1253
export const tag: Words = ['New', '新品', '新着']

/**
 * The names stay literal types through "as const"; as plain strings they would fail the check
 * against the keys of MallProduct below.
 */
const shown = ['ID', 'Name', 'ShortName', 'Picture'] as const
const prices = ['ActivePrice', 'ActivePriceShow', 'PriceShow', 'OldPriceShow'] as const
const inLists = [...shown, ...prices, 'ParID', 'ProductSign', 'Number', 'RealNumber', 'float'] as const

/** Each kind of list has fields of its own. */
const fields = {
  recommended: inLists,
  store: [...inLists, 'id', 'Keywords'],
  optional: [...shown, ...prices, 'Url', 'number', 'float'],
  ranking: [...shown, 'Sales', 'PiceShow'],
  hot: ['ID', 'Name', 'Picture', 'P_Url', 'PriceShow', 'OldPriceShow'],
  group: [...shown, 'Number'],
} satisfies Record<string, readonly (keyof MallProduct)[]>

/**
 * Fills in every field first and then copies those that the list names. A new field therefore has
 * to be added both to the record and to each list that should send it.
 */
export function mallProductOf(
  good: Good,
  { language }: Pick<Caller, 'language'>,
  list: keyof typeof fields,
): MallProduct {
  // A good at 800 that was 1000 gets ActivePrice 800 and PriceShow "JPY 1000". With both at 800,
  // ActivePrice is 0, while ActivePriceShow still says "JPY 800".
  const isReduced = good.was > good.yen
  const route = `/dedidi/pages/goods-detail/self?id=${good.id}&siteId=${good.site}`
  // Depends on the id alone, so it is the same in each answer: 16 leaves 5 and has none, 17 has 8.
  const stock = good.id % 11 === 5 ? 0 : 8
  const product: MallProduct = {
    ID: good.id,
    id: good.id,
    ParID: good.art === 'sake' ? grownUps : good.category,
    Name: wordsIn(language, good.title),
    ShortName: wordsIn(language, categoryName(good.category)),
    ProductSign: good.id % 5 === 1 ? wordsIn(language, tag) : '',
    Picture: smallPictureOf(good),
    Number: stock,
    number: stock,
    RealNumber: good.id % 3 ? 0 : 4,
    ActivePrice: isReduced ? good.yen : 0,
    ActivePriceShow: `JPY ${good.yen}`,
    PriceShow: `JPY ${good.was}`,
    OldPriceShow: '',
    PiceShow: `JPY ${good.yen}`,
    Keywords: JSON.stringify(
      wordsIn(language, good.title)
        .split(/[ ,，]+/)
        .slice(0, 5),
    ),
    Sales: (good.id * 13) % 900,
    Url: route,
    P_Url: route,
    float: good.id % 7 === 2 ? '48h' : '',
  }
  // ID is set apart from the field lists, so a record has it even if its list leaves it out.
  return { ID: good.id, ...Object.fromEntries(fields[list].map(name => [name, product[name]])) }
}

/**
 * An id covers a hundred categories: 5 stands for 500 to 599.
 */
const stores: { id: number; name: Words }[] = [
  { id: 5, name: ['Kitchen', '厨房馆', 'キッチン館'] },
  { id: 3, name: ['Fashion', '服饰馆', 'ファッション館'] },
  { id: 1, name: ['Toys', '玩具馆', 'おもちゃ館'] },
]
/** What leaves the warehouse within two days. */
const atOnce = 1058

/** Goods by the older mall's commands. */
export function mall({ goods }: State) {
  // Kept for as long as these commands live; a different array put into the state later isn't
  // noticed here.
  const sold = mallGoods(goods)
  // The count is that of everything found, not of the page.
  const page = (
    found: Good[],
    { curr, limit }: { curr?: string; limit?: string },
    caller: Caller,
    kind: keyof typeof fields = 'recommended',
  ): MallPage => {
    const { list, totalPage } = listPage(found, { pageNum: curr, size: limit })
    return {
      count: found.length,
      endpage: totalPage,
      list: list.map(good => mallProductOf(good, caller, kind)),
      Shipping48: wordsIn(caller.language, ['Ships in 48 h', '48小时发货', '48時間以内に発送']),
    }
  }
  const recommended = (query: { curr: string; limit: string }, caller: Caller) => page(sold, query, caller)

  return {
    GetRecommend: recommended,
    GetCartRecommend: recommended,
    GetCommoditySimilar: recommended,
    GetCommodityRecommend: recommended,
    GetHotSales: recommended,

    GetStores: (_: object, { language }: Caller): { list: MallStore[] } => ({
      list: stores.map(({ id, name }) => ({ ID: id, Name: wordsIn(language, name) })),
    }),

    GetStoreRecommend(
      query: { StoreID: string; keyword?: string; curr: string; limit: string },
      caller: Caller,
    ) {
      const store = Number(query.StoreID)
      // The keyword may stand in the title in any of the languages, whatever the caller's own is,
      // and upper and lower case matter. Without a keyword the empty text matches every title. The
      // store for quick sending skips the category test.
      const found = sold.filter(
        good =>
          (store === atOnce || Math.floor(good.category / 100) === store) &&
          good.title.some(title => title.includes(query.keyword ?? '')),
      )
      return page(found, query, caller, 'store')
    },

    // Only the Chinese names lose their last character; the Japanese 館 is a different one and
    // stays.
    GetOptionals: (_: object, { language }: Caller) => ({
      list: stores.map(({ id, name }) => ({ ID: id, Name: wordsIn(language, name).replace('馆', '') })),
    }),

    GetOptionalListByID(
      { OptionalID, curr, limit }: { OptionalID: string; curr: string; limit: string },
      caller: Caller,
    ) {
      const found = sold.filter(({ category }) => Math.floor(category / 100) === Number(OptionalID))
      const { list } = page(found, { curr, limit }, caller, 'optional')
      // An empty page is sent as null, not as an empty list.
      return { list: list?.length ? list : null }
    },

    GetAllRankList: (_: object, caller: Caller) => ({
      ranklist: stores.map(({ name }, place) => ({
        Name: wordsIn(caller.language, name),
        ...Object.fromEntries(
          sold
            .slice(place * 6, place * 6 + 6)
            .map((good, index) => [`num${index}`, mallProductOf(good, caller, 'ranking')]),
        ),
      })),
    }),
  }
}
