import { beforeEach, expect, test, vi } from 'vitest'
import { type PageRoute, pages } from './pages'

const route = (path: string, isTabBar = false): PageRoute => ({ path, title: '', bar: 'own', isTabBar })
const stack = () => pages.all.map(page => page.route.path)

beforeEach(() => {
  pages.register([route('/home', true), route('/cart', true), route('/a'), route('/b')])
  pages.relaunch('/home')
})

test.each([
  ['push', () => pages.push('/b'), ['/home', '/a', '/b']],
  ['push a tab page', () => pages.push('/cart'), ['/cart']],
  ['push the tab page below', () => pages.push('/home'), ['/home']],
  ['replace', () => pages.replace('/b'), ['/home', '/b']],
  ['relaunch', () => pages.relaunch('/b'), ['/b']],
  ['go back', () => pages.back(), ['/home']],
  ['go back too far', () => pages.back(9), ['/home']],
])('%s', (_, turn, expected) => {
  pages.push('/a')
  expect(turn()).toBe(true)
  expect(stack()).toEqual(expected)
})

test.each(['push', 'replace', 'relaunch', 'switchTab'] as const)(
  '%s of a path outside the table opens nothing and says so',
  turn => {
    pages.push('/a')
    expect(pages[turn]('/pages/index/index')).toBe(false)
    expect(stack()).toEqual(['/home', '/a'])
  },
)

test('the page below stays, hears that it is covered, and that it shows again', () => {
  const home = pages.top!
  const heard: string[] = []
  home.hooks.hide.add(() => heard.push('hide'))
  home.hooks.show.add(() => heard.push('show'))
  pages.push('/a')
  pages.replace('/b')
  pages.back()
  expect(pages.top).toBe(home)
  expect(heard).toEqual(['hide', 'show'])
})

test('values given beside a route join those inside it', () => {
  pages.push('/a?id=1&name=%E8%8C%B6', { id: 2 })
  expect(pages.top!.query).toEqual({ id: '2', name: '茶' })
})

test('a page sends a record back to the one that opened it', () => {
  const onReply = vi.fn()
  pages.push('/a', {}, { hand: 'question', onReply })
  expect(pages.top!.handed).toBe('question')
  pages.top!.reply?.('answer' as never)
  expect(onReply).toHaveBeenCalledWith('answer')
})

test('after a reload the pages on the screen are built at once, the others when they are returned to', () => {
  pages.register([route('/home', true), route('/a'), { ...route('/veil'), isTransparent: true }])
  pages.stack(['/home', '/a', '/veil'])
  expect(pages.all.map(page => page.isSeen)).toEqual([false, true, true])
  pages.back(2)
  expect(pages.top?.isSeen).toBe(true)
})
