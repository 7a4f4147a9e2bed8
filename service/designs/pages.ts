/*
 * Builds two designed pages, each as a plain list of parts: a short home page and a long showcase.
 * Both take the language and the goods as arguments and keep no state between calls; the tile
 * lists are constants. Tiles hold their words in several languages until written picks one. The
 * showcase first derives picture, product and id lists from the goods, then cuts slices from them,
 * so the same good can turn up in many parts.
 */
import type { LanguageCode } from '../../src/request/languages'
import { photo, scene } from '../pictures'
import { type Words, wordsIn } from '../texts'
import { type Good, pictureOf } from '../goods/index'
import { siteById } from '../goods/sites'

/** One part of a designed page, as the page designer saves it. */
export type Part = { type: string } & Record<string, unknown>

/** A picture with a link; the words are in the language of who looks. */
interface Tile {
  url: string
  link2: string
  name: Words
  mark?: Words
}

const inCategory = (id: number) => `/pages/shop/list?typeId=${id}&siteId=3`
/**
 * Goods of site 153 open the self page and those of other sites the index page. The good's own url
 * travels as one parameter, so it has to be encoded: a bare & or # in it would cut the parameter
 * short.
 */
export const openGood = ({ id, site, url }: Good) =>
  `/dedidi/pages/goods-detail/${site === 153 ? 'self' : 'index'}?id=${id}&siteId=${site}&isEsProduct=true&url=${encodeURIComponent(url)}`

const doors: Tile[] = [
  {
    url: photo('teddy-bear', 'rose', 'round'),
    link2: inCategory(1),
    name: ['Figures', '手办', 'フィギュア'],
  },
  { url: photo('camera', 'mist', 'round'), link2: inCategory(2), name: ['Cameras', '相机', 'カメラ'] },
  { url: photo('kimono', 'lilac', 'round'), link2: inCategory(3), name: ['Fashion', '时尚', 'ファッション'] },
  { url: photo('books', 'straw', 'round'), link2: inCategory(4), name: ['Books', '图书', '本'] },
  {
    url: photo('steaming-bowl', 'moss', 'round'),
    link2: inCategory(5),
    name: ['Kitchen', '厨房', 'キッチン'],
  },
]

/**
 * These seven follow the five doors when doorsOf joins the lists: a count of 8 takes the first
 * three of them and 12 takes them all, so their order decides which are seen.
 */
const moreDoors: Tile[] = [
  { url: photo('violin', 'linen', 'round'), link2: inCategory(601), name: ['Music', '乐器', '楽器'] },
  { url: photo('tent', 'sea', 'round'), link2: inCategory(602), name: ['Outdoors', '户外', 'アウトドア'] },
  { url: photo('dango', 'rose', 'round'), link2: inCategory(7), name: ['Sweets', '零食', 'お菓子'] },
  { url: photo('lipstick', 'stone', 'round'), link2: inCategory(8), name: ['Beauty', '美容', '美容'] },
  { url: photo('video-game', 'lilac', 'round'), link2: inCategory(103), name: ['Games', '游戏', 'ゲーム'] },
  { url: photo('running-shoe', 'mist', 'round'), link2: inCategory(302), name: ['Shoes', '鞋', '靴'] },
  {
    url: photo('fountain-pen', 'straw', 'round'),
    link2: inCategory(403),
    name: ['Stationery', '文具', '文房具'],
  },
]

const tiles: Tile[] = [
  {
    url: photo('trophy', 'straw', 'wide'),
    link2: '/dedidi/pages/ranking-list/index',
    name: ['Rankings', '排行榜', 'ランキング'],
    mark: ['Loved this week', '本周人气', '今週の人気'],
  },
  {
    url: photo('robot', 'mist', 'wide'),
    link2: '/dedidi/pages/sell-calendar/sell-calendar',
    name: ['Releases', '新品发售', '発売カレンダー'],
    mark: ['Out this month', '本月上市', '今月の新作'],
  },
  {
    url: photo('package', 'linen', 'wide'),
    link2: '/dedidi/pages/services/index',
    name: ['Services', '增值服务', 'サービス'],
    mark: ['For your parcels', '拍照、分箱', '荷物の撮影・分割'],
  },
]

/**
 * A tile without a mark keeps mark undefined, as wordsIn is called for it only when there are
 * words to choose from.
 */
const written = (list: Tile[], language: LanguageCode) =>
  list.map(({ url, link2, name, mark }) => ({
    url,
    link2,
    linktype: '',
    name: wordsIn(language, name),
    mark: mark && wordsIn(language, mark),
  }))

const banners = (language: LanguageCode) => [
  { url: scene('cameras', language), link2: inCategory(201), linktype: '' },
  { url: scene('tea', language), link2: inCategory(501), linktype: '' },
  { url: scene('summer', language), link2: inCategory(503), linktype: '' },
]

/**
 * Filtering comes before the cut, so the limit counts goods of site 153 alone: with 30 goods of
 * which the last 10 are of that site, all 10 ids come back. The goods keep their given order, and
 * with none of that site the list is empty.
 */
const ownIds = (goods: Good[]) =>
  goods
    .filter(({ site }) => site === 153)
    .slice(0, 12)
    .map(({ id }) => id)

/** Goods that a designer chose bear their Chinese names in every language, so they are for readers of Chinese. */
const chosenGoods = (goods: Good[]): Part => ({ type: 'prolist1', bgImage: '', cont: { ids: ownIds(goods) } })

/**
 * The test on the start of the code takes in each code that begins with zh. Other languages get
 * three parts, as spreading an empty array adds nothing, and for them goods has no effect.
 */
export const homePage = (language: LanguageCode, goods: Good[]): Part[] => [
  { type: 'banner', name: 'Banner', pagename: 'Home', havedian: '1', cont: { imglist: banners(language) } },
  { type: 'nav', pagenum: 1, bgImage: '', cont: { imglist: written(doors, language) } },
  { type: 'threeimg4', cont: { imglist: written(tiles, language) } },
  ...(language.startsWith('zh') ? [chosenGoods(goods)] : []),
]

/** One part of every kind, with all that each kind can show. */
export function showcasePage(language: LanguageCode, goods: Good[]): Part[] {
  const words = (...texts: Words) => wordsIn(language, texts)
  const own = ownIds(goods)
  // Fourteen is enough for the largest slice below, the thirteen pictures of siximg. With fewer
  // goods the slices just come out shorter.
  const some = goods.slice(0, 14)
  // The name is the title up to its first space or comma, Western or full-width: "Blue tea cup"
  // becomes "Blue". A title without any of these stays whole.
  const pictures = some.map(good => ({
    url: pictureOf(good),
    link2: openGood(good),
    linktype: '',
    name: wordsIn(language, good.title).split(/[ ,，]/)[0],
  }))
  // Both lists are mapped from some in the same order, so pictures[index] belongs to this good.
  // The former price is shown only if it is higher: was 1200 and yen 900 give "JPY 1200", while
  // equal prices give an empty text. If siteById finds no site, floats is undefined.
  const products = some.map((good, index) => ({
    ...pictures[index],
    mark: words('Now', '现价', '特価'),
    priceshow: `JPY ${good.yen}`,
    floats: siteById(good.site)?.logo,
    activepriceshow: good.was > good.yen ? `JPY ${good.was}` : '',
  }))
  const heading = words('Finds of the week', '本周好物', '今週の逸品')
  const images = (type: string, count: number): Part => ({
    type,
    cont: { imglist: pictures.slice(0, count) },
  })
  // The parts made here share one list of up to twelve ids. The extra fields are spread last, so
  // they would replace a field of the same name, cont included.
  const catalogue = (type: string, more = {}): Part => ({ type, bgImage: '', cont: { ids: own }, ...more })
  const doorsOf = (count: number): Part => ({
    type: 'nav',
    pagenum: 1,
    bgImage: '',
    cont: { imglist: written([...doors, ...moreDoors].slice(0, count), language) },
  })
  const lines = [
    words('Free photos of your goods this week', '本周免费拍照', '今週は写真撮影が無料'),
    words('New: send parcels by sea', '新增海运', '船便が始まりました'),
  ].map(name => ({
    name,
    link2: '/dedidi/pages/rule?id=4452',
    linktype: '',
    bgcolor: '#f7f7f7',
    fontcolor: '#1f1f1f',
    fontsize: 13,
  }))
  // threeturnimg splits its five pictures into groups by index: 0 goes to '1', 1 to 3 go to '2'
  // and 4 goes to '3'. With fewer than five pictures there is no group '3'. Unlike on the home
  // page, the parts with ids are included whatever the language.
  return [
    { type: 'banner', havedian: '0', cont: { imglist: banners(language) } },
    { type: 'bansmall', name: heading, name2: '', cont: { imglist: pictures.slice(0, 8) } },
    { type: 'stackbanners', bgImage: '', cont: { color: '#f7f7f7', imglist: pictures.slice(0, 5) } },
    {
      type: 'hangfloat',
      havedian: 2,
      bgImage: photo('wrapped-gift', 'rose', 'round'),
      cont: { link: '/dedidi/member/sign-calendar/index' },
    },
    {
      type: 'title',
      cont: {
        name: heading,
        subtitle: words('From all sites', '来自各站点', '全サイトから'),
        link: '/pages/shop/list',
        linktype: '',
      },
    },
    {
      type: 'title2',
      cont: { name: words('Today only', '今日限定', '本日限り'), link: '/pages/shop/list', linktype: '' },
    },
    doorsOf(5),
    doorsOf(8),
    doorsOf(12),
    { type: 'navxlunbo', cont: { imglist: written(doors, language) } },
    { type: 'rolltext1', pagenum: 3000, cont: { textlist: lines } },
    { type: 'rolltext2', bgImage: '', fontcolor: '#575757', cont: { textlist: lines } },
    { type: 'html', cont: { html: `<h3>${heading}</h3><p>${lines[1].name}</p>` } },
    { type: 'share', cont: { image: scene('summer', language) } },
    {
      type: 'zhongcao',
      cont: { image: scene('tea', language), link2: '/pages/shop/list', prolist: pictures.slice(0, 3) },
    },
    images('twoimgturn', 2),
    images('twoimg1', 2),
    images('twoimg2', 4),
    images('twoimg3', 2),
    { type: 'twoimg4', cont: { prolist: products.slice(0, 2) } },
    images('threeimg', 3),
    images('threeimg2', 3),
    images('threeimg3', 6),
    { type: 'threeimg4', cont: { imglist: written(tiles, language) } },
    images('fourimg', 4),
    images('fourimg2', 4),
    { type: 'siximg', name: heading, cont: { color: '#fff', imggrouplist: pictures.slice(0, 13) } },
    {
      type: 'threeturnimg',
      cont: {
        color: '#fff',
        threeimggrouplist: pictures.slice(0, 5).map((picture, index) => ({
          ...picture,
          group: index === 0 ? '1' : index === 4 ? '3' : '2',
          bgcolor: '#f7f7f7',
          namecolor: '#1f1f1f',
        })),
      },
    },
    {
      type: 'groupimg',
      bgImage: scene('cameras', language),
      padding3: 12,
      padding4: 12,
      cont: { imglist: pictures.slice(0, 6) },
    },
    { type: 'buyword', fontColor: '#1f1f1f', cont: { buylist: pictures.slice(0, 8) } },
    {
      type: 'buysort',
      fontColor: '#1f1f1f',
      cont: { buysort: pictures.slice(0, 8).map(picture => ({ ...picture, show: 1 })) },
    },
    catalogue('prolist1'),
    catalogue('prolist2'),
    catalogue('prolist4'),
    catalogue('threeMore'),
    catalogue('jiutu', { pagenum: '6', havedian: '1' }),
  ]
}
