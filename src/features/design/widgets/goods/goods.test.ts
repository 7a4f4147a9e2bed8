/*
 * Mounts the product carousel and the category tabs with a `fetch` whose product answers are held
 * back until the test releases them. That lets a test choose the order in which answers arrive.
 * The naming of tabs is checked directly, without a component.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'
import type { ProductCategory } from '@/api/product'
import { readDesign } from '../../design'
import CataloguePages from './CataloguePages.vue'
import CategoryTabs from './CategoryTabs.vue'
import { namedTabs } from './useCategoryTabs'

/** Answers each call with the products that it asks for, as soon as the test allows it. */
let answers: (() => void)[] = []
beforeEach(() => {
  answers = []
  vi.stubGlobal('fetch', (address: string, { body }: RequestInit = {}) => {
    // Other calls, such as the one for the category tree, are answered at once with an empty list.
    // They stay out of `answers`, whose entries therefore match the product calls in order.
    if (!address.endsWith('queryProductList')) return Promise.resolve(Response.json({ code: 200, data: [] }))
    const list = JSON.parse(String(body)).saleIds.map((productId: number) => ({
      productId,
      storeId: 153,
      name: { cn: `茶碗 ${productId}` },
    }))
    return new Promise(resolve => answers.push(() => resolve(Response.json({ code: 200, data: { list } }))))
  })
})

const item = (parts: object) => readDesign({ name: '', content: JSON.stringify([parts]) })!.list[0]! as never

// A page size given as text counts as a number: '4' makes 20 / 4 = 5 pages. A missing, zero or
// negative size gives way to a default, and 20 products a page leave a single page.
test.each([
  [undefined, 3],
  ['', 3],
  [0, 3],
  [-2, 3],
  ['4', 5],
  [7, 3],
  [20, 1],
])('with %j products a page, 20 of them fill %i', async (pagenum, count) => {
  const ids = Array.from({ length: 20 }, (_, index) => index + 1)
  const carousel = mount(CataloguePages, {
    props: { model: item({ type: 'jiutu', pagenum, cont: { ids } }) },
  })
  answers[0]!()
  await flushPromises()
  expect(carousel.findAll('.van-swipe-item')).toHaveLength(count)
})

const category = (id: number, name: string, children?: ProductCategory[]): ProductCategory => ({
  id,
  hsCode: '',
  name,
  children,
})

// Ids are compared as text, so '12' finds the category 12 inside the kitchen. 99 is unknown and
// the last tab has no id; they are named by their index plus one.
test('tabs bear the names of their categories, however deep these lie, else their place', () => {
  const tree = [category(1, '厨房', [category(12, '茶具')])]
  const tabs = [{ proclass: '12' }, { proclass: 99 }, { proclass: 1 }, {}]
  expect(namedTabs(tabs, tree).map(({ name }) => name)).toEqual(['茶具', '分类2', '厨房', '分类4'])
})

test('goods of an earlier design don’t come under the tabs of the new one', async () => {
  const tabs = (id: number) =>
    item({ type: 'classtab', cont: { prolist: [{ proclass: 12, config: { cont: { ids: [id] } } }] } })
  const block = mount(CategoryTabs, {
    props: { model: tabs(1) },
    global: {
      stubs: { ProductGrid: { props: ['goods'], template: '<p>{{ goods.map(good => good.id) }}</p>' } },
    },
  })
  await block.setProps({ model: tabs(2) })
  // The newer answer is released first and the earlier one last. Both belong to the category 12,
  // so with one map for both designs the late answer would overwrite product 2 with product 1.
  const [earlier, newer] = answers
  newer!()
  earlier!()
  await flushPromises()
  expect(JSON.parse(block.get('p').text())).toEqual([2])
})
