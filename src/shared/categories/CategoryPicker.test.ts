/*
 * Mounts the category picker on a stubbed reply, taps options by their text, and checks both the
 * columns drawn and what a confirm emits. The cases share one three-level tree, and before each of
 * them the language is set to English and the page stack is relaunched, because the picker gets
 * the top page through `pageKey`.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { pageKey } from '@/container/hooks'
import { pages } from '@/container/pages'
import CategoryPicker from './CategoryPicker.vue'

/**
 * 食品 has an empty English name and null children, so it stands for a category shown by its Chinese
 * name and for one without a level below.
 */
const tree = [
  {
    id: 1,
    name: '玩具',
    nameEn: 'Toys',
    children: [
      { id: 11, name: '手办', nameEn: 'Figures', children: [{ id: 111, name: '动物', nameEn: 'Animals' }] },
      { id: 12, name: '毛绒玩具', nameEn: 'Plush toys', children: [] },
    ],
  },
  { id: 2, name: '食品', nameEn: '', children: null },
]

beforeEach(async () => {
  await setLanguage('en')
  pages.register([{ path: '/dedidi/pages/shipping_calculator' }])
  pages.relaunch('/dedidi/pages/shipping_calculator')
})

const roots = ['Toys', '食品']
const toys = ['Figures', 'Plush toys']

// A tap on a parent moves the choice on to its first descendants: 食品 and then Toys ends at 111
// again. A level without categories is a column with one blank option, and the confirm then gives
// the deepest real category, such as 12 for Plush toys.
test.each([
  [[], [roots, toys, ['Animals']], 111, 'Animals'],
  [['Plush toys'], [roots, toys, ['']], 12, 'Plush toys'],
  [['食品'], [roots, [''], ['']], 2, '食品'],
  [['食品', 'Toys'], [roots, toys, ['Animals']], 111, 'Animals'],
])('after the taps %j the columns are %j', async (taps, columns, id, name) => {
  vi.stubGlobal('fetch', async () => Response.json({ code: 200, data: tree }))
  const picker = mount(CategoryPicker, { global: { provide: { [pageKey as symbol]: pages.top } } })
  await picker.vm.open()
  // The stubbed tree has to arrive and be drawn before there are options to tap.
  await flushPromises()
  for (const tap of taps)
    await picker
      .findAll('li')
      .find(option => option.text() === tap)!
      .trigger('click')
  const shown = picker.findAll('.van-picker-column')
  expect(shown.map(column => column.findAll('li').map(option => option.text()))).toEqual(columns)

  await picker.find('.van-picker__confirm').trigger('click')
  expect(picker.emitted('choose')).toMatchObject([[{ id }, name]])
})
