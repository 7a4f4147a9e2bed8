/*
 * Checks the paged list of goods against a mocked picture request: how placeholders are split into
 * requests, where late pictures land, and which goods count as the same. `slowPictures` holds the
 * answers back until a test calls `answer`, so the list can be reloaded while requests are open.
 * Pictures are put in by promise callbacks, so `flushPromises` must run between `answer` and the
 * look at the list.
 */
import { expect, test, vi } from 'vitest'
import { flushPromises } from '@vue/test-utils'
import { getParsePhotoApi, type ProductSummary } from '@/api/product'
import { ApiResult } from '@/api/wrapper'
import { useGoods } from './useGoods'

vi.mock(import('@/api/product'), async original => ({ ...(await original()), getParsePhotoApi: vi.fn() }))

/**
 * Both the site number and `photo.php` in the address are needed for `hasPlaceholder` to accept a
 * product.
 */
const placeholder = (id: number) =>
  ({
    id,
    storeId: 2,
    title: `Goods ${id}`,
    image: `https://shop.example/photo.php?id=${id}`,
  }) as ProductSummary

/** Counts the pictures of each request, and answers when the test says so. */
function slowPictures() {
  const groups: number[] = []
  const answers: (() => void)[] = []
  vi.mocked(getParsePhotoApi).mockImplementation((wanted = []) => {
    groups.push(wanted.length)
    // Ids go back as text although the goods carry numbers; `useGoods` turns both into strings
    // before it compares them.
    const data = wanted.map(({ productId }) => ({
      productId: String(productId),
      parseUrl: `/${productId}.jpg`,
    }))
    return new Promise(resolve => answers.push(() => resolve(new ApiResult({ code: 200, data }))))
  })
  return { groups, answer: () => answers.forEach(answer => answer()) }
}

test('23 placeholders are asked for as 10, 10 and 3, and their pictures are put in', async () => {
  const { groups, answer } = slowPictures()
  const found = { id: 99, storeId: 2, title: 'Found', image: '/99.png' } as ProductSummary
  // Its address looks like a placeholder's, but site 3 rules it out, so it is neither asked for
  // nor changed.
  const elsewhere = { ...placeholder(98), storeId: 3 }
  const items = [found, elsewhere, ...Array.from({ length: 23 }, (_, id) => placeholder(id + 1))]
  const goods = useGoods(() => Promise.resolve({ items, hasMore: true }))
  await goods.more()
  // Of 25 goods 23 are wanted, cut at 0, 10 and 20. `more` doesn't wait for the pictures, so it
  // has finished before any answer.
  expect(groups).toEqual([10, 10, 3])
  answer()
  await flushPromises()
  expect(goods.items.map(({ image }) => image)).toEqual([
    found.image,
    elsewhere.image,
    ...Array.from({ length: 23 }, (_, id) => `/${id + 1}.jpg`),
  ])
})

test('pictures come into the list that is shown when they arrive', async () => {
  const { answer } = slowPictures()
  let id = 1
  const goods = useGoods(() => Promise.resolve({ items: [placeholder(id)], hasMore: true }))
  await goods.more()
  id = 2
  await goods.refresh()
  // Answers both requests. The picture for 1 finds no product in the reloaded list and is dropped.
  answer()
  await flushPromises()
  expect(goods.items.map(({ image }) => image)).toEqual(['/2.jpg'])
})

test('goods are told apart by site and number, whatever their address is', async () => {
  const good = (storeId: number, id: number, url: string) => ({ ...placeholder(id), storeId, url })
  // Site 3 sends number 2 on both pages with different addresses, and it shows once. Number 1 of
  // sites 3 and 4 stays twice. The bare 7 has no id, so it can't be a duplicate and gives the
  // undefined pair below.
  const pages = [
    [good(3, 1, ''), good(3, 2, '/shop'), good(4, 1, '')],
    [good(3, 2, ''), good(3, 3, '/shop'), 7 as unknown as ProductSummary],
  ]
  const goods = useGoods(async page => ({ items: pages[page - 1]!, hasMore: page < pages.length }))
  await goods.more()
  await goods.more()
  expect(goods.items.map(({ storeId, id }) => [storeId, id])).toEqual([
    [3, 1],
    [3, 2],
    [4, 1],
    [3, 3],
    [undefined, undefined],
  ])
})
