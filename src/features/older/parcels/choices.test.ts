/*
 * Checks the choices made before a parcel is sent: ways to reinforce it, notices and limits of a
 * line, the coupon text and the stored packages. The tests for ticking turn every tap into a
 * function from one state to the next and run the taps in order from a state where way 1 is
 * ticked.
 */
import { beforeEach, expect, test } from 'vitest'
import type { PayCouponEntry } from '@/api/legacy/payment'
import { appConfig } from '@/request/config'
import {
  couponText,
  districtOf,
  isTooMuch,
  lineNotice,
  reinforceOptions,
  tickMore,
  tickOption,
  tickPackage,
  tickTheirPackages,
  type Reinforcement,
  type Reinforcements,
} from './choices'
import { storedPackages } from './packages'

beforeEach(() => localStorage.clear())

const option = (id: number) => (now: Reinforcement) => tickOption(now, id)
const pack = (number: string) => (now: Reinforcement) => tickPackage(now, number)

test.each([
  [[option(2)], { option: 2, packages: [] }],
  [[option(2), option(2)], { option: undefined, packages: [] }],
  [[pack('a'), pack('b')], { option: 3, packages: ['a', 'b'] }],
  [[pack('a'), pack('a')], { option: undefined, packages: [] }],
  [[pack('a'), option(1)], { option: 1, packages: [] }],
  [[option(3)], { option: 3, packages: [] }],
])('after these taps one way is ticked, with its packages: %#', (taps, ticked) => {
  const first: Reinforcement = { option: 1, packages: [] }
  // Ticking package a replaces way 1 by way 3. Unticking it again leaves no way at all, as the
  // earlier one isn't remembered.
  expect(taps.reduce((now, tap) => tap(now), first)).toEqual(ticked)
})

const more = (id: number) => (now: Reinforcements) => tickMore(now, id)
/**
 * Sets the whole list of packages at once, unlike pack, which toggles one.
 */
const theirs =
  (...packages: string[]) =>
  (now: Reinforcements) =>
    tickTheirPackages(now, packages)

test.each([
  [[more(2)], { options: [1, 2], packages: [] }],
  [[more(2), more(1)], { options: [2], packages: [] }],
  [[theirs('a'), more(2)], { options: [1, 3, 2], packages: ['a'] }],
  [[theirs('a', 'b'), more(3)], { options: [1], packages: [] }],
  [[theirs('a'), theirs()], { options: [1], packages: [] }],
])('where several can be ticked, after these taps they are: %#', (taps, ticked) => {
  const first: Reinforcements = { options: [1], packages: [] }
  // Ways stand in the order of ticking, so [1] becomes [1, 3] and then [1, 3, 2]. Unticking way 3
  // also empties the packages.
  expect(taps.reduce((now, tap) => tap(now), first)).toEqual(ticked)
})

test('ways without a title are not offered, nor more than the server has', () => {
  const titles = { InFeeTitle: 'a', OutFeeTitle: '', SingleFeeTitle: 'c' }
  expect(reinforceOptions(titles).map(({ id }) => id)).toEqual([1])
  // The flag adds ways 2 and 3 together, but way 2 has an empty title and drops out again.
  expect(reinforceOptions({ ...titles, IsShowReinforcement: 1 }).map(({ id }) => id)).toEqual([1, 3])
  expect(reinforceOptions({})).toEqual([])
})

const lines = [1, 2, 6, 8].map(ID => ({ ID }))
test.each([
  [6, lines, 'Late', 'tips'],
  [6, lines, '', 'disclaimer'],
  [8, lines, 'Late', undefined],
  [9, lines, '', undefined],
  [9, lines.slice(0, 3), '', 'disclaimer'],
])('line %i of %j with the tip "%s" asks for: %s', (line, offered, tips, notice) => {
  expect(lineNotice(line, offered, tips)).toBe(notice)
})

const address = { AddressID: 1, Address: 'China Hubei Wuhan Hongshan Street' }
test.each([
  [{ Weight: 6 }, 9, false],
  [{ Weight: 6.01 }, 9, true],
  [{ Weight: 6.01 }, 6, false],
  [{ ProductCount: 16 }, 9, true],
  [{ TotalCommodityMoney: 30_000 }, 9, false],
  [{ Weight: 9, Address: 'China Hubei Wuhan Hongshan' }, 9, false], // no district
])('%j in area %i is too much for one line: %s', (facts, area, isTold) => {
  // The limits themselves are still allowed: a weight of 6 or a value of 30,000 passes, 6.01
  // doesn't. In other areas nothing is too much.
  expect(isTooMuch({ ...address, ...facts }, area)).toBe(isTold)
  // The district is the fourth of at least five words; with four words there is none.
  expect(districtOf(address.Address)).toBe('Hongshan')
})

test('the chosen coupon is sent in its group', () => {
  const coupons = [
    { ID: 7, ToUse: 2 },
    { ID: 8, ToUse: 1 },
    { ID: 9, ToUse: 1 },
  ] as PayCouponEntry[]
  // Coupon 9 shares group 1 with coupon 8 and must not clear it. Group 1 comes first although the
  // list starts with group 2, since an object's integer keys run in ascending order.
  expect(couponText(coupons, 8)).toBe('[{"Type":"1","couponstr":"8"},{"Type":"2","couponstr":""}]')
  expect(couponText([], undefined)).toBe('[]')
})

test.each([
  [[{ PackageNo: 'a' }, null, {}], 1],
  [{ address: 1, packages: ['a'] }, 0], // today's record under the same name
  [undefined, 0],
])('%j holds %i packages', (stored, count) => {
  if (stored) appConfig.mineWrapPro = stored
  // The null entry and the one without a number aren't counted, and a record that is no list holds
  // no packages.
  expect(storedPackages()).toHaveLength(count)
})
