import type { LanguageCode } from '../../src/request/languages'
import type { FlashSaleProduct } from '../../src/features/design/widgets/sales/slots'
import { type Good, smallPictureOf } from '../goods/index'
import { wordsIn } from '../texts'
import type { Part } from './parts'

const HOUR = 60
const MINUTE = 60_000

/**
 * The phone reads the times of a sale by its own clock, so they are written by this machine's: "2026-07-30 10:00:00".
 */
function clockText(moment: Date) {
  const [date, clock] = [
    [moment.getFullYear(), moment.getMonth() + 1, moment.getDate()],
    [moment.getHours(), moment.getMinutes(), moment.getSeconds()],
  ].map(parts => parts.map(part => String(part).padStart(2, '0')))
  return `${date.join('-')} ${clock.join(':')}`
}

/** A moment some minutes from now. Those that are whole hours away fall on the hour. */
function at(minutes: number) {
  const step = minutes % HOUR ? 1 : HOUR * MINUTE
  return clockText(new Date(Math.ceil((Date.now() + minutes * MINUTE) / step) * step))
}

/** From when to when an offer holds, in hours from now. */
export const promotionTimes = (from: number, to: number) => ({
  PromotionStart: at(from * HOUR),
  PromotionEnd: at(to * HOUR),
})

/** Goods at a lower price between two moments, in minutes from now; some of them are gone already. */
function slot(goods: Good[], language: LanguageCode, from: number, to: number): FlashSaleProduct[] {
  return goods.map((good, index) => ({
    PromotionStart: at(from),
    PromotionEnd: at(to),
    id: good.id,
    url: smallPictureOf(good),
    name: wordsIn(language, good.title),
    pricesign: 'JPY',
    pricevalue: Math.round(good.yen * 0.07) * 10,
    oldpriceshow: `JPY ${good.yen}`,
    Percen: 30,
    ShengYu: index % 4 === 2 ? 0 : 5,
    YiQiang: String((index * 23 + 35) % 50),
    realnumber: index % 3 ? 0 : 5,
    tips48: wordsIn(language, ['Leaves within 48 hours', '48小时内发货', '48時間以内に発送']),
  }))
}

/** When the slots of a sale begin and end, in minutes from now. */
const courses = {
  /** The first slot is over, the second ends soon, the third begins tomorrow. */
  running: [
    [-5 * HOUR, -HOUR],
    [-HOUR, 2],
    [20 * HOUR, 26 * HOUR],
  ],
  coming: [
    [HOUR, 3 * HOUR],
    [50 * HOUR, 60 * HOUR],
  ],
  long: [
    [-HOUR, 5 * HOUR],
    [20 * HOUR, 26 * HOUR],
  ],
  ended: [[-5 * HOUR, -HOUR]],
} satisfies Record<string, [from: number, to: number][]>

export const sale = (
  type: string,
  course: keyof typeof courses,
  goods: Good[],
  language: LanguageCode,
  more = {},
): Part => ({
  type,
  ...more,
  cont: {
    prolist: courses[course].map(([from, to], index) =>
      slot(goods.slice(index * 8, index * 8 + 8), language, from, to),
    ),
  },
})

/** The block that is only an example of a sale has its goods in one list. */
export const demoSale = (goods: Good[], language: LanguageCode): Part => ({
  type: 'limit2',
  defin4: '/down/appview/limit2_more.png',
  defin5: '/static/images/fast.png',
  defin6: '/static/images/cart.png',
  cont: { prolist: slot(goods.slice(0, 8), language, 0, HOUR) },
})
