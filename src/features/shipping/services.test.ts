/*
 * Checks which services are sent: one for the whole parcel or options for single packages, each
 * with the ways of packing. It also checks that a package taken by one option isn't offered to
 * another.
 */
import { expect, test } from 'vitest'
import type { ConsolidationServiceOptions } from '@/api/delivery'
import type { PackageGroup } from './packages'
import { candidatesFor, firstChoice, serviceFeeInfos, type ServiceChoice } from './services'

const ids = (...list: number[]) => list.map(id => ({ id })) as ConsolidationServiceOptions['serviceFeeFirm']
const offered: ConsolidationServiceOptions = {
  serviceFeeFirm: ids(1, 2),
  serviceFeeFirmSimilar: ids(10, 11),
  serviceFeeFirmSimilarKeepOutPackage: ids(20, 21),
  serviceFeeFirmSimilarRequestBox: ids(30),
}
const pack = (packSn: string, isOld = false) => ({ packSn, isOld }) as PackageGroup
const [a, b, old] = [pack('A'), pack('B'), pack('C', true)] as const

/**
 * Writes each service as its id and its packages, such as `10,PACKAGE_SN A`. The packing ids 20
 * and 30 come from `firstChoice` unless a case replaces them.
 */
const infos = (choice: Partial<ServiceChoice>, from = offered) =>
  serviceFeeInfos(from, { ...firstChoice(from), ...choice })?.map(({ serviceFeeId, detailIds }) =>
    [serviceFeeId, ...detailIds.map(({ detailNo, type }) => `${type} ${detailNo}`)].join(),
  )

// One chosen package is enough to send the options for single packages, even 11 with no package.
// An empty list under 10 counts as no choice, and then the packing isn't sent either.
test.each<[string, Partial<ServiceChoice>, string[] | undefined]>([
  ['the whole parcel', { currentId: 2 }, ['2', '20', '30']],
  [
    'single packages: options without one are told too',
    { chooseProList: { 10: [a, old] } },
    ['10,PACKAGE_SN A,OLD_PACKAGE_SN C', '11', '20', '30'],
  ],
  ['another way of packing', { currentId: 1, KeepOutPackageId: 21 }, ['1', '21', '30']],
  ['nothing made stronger', {}, undefined],
  ['packages taken away again', { chooseProList: { 10: [] } }, undefined],
])('services sent: %s', (_, choice, sent) => {
  expect(infos(choice)).toEqual(sent)
})

test('what is not offered is not sent', () => {
  // With no way of packing, `firstChoice` gives undefined ids, which must be left out.
  const bare = { ...offered, serviceFeeFirmSimilarKeepOutPackage: [], serviceFeeFirmSimilarRequestBox: [] }
  expect(infos({ currentId: 1 }, bare)).toEqual(['1'])
})

test.each([
  [10, ['A', 'B']],
  [11, ['B']],
])('option %i may take %j', (id, candidates) => {
  // Option 10 holds A itself and may keep it; option 11 is left with B.
  const choice = { chooseProList: { 10: [a] } }
  expect(candidatesFor(id, choice, [a, b]).map(({ packSn }) => packSn)).toEqual(candidates)
})
