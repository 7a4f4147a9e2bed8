import { mount } from '@vue/test-utils'
import { beforeEach, expect, test } from 'vitest'
import { type PageRoute, pages } from '@/container/pages'
import CuCustom from './CuCustom.vue'

const route = (path: string, isTabBar = false): PageRoute => ({ path, title: '', bar: 'own', isTabBar })

beforeEach(() => pages.register([route('/dedidi/pages/dindex', true), route('/a'), route('/b'), route('/c')]))

test.each([
  ['to the page before', ['/a', '/b'], undefined, ['/a']],
  ['home from a page that stands alone', ['/b'], undefined, ['/dedidi/pages/dindex']],
  ['to its own address, whatever lies below', ['/a', '/b'], '/c', ['/a', '/c']],
  ['to a page that lies below, and opens it no second time', ['/a', '/b'], '/a?id=0', ['/a']],
])('back leads %s', async (_, open, backUrl, left) => {
  pages.relaunch(open[0]!)
  open.slice(1).forEach(path => pages.push(path))
  await mount(CuCustom, { props: { isBack: 'false', backUrl } })
    .get('button')
    .trigger('click')
  expect(pages.all.map(page => page.route.path)).toEqual(left)
})
