/*
 * Draws the larger pictures: page headers, placeholders for goods, the coupon paper, identity
 * cards, the waiting ring, first-use guides, the auction's steps, sharing cards and the parts of a
 * prize wheel. Each is put together from pieces of SVG that the helpers of ./draw make, in the
 * pixel coordinates of its own width and height. Later pieces are painted over earlier ones, so
 * the order of arguments is the order of layers. Pictures whose words depend on the reader are
 * functions that look up a language in a table; the others are constants, built once when the
 * module loads.
 */
import type { Drawing, Language } from './draw'
import {
  art,
  box,
  cloth,
  colours,
  cut,
  icon,
  photo,
  picture,
  room,
  sign,
  stitches,
  wordmark,
  words,
} from './draw'

type ByLanguage<Text> = Record<Language, Text>

/* ── Headers and grounds ── */

export const signInHeader = picture(390, 320, cloth(0, 0, 390, 320), wordmark(24, 240, 48, 1.5))
export const memberHeader = picture(390, 200, cloth(0, 0, 390, 200))
/**
 * The three things share one row with even gaps: 60 + 76 = 136, then 21 free up to 157, and the
 * last one ends at 330, which leaves 60 on the right as on the left.
 */
export const sitesHeader = picture(
  390,
  200,
  room('mist', 0, 0, 390, 200),
  art('department-store', 76, 60, 92),
  art('convenience-store', 76, 157, 92),
  art('japanese-post-office', 76, 254, 92),
)
export const codesHeader = picture(
  390,
  260,
  room('straw', 0, 0, 390, 260),
  art('wrapped-gift', 104, 143, 108),
  art('coin', 48, 78, 160),
  art('admission-tickets', 56, 262, 154),
)

/** Shown for goods whose picture is still loading or missing. */
export const bareGoods = picture(
  200,
  200,
  box(0, 0, 200, 200, colours.sunken),
  wordmark(54.5, 88, 22.5, 2.2, '#d2d2d2'),
)

export const grownUpsOnly = picture(200, 200, photo('no-one-under-eighteen', 'linen', 200, 0))

/**
 * The radius of 32 is half the side, so the cut is a circle. The shoulders reach down to 58 + 17 =
 * 75, past the edge at 64, and rely on being cut off there.
 */
export const noOne = picture(
  64,
  64,
  cut(
    0,
    0,
    64,
    64,
    32,
    box(0, 0, 64, 64, '#efe9e0'),
    '<g fill="#cfc4b4"><circle cx="32" cy="25" r="11"/><ellipse cx="32" cy="58" rx="21" ry="17"/></g>',
  ),
)

/** A coupon's paper: the value goes left of the seam, the words right of it. */
export const coupon = picture(
  358,
  96,
  `<path d="M8 0H100A6 6 0 0 0 112 0H350A8 8 0 0 1 358 8V88A8 8 0 0 1 350 96H112A6 6 0 0 0 100 96H8A8 8 0 0 1 0 88V8A8 8 0 0 1 8 0Z" fill="${colours.accentPale}"/><path d="M106 14V84" stroke="${colours.accent}" stroke-width="2" stroke-linecap="round" stroke-dasharray="4 6"/>`,
)

/** One side of an identity card, to be photographed. */
function card(...face: string[]) {
  // The face is painted before the camera button, because the button lies over the lower right
  // corner of the card. Its edge has the colour of the ground, which makes it look set apart from
  // the card. The icon starts at 93.5 because 93.5 + 15 / 2 = 101, the centre of the circle; the
  // same sum gives 62 downwards.
  return picture(
    124,
    79,
    box(0, 0, 124, 79, colours.sunken, 8),
    `<rect x="22.750" y="13.750" width="78.500" height="51.500" rx="6" fill="#fff" stroke="${colours.outline}" stroke-width="1.500"/>`,
    ...face,
    `<circle cx="101" cy="62" r="13" fill="${colours.accentDeep}" stroke="${colours.sunken}" stroke-width="2"/>`,
    icon('solar:camera-linear', 15, colours.white, 93.5, 54.5),
  )
}

export const cardFront = card(
  '<g fill="#cfc4b4"><circle cx="40" cy="33" r="6"/><path d="M29 53a11 10 0 0 1 22 0Z"/></g>',
  `<path d="M60 30H90M60 39H90M60 48H78" stroke="${colours.outline}" stroke-width="2" stroke-linecap="round"/>`,
)
/**
 * The dark strip runs from 23.5 to 100.5, exactly between the inner edges of the card's outline:
 * 22.75 + 0.75 on the left and 101.25 - 0.75 on the right.
 */
export const cardBack = card(
  box(23.5, 22, 77, 10, '#cfc4b4'),
  `<path d="M32 43H66M32 52H54" stroke="${colours.outline}" stroke-width="2" stroke-linecap="round"/>`,
)

/* ── Waiting: the ring of twelve stitches goes round ── */

const ring = (turn: number) =>
  Array.from({ length: 12 }, (_, stitch) => {
    // Counts how many turns ago this stitch was the leading one. Adding 12 keeps the remainder
    // from going negative: at turn 0, stitch 11 gives (0 - 11 + 12) % 12 = 1, so it comes right
    // behind the leader.
    const behind = (turn - stitch + 12) % 12
    // The leader is opaque and each step behind it loses a tenth: 1, 0.9, 0.8 and so on. From 9
    // steps behind, the floor of 0.15 holds, so the whole ring stays visible and the share can't
    // fall below zero, as it would at 11.
    const share = Math.max(0.15, 1 - behind / 10)
    // The stitch is drawn at the top and then turned by 30 degrees for each place. The turning
    // point's 120.750 is the stitch's own middle, 119.500 + 1.250, so that every stitch points
    // straight at the centre.
    return `<rect x="119.500" y="97" width="2.500" height="8" rx="1.250" fill="${colours.accent}" fill-opacity="${share}" transform="rotate(${stitch * 30} 120.750 120.500)"/>`
  }).join('')

/**
 * There are as many frames as stitches, so the last frame, led by stitch 11, runs on into the
 * first without a jump. Another number of stitches must also change the remainder and the angle in
 * the ring.
 */
export const waiting: Drawing = {
  width: 241,
  height: 241,
  frames: Array.from({ length: 12 }, (_, turn) => box(76, 76, 89, 89, colours.white, 16) + ring(turn)),
}

/* ── First-use guides: a page that shows what the app does, in three steps ── */

interface Guide {
  title: string
  steps: [title: string, line: string][]
  start: string
}

/** Screens of 9:16 cut off 75 at the top and at the bottom, so nothing important may be there. */
const guide = (things: string[], texts: ByLanguage<Guide>, language: Language): Drawing => {
  // What matters stays inside the part that is never cut off: the wordmark starts at 104, below
  // 75, and the button ends at 700 + 48 = 748, above 844 - 75 = 769.
  const { title, steps, start } = texts[language]
  // One ground for each of three steps. The type of the steps allows any number, but a fourth
  // would find neither a ground nor a thing here.
  const grounds = ['mist', 'straw', 'moss'] as const
  return picture(
    390,
    844,
    box(0, 0, 390, 844, colours.white),
    cloth(0, 0, 390, 296),
    wordmark(32, 104, 32, 1.8),
    words(title, 32, 198, { size: 28, strong: true, language }),
    ...steps.flatMap(([name, text], index) => {
      // The rows start at 336, 460 and 584. The first photo ends at 416, so the stitches at 336 +
      // 102 = 438 sit halfway to the next one; the last row has none after it. The third photo
      // ends at 664, clear of the button at 700.
      const top = 336 + index * 124
      return [
        photo(things[index], grounds[index], 80, 40, 32, top),
        index < steps.length - 1 ? stitches(72, top + 102, colours.accent, true) : '',
        words(name, 132, top + 28, { size: 18, strong: true, language }),
        words(text, 132, top + 52, { size: 14, colour: colours.soft, language }),
      ]
    }),
    box(32, 700, 326, 48, colours.accentDeep, 8),
    words(start, 195, 730, { size: 16, strong: true, colour: colours.white, anchor: 'middle', language }),
  )
}

/**
 * Lines are broken by hand, since the guide passes no width to wrap at. Text starts at 132 on a
 * page of 390, so a longer line soon runs off the right edge.
 */
const homeTexts: ByLanguage<Guide> = {
  en: {
    title: 'Shop in Japan\nfrom anywhere',
    steps: [
      ['Find it', 'Search Japanese marketplaces\nin your own language'],
      ['We buy it', 'Your order arrives at our\nwarehouse in Japan'],
      ['It comes to you', 'Send several things home\nin one parcel'],
    ],
    start: 'Start shopping',
  },
  ja_JP: {
    title: '世界のどこからでも\n日本でお買い物',
    steps: [
      ['見つける', '日本のマーケットをまとめて\n検索できます'],
      ['代わりに購入', 'ご注文の品は日本の倉庫に\n届きます'],
      ['お手元へ', 'いくつかの品をひとつの荷物に\nまとめて発送します'],
    ],
    start: '買い物をはじめる',
  },
  zh_CN: {
    title: '无论身在何处\n轻松购遍日本',
    steps: [
      ['找到好物', '用熟悉的语言\n搜索日本各大平台'],
      ['我们代购', '您订购的商品\n会先送到日本仓库'],
      ['寄送到家', '多件商品可以合并成\n一个包裹寄出'],
    ],
    start: '开始购物',
  },
  zh_TW: {
    title: '無論身在何處\n輕鬆購遍日本',
    steps: [
      ['找到好物', '用熟悉的語言\n搜尋日本各大平台'],
      ['我們代購', '您訂購的商品\n會先送到日本倉庫'],
      ['寄送到家', '多件商品可以合併成\n一個包裹寄出'],
    ],
    start: '開始購物',
  },
}

const memberTexts: ByLanguage<Guide> = {
  en: {
    title: 'Everything of yours\nin one place',
    steps: [
      ['Follow your orders', 'From payment to our\nwarehouse in Japan'],
      ['Send them home', 'Combine what has arrived\ninto one parcel'],
      ['Pay less', 'Use coupons when you order,\nexchange coins for more'],
    ],
    start: 'Got it',
  },
  ja_JP: {
    title: 'あなたのすべてを\nひとつの場所に',
    steps: [
      ['注文を見守る', 'お支払いから日本の倉庫に\n届くまで'],
      ['まとめて発送', '届いた品をひとつの荷物に\nまとめられます'],
      ['おトクに買う', 'ご注文にクーポンが使えます\nコインはクーポンと交換できます'],
    ],
    start: 'わかりました',
  },
  zh_CN: {
    title: '您的一切\n都在这里',
    steps: [
      ['跟进订单', '从付款到入库\n每一步都看得见'],
      ['合并寄送', '已入库的商品可以\n合并成一个包裹'],
      ['买得更省', '下单时可以使用优惠券\n金币可以兑换优惠券'],
    ],
    start: '知道了',
  },
  zh_TW: {
    title: '您的一切\n都在這裡',
    steps: [
      ['跟進訂單', '從付款到入庫\n每一步都看得見'],
      ['合併寄送', '已入庫的商品可以\n合併成一個包裹'],
      ['買得更省', '下單時可以使用優惠券\n金幣可以兌換優惠券'],
    ],
    start: '知道了',
  },
}

/**
 * The things pair with the steps by position, so reordering the steps of the texts means
 * reordering these names too.
 */
export const homeGuide = (language: Language) => guide(['camera', 'package', 'airplane'], homeTexts, language)
export const memberGuide = (language: Language) =>
  guide(['receipt', 'package', 'coin'], memberTexts, language)

/* ── How an auction goes ── */

const auctionTexts: ByLanguage<string[]> = {
  en: ['Enter\nyour bid', 'Pay in\nadvance', 'We bid\nfor you', 'Arrives at\nwarehouse', 'Shipped\nto you'],
  ja_JP: ['入札額を\n入力', '先に\nお支払い', '代わりに\n入札', '倉庫に\n到着', 'お手元へ\n発送'],
  zh_CN: ['填写\n出价', '预先\n付款', '我们\n代拍', '商品\n入库', '寄送\n到家'],
  zh_TW: ['填寫\n出價', '預先\n付款', '我們\n代標', '商品\n入庫', '寄送\n到家'],
}

export const auction = (language: Language): Drawing =>
  picture(
    358,
    88,
    ...['pen-new-square', 'card-2', 'sledgehammer', 'box', 'plain'].flatMap((name, index, all) => {
      // The middle of one of five equal columns of 71.6: 35.8, 107.4, 179 and so on. Half a column
      // further, at 71.6 for the first, come the stitches, halfway between two icons.
      const middle = 358 * ((index + 0.5) / all.length)
      return [
        icon(`solar:${name}-linear`, 24, colours.text, middle - 12, 12),
        index < all.length - 1 ? stitches(middle + 358 / all.length / 2, 24) : '',
        words(auctionTexts[language][index], middle, 54, { size: 12, anchor: 'middle', language }),
      ]
    }),
  )

/* ── Sharing and inviting ── */

const sharingTexts: ByLanguage<[title: string, line: string]> = {
  en: ['Show what\nyou found', 'Share your parcel, earn rewards'],
  ja_JP: ['見つけたものを\n見せてください', 'シェアして特典をもらおう'],
  zh_CN: ['晒出\n您的好物', '分享包裹，赢取奖励'],
  zh_TW: ['曬出\n您的好物', '分享包裹，贏取獎勵'],
}

export const sharing = (language: Language): Drawing => {
  const [title, text] = sharingTexts[language]
  return picture(
    390,
    240,
    room('straw', 0, 0, 390, 240),
    art('package', 112, 266, 104),
    art('camera-with-flash', 56, 236, 162),
    words(title, 16, 128, { size: 26, strong: true, language }),
    words(text, 16, 212, { size: 14, colour: colours.soft, language }),
  )
}

/** The page puts a square code of 101.5 at 89, 158. */
export const poster = picture(
  279,
  350,
  cut(
    0,
    0,
    279,
    350,
    15,
    box(0, 0, 279, 350, colours.white),
    cloth(0, 0, 279, 136),
    wordmark(81, 24, 29, 1.8),
    photo('camera', 'mist', 56, 28, 43.5, 68),
    photo('teapot', 'linen', 56, 28, 111.5, 68),
    photo('t-rex', 'moss', 56, 28, 179.5, 68),
  ),
  `<rect x="81.500" y="150.500" width="116.500" height="116.500" rx="8" fill="#fff" stroke="${colours.line}"/>`,
  stitches(139.5, 288),
  words('日本で見つけて、世界のどこへでも', 139.5, 312, {
    size: 12,
    strong: true,
    anchor: 'middle',
    language: 'ja_JP',
  }),
  words('From Japan to wherever you are', 139.5, 331, { size: 11, colour: colours.soft, anchor: 'middle' }),
)

export const shareCard = picture(
  250,
  200,
  cloth(0, 0, 250, 200),
  wordmark(52, 34, 36, 1.8),
  photo('camera', 'mist', 64, 32, 21, 102),
  photo('teapot', 'linen', 64, 32, 93, 102),
  photo('t-rex', 'moss', 64, 32, 165, 102),
)

export const appSign = picture(64, 64, sign(64))

/* ── The questionnaire's award ── */

const wide = (...parts: string[]) => picture(200, 48, box(0, 0, 200, 48, colours.accentDeep, 8), ...parts)

/**
 * Only the ground is cut to round corners. The party popper comes last because it overlaps the
 * gift, which ends at 220, from 206 on.
 */
export const award = picture(
  280,
  280,
  cut(0, 0, 280, 280, 16, room('rose', 0, 0, 280, 280)),
  art('wrapped-gift', 160, 60, 72),
  art('sparkles', 44, 30, 40),
  art('party-popper', 56, 206, 178),
)
export const awardButton = wide(icon('solar:gift-linear', 24, colours.white, 88, 12))

const go = (x: number, y: number, size: number) =>
  words('GO', x, y, { size, strong: true, colour: colours.white, anchor: 'middle' })

export const wheelButton = wide(go(100, 31, 18))

/** Its tip points at what is won. */
export const wheelCentre = picture(
  88,
  104,
  `<path d="M44 0 58 28H30Z" fill="${colours.accentDeep}"/><circle cx="44" cy="60" r="42" fill="${colours.accentDeep}" stroke="#fff" stroke-width="4"/>`,
  go(44, 69, 24),
)

/**
 * The dashes must fill the ring a whole number of times, or a seam shows. The circumference is 2 ×
 * π × 159, about 999, and a dash with its gap takes 27.75, which makes 36. A new radius needs a
 * new gap.
 */
export const wheelGround = picture(
  340,
  340,
  `<circle cx="170" cy="170" r="170" fill="${colours.accentDeep}"/><circle cx="170" cy="170" r="159" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-dasharray="10 17.750"/>`,
)

/** Six fields. The wheel stops after 180 to 240 degrees. Then the third field, with the gift, is under the tip. */
const fields = [
  ['four-leaf-clover', '#e6ebdd'],
  ['gem-stone', '#e3eaee'],
  ['wrapped-gift', colours.accentPale],
  ['cherry-blossom', '#f3e5e4'],
  ['star', '#f5edd8'],
  ['teacup-without-handle', '#efe9e0'],
]

/**
 * Each field is drawn at the top, 30 degrees to either side, and then turned by its index times 60
 * plus 30. The gift, at index 2, covers 120 to 180 degrees clockwise from the top. A turn of 210
 * brings its middle, 150, to 360, just under the tip; turns of 180 and 240 bring its two edges
 * there. Moving an entry in the list therefore changes what the wheel seems to award.
 */
export const wheelFace = picture(
  300,
  300,
  '<circle cx="150" cy="150" r="150" fill="#fff"/>',
  ...fields.map(
    ([name, ground], index) =>
      `<g transform="rotate(${index * 60 + 30} 150 150)"><path d="M150 150 76 21.830A148 148 0 0 1 224 21.830Z" fill="${ground}" stroke="#fff" stroke-width="2"/>${art(name, 56, 122, 30)}</g>`,
  ),
)
