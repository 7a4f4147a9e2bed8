/*
 * Checks that `writeRoute` and `readRoute` undo each other, and that `readRoute` copes with links
 * that `writeRoute` didn't make.
 */
import { expect, test } from 'vitest'
import { readRoute, writeRoute } from './route'

const nested = 'https://jp.example/item?id=5&q=%E8%8C%B6#details'

// The inner route holds percent signs already. They are encoded once more on writing and decoded
// once on reading, so it arrives still encoded.
test.each(['a&b=c', '100%', '#1', '1 + 1', '常滑焼 急須', nested, writeRoute('/inner', { url: nested }), ''])(
  'the value %j arrives unchanged',
  value => {
    expect(readRoute(writeRoute('/page', { value, last: 1 }))).toEqual({
      path: '/page',
      query: { value, last: '1' },
    })
  },
)

// A lone "%" can't be decoded and stays; a second "?" or "=" belongs to the value.
test.each([
  ['/page', {}],
  ['/page?', {}],
  ['/page?id=%E8%8C%B6&bad=100%', { id: '茶', bad: '100%' }],
  ['/page?sum=a=b&flag', { sum: 'a=b', flag: '' }],
  ['/page?url=https://a.example/?b', { url: 'https://a.example/?b' }],
])('a link from outside, %s, is read', (route, query) => {
  expect(readRoute(route)).toEqual({ path: '/page', query })
})

test('what is undefined stays out of a route', () => {
  expect(writeRoute('/page', { a: undefined, b: null, c: 0, d: false })).toBe('/page?c=0&d=false')
})
