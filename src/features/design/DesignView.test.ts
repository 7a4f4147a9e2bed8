/*
 * Mounts whole designs to see which blocks get drawn, and tests the reading of designs and the sum
 * of side spaces on their own. `draw` sends its content through JSON and `readDesign`, so tests
 * can pass broken blocks as plain values. Since blocks appear frame by frame, the tests with many
 * of them wait for the last one before they look.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { pageKey } from '@/container/hooks'
import { pages } from '@/container/pages'
import { sideSpace } from './box'
import { type DesignItem, readDesign } from './design'
import DesignView from './DesignView.vue'
import { widgets } from './widgets'

vi.stubGlobal(
  'IntersectionObserver',
  class {
    observe() {}
    unobserve() {}
  },
)

pages.register([{ path: '/dedidi/pages/dindex' }])
pages.relaunch('/dedidi/pages/dindex')

const draw = (content: unknown) => {
  const model = readDesign({ name: '', content: JSON.stringify(content) })
  // The view is mounted without a surrounding page, so the page is provided by hand; `relaunch`
  // has to come first to give `pages.top` a value.
  const provide = { [pageKey as symbol]: pages.top }
  return mount(DesignView, { props: { model }, global: { provide, stubs: { lazyLoad: true } } })
}

/** Milliseconds: blocks are drawn frame by frame. */
const PATIENCE = 30_000

const entries = (count: number) => Array.from({ length: count }, (_, index) => ({ name: `Door ${index}` }))

test('a page draws the kinds that it knows, in order, and goes on past all others', async () => {
  const cont = { imglist: entries(2) }
  // `constructor` is a name that plain objects inherit, and `Nav` differs from `nav` in case;
  // neither may be taken for a known widget.
  const types = ['nav', 'navx', 'constructor', 'threeimg4', 'Nav', 'twoimg1']
  // The null block is read as an empty record, whose missing type becomes the text "undefined".
  const page = draw([null, ...types.map(type => ({ type, cont }))])
  // Seven boxes are due: the null block and the six types.
  await vi.waitUntil(() => page.findAll('[data-name]').length > types.length, PATIENCE)
  const boxes = page
    .findAll('[data-name]')
    .map(box => [box.attributes('data-name'), box.findAll('button').length])
  expect(boxes).toEqual([
    ['undefined', 0],
    ['nav', 2],
    ['navx', 0],
    ['constructor', 0],
    ['threeimg4', 4], // the notices follow it
    ['Nav', 0],
    ['twoimg1', 2],
  ])
})

test('widgets without content draw nothing', () => {
  const page = draw([
    { type: 'banner' },
    { type: 'nav', cont: null },
    { type: 'twoimg1', cont: { imglist: '' } },
  ])
  expect(page.findAll('[data-name]').map(box => box.element.childElementCount)).toEqual([0, 0, 0])
})

const someLists = (entries: unknown[]) =>
  Object.fromEntries(['imglist', 'prolist', 'textlist', 'buylist', 'buysort'].map(name => [name, entries]))

// JSON drops an undefined `cont`, while "text" is spread into single letters under the keys 0 to
// 3.
test.each([undefined, 'text', someLists([null, {}, 'text']), { ids: [null, 1], prolist: [[null], [{}]] }])(
  'no kind of widget fails on %j',
  async cont => {
    vi.stubGlobal('fetch', async () => Response.json({ code: 200, data: { list: [null, {}] } }))
    const fail = vi.spyOn(console, 'error')
    const kinds = Object.keys(widgets)
    const page = draw([
      ...kinds.map(type => ({ type, cont })),
      { type: 'nav', cont: { imglist: entries(1) } },
    ])
    // The nav block with this text stands last, so its appearance shows that drawing got past the
    // kinds before it.
    await vi.waitUntil(() => page.text().includes('Door 0'), PATIENCE)
    await vi.dynamicImportSettled()
    await flushPromises()
    expect(fail).not.toHaveBeenCalled()
    page.unmount()
  },
  PATIENCE,
)

test('what a designer left empty counts as missing', () => {
  const content = JSON.stringify([{ type: 'nav', cont: { imglist: [{ url: '/a.png', link2: null }] } }])
  expect(readDesign({ name: '', content })?.list[0]?.cont).toMatchObject({ imglist: [{ url: '/a.png' }] })
})

test.each(['', '{', undefined])('the text %j is no design', content => {
  expect(readDesign({ name: '', content: content as string })).toBeUndefined()
})

// Twelve icons exceed the ten places of 2 rows by 5 columns, so the grid keeps that size and the
// track is expected.
test.each([
  [5, 1, 5, false],
  [7, 2, 4, false],
  [10, 2, 5, false],
  [12, 2, 5, true],
])('%i icons stand in %i rows of %i', (count, rows, columns, runsOn) => {
  const nav = draw([{ type: 'nav', cont: { imglist: entries(count) } }]).get('.nav-widget')
  expect(nav.attributes('style')).toContain(`--rows: ${rows}; --columns: ${columns};`)
  expect(nav.find('.nav-widget-track').exists()).toBe(runsOn)
})

test('spaces that are no numbers take nothing from the width', () => {
  // 10 + 10 + 3 + 0 = 23: "4px" is no number, and `margin1` is a top space, which doesn't count.
  const item = { margin2: '10', margin4: 10, padding2: '3', padding4: '4px', margin1: 99 }
  expect(sideSpace(item as unknown as DesignItem)).toBe(23)
})
