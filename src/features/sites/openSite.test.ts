/*
 * Checks which page openSite lands on and with which query, by reading the top of the page stack
 * after the call. The stack is relaunched before each case, so no case sees a page that an earlier
 * one opened.
 */
import { beforeEach, expect, test } from 'vitest'
import type { SiteInfo } from '@/api/site'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { openSite } from './openSite'

beforeEach(() => {
  pages.register(routes)
  pages.relaunch('/dedidi/pages/zhandian')
})

const storefront = '/dedidi/pages/secondary/site'
const detail = '/dedidi/pages/site-detail/index'

test.each([
  [`${storefront}?id=12`, storefront, { id: '12', siteId: '5' }],
  [storefront, storefront, { siteId: '5' }],
  ['', detail, { id: '5', site: 'Toys & more', siteId: '5' }],
  [null, detail, { id: '5', site: 'Toys & more', siteId: '5' }],
  ['/gone?id=12', detail, { id: '5', site: 'Toys & more', siteId: '5' }], // a page that this app doesn't have
])('a site with the page %j opens %s', (appDecorationPath, path, query) => {
  // The id goes in as the number 5, but the query is expected to hold the text '5'.
  openSite({ id: 5, name: 'Toys & more', appDecorationPath } as SiteInfo)
  expect(pages.top?.route.path).toBe(path)
  expect(pages.top?.query).toEqual(query)
})
