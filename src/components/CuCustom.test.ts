/*
 * Checks where the header's button leads, by laying out a stack of pages, tapping the button and
 * comparing the paths that are left.
 */
import { mount } from '@vue/test-utils'
import { beforeEach, expect, test } from 'vitest'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import CuCustom from './CuCustom.vue'

const HOME = '/dedidi/pages/dindex'
const NOTES = '/dedidi/pages/note/note'
const NOTE = '/dedidi/pages/note/detail'
const HELP = '/dedidi/pages/rule_list'

beforeEach(() => pages.register(routes))

test.each([
  ['to the page before', [NOTES, NOTE], undefined, [NOTES]],
  ['home from a page that stands alone', [NOTE], undefined, [HOME]],
  ['to its own address, whatever lies below', [NOTES, NOTE], HELP, [NOTES, HELP]],
  ['to a page that lies below, and opens it no second time', [NOTES, NOTE], `${NOTES}?id=0`, [NOTES]],
] as const)('back leads %s', async (_, open, backUrl, left) => {
  // The last address of `open` is the page on top, from which back is tapped.
  pages.stack(open)
  await mount(CuCustom, { props: { isBack: 'false', backUrl } })
    .get('button')
    .trigger('click')
  // Just paths are compared, so the `?id=0` of the last case doesn't appear in what is expected.
  expect(pages.all.map(page => page.route.path)).toEqual(left)
})
