/*
 * Checks how breakLines wraps and shortens texts, with and without spaces.
 */
import { expect, test } from 'vitest'
import { breakLines } from './lines'

/**
 * Ten characters stand for the width: 'Small iron' just fits, 'teapot with' has eleven and becomes
 * 'teapot…'.
 */
const fits = (line: string) => line.length <= 10

test.each([
  ['Teapot', ['Teapot']],
  ['Small iron teapot', ['Small iron', 'teapot']],
  ['Small iron teapot with a lid', ['Small iron', 'teapot…']],
  ['常滑焼の急須と湯呑みの五点セット箱付き未使用', ['常滑焼の急須と湯呑み', 'の五点セット箱付き…']],
  ['', ['']],
])('%s', (text, lines) => {
  expect(breakLines(text, fits, 2)).toEqual(lines)
})
