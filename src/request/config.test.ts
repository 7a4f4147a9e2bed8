/*
 * Checks the settings object against real storage: the choice of server, reading and writing of
 * kept entries, texts by language, and the helpers for money and lengths.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { appConfig } from './config'

// Entries written by one test would otherwise change the next, such as the environment or the
// language.
beforeEach(() => localStorage.clear())

// Only the exact text 'dev' selects the test server; 'Dev' does not.
test.each([
  ['dev', 'https://test.example/'],
  ['Dev', 'https://example.com/'],
  ['', 'https://example.com/'],
])('with the environment %j the server is %s', (environment, address) => {
  vi.stubEnv('VITE_REST_ADDRESS', 'https://example.com/')
  vi.stubEnv('VITE_REST_ADDRESS_TEST', 'https://test.example/')
  appConfig.write('environment', environment)
  expect(appConfig.fileUrl2).toBe(`${address}app/resource/azure`)
  vi.unstubAllEnvs()
})

test('every reader sees the last write, and nothing reads as the empty text', () => {
  expect(appConfig.membertoken).toBe('')
  appConfig.membertoken = 't0k'
  expect(JSON.parse(localStorage.getItem('membertoken')!)).toBe('t0k')
  // Written past `appConfig`, to prove that no copy is kept in memory.
  localStorage.setItem('membertoken', '"newer"')
  expect(appConfig.membertoken).toBe('newer')
  // 0 counts as false, so reading gives '' and also stores it.
  appConfig.bigMoney = 0
  expect(appConfig.bigMoney).toBe('')
})

// The Japanese field is empty here, so the plain `name` is shown.
test.each([
  ['en', 'Camera'],
  ['ja_JP', '相机'],
  ['zh_TW', '相機'],
  ['zh_CN', '相机'],
] as const)('in %s a record says %s', (language, shown) => {
  appConfig.CU_LANG = language
  const record = { name: '相机', nameEn: 'Camera', nameJp: '', nameFt: '相機' }
  expect(appConfig.showResult(record, 'name')).toBe(shown)
})

// 1.005 gives 1, not 1.01, because its binary value lies slightly below 1.005.
test('money is rounded to two decimals and stays a number', () => {
  expect([1.005, 3.14159, 10, undefined].map(appConfig.numberFilter2)).toEqual([1, 3.14, 10, 0])
})

// 750 rpx span the window, so '375rpx' is half of it, while '12px' stays 12.
test('lengths are read as stylesheets write them', () => {
  const rpx = appConfig.rpxToPx(750)
  expect(rpx).toBe(appConfig.getSystemInfoSync().windowWidth)
  expect([appConfig.rpxToPx('375rpx'), appConfig.rpxToPx('12px')]).toEqual([rpx / 2, 12])
  expect(appConfig.pxToRpx(rpx)).toBe(750)
})
