/*
 * Checks the rules of the address form and the walk through the tree of regions, without a server
 * or a page. Most cases start from one complete address and change a field or two, or switch
 * between mainland China and elsewhere, because that switch decides which checks apply and how
 * many levels of region count. The region cases share one small tree.
 */
import { expect, test } from 'vitest'
import type { RegionNode } from '@/api/system'
import { setLanguage } from '@/common/i18n'
import { contactFault, differsFrom, faultIn, type Field, formOf, withRegion } from './addressForm'
import { endAt, positionOf, regionChoices } from './regions'

// The expected messages below are written in English, so the language must be set before the first
// test runs.
await setLanguage('en')

/**
 * The id and defaultAddr are numbers here, while the form holds its id as a text.
 */
const filled = {
  id: 1,
  contactName: 'Mei',
  contactPhone: '13800138000',
  contactEmail: 'mei@example.com',
  country: 'China',
  state: 'Guangdong',
  city: 'Shenzhen',
  district: 'Nanshan',
  detail: 'Road 1',
  postCode: '518000',
  defaultAddr: 1,
  idcardNo: '1101',
}

/** The faults of a form, in mainland China and elsewhere; a dash where there is none. */
test.each<[field: Field, value: string, mainland: string, elsewhere: string]>([
  ['contactName', ' ', 'Enter your name', 'Enter your name'],
  ['contactPhone', '', 'Please enter a valid phone number', 'Please enter a valid phone number'],
  ['contactPhone', '1380013800', 'Please enter a valid phone number', '-'],
  ['contactPhone', '13800138000', '-', '-'],
  ['contactEmail', '', 'Enter a valid email address', 'Enter a valid email address'],
  ['captchaCode', '', 'Enter the verification code', 'Enter the verification code'],
])('%s "%s": in mainland China %s, elsewhere %s', (field, value, mainland, elsewhere) => {
  expect(faultIn(field, value, true) ?? '-').toBe(mainland)
  expect(faultIn(field, value, false) ?? '-').toBe(elsewhere)
})

// The e-mail is checked only for addresses abroad, so the same broken one passes in the last row.
// Signs such as + and brackets don't spoil a phone number.
test.each([
  [{ contactPhone: '+61(4)12-34' }, false, undefined],
  [{ contactPhone: '12345' }, false, 'Please enter a real phone number'],
  [{ contactEmail: 'mei@' }, false, 'Enter a valid email address'],
  [{ contactEmail: 'mei@' }, true, undefined],
])('a form with %o, in mainland China: %s, is told %s', (change, isMainland, fault) => {
  expect(contactFault(formOf({ ...filled, ...change }, isMainland), isMainland)).toBe(fault)
})

test('a known address fills the form without its nulls, and needs a new code', () => {
  // The postal code alone would mark the address as one abroad, but the district is there too, so
  // all four levels go into nation.
  const form = formOf({ ...filled, wechatCode: null as never }, true)
  expect(form).toMatchObject({
    id: '1',
    wechatCode: '',
    captchaCode: '',
    nation: 'China Guangdong Shenzhen Nanshan',
  })
  // Outside mainland China levelsOf gives 2, so nation stops after the state.
  expect(formOf(filled, false).nation).toBe('China Guangdong')
  expect(differsFrom({ name: 'Mei', id: '1101' }, form)).toBe(false)
  expect(differsFrom({ name: 'Mei', id: '1102' }, form)).toBe(true)
})

test('another region leaves no district of the one before', () => {
  // With two names withRegion leaves out the key city altogether, so the spread keeps Shenzhen; an
  // empty city would overwrite it.
  const moved = { ...formOf(filled, false), ...withRegion(['Australia', 'Victoria']) }
  expect(moved).toMatchObject({ country: 'Australia', state: 'Victoria', district: '', city: 'Shenzhen' })
  expect(withRegion(['China', 'Guangdong', 'Dongguan'])).toEqual({
    country: 'China',
    state: 'Guangdong',
    city: 'Dongguan',
    district: '',
    nation: 'China Guangdong Dongguan',
  })
})

/**
 * A region made here without children gets an empty list, while Monaco below has no list at all.
 * Both must count as an end.
 */
const region = (id: number, name: string, ...children: RegionNode[]): RegionNode => ({ id, name, children })
const countries = [
  region(
    9,
    'China',
    region(2, 'Hidden'),
    region(10, 'Guangdong', region(11, 'Dongguan'), region(12, 'Shenzhen', region(13, 'Nanshan'))),
  ),
  { id: 5, name: 'Monaco' },
]

test('the picker has as many wheels as the address has levels, and never shows region 2', () => {
  const [china, monaco] = regionChoices(countries, 2)
  // Two levels are used up at Guangdong, so its cities are cut off although the tree has them.
  expect(china!.children).toEqual([{ text: 'Guangdong', value: 10, children: undefined }])
  expect(monaco).toEqual({ text: 'Monaco', value: 5, children: undefined })
  const all = regionChoices(countries, 4)
  expect(positionOf(all, ['China', 'Guangdong', 'Shenzhen', 'Nanshan'])).toEqual([9, 10, 12, 13])
  // The search stops at the first unknown name, so only China's position is left.
  expect(positionOf(all, ['China', 'Victoria', 'Melbourne', ''])).toEqual([9])
})

// Monaco ends the path at its first name, and the rest isn't looked at. Shenzhen still has a
// district below it, and an unknown or empty name gives false.
test.each([
  [['China', 'Guangdong', 'Dongguan'], true],
  [['China', 'Guangdong', 'Shenzhen'], false],
  [['China', ''], false],
  [['Monaco', '', 'La Condamine'], true],
  [['Atlantis', 'North', 'Harbour'], false],
])('the regions end at %o: %s', (path, expected) => {
  expect(endAt(countries, ...path)).toBe(expected)
})
