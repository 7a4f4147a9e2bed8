/*
 * Checks the page stack through its public operations, with the app's real route table. Each test
 * starts with the home page alone, changes the stack, then compares the open paths, the hooks that
 * ran or the fields of the top page.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { routes } from '@/routes'
import { pages } from './pages'

const HOME = '/dedidi/pages/dindex'
const CART = '/dedidi/pages/pay/dcart'
const NOTES = '/dedidi/pages/note/note'
const HELP = '/dedidi/pages/rule_list'
const stack = () => pages.all.map(page => page.route.path)

// The stack outlives a single test, so it is reset here. The table comes first, since `relaunch`
// opens nothing for an unknown path.
beforeEach(() => {
  pages.register(routes)
  pages.relaunch(HOME)
})

test.each([
  ['push', () => pages.push(HELP), [HOME, NOTES, HELP]],
  ['push a tab page', () => pages.push(CART), [CART]],
  ['push the tab page below', () => pages.push(HOME), [HOME]],
  ['replace', () => pages.replace(HELP), [HOME, HELP]],
  ['relaunch', () => pages.relaunch(HELP), [HELP]],
  ['go back', () => pages.back(), [HOME]],
  ['go back too far', () => pages.back(9), [HOME]],
])('%s', (_, turn, expected) => {
  pages.push(NOTES)
  expect(turn()).toBe(true)
  expect(stack()).toEqual(expected)
})

test.each([
  ['outside the table', '/pages/index/index', false],
  ['whose page trusts its values', '/member/pay/cardpay2?id=7', false],
  ['with values that the page trusts', '/member/user/login?%74ype=7&sub=U1', false],
  ['to a page that asks the server', 'member/user/login', true],
])('a link from outside %s', (_, link, isOpened) => {
  pages.push(NOTES)
  expect(pages.follow(link)).toBe(isOpened)
  // A refused link leaves both pages open; an accepted one ends alone, because `relaunch` drops
  // what the push before it added.
  expect(pages.follow(link, {}, 'relaunch')).toBe(isOpened)
  expect(stack()).toEqual(isOpened ? ['/member/user/login'] : [HOME, NOTES])
})

test('the page below stays, hears that it is covered, and that it shows again', () => {
  const home = pages.top!
  const heard: string[] = []
  home.hooks.hide.add(() => heard.push('hide'))
  home.hooks.show.add(() => heard.push('show'))
  pages.push(NOTES)
  // Home is neither the old nor the new top page here, so it hears nothing.
  pages.replace(HELP)
  pages.back()
  expect(pages.top).toBe(home)
  expect(heard).toEqual(['hide', 'show'])
})

test('values given beside a route join those inside it', () => {
  // The number 2 is written into a route and read back, so it replaces the 1 as the string '2'.
  pages.push(`${NOTES}?id=1&name=%E8%8C%B6`, { id: 2 })
  expect(pages.top!.query).toEqual({ id: '2', name: '茶' })
})

test('a page sends a record back to the one that opened it', () => {
  const onReply = vi.fn()
  pages.push(NOTES, {}, { hand: 'question', onReply })
  expect(pages.top!.handed).toBe('question')
  pages.top!.reply?.('answer' as never)
  expect(onReply).toHaveBeenCalledWith('answer')
})

test('after a reload the pages on the screen are built at once, the others when they are returned to', () => {
  pages.stack([HOME, NOTES, '/member/pages/upgrade/upgrade'])
  // The top page is transparent, so the one below it is built too.
  expect(pages.all.map(page => page.isSeen)).toEqual([false, true, true])
  pages.back(2)
  expect(pages.top?.isSeen).toBe(true)
})
