/*
 * Runs texts through the form checks by name, then times the patterns on very long input, and last
 * tries phone numbers behind a calling code.
 */
import { expect, test } from 'vitest'
import { isPhoneOf, valider } from './valider'

// `Empty` answers true when something was entered, even blanks or the text "0", but not the number
// 0. The identity number ending in 0 is refused for its month 13, and "example.museums" because an
// ending has at most six letters in `isURL`.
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
  ['Mobile', undefined, false],
  ['Empty', [], false],
  ['Empty', '0', true],
  ['FixedPhoneNum', '010-12345678-001', true],
  ['FixedPhoneNum', '01012345678', false],
  ['IdCard', '11010119940412002X', true],
  ['IdCard', '11010119940412002x', false],
  ['IdCard', '110101199413120020', false],
  ['ZipCode', 'SW1A 1AA', true],
  ['ZipCode', '305', false],
  ['Account', 'mei@example.com', true],
  ['Account', 'mei-lin', false],
  ['Number', '0123', true],
  ['Number', '1.5', false],
  ['Iname', '田中 Mei-1', true],
  ['Iname', 'Mei!', false],
  ['Ename', 'Mei T. Lin', true],
  ['Ename', '田中', false],
  ['isURL', 'ftp://mei: pass@shop.example.com:8080/a/b?c=1', true],
  ['isURL', '192.168.0.1/', true],
  ['isURL', 'https://Example.com', false],
  ['isURL', 'example.com/a b', false],
  ['isURL', 'example.museums', false],
  ['isURL2', 'HTTPS://shop-1.Example.com/a//b?c=1;d#e', true],
  ['isURL2', 'example', false],
  ['isURL2', 'ftp://example.com', false],
  ['isURL2', 'shop-.example.com', false],
] as const)('%s of %j answers %s', (check, value, expected) => {
  expect(valider[check](value)).toBe(expected)
})

// The closing quote fits none of the patterns, so a match fails only after a long run, where an
// ambiguous pattern would try countless ways to split it. All checks together share the 400 ms.
test.each(['a', 'a.', 'a-', 'a/', '1.', 'example.com/a/'])('a long row of "%s" is refused at once', part => {
  const text = part.repeat(20_000)
  const start = performance.now()
  for (const [name, isFine] of Object.entries(valider)) if (name !== 'Empty') isFine(`${text}"`)
  expect(performance.now() - start).toBeLessThan(400)
})

// Behind 86 the second digit must be 3 to 9, which rules out 128…; other codes get the looser
// `Mobile` check.
test.each([
  [86, '13800138000', true],
  ['86', '12800138000', false],
  [61, '412345678', true],
])('behind +%s the number %s counts as %s', (code, phone, expected) => {
  expect(isPhoneOf(code, phone)).toBe(expected)
})
