/*
 * Checks the two helpers behind the address form: which fault `faultOf` reports first, and which
 * area name and numbers `areaOf` builds.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/common/i18n'
import { areaOf, emptyAddress, faultOf } from './addressForm'

/**
 * Passes all the checks by itself, so a fault in a row below can only come from the fields that
 * the row overwrites.
 */
const whole = {
  ...emptyAddress(),
  Consignee: 'Mei Tanaka',
  MobilePhone: '+61412345678',
  Email: 'mei@example.com',
  PostalCode: '3053',
  Address: '120 Lygon Street',
  CityName: 'Melbourne',
  AreaName: 'Australia Victoria',
}

/** Each row has one more fault than the one above, which shows the order of the checks. */
test.each([
  [{}, undefined],
  [{ AreaName: '' }, i18n.xuzgjzm],
  [{ AreaName: '', CityName: '' }, i18n.inputDuShi],
  [{ AreaName: '', CityName: '', Address: '' }, i18n.inputAddress],
  [{ AreaName: '', Address: '', PostalCode: '' }, i18n.inputCorCode],
  [{ PostalCode: '', Email: 'mei' }, i18n.inputCorEmail],
  [{ Email: '', MobilePhone: '12' }, i18n.inputCorPhone],
  [{ MobilePhone: '', Consignee: '' }, i18n.inputName],
])('an address with %j', (fields, fault) => {
  expect(faultOf({ ...whole, ...fields }, true)).toBe(fault)
})

test('where there are no postal codes none is asked for', () => {
  expect(faultOf({ ...whole, PostalCode: '' }, false)).toBeUndefined()
})

// A state outside the country's list keeps its name but adds no number, so "Atlantis" gives just
// "5". An empty state leaves no trailing space or comma.
test.each([
  ['Victoria', 'Australia Victoria', '5,71'],
  ['Atlantis', 'Australia Atlantis', '5'],
  ['', 'Australia', '5'],
])('the state "%s"', (state, AreaName, AreaIds) => {
  const country = { label: 'Australia', value: 5, children: [{ label: 'Victoria', value: 71 }] }
  expect(areaOf(country, state)).toEqual({ AreaName, AreaIds })
})
