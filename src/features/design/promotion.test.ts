/*
 * Checks the caption and countdown of an offer before its start, during it and after its end, with
 * whole days left out.
 */
import { expect, test } from 'vitest'
import { promotionAt } from './promotion'

/**
 * The two texts differ in form on purpose: `readTime` must turn both into local times, dropping
 * ".000Z" rather than reading it as UTC.
 */
const offer = { PromotionStart: '2026-03-01 12:00:00', PromotionEnd: '2026/03/05T18:30:00.000Z' }

test.each([
  [new Date(2026, 2, 1, 10, 58, 59), '距开始', [1, 1, 1]],
  [new Date(2026, 2, 1, 10, 58, 0, 400), '距开始', [1, 2, 0]], // 59.6 seconds are a minute
  [new Date(2026, 2, 1, 12), '距结束', [6, 30, 0]], // four days and so much
  [new Date(2026, 2, 5, 18, 30), '已结束', [0, 0, 0]],
  [new Date(2026, 2, 9), '已结束', [0, 0, 0]],
])('at %s the offer is %s', (now, caption, [hours, minutes, seconds]) => {
  expect(promotionAt(offer, now.getTime())).toEqual({ caption, hours, minutes, seconds })
})

test.each([undefined, '', 'soon'])('goods whose offer ends %j are on no offer', PromotionEnd => {
  expect(promotionAt({ ...offer, PromotionEnd }, 0)).toBeUndefined()
})
