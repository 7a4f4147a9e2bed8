/*
 * Checks which page `openFound` opens for what is known about a link, and that it answers false
 * when it opens none. The real page stack restarts on the same page before each case, so the top
 * page shows the effect.
 */
import { beforeEach, expect, test } from 'vitest'
import type { HelpBuyDetail } from '@/api/product'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { routes } from '@/routes'
import { openFound } from './foundProduct'

beforeEach(() => {
  pages.register(routes)
  pages.relaunch('/dedidi/pages/zhandian')
})

const product = '/dedidi/pages/goods-detail/index'

// A title, an address or a site number other than 0 is enough; the id 8 alone isn't.
test.each<[HelpBuyDetail, string | undefined]>([
  [{ title: 'Bowl' }, product],
  [{ url: 'https://a.example/1' }, product],
  [{ storeId: 3 }, product],
  [{ storeId: 125, id: 'x7' }, '/dedidi/pages/goods-detail/bidding'],
  [{ storeId: 0, title: '', url: '', id: 8 }, undefined],
  [{}, undefined],
])('what is known as %j opens %s', (found, path) => {
  expect(openFound(found)).toBe(Boolean(path))
  expect(pages.top?.route.path).toBe(path ?? '/dedidi/pages/zhandian')
  if (path === product) expect(appConfig.helpBuyProInfo).toEqual(found)
})
