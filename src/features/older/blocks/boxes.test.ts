/*
 * Checks which of a designer's styles reach the box of each type of block, by giving one full set
 * to all of them.
 */
import { expect, test } from 'vitest'
import { normalizeStyle } from 'vue'
import type { DesignItem } from '@/features/design/design'
import { boxOf } from './boxes'

/**
 * The sources use different colours, so a result shows where its colour came from.
 */
const set = {
  style: 'color: blue',
  stylebg: 'background: linear-gradient(red, blue)',
  fontColor: 'white',
  margin1: '20',
  padding2: 0,
  cont: { color: 'red' },
}

test.each([
  ['prolist8', { marginTop: '20px', background: 'red' }],
  ['reclist9', { marginTop: '20px', background: 'red', color: 'white' }],
  ['limit5', { background: 'red' }],
  ['prolist5', { color: 'blue' }],
  ['ranklist', { background: 'linear-gradient(red, blue)', backgroundColor: 'red' }],
  ['optional', { background: 'linear-gradient(red, blue)' }],
  [
    'ranklist2',
    {
      background: 'linear-gradient(red, blue)',
      backgroundColor: 'red',
      marginTop: 'calc(20 * var(--rpx))',
    },
  ],
  ['reclist_guang', {}],
])('the box of %s takes what is meant for it', (type, box) => {
  // `normalizeStyle` turns style texts and nested lists into one plain object, so the different
  // shapes can be compared.
  expect(normalizeStyle([boxOf({ type, ...set } as DesignItem)])).toEqual(box)
})
