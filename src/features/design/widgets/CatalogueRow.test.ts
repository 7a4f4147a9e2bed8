/*
 * Mounts the row with a stubbed `fetch` that records the ids asked for and replies with whatever
 * `answer` holds at that moment. The tests follow a design from its chosen ids through the request
 * to the cards, and then through changes of the design.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'
import { pages } from '@/container/pages'
import { type DesignItem, readDesign } from '../design'
import CatalogueRow from './CatalogueRow.vue'

const asked: unknown[] = []
let answer: object = {}

beforeEach(() => {
  asked.length = 0
  vi.stubGlobal('fetch', async (_: string, { body }: RequestInit) => {
    asked.push(JSON.parse(String(body)).saleIds)
    return Response.json(answer)
  })
})

const item = (ids?: unknown): DesignItem =>
  readDesign({ name: '', content: JSON.stringify([{ type: 'prolist1', cont: { ids } }]) })!.list[0]!

const product = (productId: number) => ({
  productId,
  storeId: 153,
  name: { cn: `茶碗 ${productId}` },
  status: 1,
})

async function draw(model: DesignItem) {
  // `loadChosen` throws a failure on after its clean-up, and Vue passes it to this handler. The
  // empty handler keeps the expected failure from breaking the test.
  const row = mount(CatalogueRow, { props: { model }, global: { config: { errorHandler: () => {} } } })
  await flushPromises()
  return row
}

test('chosen products come in the order of the server, and open their page', async () => {
  const path = '/dedidi/pages/goods-detail/self'
  pages.register([{ path }])
  answer = { code: 200, data: { list: [product(2), product(1)] } }
  // Empty places are dropped before the request, so five entries become the ids 1 and 2.
  const row = await draw(item([1, '', 0, null, 2]))
  expect(asked).toEqual([[1, 2]])
  expect(row.findAll('.sv-card-name').map(name => name.text())).toEqual(['茶碗 2', '茶碗 1'])
  await row.get('button').trigger('click')
  expect(pages.top).toMatchObject({ route: { path }, query: { id: '2', siteId: '153' } })
})

// The second design has only empty places. `prolist1` still asks, with an empty list, and gets one
// product, which outlives the failure; `prolist2` makes no call and is empty from then on.
test.each([
  ['prolist1', [[1], [], [3]], 1],
  ['prolist2', [[1], [3]], 0],
])('%s asks for %j; after a failure it shows %i products', async (type, calls, left) => {
  const model = (ids?: unknown) => ({ ...item(ids), type })
  answer = { code: 200, data: { list: [product(1)] } }
  const row = await draw(model([1]))
  await row.setProps({ model: model('none') })
  expect(row.findAll('.sv-card-name')).toHaveLength(1) // no choice at all changes nothing
  await row.setProps({ model: model(['', 0]) })
  await flushPromises()
  answer = { code: 500 }
  await row.setProps({ model: model([3]) })
  await flushPromises()
  expect(asked).toEqual(calls)
  expect(row.findAll('.sv-card-name')).toHaveLength(left)
})
