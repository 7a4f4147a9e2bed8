import { expect, test } from 'vitest'
import { isPhoneOf, valider } from './valider'

test.each([
  ['Empty', '', false],
  ['Empty', 'undefined', false],
  ['Empty', 0, false],
  ['Empty', '  ', true],
  ['Email', 'mei@example.com', true],
  ['Email', 'mei.lin_3|x-y@shop.example.com', true],
  ['Email', 'mei..lin@example.com', false],
  ['Email', 'mei@example.c', false],
  ['Email', 'mei@example.info', false],
  ['Email', 'mei.@example.com', false],
  ['Mobile', '+61(0)412-345', true],
  ['Mobile', '12345', false],
  ['Mobile', '0412 345 678', false],
] as const)('%s of %j answers %s', (check, value, expected) => {
  expect(valider[check](value)).toBe(expected)
})

test('a long text without "@" is refused at once', () => {
  const start = performance.now()
  expect(valider.Email('a'.repeat(50_000))).toBe(false)
  expect(performance.now() - start).toBeLessThan(200)
})

test.each([
  [86, '13800138000', true],
  ['86', '12800138000', false],
  [61, '412345678', true],
])('behind +%s the number %s counts as %s', (code, phone, expected) => {
  expect(isPhoneOf(code, phone)).toBe(expected)
})
