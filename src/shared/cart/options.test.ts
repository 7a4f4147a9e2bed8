/*
 * Checks, for each place that shows the cart, the site id for help-buy requests and the remaining
 * options.
 */
import { expect, test } from 'vitest'
import type { SiteInfo } from '@/api/site'
import { cartOptions } from './options'

/**
 * 98 isn't first, so the tab's fixed id and the first site of the list give different results.
 */
const recommended = [1, 98, 2].map(id => ({ id }) as SiteInfo)

test.each([
  ['tab', 98, 98, 'article', true, true, 'dcart28'],
  ['twin', 1, 0, 'descriptions', false, false, 'dcart27'],
  ['storefront', 1, 0, 'article', true, false, 'dcart28'],
] as const)('%s', (place, helpSite, unknown, serviceTexts, canClear, hasOwn, question) => {
  const { helpSiteId, ...options } = cartOptions[place]
  expect([helpSiteId(recommended), helpSiteId([])]).toEqual([helpSite, unknown])
  expect(options).toEqual({
    serviceTexts,
    canClearServices: canClear,
    hasOwnCatalogue: hasOwn,
    removalQuestion: question,
  })
})
