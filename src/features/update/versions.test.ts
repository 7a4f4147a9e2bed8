/*
 * Checks the three decisions taken from the server's version record: whether a build is offered a
 * newer version, where that version is fetched, and what one named version hides. Each table row
 * hands one record and one build to a function and compares the answer, so a new rule is covered
 * by adding a row.
 */
import { expect, test, vi } from 'vitest'
import { newerVersion, placeOfUpdate, visibility } from './versions'

/**
 * Both builds are iOS at 4.26; rows about Android abroad replace the platform.
 */
const inland = { inland: true, platform: 'ios', version: '4.26' }
const abroad = { ...inland, inland: false }

// Text versions are compared character by character: '4.3' beats '4.26' because '3' follows '2',
// and '4.100' loses because '1' precedes it. The number 10 is compared as a number and comes back
// as '10'. A missing switch counts as on, while 0, '0' and '' count as off.
test.each([
  [{ isOpenDomestic: 1, domesticVersion: '4.26' }, inland, undefined],
  [{ isOpenDomestic: 1, domesticVersion: '4.3' }, inland, '4.3'],
  [{ isOpenDomestic: 1, domesticVersion: '4.100' }, inland, undefined],
  [{ isOpenDomestic: 1, domesticVersion: '4.25' }, inland, undefined],
  [{ isOpenDomestic: '0', domesticVersion: '9.99' }, inland, undefined],
  [{ isOpenDomestic: '', domesticVersion: '9.99' }, inland, undefined],
  [{ domesticVersion: '9.99' }, inland, '9.99'],
  [{ isOpenDomestic: 1, domesticVersion: 4.26 }, inland, undefined],
  [{ isOpenDomestic: 1, domesticVersion: 10 }, inland, '10'],
  // A record without a version must not block the app.
  [{}, inland, undefined],
  [{ isOpenDomestic: 1, domesticVersion: '' }, inland, undefined],
  // Builds for other countries use the fields of their platform.
  [{ isOpenDomestic: 1, domesticVersion: '9', isOpenIOS: 0, iosversion: '9' }, abroad, undefined],
  [{ isOpenIOS: 1, iosversion: '5' }, abroad, '5'],
  [{ isOpenIOS: 1, iosversion: '5' }, { ...abroad, platform: 'android' }, undefined],
  [{ isOpenAbroad: 1, abroadVersion: '5' }, { ...abroad, platform: 'android' }, '5'],
])('%o offers %o the version %s', (record, build, version) => {
  expect(newerVersion(record, build)).toBe(version)
})

test.each([
  ['ios', true, { IsAllUpdate: 1 }, 'https://store.example/ios'],
  ['android', false, { IsAllUpdate: 1 }, 'https://store.example/android'],
  ['android', true, { IsAllUpdate: 1 }, 'https://selvane.example/installer'],
  // The app replaces its own files.
  ['android', true, { IsAllUpdate: 0 }, ''],
  ['android', true, { IsAllUpdate: 1, AllUpdateUrl: undefined }, ''],
])('on %s, inland: %s, a version with %o is fetched at %j', (platform, isInland, record, place) => {
  vi.stubEnv('VITE_STORE_IOS', 'https://store.example/ios')
  vi.stubEnv('VITE_STORE_ANDROID', 'https://store.example/android')
  // The record is spread last, so an explicit `AllUpdateUrl: undefined` removes the default
  // address and the expected place is ''.
  const told = { AllUpdateUrl: 'https://selvane.example/installer', ...record }
  expect(placeOfUpdate(told, { platform, inland: isInland, version: '4.26' })).toBe(place)
})

// '3,,125,' splits into '3', '', '125' and ''. The empty parts must go before the conversion, or
// they would become 0.
test.each([
  [{ closeVersion: '4.26', closeSite: '3,,125,' }, false, [3, 125]],
  [{ closeVersion: 4.26, closeSite: '' }, false, []],
  [{ closeVersion: '4.27' }, true, []],
  [{}, true, []],
])('under %o auctions show: %s', (record, visibleBidVersion, visibleSite) => {
  expect(visibility(record, inland)).toEqual({ visibleBidVersion, visibleSite })
})
