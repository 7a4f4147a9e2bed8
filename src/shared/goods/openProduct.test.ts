/*
 * Checks which page `openProduct` chooses for a site, which query it passes on, and that an
 * incomplete product leaves the page stack alone.
 */
import { beforeEach, expect, test } from 'vitest'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { openProduct } from './openProduct'

beforeEach(() => {
  pages.register(routes)
  pages.relaunch('/dedidi/pages/dindex')
})

/**
 * Contains its own `?`, `&` and a kanji, which must come through the query of the page unchanged.
 */
const url = 'https://shop.example/goods?id=1&colour=藍'

// The site may be a number or text, and an empty `id` gives way to `productId`.
test.each([
  [{ id: 1, storeId: 153, url }, '/dedidi/pages/goods-detail/self'],
  [{ id: 1, storeId: 125, url }, '/dedidi/pages/goods-detail/bidding'],
  [{ id: 1, storeId: '125', url }, '/dedidi/pages/goods-detail/bidding'],
  [{ productId: 1, storeId: 3, url }, '/dedidi/pages/goods-detail/index'],
  [{ id: '', productId: 1, storeId: 3, url }, '/dedidi/pages/goods-detail/index'],
])('%o opens %s', (product, path) => {
  expect(openProduct(product)).toBe(true)
  expect(pages.top?.route.path).toBe(path)
  expect(pages.top?.query).toEqual({ id: '1', siteId: String(product.storeId), isEsProduct: 'false', url })
})

test('a product without id or site opens nothing', () => {
  expect(openProduct({ storeId: 3, url })).toBe(false)
  expect(openProduct({ id: 1, url })).toBe(false)
  // Just the page from the relaunch is left.
  expect(pages.all).toHaveLength(1)
})
