/*
 * Checks the places of pictures in a fan at rest and after turns.
 */
import { expect, test } from 'vitest'
import { fanPlaces, placeAfter } from './fan'

test.each([
  [5, [1, 2, 3, 2, 1], [-2, -1, 0, 1, 2]],
  [4, [1, 2, 3, 2], [-2, -1, 0, 1]],
  [1, [1], [0]],
])('a fan of %i has its middle picture in front', (count, depths, offsets) => {
  const places = fanPlaces(count)
  expect(places.map(({ depth }) => depth)).toEqual(depths)
  expect(places.map(({ offset }) => offset)).toEqual(offsets)
})

// Steps are taken modulo the count, also below 0: for picture 0 after -1 steps, index -1 becomes
// 4, whose offset is 2.
test.each([
  [-1, [2, -2, -1, 0, 1]],
  [1, [-1, 0, 1, 2, -2]],
  [-6, [2, -2, -1, 0, 1]], // once around
])('after %i steps every picture has moved, and the last one has gone round', (steps, offsets) => {
  const places = fanPlaces(5)
  expect(places.map((_, index) => placeAfter(places, index, steps).offset)).toEqual(offsets)
})
