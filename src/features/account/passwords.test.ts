/*
 * Pins down which fault the two password forms report first, and which characters a picture code
 * can contain.
 */
import { expect, test } from 'vitest'
import { i18n } from '@/common/i18n'
import { newCode } from './imageCode'
import { faultOf as faultOfChange } from './usePasswordChange'
import { faultOf as faultOfRecovery, type RecoveryForm } from './usePasswordRecovery'

/**
 * A form without fault; each row below changes a few fields of it. Six digits are enough for this
 * number, five are not.
 */
const recovery: RecoveryForm = {
  way: 'phone',
  callingCode: { code: '86', name: '' },
  target: '412345',
  captchaCode: '1',
  newPassword: 'a',
  confirmPassword: 'a',
}

// Where a row has two faults, the earlier check wins: a missing captcha code comes before a
// missing password, and that before a repetition that differs.
test.each<[Partial<RecoveryForm>, string | undefined]>([
  [{}, undefined],
  [{ target: '41234' }, i18n.inputCorPhone],
  [{ way: 'email' }, i18n.inputConMail],
  [{ way: 'email', target: 'mei@example.com' }, undefined],
  [{ captchaCode: '', newPassword: '' }, i18n.v2.address2],
  [{ newPassword: '', confirmPassword: 'b' }, i18n.inputPwd],
  [{ confirmPassword: 'A' }, i18n.erroPwd],
])('a recovery with %j', (change, fault) => {
  expect(faultOfRecovery({ ...recovery, ...change })).toBe(fault)
})

// Lengths from 6 to 20 pass. A repetition that differs only in case is reported before the missing
// letters.
test.each([
  ['12345', '12345', 'AB', i18n.pwdRange],
  ['123456', '123456', 'AB', undefined],
  ['1'.repeat(20), '1'.repeat(20), 'AB', undefined],
  ['1'.repeat(21), '1'.repeat(21), 'AB', i18n.pwdRange],
  ['sakura', 'Sakura', '', i18n.diffPass],
  ['sakura', 'sakura', '', i18n.inputImgCode],
])(
  'a change to %s, repeated as %s, with the letters %j',
  (newPassword, confirmPassword, imageCaptcha, fault) => {
    expect(faultOfChange({ oldPassword: '', newPassword, confirmPassword, imageCaptcha })).toBe(fault)
  },
)

test('picture codes have four characters, any but A and X', () => {
  // With 8000 characters drawn from 36 places, one that is possible practically never stays out,
  // so the comparison below is stable.
  const codes = Array.from({ length: 2000 }, newCode)
  expect(codes.every(code => code.length === 4)).toBe(true)
  expect([...new Set(codes.join(''))].sort().join('')).toBe('0123456789BCDEFGHIJKLMNOPQRSTUVWYZ')
})
