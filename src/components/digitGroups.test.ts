/*
 * Marks each group in brackets, so that one string shows both the cuts and that digits after a
 * decimal point stay whole.
 */
import { expect, test } from 'vitest'
import { digitGroups } from './digitGroups'

test.each([
  ['999', '999'],
  ['12800', '12[800]'],
  ['1234567.8901', '1[234][567].8901'],
  ['≈ NZD 1234.50 | 2000', '≈ NZD 1[234].50 | 2[000]'],
  ['0.12345', '0.12345'],
])('%s is read as %s', (amount, shown) => {
  expect(
    digitGroups(amount)
      .map(({ text, isGroup }) => (isGroup ? `[${text}]` : text))
      .join(''),
  ).toBe(shown)
})
