/*
 * Checks the product search that `useSearch` builds from a keyword and the chosen filters: paging,
 * repeated requests, answers that arrive out of order and the recording of searched words. The
 * product list and the recording are mocked, while `useKeyword` is real with its translation off.
 * Each test queues answers, calls `search`, `startOver` or `goods.more`, and then looks at the
 * goods and at the queries sent.
 */
import { flushPromises } from '@vue/test-utils'
import { beforeEach, expect, test, vi } from 'vitest'
import { getProductListApi, type ProductQuery, type ProductSummary } from '@/api/product'
import { saveSearch } from '@/api/search'
import { ApiResult } from '@/api/wrapper'
import { useKeyword } from './useKeyword'
import { useSearch } from './useSearch'

// The rest of the product module stays real; only the list request is replaced.
vi.mock(import('@/api/product'), async original => ({ ...(await original()), getProductListApi: vi.fn() }))
vi.mock('@/api/search', () => ({ saveSearch: vi.fn() }))

const products = (...ids: number[]) =>
  ids.map(id => ({ id, url: `/${id}`, title: `${id}` }) as ProductSummary)
/**
 * Without `hasNext` the answer leaves open whether another page follows.
 */
const reply = (list: ProductSummary[], hasNext?: boolean) =>
  new ApiResult({ code: 200, data: { list, hasNext } })

const asked = vi.mocked(getProductListApi)
const queries = () => asked.mock.calls.map(([query]) => query as ProductQuery)

beforeEach(() => {
  asked.mockReset()
  vi.mocked(saveSearch)
    .mockReset()
    .mockResolvedValue(new ApiResult({ code: 200 }))
})

function makeSearch(text = '', choices = { siteId: 3, pageSize: 2 }) {
  const keyword = useKeyword(async word => word, text)
  // Each query gets a fresh copy of the choices, so a later change of `choices` shows in the next
  // query but not in one already sent.
  return { keyword, choices, ...useSearch(keyword, () => ({ ...choices })) }
}
const idsOf = ({ goods }: ReturnType<typeof makeSearch>) => goods.items.map(({ id }) => id)

test('goods that come again show once, and without word of the server a full page has a next one', async () => {
  const search = makeSearch()
  // Pages of two: the first two are full, so another is asked for. The third has one product and
  // ends the list. Product 2 comes twice but is kept once.
  asked.mockResolvedValueOnce(reply(products(1, 2)))
  asked.mockResolvedValueOnce(reply(products(2, 3)))
  asked.mockResolvedValueOnce(reply(products(4)))
  await search.startOver()
  await search.goods.more()
  await search.goods.more()
  expect(idsOf(search)).toEqual([1, 2, 3, 4])
  expect(search.goods.state).toBe('ended')
})

test('five empty answers in the life of a page are asked for again', async () => {
  const search = makeSearch()
  asked.mockResolvedValue(reply([], false))
  await search.startOver()
  // One request and five repeats. The five are then used up, so starting over adds just one more
  // request, the seventh.
  expect(asked).toHaveBeenCalledTimes(6)
  await search.startOver()
  expect(asked).toHaveBeenCalledTimes(7)
  expect(search.goods.isEmpty).toBe(true)
})

test('the newest choice wins, and further pages ask for it whatever is typed meanwhile', async () => {
  const search = makeSearch('camera')
  const answers: ((value: ReturnType<typeof reply>) => void)[] = []
  asked.mockImplementation(() => new Promise(resolve => answers.push(resolve)))
  const old = search.search()
  search.choices.siteId = 5
  const current = search.startOver()
  // Both requests must have reached the mock before `answers` can be settled by index.
  await flushPromises()
  answers[1]!(reply(products(5), true))
  await current
  // The older request for site 3 answers last, and its product must not replace that of site 5.
  answers[0]!(reply(products(3), true))
  await old
  expect(idsOf(search)).toEqual([5])

  search.keyword.text = 'teapot'
  // This request is never answered, so it is not awaited; only its query matters.
  void search.goods.more()
  await flushPromises()
  expect(queries().at(-1)).toMatchObject({ page: 2, siteId: 5, keywords: 'camera' })
})

test('a search for words is recorded once, when it has found something; a failure leaves the goods alone', async () => {
  const search = makeSearch('camera')
  // The recording fails throughout, yet the product found must still show.
  vi.mocked(saveSearch).mockRejectedValue(new Error('offline'))
  asked.mockResolvedValue(reply(products(1), true))
  await search.search()
  await search.goods.more()
  await search.startOver()
  expect(vi.mocked(saveSearch).mock.calls.map(([record]) => record)).toEqual([
    { searchKeyword: 'camera', siteId: 3 },
  ])
  expect(idsOf(search)).toEqual([1])

  // The mock still finds a product here, so the missing record comes from the keyword, which is
  // sent as an empty one.
  search.keyword.text = ' & '
  await search.search()
  expect(queries().at(-1)!.keywords).toBe('')
  expect(saveSearch).toHaveBeenCalledTimes(1)
})
