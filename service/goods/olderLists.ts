/*
 * Answers the older interface's commands for rankings, the release calendar, the home page,
 * notices and search. Most product lists are filtered from the goods in the state at the time of
 * the call and brought into one common shape, to which each command adds its own fields. Rankings
 * and release dates have no stored ids: theirs are their places in the tables plus one, so
 * reordering a table changes what an id means.
 */
import type { RankedProduct, Ranking, ReleaseDate, ReleasedProduct } from '../../src/api/legacy/rankings'
import type { Bulletins } from '../../src/api/legacy/notices'
import type { StoreDesign } from '../../src/api/legacy/stores'
import { homePage } from '../designs/home'
import type { Caller } from '../frame'
import { noticesIn } from '../messages/notices'
import { listPage } from '../pages'
import { photo } from '../pictures'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { beijingTime, days, hours } from '../time'
import { type Good, smallPictureOf } from './index'
import { likesOf, summaryOf } from './record'
import { found } from './search'
import { logoOf, sites } from './sites'

/** A product as the legacy interface lists it, without its site, and with the labels in one text. */
const listedOf = (good: Good) => ({
  id: good.id,
  url: good.url,
  title: good.title[2],
  image: smallPictureOf(good),
  storelogo: logoOf(good.site),
  labels: good.condition,
  minprice: good.yen,
})

/**
 * The prices travel as JSON text inside the product, here with a single variant at the good's own
 * price.
 */
const variantsOf = ({ yen }: Good) => JSON.stringify([{ price: yen }])

const rankings: { name: Words; isIn: (good: Good) => boolean; hot: Words[] }[] = [
  {
    name: ['Loved', '人气', '人気'],
    isIn: () => true,
    hot: [
      ['camera', '相机', 'カメラ'],
      ['teapot', '茶壶', '急須'],
      ['kimono', '和服', '着物'],
      ['fountain pen', '钢笔', '万年筆'],
    ],
  },
  {
    name: ['Small prices', '平价', 'お手頃'],
    // 2999 is in, 3000 is not.
    isIn: ({ yen }) => yen < 3000,
    hot: [
      ['wind chime', '风铃', '風鈴'],
      ['soap', '香皂', '石けん'],
    ],
  },
  { name: ['Second hand', '二手', '中古'], isIn: ({ condition }) => condition === '中古', hot: [] },
]

/** Releases of the coming weeks, in days from now. The last date can't be opened yet. */
const releases: { inDays: number; name: Words; art: string; category: number }[] = [
  { inDays: 2, name: ['Figures', '手办', 'フィギュア'], art: 'robot', category: 101 },
  { inDays: 9, name: ['Games', '游戏', 'ゲーム'], art: 'video-game', category: 103 },
  { inDays: 16, name: ['Comics', '漫画', 'コミック'], art: 'books', category: 401 },
  { inDays: 30, name: ['Surprise', '惊喜', 'お楽しみ'], art: 'wrapped-gift', category: 102 },
]
/**
 * Reckoned from now at each call, so the dates move along and a release never arrives. The index
 * must exist in the table; an unknown one would throw.
 */
const releaseTime = (index: number) => Date.now() + releases[index].inDays * days

export const olderLists = (state: State) => ({
  'Purchasing/GetAllRank': (_: object, { language }: Caller): { ranks: Ranking[] } => ({
    ranks: rankings.map(({ name }, index) => ({ ID: index + 1, Name: wordsIn(language, name) })),
  }),

  'Purchasing/GetRankInfo'({ rankid }: { rankid: string }, { language }: Caller) {
    // An unknown id finds no ranking, which leads to empty lists instead of an error.
    const ranking = rankings[Number(rankid) - 1]
    // The filter makes a new array, so sorting it leaves the recommended order in the state alone.
    // Goods with equally many likes keep that order among themselves.
    const ProductList: RankedProduct[] = state.goods
      .filter(good => !good.isGone && ranking?.isIn(good))
      .sort((one, other) => likesOf(other) - likesOf(one))
      .slice(0, 12)
      .map(good => ({ ...listedOf(good), param: variantsOf(good), collectnumber: likesOf(good) }))
    return { ProductList, HotwordList: (ranking?.hot ?? []).map(word => wordsIn(language, word)) }
  },

  'Purchasing/GetSaleCalendar': (_: object, { language }: Caller): { list: ReleaseDate[] } => ({
    list: releases.map(({ name, art }, index) => ({
      ID: index + 1,
      TimeStr: beijingTime(releaseTime(index)).slice(5, 10).replace('-', '/'),
      Name: wordsIn(language, name),
      Picture: photo(art, 'mist', 'round'),
      IsLock: index === releases.length - 1 ? 1 : 0,
    })),
  }),

  'Purchasing/GetSaleCalendarProducts'({ id, curr, limit }: { id: string; curr: string; limit: string }): {
    ProductList: ReleasedProduct[]
  } {
    const date = Number(id) - 1
    // Later dates have fewer goods: at most 14, 11, 8 and 5. An unknown date has no category to
    // match, so nothing is found and its time is never asked for.
    const released = state.goods
      .filter(({ condition, category }) => condition === '予約' && category === releases[date]?.category)
      .slice(0, 14 - date * 3)
    // The price shown is about a tenth, in whole hundreds, plus 100: 3400 gives 400 and 3600 gives
    // 500. Within a page the goods go on sale an hour apart.
    return {
      ProductList: listPage(released, { pageNum: curr, size: limit }).list.map((good, index) => ({
        ...listedOf(good),
        minprice: Math.round(good.yen / 1000) * 100 + 100,
        saledate: beijingTime(releaseTime(date) + index * hours),
      })),
    }
  },

  'Purchasing/GetPurchasePageIndex': (_: object, { language }: Caller): StoreDesign => ({
    BackGroundColor: '#ffffff',
    list: homePage(language, state.goods),
  }),

  'Purchasing/QueryPurchaseBulletinList'(
    { curr, limit }: { curr: string; limit: string },
    { language }: Caller,
  ): Pick<Bulletins, 'datas' | 'endpage'> {
    // Sends only the titles; the text of a notice comes from GetNewInfo.
    const { list, totalPage } = listPage(noticesIn(language), { pageNum: curr, size: limit })
    return { datas: list.map(({ id, title }) => ({ id, Name: title })), endpage: totalPage }
  },

  /** The older search knows sites by the names of their filters. */
  'Elasticsearch/GetData2'(
    sent: { curr: string; limit: string; keyword: string; site: string; classid: string },
    { area }: Caller,
  ) {
    // The test for a mark comes first, since a site without one would otherwise match a request
    // that names no site. If none matches, the site id is left empty.
    const siteId = sites.find(({ mark }) => mark && mark === sent.site)?.id ?? ''
    const goods = found(state.goods, { keywords: sent.keyword, classId: sent.classid, siteId })
    const { list, totalPage } = listPage(goods, { pageNum: sent.curr, size: sent.limit })
    const products = list.map(good => {
      // Only some of the summary is passed on, and the discount is divided by 100, so 20 becomes
      // 0.2.
      const { minpriceold, minpriceshow, minpriceshowold, iscan, discount } = summaryOf(good, area)
      const prices = { minpriceold, minpriceshow, minpriceshowold, iscan, discount: discount / 100 }
      return { ...listedOf(good), ...prices, param: variantsOf(good) }
    })
    return { products, endpage: totalPage }
  },

  GetNewInfo({ id }: { id?: string }, { language }: Caller) {
    const notices = noticesIn(language)
    // Ids are compared as text. A missing or unknown id gets the first notice, so there must be at
    // least one.
    const { title, content } = notices.find(notice => String(notice.id) === id) ?? notices[0]
    return { Name: title, Conts: content }
  },
})
