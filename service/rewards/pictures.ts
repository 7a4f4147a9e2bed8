/*
 * Draws the pictures of the reward pages as SVG text when they are requested. Small helpers return
 * pieces of markup, which the larger drawings join inside one frame of fixed size. The file name
 * chooses the drawing, its language and, for coupons, cards and levels, the number. Prizes, levels
 * and coupon values are read from the modules that apply them, so those pictures follow changes
 * there. A second route serves the questionnaire's wheel under fixed names and passes other names
 * on.
 */
import { Hono } from 'hono'
import { isLanguageCode, type LanguageCode } from '../../src/request/languages'
import { definitionOf, definitions, useOf } from '../coupons/definitions'
import { rewardCoins } from '../members/centre'
import { inWords } from '../money'
import { artOf, letters } from '../pictures'
import { type Words, wordsIn } from '../texts'
import { levels } from './levels'
import { prizes, yenOf } from './wheel'

const accent = '#f04f69'
const deep = '#cf2e4a'
const pale = '#fdeef1'
const soft = '#575757'
const dark = '#1f1f1f'

/** Lengths are the app's own units: a screen is 750 wide. */
const picture = (width: number, height: number, language: LanguageCode, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><g ${letters(language)}>${parts.join('')}</g></svg>`

/**
 * The rounding is the radius of the corners in the same units; 0 leaves them square.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`

/**
 * The text goes into the markup as it is, so it must not contain characters such as < or &. Here y
 * is the baseline, and x is the middle of the text unless the last argument replaces the centring;
 * then x is its left edge.
 */
const say = (x: number, y: number, size: number, text: string, fill = dark, more = 'text-anchor="middle"') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" ${more}>${text}</text>`
const bold = 'text-anchor="middle" font-weight="600"'

/**
 * The scale takes the artwork to be 100 units wide: a size of 230 enlarges it 2.3 times, from its
 * top left corner at x and y.
 */
const art = (name: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">${artOf(name)}</g>`

/** Three stitches, as before a heading. */
const stitches = (x: number, y: number) =>
  [-18, 0, 18].map(shift => box(x + shift - 6, y, 12, 4, accent, 2)).join('')

/**
 * SVG measures angles from the right, so 90° are taken off to begin at the top. As y grows
 * downwards, larger angles run clockwise: with radius and centre 301, 0° gives 301.0 0.0 and 90°
 * gives 602.0 301.0.
 */
const point = (radius: number, degrees: number, centre: number) => {
  const angle = ((degrees - 90) * Math.PI) / 180
  return `${(centre + radius * Math.cos(angle)).toFixed(1)} ${(centre + radius * Math.sin(angle)).toFixed(1)}`
}

/** A disc cut into equal parts; the first begins so many degrees from the top, clockwise. */
function disc(radius: number, count: number, start: number, content: (index: number) => string) {
  // The content is drawn once as if its part lay at the top, then turned to the middle of the
  // part. With six parts from 0°, index 2 reaches from 120° to 180° and its content is turned by
  // 150°.
  const width = 360 / count
  return Array.from({ length: count }, (_, index) => {
    const from = start + index * width
    // From the centre out to the first edge, along the rim and back. The first flag of the arc
    // asks for the short way round, which holds for parts of up to 180°, so a disc needs at least
    // two.
    const path = `M${radius} ${radius}L${point(radius, from, radius)}A${radius} ${radius} 0 0 1 ${point(radius, from + width, radius)}Z`
    return `<path d="${path}" fill="${index % 2 ? pale : '#fff'}" stroke="#fad9df" stroke-width="2"/>
      <g transform="rotate(${from + width / 2} ${radius} ${radius})">${content(index)}</g>`
  }).join('')
}

const spin: Words = ['Spin', '抽奖', '回す']

/**
 * The dashed ring is about 2,036 units long, so dashes of 26 with gaps of 25 fit nearly 40 times
 * and hardly show a seam. The centre lies at 358 from the top; the questionnaire's wheel moves it
 * down by 17 to 375, the middle of its square.
 */
const frame = `<circle cx="375" cy="358" r="346" fill="${deep}"/>
  <circle cx="375" cy="358" r="324" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-dasharray="26 25"/>
  <circle cx="375" cy="358" r="305" fill="#fff"/>`

const claim: Words = [
  `Claim ${rewardCoins} coins`,
  `领取${rewardCoins}金币`,
  `${rewardCoins}コインを受け取る`,
]

/**
 * The keys are the file names before the first dot, so renaming one changes the address of the
 * picture.
 */
const drawings: Record<string, (language: LanguageCode) => string> = {
  /** The button below the present for new members. */
  claim: language =>
    picture(
      420,
      88,
      language,
      box(0, 0, 420, 88, deep, 16),
      say(210, 56, 32, wordsIn(language, claim), '#fff', bold),
    ),

  frame: language => picture(750, 716, language, frame),

  // Starting half a part before the top centres the first prize there: eight prizes, for example,
  // would make parts of 45° and a start at -22.5°. The parts follow the order of the prizes.
  face: language =>
    picture(
      602,
      602,
      language,
      disc(301, prizes.length, -180 / prizes.length, index => {
        const { coins, coupon } = prizes[index]
        // A prize counts as a coupon if it has one, and shows the coupon's yen; otherwise it shows
        // its number of coins.
        const isCoupon = coupon !== undefined
        const unit = isCoupon ? 'JPY' : wordsIn(language, ['coins', '金币', 'コイン'])
        return `${say(301, 88, 46, inWords(isCoupon ? yenOf(coupon) : coins), deep, bold)}
          ${say(301, 122, 24, unit, soft)}
          ${art(isCoupon ? 'receipt' : 'gem-stone', 266, 134, 70)}`
      }),
    ),

  // The helper draws stitches in the accent colour, so they are recoloured in the finished markup
  // to show up on the red knob.
  pointer: language =>
    picture(
      130,
      190,
      language,
      `<path d="M65 4 88 52H42Z" fill="${deep}"/><circle cx="65" cy="95" r="62" fill="#fff"/><circle cx="65" cy="95" r="55" fill="${deep}"/>`,
      stitches(65, 93).replaceAll(accent, '#fff'),
    ),

  draw: language =>
    picture(
      750,
      112,
      language,
      box(125, 8, 500, 96, deep, 16),
      say(375, 68, 32, wordsIn(language, spin), '#fff', bold),
    ),

  // The 30 coins are written into the texts here and must be kept equal to the reward that the
  // questionnaire gives.
  questionnaire: language =>
    picture(
      750,
      400,
      language,
      box(0, 0, 750, 400, '#e3eaee'),
      box(0, 310, 750, 90, '#d6dfe5'),
      art('notebook-with-decorative-cover', 452, 120, 230),
      say(48, 220, 48, wordsIn(language, ['Tell us', '说说您的想法', 'ご意見を']), dark, 'font-weight="600"'),
      say(
        48,
        278,
        28,
        wordsIn(language, ['and get 30 coins', '即可获得30金币', '30コインプレゼント']),
        soft,
        '',
      ),
    ),

  submit: language =>
    picture(
      600,
      100,
      language,
      box(0, 0, 600, 100, deep, 16),
      say(300, 62, 32, wordsIn(language, ['Submit', '提交', '送信']), '#fff', bold),
    ),

  poster,
}

/** The invitation page places its blocks over these bands, each at a fixed height. */
function poster(language: LanguageCode) {
  const isEnglish = language === 'en'
  // English needs larger steps. Their block grows from 590 to 890, and the rise of 300 moves the
  // blocks below by the same amount, which keeps the gaps of 20 between them. The other 130 of the
  // extra height go to the last block, which ends 32 above the edge in either case.
  const height = isEnglish ? 3730 : 3300
  const rise = isEnglish ? 300 : 0
  const words = (...text: Words) => wordsIn(language, text)
  const heading = (y: number, ...text: Words) =>
    stitches(375, y - 56) + say(375, y, 32, words(...text), dark, bold)
  const steps: [string, Words, Words][] = [
    [
      'love-letter',
      ['Send your code', '分享邀请码', 'コードを送る'],
      ['to a friend', '给好友', 'お友だちへ'],
    ],
    [
      'shopping-bags',
      ['They join and order', '好友注册并下单', '登録して注文'],
      ['their first find', '完成首单', '最初のお買い物'],
    ],
    [
      'wrapped-gift',
      ['You get 50 coins', '您获得50金币', '50コイン獲得'],
      ['and a spin', '和一次抽奖', '抽選1回分も'],
    ],
  ]
  const gap = isEnglish ? 285 : 195
  return picture(
    750,
    height,
    language,
    box(0, 0, 750, height, '#f8f8f8'),
    box(0, 0, 750, 600, pale),
    art('wrapped-gift', 255, 130, 240),
    say(375, 450, 48, words('Share the finds', '好物一起淘', '一緒に楽しもう'), dark, bold),
    say(
      375,
      510,
      28,
      words('Invite friends, collect coins', '邀请好友，领取金币', 'お友だち招待でコインをゲット'),
      soft,
    ),
    box(32, 600, 686, 640, '#fff', 16),
    box(32, 1260, 686, isEnglish ? 890 : 590, '#fff', 16),
    heading(1360, 'How it works', '如何参与', '参加方法'),
    ...steps.map(([thing, title, about], index) => {
      // Steps begin at 1420, 1660 and 1900 in English, and at 1400, 1550 and 1700 otherwise. The
      // last picture then ends at 2070 or 1820, still inside its block, which ends at 2150 or
      // 1850.
      const y = 1400 + index * (isEnglish ? 240 : 150) + (isEnglish ? 20 : 0)
      return `${art(thing, 90, y, isEnglish ? 170 : 120)}
        ${say(300, y + gap * 0.32, 30, wordsIn(language, title), dark, 'font-weight="600"')}
        ${say(300, y + gap * 0.32 + 40, 26, wordsIn(language, about), soft, '')}`
    }),
    box(32, 1870 + rise, 686, 690, '#fff', 16),
    box(32, 2580 + rise, 686, height - 2612 - rise, '#fff', 16),
  )
}

/** What a coupon is worth, on its paper. */
function drawCoupon(id: number, language: LanguageCode) {
  // The discount is the percentage that is still to be paid; without one, 100 means nothing off.
  const { type, fixedDiscount, discount = 100, weightReduction } = definitionOf(id)
  const isChinese = language.startsWith('zh')
  // Type 0 takes off yen and type 2 grams; other types are a share of the price. Chinese names the
  // tenths that remain, the other languages what is taken off: a discount of 85 reads 8.5折 or 15%
  // off.
  const [worth, unit] =
    type === 0
      ? [fixedDiscount, 'JPY']
      : type === 2
        ? [weightReduction, 'g']
        : isChinese
          ? [discount / 10, '折']
          : [100 - discount, '% off']
  return picture(
    240,
    240,
    language,
    box(0, 0, 240, 240, pale),
    box(24, 52, 192, 136, '#fff', 12),
    `<path d="M24 146H216" stroke="${accent}" stroke-width="3" stroke-dasharray="8 7"/>`,
    say(120, 112, 52, inWords(worth), deep, bold),
    say(120, 136, 18, unit, deep),
    say(120, 174, 19, wordsIn(language, useOf(id)), soft),
  )
}

/** A playing card: its back, or the coupon on its face. */
function drawCard(name: string, language: LanguageCode) {
  const ground = (fill: string) => box(0, 0, 220, 340, fill, 16)
  const edge = (stroke: string) =>
    `<rect x="14" y="14" width="192" height="312" rx="8" fill="none" stroke="${stroke}" stroke-width="4" stroke-dasharray="12 10"/>`
  // The back is the same for every coupon, so the face is not given away. For other names the
  // caller has already checked that they are the number of a coupon.
  if (name === 'back')
    return picture(220, 340, language, ground(deep), edge('#fff'), say(110, 190, 64, '?', '#fff', bold))
  return picture(
    220,
    340,
    language,
    ground('#fff'),
    edge(accent),
    art('wrapped-gift', 60, 50, 100),
    say(110, 220, 56, inWords(yenOf(Number(name))), deep, bold),
    say(110, 256, 24, 'JPY', deep),
  )
}

/**
 * The position is the level, so a new level needs a cloth here too, or its card has no valid
 * colour.
 */
const cloths = ['#6e6e6e', '#4f6b5c', '#7a6344', '#6a4fa3', '#1f1f1f']

/** Each level's card is another cloth, the more stitches the higher. */
function drawLevel(level: number) {
  // Level 0 gets one row and level 4 five, at heights from 72 to 168. Every second row starts 24
  // further right, the length of a stitch, so its stitches lie below the gaps of the row above.
  const rows = Array.from({ length: level + 1 }, (_, row) => {
    const y = 72 + row * 24 // below the tag of the current level
    return `<path d="M${420 + (row % 2) * 24} ${y}H660" stroke="${level === 4 ? '#d4ab73' : '#fff'}" stroke-opacity=".55" stroke-width="5" stroke-linecap="round" stroke-dasharray="24 24"/>`
  })
  // The card has no text, so the language doesn't matter. Without the added attribute the picture
  // would keep its proportions; with it, the cloth stretches to fill the space it is given. Only
  // the first match, the outer tag, is replaced.
  const card = picture(660, 340, 'en', box(0, 0, 660, 340, cloths[level]), ...rows)
  return card.replace('<svg', '<svg preserveAspectRatio="none"')
}

function draw(file: string): string | undefined {
  // coupon-11.en.svg gives the name coupon-11 and the language en, and then the kind coupon and
  // the number 11. What follows the language is ignored.
  const [name, language] = file.split('.')
  const [kind, number] = name.split('-')
  // This has to come before the language check: level-3.svg has no language, and svg would be
  // taken for one and refused. Numbers beyond the last level fall through and find no drawing.
  if (kind === 'level' && Number(number) in levels) return drawLevel(Number(number))
  if (!isLanguageCode(language)) return
  if (kind === 'coupon' && definitions.some(({ id }) => id === Number(number)))
    return drawCoupon(Number(number), language)
  if (kind === 'card' && (number === 'back' || definitions.some(({ id }) => id === Number(number))))
    return drawCard(number, language)
  // Looking at own keys only keeps names that every object inherits, such as constructor, from
  // being called as drawings.
  return Object.hasOwn(drawings, name) ? drawings[name](language) : undefined
}

/** The questionnaire's wheel. Its present lies where a clockwise turn of 180° to 240° brings it under the pointer. */
const stagedWheel: Record<string, () => string> = {
  'cjbj1.png': () => picture(750, 750, 'en', `<g transform="translate(0 17)">${frame}</g>`),
  'cjbj2.png': () =>
    picture(
      602,
      602,
      'en',
      disc(301, 6, 0, index => art(index === 2 ? 'wrapped-gift' : 'candy', 236, 40, 130)),
    ),
}

/**
 * Browsers may keep a picture for 86,400 seconds, a day, so a changed prize or coupon can show its
 * old picture for that long.
 */
const headers = { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' }

export const rewardPictures = new Hono()
  .get('/pictures/rewards/:file', context => {
    const drawn = draw(context.req.param('file'))
    return drawn ? context.body(drawn, 200, headers) : context.notFound()
  })
  .get('/down/appview/:file', (context, next) => {
    const drawn = stagedWheel[context.req.param('file')]?.()
    // The app's own pictures lie there too.
    return drawn ? context.body(drawn, 200, headers) : next()
  })
