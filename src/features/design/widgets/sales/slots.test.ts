/*
 * Checks how sale slots are read from lists of products, labelled, and followed in time. All
 * moments are counted from a fixed `NOW`, and times are typed in the zone of the machine that runs
 * the tests, so the expected texts are built with the same helper.
 */
import { expect, test } from 'vitest'
import { readSlots, slotLabel, slotsOver, stateOf, tabLabel, timeLeft } from './slots'

const HOUR = 3_600_000
/** 15:00 in Beijing. */
const NOW = Date.UTC(2026, 6, 29, 7)

/** A moment as the phone's own clock tells it, which is how designers type it. */
const typed = (moment: number) => {
  // `toISOString` writes UTC, so the moment is shifted first. In Beijing the offset is -480
  // minutes, which adds eight hours and makes the text show local time.
  const date = new Date(moment - new Date(moment).getTimezoneOffset() * 60_000)
  return date.toISOString().slice(0, 19).replace('T', ' ')
}
const slot = (start: number, end: number) => [{ PromotionStart: typed(start), PromotionEnd: typed(end) }]
const read = (start: number, end = start + HOUR) => readSlots([slot(start, end)])[0]!

// From 15:00, midnight is 9 hours away and still counts as today; the next midnight, after 33
// hours, no longer counts as tomorrow and shows its date.
test.each([
  [-20 * HOUR, '今天'], // began yesterday
  [5 * HOUR, '今天'],
  [9 * HOUR, '今天'], // midnight itself
  [9 * HOUR + 1000, '明天'],
  [33 * HOUR - 1000, '明天'],
  [33 * HOUR, typed(NOW + 33 * HOUR).slice(5, 10)],
])('at 15:00 in Beijing, a slot that begins after %i ms is of %s', (wait, day) => {
  expect(slotLabel(read(NOW + wait), NOW)).toEqual([day, typed(NOW + wait).slice(11, 16)])
})

// One millisecond before the start, the tab still shows date and time.
test('tabs say that a sale runs only once it does', () => {
  expect(tabLabel(read(NOW), NOW)).toEqual(['今天', '抢购中'])
  expect(tabLabel(read(NOW), NOW - 1)).toEqual([typed(NOW).slice(5, 10), typed(NOW).slice(11, 16)])
})

test('a sale runs slot by slot, each to the end of its last second', () => {
  const slots = readSlots([slot(NOW, NOW + HOUR), slot(NOW + 125 * HOUR, NOW + 130 * HOUR)])
  const at = (moment: number) => {
    const over = slotsOver(slots, moment)
    const left = slots[over] && timeLeft(slots[over], moment)
    return [over, left && `${left.hours}:${left.minutes}:${left.seconds}`]
  }
  expect(at(NOW - 61_000)).toEqual([0, '0:1:1'])
  expect(at(NOW)).toEqual([0, '1:0:0'])
  expect(at(NOW + HOUR + 999)).toEqual([0, '0:0:0'])
  // The first slot lasts 999 ms beyond its typed end. One second after that end, the next start is
  // 125 h - 1 h - 1 s away.
  expect(at(NOW + HOUR + 1000)).toEqual([1, '123:59:59']) // more hours than a day has
  // Once all slots are over, the index equals their number and points at no slot.
  expect(at(NOW + 131 * HOUR)).toEqual([2, undefined])
})

// While the slot is closed the stock doesn't matter; once it is open, a missing number counts as
// none left.
test.each([
  [5, false, 'soon'],
  [0, false, 'soon'],
  ['5', true, 'open'],
  [0, true, 'gone'],
  [undefined, true, 'gone'],
])('with %j pieces left and the slot open: %s, goods are %s', (ShengYu, isOpen, state) => {
  expect(stateOf({ ShengYu }, isOpen)).toBe(state)
})

test('what has no goods or no times is no slot', () => {
  const unreadable = [{ PromotionStart: 'soon', PromotionEnd: '' }]
  expect(readSlots([null, {}, [], [null], unreadable, slot(NOW, NOW + HOUR)])).toHaveLength(1)
})
