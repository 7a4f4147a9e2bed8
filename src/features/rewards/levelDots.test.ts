/*
 * Checks where four dots stand for each level in view, with brackets around those out of sight.
 */
import { expect, test } from 'vitest'
import { dotPlace } from './levelDots'

// A step is 33.33, so the neighbours of 50 are at 16.67 and 83.33.
test.each([
  ['the first of four', 0, ['50', '83.33', '(100)', '(100)']],
  ['the second', 1, ['16.67', '50', '83.33', '(100)']],
  ['the third', 2, ['(0)', '16.67', '50', '83.33']],
  ['the last', 3, ['(0)', '(0)', '16.67', '50']],
])('with %s in view', (_, inView, places) => {
  const shown = [0, 1, 2, 3].map(dot => {
    const { left, isSeen } = dotPlace(dot, inView)
    const place = String(Math.round(left * 100) / 100)
    return isSeen ? place : `(${place})`
  })
  expect(shown).toEqual(places)
})
