/*
 * Builds a page that shows the blocks of the older mall, and the hourly sales that some of them
 * contain. Goods are first turned into the entries that these blocks read; small helpers then cut
 * ranges out of the entries and wrap them as parts. Sales depend on the clock alone: nothing is
 * stored about them, and the same moment gives the same goods and the same time left.
 */
import type { LanguageCode } from '../../src/request/languages'
import type { ProductEntry } from '../../src/features/older/goods/cells'
import { type Good, type Goods, smallPictureOf } from '../goods/index'
import { mallGoods, mallProductOf, tag } from '../goods/mall'
import { type Words, wordsIn } from '../texts'
import { photo } from '../pictures'
import { openGood, type Part, type Tile, written } from './parts'
import { promotionTimes } from './sales'

/**
 * The mark on each entry, whatever the good.
 */
const calm: Words = ['Made in Japan', '日本制造', '日本製']

/** A product of the older mall as a designer stores it. */
const entryOf = (good: Good, language: LanguageCode): ProductEntry => ({
  id: good.id,
  name: wordsIn(language, good.title),
  mark: wordsIn(language, calm),
  url: smallPictureOf(good),
  link2: openGood(good),
  linktype: '',
  float: good.id % 3 ? '' : '48h',
  floats: good.id % 5 === 1 ? wordsIn(language, tag) : '',
  number: good.id === 50306 ? 0 : 8,
  priceshow: `JPY ${good.was}`,
  oldpriceshow: '',
  activeprice: good.was > good.yen ? good.yen : 0,
  activepriceshow: `JPY ${good.yen}`,
})

/** The first goods are those that are bought in a special way. */
const chosen = [30308, 70101, 10205, 70104, 50107, 40304, 30109, 50306, 50104, 80103]

/**
 * These colours are used both as plain values and inside pieces of CSS, so they must be valid in
 * both.
 */
const red = '#c8102e'
const indigo = '#2f4a7d'
const sand = '#f5efe6'

/** Of a sale's words, of its clock, and of its ground. */
type Colours = [words: string, clock: string, ground: string]

/** Seconds until the next whole period of a sale ends. */
const PERIOD = 3600
/**
 * Each sale is shifted by ten minutes times its number. Ten minutes past the hour, sale 1 has 3600
 * - (600 + 600) = 2400 seconds left and so ends at minute 50; sale 2 ends at minute 40 and sale 3
 * at minute 30. The result runs from 3600 down to 1 and does not reach 0.
 */
const secondsLeft = (sale: number) => PERIOD - (Math.floor(Date.now() / 1000 + sale * 600) % PERIOD)

const saleCaption: Words = ['Ends in', '距结束', '終了まで']

/** A sale of the older mall: one period follows the other, each with goods of its own. */
export function olderSale(goods: Goods, id: number, language: LanguageCode) {
  const sold = mallGoods(goods)
  // Must use the same shift as secondsLeft, so that the goods change at the moment when the clock
  // runs out.
  const period = Math.floor((Date.now() / 1000 + id * 600) / PERIOD)
  // Moves on by six goods each period and wraps around. With 40 goods the remainder is taken by
  // 34, so period + id = 10 gives 60 % 34 = 26 and shows goods 26 to 31. Stopping short of the end
  // keeps the list at six. With six goods or fewer, the divisor of 1 makes it start at 0 and show
  // what there is.
  const start = ((period + id) * 6) % Math.max(1, sold.length - 6)
  // The sale's prices have to follow the spread, or those of entryOf would win. Rounding a tenth
  // of the price first gives full tens: 1980 yen becomes 168 * 10 = 1680. The discount is written
  // the Chinese way, where 8.5 means 85 percent of the price.
  return {
    TimeStamp: secondsLeft(id),
    Tips: wordsIn(language, saleCaption),
    prolist: sold.slice(start, start + 6).map(good => ({
      ...entryOf(good, language),
      oldpriceshow: `JPY ${good.yen}`,
      activeprice: Math.round(good.yen * 0.085) * 10,
      activepriceshow: `JPY ${Math.round(good.yen * 0.085) * 10}`,
      discount: '8.5',
    })),
  }
}

/** Pages that no other page leads to. */
const doors: Tile[] = (
  [
    ['couch-and-lamp', 'straw', '/dedidi/pages/dindex2', ['Older home', '旧版首页', '旧ホーム']],
    ['compass', 'mist', '/pages/shop/list2', ['Older search', '旧版搜索', '旧検索']],
    ['newspaper', 'linen', '/pages/news/info?id=30', ['News', '新闻资讯', 'ニュース']],
    ['package', 'stone', '', ['By link', '链接代购', 'リンクで購入']],
    ['map-of-japan', 'moss', '/member/home/address', ['Addresses', '旧版地址', '旧住所録']],
    ['love-letter', 'rose', '/dedidi/member/collect/index2', ['Favourites', '旧版收藏', '旧お気に入り']],
    ['hiking-boot', 'sea', '/dedidi/member/footprint/index', ['Footprints', '旧版足迹', '旧閲覧履歴']],
    ['trophy', 'straw', '/dedidi/member/center/index', ['Levels', '旧版等级', '旧会員ランク']],
    ['megaphone', 'lilac', '/dedidi/member/invite/index', ['Invitations', '旧版邀请', '旧招待']],
    ['owl', 'mist', '/dedidi/pages/community/index', ['Community', '社区', 'コミュニティ']],
    ['film-frames', 'stone', '/dedidi/pages/community/watch-list', ['Feed', '关注', 'フォロー中']],
    ['pencil', 'linen', '/dedidi/pages/community/watch-comment', ['Post', '发布', '投稿']],
    ['receipt', 'sea', '/dedidi/member/order/dlist', ['Orders', '旧版订单', '旧注文履歴']],
    ['luggage', 'moss', '/dedidi/pages/order/mine-wrap', ['Parcels', '旧版包裹', '旧荷物一覧']],
    [
      'shopping-bags',
      'rose',
      '/dedidi/pages/order/orderConfirmation/orderConfirmation',
      ['Summary', '旧版确认', '旧注文確認'],
    ],
  ] as const
).map(([art, ground, link2, name]) => ({ url: photo(art, ground, 'round'), link2, name }))

/** Blocks of the older mall. */
export function olderParts(language: LanguageCode, goods: Good[]): Part[] {
  // Takes its texts in the order English, Chinese, Japanese.
  const words = (...texts: Words) => wordsIn(language, texts)
  // Made once for the whole page. The numbers given to list and offers are positions in this
  // array, so a change in the mall's goods moves what each block shows.
  const entries = mallGoods(goods).map(good => entryOf(good, language))
  // The count comes before the start: list('reclist2', 8, 2) shows entries 2 to 9. The colour is
  // taken out of the other fields because it belongs inside cont, and cont comes last so that
  // these fields can't replace the goods. A range past the end gives a shorter list.
  const list = (
    type: string,
    count: number,
    from = 0,
    { color = '', ...more }: Partial<Part> = {},
  ): Part => ({
    type,
    ...more,
    cont: { color, prolist: entries.slice(from, from + count) },
  })
  // Of the three colours, the first two sit on the part itself and the ground goes into cont.
  const sale = (type: string, id: number, name: string, [fontColor, otherColor, color]: Colours): Part => {
    // The sale has one clock and one caption, but this block reads them from each entry, under the
    // names Timestamp and ShowTime, so they are copied onto all six.
    const { TimeStamp, Tips, prolist } = olderSale(goods, id, language)
    return {
      type,
      name,
      name2: String(id),
      fontColor,
      otherColor,
      cont: { color, prolist: prolist.map(entry => ({ ...entry, Timestamp: TimeStamp, ShowTime: Tips })) },
    }
  }
  // Unlike a sale, an offer has a fixed range of three entries at their usual prices; its times
  // are added to each of them.
  const offers = (type: string, name: string, from: number): Part => ({
    type,
    name,
    style: `background: ${sand}; margin-top: 12px`,
    cont: {
      prolist: entries.slice(from, from + 3).map(entry => ({ ...entry, ...promotionTimes(-1, 5) })),
    },
  })
  // Keeps the good beside its product because the groups below write their price from good.yen,
  // while the ranking takes the product alone.
  const mallProducts = (list: 'hot' | 'group', from: number, count: number) =>
    mallGoods(goods)
      .slice(from, from + count)
      .map(good => ({ good, product: mallProductOf(good, { language }, list) }))
  // The place of a title also decides its goods. In the first group block, steps of 5 with 6 goods
  // each give 0 to 5, 5 to 10 and 10 to 15, so neighbours share one; the second block starts one
  // further on. The ranking steps by 4, so its neighbours share two.
  const groups = [
    words('For the table', '餐桌', '食卓に'),
    words('To give', '送礼', '贈り物に'),
    words('To wear', '穿戴', '身につける'),
  ]

  // Fills the one door above that has an empty link. The good's address is encoded so that its own
  // question marks and ampersands stay inside the parameter. Needs at least one good, since the
  // first is read without a check.
  const byLink = `/dedidi/pages/good_info?good_link=${encodeURIComponent(goods[0].url)}`
  // Parts appear in the order of this list. The chosen goods are looked up one id at a time, which
  // keeps the order of chosen and drops an id whose good is gone. The three sales use the ids 1 to
  // 3, so their clocks run out ten minutes apart.
  return [
    {
      type: 'nav',
      pagenum: 1,
      bgImage: '',
      cont: {
        imglist: written(doors, language).map(door => ({ ...door, link2: door.link2 || byLink })),
      },
    },
    {
      type: 'zuoyouhd',
      defin3: words('From our own shelves', '自营好物', '直営ショップより'),
      defin4: '',
      defin5: '16',
      fontColor: red,
      padding3: 12,
      cont: {
        color: sand,
        prolist: chosen
          .flatMap(id => goods.filter(good => good.id === id))
          .map(good => entryOf(good, language)),
      },
    },
    sale('limit3', 1, words('This hour', '本时段特卖', 'この時間のセール'), ['#ffffff', '#7a1020', red]),
    sale('limit6', 2, words('Next to go', '即将售罄', 'まもなく終了'), [indigo, indigo, '#e4e9f2']),
    sale('limit5', 3, words('Almost over', '最后半小时', 'あと少し'), [red, red, '']),
    offers('limit7', words('On offer', '限时优惠', '期間限定'), 3),
    offers('limit4', words('One by one', '逐个抢购', 'ひとつずつ'), 6),
    list('prolist8', 6, 8, { color: sand, margin1: 12, padding3: 12 }),
    list('reclist2', 8, 2, { color: '#e4e9f2', padding3: 12 }),
    list('reclist31', 4, 4, { name: words('Small things', '小物', '小物'), style: `color: ${indigo}` }),
    list('reclist32', 4, 9, {
      name: words('Crafts', '手工艺', '手仕事'),
      style: `background: linear-gradient(${sand}, #fff)`,
    }),
    list('reclist1', 5, 1, { style: 'background: #eef1e6' }),
    list('reclist4', 3, 5, { style: 'margin-top: 12px' }),
    list('reclist5', 3, 7, { style: 'background: #eef1e6' }),
    list('reclist6', 9, 3, { style: 'border-top: 1px solid #d8cfc4' }),
    list('reclist8', 10, 0, { havedian: 6, color: sand }),
    list('prolist5', 2, 10, { style: 'padding: 0 40px' }),
    list('prolist6', 2, 12, { havedian: '#e4e9f2' }),
    list('prolist7', 2, 6, { havedian: indigo }),
    list('reclist7', 2, 11, { color: sand, margin1: 12 }),
    ...['progroup1', 'progroup2'].map((type, place) => ({
      type,
      style: 'margin-top: 12px',
      cont: {
        progroup: groups.map((title, id) => ({
          id,
          title,
          child: mallProducts('group', id * 5 + place, 6).map(({ good, product }) => ({
            ...product,
            priceshow: `JPY ${good.yen}`,
          })),
        })),
      },
    })),
    { type: 'reclist9', fontColor: '#ffffff', padding3: 12, cont: { color: indigo } },
    {
      type: 'optional',
      stylebg: `background: ${sand}`,
      defin3: '88',
      pagenum: 44,
      margin1: 24,
      margin2: 32,
      margin4: 32,
      otherColor: red,
      fontColor: '#f6d5da',
      havedian: '#ffffff',
      cont: {},
    },
    {
      type: 'ranklist',
      defin4: red,
      defin5: '#d8cfc4',
      pagenum: '#ffffff',
      otherColor: '#5c5048',
      havedian: red,
      fontColor: '#ffffff',
      cont: { color: sand },
    },
    {
      type: 'ranklist2',
      margin1: 24,
      padding1: 24,
      padding3: 24,
      defin3: indigo,
      defin4: '#ffffff',
      defin5: '#ffffff',
      defin6: indigo,
      cont: {
        color: '#e4e9f2',
        hotlist: groups.map((SortName, place) => ({
          SortName,
          list: mallProducts('hot', place * 4, 6).map(({ product }) => product),
        })),
      },
    },
    { type: 'prolist9', classids: '', cont: {} },
    { type: 'reclist_guang', cont: {} },
  ]
}
