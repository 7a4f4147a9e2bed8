/*
 * Checks two picture widgets by clicking through them: one that differs for guests and members,
 * and one that turns its pictures page by page. Real routes are registered, so a followed link can
 * be read from the top of the page stack.
 */
import { mount } from '@vue/test-utils'
import { beforeEach, expect, test } from 'vitest'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { routes } from '@/routes'
import { readDesign } from '../../design'
import GuestPicture from './GuestPicture.vue'
import SixPictures from './SixPictures.vue'

const item = (cont: object) =>
  readDesign({ name: '', content: JSON.stringify([{ type: '', cont }]) })!.list[0]! as never

const global = { stubs: { lazyLoad: true } }

// Clicks push pages onto a shared stack, so each test starts again from the home page. The login
// isn't reset here; tests that depend on it set `membertoken` themselves.
beforeEach(() => {
  pages.register(routes)
  pages.relaunch('/dedidi/pages/dindex')
})

// The first picture of the list is for guests, the second for members.
test.each([
  ['', '/dedidi/pages/rule'],
  ['token', '/dedidi/pages/invite'],
])('with the login %j the picture leads to %s', async (token, path) => {
  appConfig.membertoken = token
  const imglist = ['/dedidi/pages/rule', '/dedidi/pages/invite'].map(link2 => ({ url: '/a.png', link2 }))
  const picture = mount(GuestPicture, { props: { model: item({ imglist }) }, global })
  await picture.get('button').trigger('click')
  expect(pages.top?.route.path).toBe(path)
})

// The list has no second entry, so a member has no picture to press.
test('a member sees nothing where there is a picture for guests only', () => {
  appConfig.membertoken = 'token'
  const model = item({ imglist: [{ url: '/a.png' }] })
  expect(mount(GuestPicture, { props: { model }, global }).find('button').exists()).toBe(false)
})

// The first label identifies a page: pages begin at 0, 6 and 12, and the third turn leads back to
// 0.
test('13 pictures come in pages of 6, 6 and 1, and then from the start', async () => {
  const imggrouplist = Array.from({ length: 13 }, (_, index) => ({ name: `${index}` }))
  const panel = mount(SixPictures, { props: { model: item({ imggrouplist }) }, global })
  const first = () => panel.findAll('[aria-label]').map(picture => picture.attributes('aria-label'))[0]
  const seen = [first()]
  for (let turn = 0; turn < 3; turn++) {
    await panel.get('header button').trigger('click')
    seen.push(first())
  }
  expect(seen).toEqual(['0', '6', '12', '0'])
})
