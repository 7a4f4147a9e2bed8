/*
 * Holds the fixed table of sites with their sellers, fees and categories, and shapes it for the
 * app. Other modules look sites up by number through siteById, feesOf and logoOf, while siteInfo,
 * siteCategory and notesOf produce the answers. Texts are kept as one tuple for all languages and
 * spread into separate fields by wordsInAll. The lookup map is built once from the table when the
 * module loads.
 */
import type { SiteCategory, SiteInfo, SiteNote } from '../../src/api/site'
import { type Words, wordsInAll } from '../texts'

/**
 * Goods and sites share these objects, and a shop's page compares them by identity, so a copy with
 * the same id would not count as the same seller.
 */
export interface Seller {
  id: string
  name: string
  good: number
  bad: number
}

/**
 * Optional fields may be left out: siteInfo turns a missing mark or page into an empty text and a
 * missing flag into false.
 */
interface Site {
  id: number
  /** Latin letters, as its logo writes it. */
  logo: string
  art: string
  name: Words
  about: Words
  /**
   * Several tags in one text, separated by a bar. Keep the same number and order in each language.
   */
  tags: Words
  /**
   * A key of siteCategories. A site with any other number would be missing from the lists by
   * category.
   */
  category: number
  /** Names the filters that searches at the site offer. */
  mark?: string
  /**
   * Tells the app that this site can be searched with a photo; it is sent as isSearchPhoto.
   */
  byPicture?: boolean
  /** A page of its own in the app. */
  page?: string
  /** Sells single second-hand pieces. */
  singlePieces?: boolean
  /** Yen for handling an item, for shipping within Japan, and for writing to the shop. */
  fees: [handling: number, shipping: number, writing: number]
  /**
   * May be empty, as for sites 98 and 10.
   */
  sellers: Seller[]
}

/**
 * Leaving out the last argument means a seller without bad ratings.
 */
const seller = (id: string, name: string, good: number, bad = 0): Seller => ({ id, name, good, bad })

/** One seller is at home on two sites. */
const oldTools = seller('showa-dogubako', '昭和の道具箱', 1284, 3)

/**
 * The keys are the category ids. Whole-number keys are listed in ascending order, so the
 * categories appear as 1 to 4 wherever they are written here.
 */
export const siteCategories: Record<number, Words> = {
  1: ['Everything', '综合', '総合'],
  2: ['Second hand', '二手', '中古・フリマ'],
  3: ['Fashion', '时尚', 'ファッション'],
  4: ['Hobbies', '动漫爱好', 'ホビー'],
}

const shops: Words = ['New|Fast', '全新|快速', '新品|迅速']
/**
 * These are only tags. The notes about second-hand goods depend on singlePieces, which sites 125,
 * 7 and 10 don't set although they use the same tags.
 */
const fleaMarket: Words = ['Second hand|One of a kind', '二手|孤品', '中古|一点もの']

/**
 * The app receives the sites in this order, also within a category. Ids must be unique, because
 * the lookup map would keep only the last of two equal ones. Some ids have a meaning elsewhere in
 * the code: 1, 2, 98 and 153 are compared directly, so changing one here means changing those
 * places too.
 */
export const sites: Site[] = [
  {
    id: 98,
    logo: 'Help Me Buy',
    art: 'shopping-bags',
    name: ['Help Me Buy', '帮我买', 'おまかせ購入'],
    about: [
      'Send us a link from any Japanese shop, and we buy it for you.',
      '发来任意日本网店的链接，我们替您购买。',
      '日本のお店のリンクを送るだけで、代わりに購入します。',
    ],
    tags: shops,
    category: 1,
    fees: [0, 0, 0],
    sellers: [],
  },
  {
    id: 3,
    logo: 'Mercari',
    art: 'handbag',
    name: ['Mercari', '煤炉', 'メルカリ'],
    about: [
      'The flea market where Japan empties its cupboards.',
      '日本人清理柜子的跳蚤市场。',
      '日本中の「もう使わない」が集まるフリマ。',
    ],
    tags: fleaMarket,
    category: 2,
    mark: 'mercari',
    byPicture: true,
    singlePieces: true,
    fees: [200, 0, 0],
    sellers: [
      seller('hana-417', 'はな＊即購入OK', 312, 1),
      seller('kura-no-naka', '蔵の中', 876, 4),
      oldTools,
      seller('moriya', 'もりや', 58),
    ],
  },
  {
    id: 1,
    logo: 'Amazon',
    art: 'package',
    name: ['Amazon', '亚马逊', 'Amazon'],
    about: [
      'New goods of every kind, usually sent within two days.',
      '各类全新商品，通常两天内发货。',
      'あらゆる新品が、通常2日以内に発送されます。',
    ],
    tags: shops,
    category: 1,
    mark: 'amazon',
    fees: [300, 0, 0],
    sellers: [
      seller('toybox', 'TOYBOX 公式', 5210, 12),
      seller('nichiyou-shoten', '日用商店', 2380, 9),
      seller('takumi-select', '匠セレクト', 941, 2),
    ],
  },
  {
    id: 2,
    logo: 'Surugaya',
    art: 'video-game',
    name: ['Surugaya', '骏河屋', '駿河屋'],
    about: [
      'Games, figures, books and records, new and used.',
      '全新与二手的游戏、手办、书籍和唱片。',
      'ゲーム・フィギュア・本・CDの新品と中古。',
    ],
    tags: ['Games|Figures|Used', '游戏|手办|二手', 'ゲーム|フィギュア|中古'],
    category: 4,
    mark: 'surugaya',
    fees: [200, 440, 240],
    sellers: [
      seller('nipponbashi', '駿河屋 日本橋本館', 7310, 18),
      seller('honten', '駿河屋 通販本店', 48200, 61),
      seller('kanda-hobby', '神田ホビー堂', 2045, 31),
    ],
  },
  {
    id: 125,
    logo: 'Auctions',
    art: 'hammer',
    name: ['Auctions', '日本拍卖', 'オークション'],
    about: [
      'Bid for rare pieces; we place your bid in time.',
      '竞拍稀有物品，我们按时为您出价。',
      '希少な品に入札。ご希望の時刻に代わりに入札します。',
    ],
    tags: fleaMarket,
    category: 2,
    fees: [500, 1200, 0],
    sellers: [seller('kottou-ichiban', '骨董一番館', 3904, 11), seller('otonoya', '音の屋', 1120, 5)],
  },
  {
    id: 153,
    logo: 'Selvane',
    art: 'wrapped-gift',
    name: ['Selvane Select', '本站精选', 'Selvane セレクト'],
    about: [
      'Crafts that we keep in our own warehouse and send at once.',
      '本站仓库现货的手工艺品，即刻发货。',
      '自社倉庫からすぐにお届けする手仕事の品。',
    ],
    tags: shops,
    category: 1,
    page: '/dedidi/pages/secondary/site?id=910',
    fees: [0, 0, 0],
    sellers: [seller('selvane', 'Selvane Select', 640)],
  },
  {
    id: 102,
    logo: 'Mercari Shops',
    art: 'basket',
    name: ['Mercari Shops', '煤炉商店', 'メルカリShops'],
    about: [
      'Small shops and makers sell here under their own names.',
      '小店与手工作者以自己的名义在此销售。',
      '小さなお店と作り手が出店するモール。',
    ],
    tags: shops,
    category: 1,
    mark: 'mercarishop',
    fees: [200, 0, 0],
    sellers: [seller('komorebi', 'こもれび雑貨店', 233, 1), oldTools],
  },
  {
    id: 4,
    logo: 'Rakuma',
    art: 'purse',
    name: ['Rakuma', 'Rakuma', 'ラクマ'],
    about: [
      'A friendly flea market with many clothes and accessories.',
      '服饰众多的亲切跳蚤市场。',
      '服と小物が充実した、やさしいフリマ。',
    ],
    tags: fleaMarket,
    category: 2,
    mark: 'rakuma',
    singlePieces: true,
    fees: [200, 0, 0],
    sellers: [seller('yui-closet', 'ゆいのクローゼット', 147), seller('retro-ya', 'レトロ屋', 402, 2)],
  },
  {
    id: 5,
    logo: 'ZOZOTOWN',
    art: 't-shirt',
    name: ['ZOZOTOWN', 'ZOZOTOWN', 'ZOZOTOWN'],
    about: ['Japanese fashion of the season.', '日本当季时装。', '今シーズンの日本のファッション。'],
    tags: shops,
    category: 3,
    mark: 'zozotown',
    fees: [300, 330, 0],
    sellers: [seller('atelier-nagi', 'atelier 凪', 890, 2)],
  },
  {
    id: 6,
    logo: 'animate',
    art: 'rosette',
    name: ['animate', 'animate', 'アニメイト'],
    about: [
      'Comics, animation and everything around them.',
      '漫画、动画及周边商品。',
      'コミック・アニメ・グッズの専門店。',
    ],
    tags: ['Comics|Animation|Pre-order', '漫画|动画|预订', 'コミック|アニメ|予約'],
    category: 4,
    mark: 'animate',
    fees: [300, 550, 0],
    sellers: [seller('animate', 'アニメイト通販', 15300, 20)],
  },
  {
    id: 7,
    logo: 'magi',
    art: 'joker',
    name: ['magi', 'magi', 'magi'],
    about: ['The market for trading cards.', '集换式卡牌市场。', 'トレーディングカードのフリマ。'],
    tags: fleaMarket,
    category: 4,
    mark: 'magi',
    fees: [200, 370, 0],
    sellers: [seller('card-lab', 'カード研究所', 2210, 6)],
  },
  {
    id: 8,
    logo: 'MIKI HOUSE',
    art: 'socks',
    name: ['MIKI HOUSE', 'MIKI HOUSE', 'ミキハウス'],
    about: [
      'Clothes and shoes for small children, made to last.',
      '耐穿的婴幼儿服装与鞋。',
      '長く着られる子ども服とベビーシューズ。',
    ],
    tags: shops,
    category: 3,
    mark: 'mikihouse',
    fees: [300, 660, 0],
    sellers: [seller('mikihouse', 'ミキハウス公式', 4100, 3)],
  },
  {
    id: 10,
    logo: 'Furuhon Ichi',
    art: 'books',
    name: ['Old Book Fair', '旧书市集', '古本市'],
    about: [
      'Antiquarian bookshops of Kanda under one roof.',
      '神田旧书店齐聚一堂。',
      '神田の古書店がひとつ屋根の下に。',
    ],
    tags: fleaMarket,
    category: 2,
    fees: [200, 520, 0],
    sellers: [],
  },
]

/**
 * Filled once, so a site pushed to the array later would be listed but not found by its id.
 */
const byId = new Map(sites.map(site => [site.id, site]))

/**
 * Gives undefined for an unknown id, and for NaN too, so callers can pass a converted number
 * without checking it first.
 */
export const siteById = (id: number) => byId.get(id)

/**
 * An unknown site costs nothing instead of failing, so callers can always take the three fees
 * apart.
 */
export const feesOf = (site: number) => siteById(site)?.fees ?? [0, 0, 0]

/**
 * Only builds the address and doesn't look the site up. detailOf therefore checks siteById before
 * it uses the result.
 */
export const logoOf = (site: number) => `/pictures/sites/${site}.svg`

/**
 * The host name in the link is made from the logo: small letters, with hyphens for spaces, so
 * "Help Me Buy" becomes help-me-buy. This is why the logo must be in Latin letters. The flags for
 * joining the activity and for own depend on fixed ids, not on fields of the table.
 */
export const siteInfo = (site: Site): SiteInfo => ({
  id: site.id,
  ...wordsInAll('name', site.name),
  ...wordsInAll('description', site.about),
  ...wordsInAll('tag', site.tags),
  appDecorationPath: site.page ?? '',
  banner: `/pictures/sites/${site.id}.wide.svg`,
  icon: logoOf(site.id),
  isJoinActivity: site.id === 2 ? 1 : 0,
  addCartRestriction: site.singlePieces ?? false,
  markStr: site.mark ?? '',
  isSearchPhoto: site.byPicture ?? false,
  link: `https://${site.logo.toLowerCase().replaceAll(' ', '-')}.example/`,
  own: site.id === 1 || site.id === 153 ? 1 : 0,
})

/**
 * The id must be a key of siteCategories, since there is no fallback for an unknown one. The
 * callers take their ids from those keys.
 */
export const siteCategory = (id: number): SiteCategory => ({ id, ...wordsInAll('name', siteCategories[id]) })

/**
 * These notes apply to every site, whatever it sells. Each entry pairs a title with its content,
 * both in all languages, and the contents are HTML, so the tags must stay closed in each
 * translation.
 */
const notesOfAll: [title: Words, content: Words][] = [
  [
    ['Before you order', '下单前须知', 'ご注文の前に'],
    [
      '<p>Colours can differ a little from the pictures. Please read the description and choose the right variant: an order can’t be changed once we have bought the goods.</p>',
      '<p>实物颜色可能与图片略有差异。请仔细阅读商品说明并选择正确的规格：购买完成后无法更改订单。</p>',
      '<p>実物の色は写真と少し異なることがあります。説明をよく読み、正しい種類をお選びください。購入後の変更はできません。</p>',
    ],
  ],
  [
    ['Shipping to our warehouse', '发往仓库', '倉庫までの配送'],
    [
      '<p>Goods reach our warehouse in Osaka two to seven days after the purchase. We check them and tell you when they can be sent to you.</p>',
      '<p>商品在购买后二至七天到达大阪仓库。我们检查后会通知您可以发货。</p>',
      '<p>購入から2～7日で大阪の倉庫に届きます。検品のあと、発送できるようになったらお知らせします。</p>',
    ],
  ],
]

/**
 * Borrows its type from the general notes, because notesOf joins both lists and treats their
 * entries alike.
 */
const notesOfSinglePieces: typeof notesOfAll = [
  [
    ['Second-hand goods', '二手商品', '中古品について'],
    [
      '<p>These goods belong to private sellers. Traces of use are normal, returns are not possible, and somebody else may be faster than us; then you get your money back at once.</p>',
      '<p>此类商品由个人卖家出售。使用痕迹属正常现象，不支持退货；若被他人抢先购买，我们会立即退款。</p>',
      '<p>個人の出品です。使用感があり、返品はできません。ほかの方が先に購入した場合は、すぐに全額を返金します。</p>',
    ],
  ],
]

/**
 * The special note comes first, before the general ones: site 3 gets three notes, site 1 gets two.
 * The joined list is a new array, so neither table is changed.
 */
export const notesOf = ({ singlePieces }: Site): SiteNote[] =>
  [...(singlePieces ? notesOfSinglePieces : []), ...notesOfAll].map(([title, content]) => ({
    ...wordsInAll('title', title),
    ...wordsInAll('content', content),
  }))
