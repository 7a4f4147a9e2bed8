/*
 * Checks which button text the settings sheet gets for a kind and a step, and what counts as proof
 * of a new address or number.
 */
import { expect, test } from 'vitest'
import { nextButton, proofOf, type Settings } from './settings'

test.each<[keyof Settings, boolean, string | undefined]>([
  ['email', true, 'changeEmail'],
  ['email', false, 'confirm'],
  ['auth', true, 'changeBind'],
  ['auth', false, 'confirm'],
  ['invite', true, undefined], // the person who invited the member can't be changed
  ['invite', false, 'confirm'],
  ['phone', false, 'confirm'],
  ['datepicker', false, 'confirm'],
  ['interest', false, 'confirm'],
  ['country', false, 'confirm'],
])('the sheet for "%s", known already: %s, leads on by "%s"', (types, step, button) => {
  // The table says whether a value is known already, but the function takes whether the member is
  // editing, hence the negation.
  expect(nextButton(types, !step)).toBe(button)
})

const phone = { mobile: '412345678', mobileCode: '123456', mobilePrefix: '61' }

test('a number is proven behind its calling code, and nothing is asked while something is missing', () => {
  expect(proofOf('phone', phone)).toEqual({ sendTarget: '+61412345678', captchaCode: '123456' })
  expect(proofOf('phone', { ...phone, mobileCode: '' })).toBe(false)
  expect(proofOf('email', { email: '', VerifyCode: '123456' })).toBe(false)
  // Kinds that need no proof give undefined, which differs from the false for a missing part.
  expect(proofOf('datepicker', '1990-01-05')).toBeUndefined()
})
