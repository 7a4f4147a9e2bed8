/*
 * Checks that a link too long for a code is shortened and still reads back as the same address.
 */
import { expect, test } from 'vitest'
import { readRoute } from '@/container/route'
import { codePicture } from '@/shared/sharing/drawing'
import { shareLink } from './shareLink'

test('a shop’s address with many Japanese letters fits into the code, and still leads to the product', () => {
  // The 192 letters take 15 characters each when encoded twice, 2880 in all, which brings the link
  // above MOST. The '%25' must survive the shortening.
  const url = `https://shop.example/${encodeURI('映写機'.repeat(64))}/5%25?a=b&c=d`
  const link = shareLink('/dedidi/pages/goods-detail/index', { id: 5, url })
  expect(codePicture(link)).toContain('svg')
  const { query } = readRoute(link.split('#')[1]!)
  expect(new URL(query.url!).href).toBe(url)
})
