/*
 * Builds one long page from groups of parts, each made by its own function out of a shared Stock.
 * showcasePage fills the stock first: it looks up the finds among the goods, turns them into
 * pictures and binds the choice of words to the language. The makers then run in a fixed order and
 * only read the stock; older parts and game doors follow. Order matters beyond looks, because the
 * store pages keep just the first 24 parts left after their filter.
 */
import type { LanguageCode } from '../../src/request/languages'
import { type Good, smallPictureOf } from '../goods/index'
import { siteById } from '../goods/sites'
import { photo, scene } from '../pictures'
import { type Words, wordsIn } from '../texts'
import {
  banners,
  doors,
  inCategory,
  moreDoors,
  openDesign,
  openGood,
  ownIds,
  type Part,
  tiles,
  written,
} from './parts'
import { gameDoors } from './games'
import { olderParts } from './older'
import { demoSale, sale } from './sales'

/** What the makers of the showcase's parts need. */
interface Stock {
  language: LanguageCode
  goods: Good[]
  words: (...texts: Words) => string
  /** The finds as pictures with a link and the name of their kind. */
  pictures: { url: string; link2: string; linktype: string; name: string }[]
}

/** One product of each kind, with the name of the kind. */
const finds: [id: number, ...kind: Words][] = [
  [20102, 'Projectors', '放映机', '映写機'],
  [50101, 'Teapots', '茶壶', '急須'],
  [10101, 'Monsters', '怪兽', '怪獣'],
  [20101, 'Cameras', '相机', 'カメラ'],
  [60101, 'Violins', '小提琴', 'バイオリン'],
  [10102, 'Robots', '机器人', 'ロボット'],
  [10201, 'Teddy bears', '小熊', 'くま'],
  [30101, 'Yukata', '浴衣', '浴衣'],
  [50102, 'Tea cups', '茶杯', '湯呑'],
  [30103, 'T-shirts', 'T恤', 'Tシャツ'],
  [40301, 'Pens', '钢笔', '万年筆'],
  [20202, 'Radios', '收音机', 'ラジオ'],
  [50301, 'Lanterns', '灯笼', '提灯'],
  [20201, 'Headphones', '耳机', 'ヘッドホン'],
]

const heading = (name: string, subtitle = '', link = '/pages/shop/list'): Part => ({
  type: 'title',
  cont: { name, subtitle, link, linktype: '' },
})

/**
 * Two of the three banners are used. The nav parts take the first 5, 8 and 12 of the joined doors,
 * which number exactly twelve.
 */
const lead = ({ language, words }: Stock): Part[] => [
  { type: 'banner', havedian: '1', cont: { imglist: banners(language).slice(0, 2) } },
  {
    type: 'rolltext1',
    pagenum: 3000,
    cont: {
      textlist: [
        {
          name: words('Free photos of your goods this week', '本周免费拍照', '今週は写真撮影が無料'),
          link2: '/dedidi/pages/rule?id=4452',
        },
        {
          name: words('Agreed on a supplement? Pay it here', '补款请点击这里', '追加のお支払いはこちら'),
          link2: '/dedidi/pages/supplementaryPayment/supplementaryPayment',
        },
      ].map(line => ({ ...line, linktype: '' })),
    },
  },
  ...[5, 8, 12].map(count => ({
    type: 'nav',
    pagenum: 1,
    bgImage: '',
    cont: { imglist: written([...doors, ...moreDoors].slice(0, count), language) },
  })),
]

/**
 * Each sale starts at its own offset and takes up to eight goods for each slot of its course:
 * 'long' has two slots and so uses goods 10 to 25, counted from 0. Too few goods give short or
 * empty slots, not an error.
 */
const sales = ({ language, goods, words }: Stock): Part[] => [
  sale('limit8', 'long', goods.slice(10), language, {
    name: words('Summer flash sale', '夏日限时抢购', '夏のタイムセール'),
    defin6: openDesign(902),
  }),
  sale('limit1', 'running', goods.slice(30), language, {
    defin5: '/static/images/fast.png',
    defin6: openDesign(901),
  }),
  demoSale(goods.slice(50), language),
]

const images = ({ language, words, pictures, goods }: Stock): Part[] => {
  const wide = written(tiles, language)
  // Extra fields come before cont, so they can't replace the picture list. The entries differ in
  // their fields, hence the loose object[].
  const of = (type: string, imglist: object[], more = {}): Part => ({ type, ...more, cont: { imglist } })
  // Pictures are taken by index up to 10, so at least eleven finds must be present in goods: past
  // the end an index gives undefined, where a slice would merely be shorter.
  return [
    heading(
      words('Finds of the week', '本周好物', '今週の逸品'),
      words('From all sites', '来自各站点', '全サイトから'),
    ),
    of('threeimg', [pictures[0], wide[0], wide[1]]),
    of('twoimg1', pictures.slice(1, 3)),
    of('threeimg2', [pictures[3], wide[1], wide[2]]),
    of('twoimg3', [wide[2], pictures[4]]),
    of('fourimg', [pictures[5], wide[0], pictures[6], pictures[7]]),
    of('fourimg2', [pictures[8], wide[2], pictures[9], pictures[10]]),
    of('twoimg2', wide.slice(0, 2)),
    of('threeimg3', pictures.slice(0, 6)),
    of('threeimg4', wide),
    {
      type: 'twoimg4',
      cont: {
        prolist: goods.slice(14, 16).map(good => ({
          url: smallPictureOf(good),
          link2: openGood(good),
          mark: words('Now', '现价', '特価'),
          priceshow: `JPY ${good.yen}`,
          floats: siteById(good.site)?.logo,
          activepriceshow: good.was > good.yen ? `JPY ${good.was}` : '',
        })),
      },
    },
    of('twoimgturn', [
      { url: scene('tea', language), link2: '/member/user/login' },
      { url: scene('summer', language), link2: '/dedidi/member/sign-calendar/index' },
    ]),
  ]
}

/**
 * siximg takes 13 of the 14 finds. In threeturnimg the index sets the group: the first picture
 * gets '1', the next three '2' and the fifth '3'.
 */
const panels = ({ language, words, pictures }: Stock): Part[] => [
  {
    type: 'bansmall',
    name: words('Old and loved', '老物件', '古いもの'),
    name2: words('Swipe on', '滑动查看', 'スワイプ'),
    cont: { imglist: pictures.slice(0, 8) },
  },
  { type: 'stackbanners', bgImage: '', cont: { imglist: pictures.slice(0, 5) } },
  {
    type: 'siximg',
    name: words('You may like', '猜你喜欢', 'おすすめ'),
    cont: { imggrouplist: pictures.slice(0, 13) },
  },
  {
    type: 'threeturnimg',
    cont: {
      threeimggrouplist: pictures.slice(0, 5).map((picture, index) => ({
        ...picture,
        group: index === 0 ? '1' : index === 4 ? '3' : '2',
      })),
    },
  },
  {
    type: 'groupimg',
    bgImage: photo('kimono', 'sea'),
    padding3: 12,
    padding4: 12,
    cont: { imglist: pictures.slice(0, 6) },
  },
  {
    type: 'zhongcao',
    cont: {
      image: photo('film-projector', 'moss', 'aside'),
      link2: inCategory(201),
      prolist: pictures.slice(2, 5),
    },
  },
  { type: 'buyword', cont: { buylist: pictures.slice(0, 8) } },
  { type: 'buysort', cont: { buysort: pictures.slice(0, 8).map(picture => ({ ...picture, show: 1 })) } },
  { type: 'navxlunbo', cont: { imglist: written(doors, language) } },
]

const catalogue = ({ goods, words }: Stock): Part[] => {
  // The parts made with of take a prefix of these ids, so the same goods lead each of them:
  // prolist4 gets the first 3, jiutu up to 20.
  const ids = ownIds(goods, 20)
  const of = (type: string, count: number, more = {}): Part => ({
    type,
    bgImage: '',
    ...more,
    cont: { ids: ids.slice(0, count) },
  })
  // Filters by category before ownIds applies its limit, so tab 501 holds up to six ids of site
  // 153 in category 501, even if they come late in goods. A category without such goods keeps its
  // tab, with an empty list.
  const tab = (proclass: number) => {
    const ofCategory = goods.filter(({ category }) => category === proclass)
    return { proclass, config: { cont: { ids: ownIds(ofCategory, 6) } } }
  }
  return [
    {
      type: 'title2',
      cont: { name: words('Today only', '今日限定', '本日限り'), link: '/pages/shop/list', linktype: '' },
    },
    of('prolist1', 8),
    of('prolist2', 12),
    of('jiutu', 20, { pagenum: '6', havedian: '1' }),
    { type: 'classtab', bgImage: '', cont: { prolist: [501, 503, 504, 301].map(tab) } },
    of('prolist4', 3),
    of('threeMore', 6),
  ]
}

/**
 * hangfloat2 gets the same picture in three fields: the entries become an object with havedian,
 * define3 and pagenum, each holding that picture. In singlevideo havedian holds the film instead,
 * so what a field means depends on the type of the part.
 */
const media = ({ language, words }: Stock): Part[] => {
  const film = '/pictures/film/tea.mp4'
  return [
    {
      type: 'rolltext2',
      cont: {
        textlist: [
          { name: words('Made by hand, sent by us', '手工制作，由我们寄出', '手仕事の品をお届けします') },
        ],
      },
    },
    { type: 'video', cont: { link: film, image: '/pictures/film/tea.jpg' } },
    { type: 'singlevideo', havedian: film, cont: {} },
    {
      type: 'html',
      cont: {
        html: words(
          '<h3>How it works</h3><p>Choose what you like. We buy it, check it and send it home to you.</p>',
          '<h3>如何购买</h3><p>选好喜欢的商品，由我们购买、检查并寄到您家。</p>',
          '<h3>ご利用の流れ</h3><p>お好きな商品を選ぶだけ。購入から検品、発送まで承ります。</p>',
        ),
      },
    },
    { type: 'share', cont: { image: scene('summer', language) } },
    {
      type: 'hangfloat',
      havedian: 2,
      name: words('Daily gift', '每日签到', 'デイリーギフト'),
      bgImage: photo('wrapped-gift', 'rose', 'round'),
      cont: { link: '/dedidi/member/sign-calendar/index' },
    },
    {
      type: 'hangfloat2',
      ...Object.fromEntries(
        ['havedian', 'define3', 'pagenum'].map(field => [field, photo('megaphone', 'straw', 'round')]),
      ),
      name: words('News', '公告', 'お知らせ'),
      cont: { link: '/dedidi/pages/note/note' },
    },
  ]
}

/** A part of every kind, with all that each kind can show. */
export function showcasePage(language: LanguageCode, goods: Good[]): Part[] {
  // Pictures follow the order of finds, not of goods, because the outer loop runs over finds. An
  // id that isn't among the goods adds no picture and moves the later ones forward; an id found
  // twice adds two.
  const stock: Stock = {
    language,
    goods,
    words: (...texts) => wordsIn(language, texts),
    pictures: finds.flatMap(([id, ...kind]) =>
      goods
        .filter(good => good.id === id)
        .map(good => ({
          url: smallPictureOf(good),
          link2: openGood(good),
          linktype: '',
          name: wordsIn(language, kind),
        })),
    ),
  }
  // flatMap joins the makers' lists into one flat page: lead gives 5 parts, sales 3 and images 12,
  // so panels begin at index 20.
  return [
    ...[lead, sales, images, panels, catalogue, media].flatMap(make => make(stock)),
    ...olderParts(language, goods),
    ...gameDoors(language),
  ]
}
