import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { type Promotion, readTime, splitSpan } from '../../promotion'

/** A product as the designer put it into a slot of a sale. */
export interface FlashSaleProduct extends Promotion {
  /** Of the older mall. */
  id?: number | string
  url?: string
  name?: string
  pricesign?: string
  pricevalue?: number | string
  oldpriceshow?: string
  /** Pieces left. */
  ShengYu?: number | string
  /** The share that is sold already, in percent. */
  YiQiang?: number | string
  /** Percent off. */
  Percen?: number | string
  /** Pieces in the warehouse, and the text about them. */
  realnumber?: number | string
  tips48?: string
}

/** Goods that are on sale from one moment to another. */
export interface FlashSlot {
  goods: FlashSaleProduct[]
  start: number
  end: number
  /** The start as the designer typed it: "2024-07-30 10:00:00". */
  start_time: string
}

const SECOND = 1000
const DAY = 24 * 60 * 60 * SECOND
const BEIJING = 8 * 60 * 60 * SECOND

/** The slots of a sale. The times are those of the first product. A slot without products is left out. */
export const readSlots = (prolist: readonly unknown[]): FlashSlot[] =>
  prolist.flatMap(entry => {
    const goods = listOf<FlashSaleProduct>(entry as FlashSaleProduct[])
    const { PromotionStart = '', PromotionEnd } = goods[0] ?? {}
    const [start, end] = [readTime(PromotionStart), readTime(PromotionEnd)]
    return start && end ? [{ goods, start, end, start_time: PromotionStart.trim() }] : []
  })

export const hasBegun = ({ start }: FlashSlot, now: number) => start <= now
/** The last second counts until its end. */
const isOver = (slot: FlashSlot, now: number) => hasBegun(slot, now) && now >= slot.end + SECOND

/** How many slots have ended. They are removed from the start of the sale, one after the other. */
export function slotsOver(slots: FlashSlot[], now: number): number {
  const first = slots.findIndex(slot => !isOver(slot, now))
  return first < 0 ? slots.length : first
}

/** The time until a slot ends, or until it begins. */
export function timeLeft(slot: FlashSlot, now: number) {
  const target = hasBegun(slot, now) ? slot.end : slot.start
  return splitSpan(Math.max(0, Math.trunc((target - now) / SECOND)))
}

/** Milliseconds until the next midnight in Beijing. */
export const untilMidnight = (now: number) => DAY - ((now + BEIJING) % DAY)

const hourOf = ({ start_time }: FlashSlot) => start_time.slice(11, 16)
const dayOf = ({ start_time }: FlashSlot) => start_time.slice(5, 10)

/** When a slot begins, in two lines. The day is that of Beijing. */
export function slotLabel(slot: FlashSlot, now: number): [day: string, hour: string] {
  const wait = slot.start - now
  if (wait <= untilMidnight(now)) return [i18n.itoday, hourOf(slot)]
  if (wait < untilMidnight(now) + DAY) return [i18n.itomorrow, hourOf(slot)]
  return [dayOf(slot), hourOf(slot)]
}

/** The same, but the running slot says that it runs, and all others have their date. */
export function tabLabel(slot: FlashSlot, now: number): [day: string, hour: string] {
  return hasBegun(slot, now) ? [i18n.itoday, i18n.qianggouing] : [dayOf(slot), hourOf(slot)]
}

/** Whether a product can be bought now, later, or not any more. */
export const stateOf = ({ ShengYu }: FlashSaleProduct, isOpen: boolean) =>
  !isOpen ? 'soon' : Number(ShengYu) > 0 ? 'open' : 'gone'

export const priceOf = ({ pricesign = '', pricevalue = '' }: FlashSaleProduct) => `${pricesign} ${pricevalue}`
