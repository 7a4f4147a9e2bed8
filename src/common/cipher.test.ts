/*
 * Pins the exact cipher text and the way back.
 */
import { expect, test } from 'vitest'
import { $doCryptoJS } from './cipher'

test('the cipher text is the one that the web pages read', () => {
  expect($doCryptoJS.encrypt('会员 42')).toBe('df116946dd8dca2d9e715b5ff1f96ce6')
  // Padding adds a whole block to 16 bytes: 32 bytes, 64 hex digits.
  expect($doCryptoJS.encrypt('x'.repeat(16))).toHaveLength(64)
  expect($doCryptoJS.decrypt($doCryptoJS.encrypt({ id: '会员' }))).toBe('{"id":"会员"}')
})
