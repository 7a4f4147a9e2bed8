/*
 * Runs useOrderCoupons against a mocked coupon API to check that a choice follows the order as it
 * changes. The tests first load the usable coupons and make a choice through choose, then change
 * what the mocks answer and load or choose again. The default pricing mock works out the total
 * from the order it is sent, so a stale order would show in the result.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { calculateSelectedCouponsAmountApi, canUseCouponListApi, type MemberCoupon } from '@/api/coupon'
import type { OrderPricing } from '@/api/order'
import { useOrderCoupons } from './useOrderCoupons'

vi.mock('@/api/coupon', () => ({ canUseCouponListApi: vi.fn(), calculateSelectedCouponsAmountApi: vi.fn() }))

const coupon = (id: number) => ({ id, couponConfigJson: { name: `No. ${id}` } }) as MemberCoupon
const order = (totalPrice: number) => ({ totalPrice, orderProducts: [{ cartProductId: 5 }] }) as OrderPricing
const usable = (...ids: number[]) =>
  vi.mocked(canUseCouponListApi).mockResolvedValue({ data: ids.map(coupon) } as never)

// Set again before each test, because some cases leave the mocks rejecting or with another list.
beforeEach(() => {
  usable(1, 2)
  // Takes 100 off for each coupon: an order of 1000 with two coupons costs 800.
  vi.mocked(calculateSelectedCouponsAmountApi).mockImplementation(
    async sent =>
      ({ data: { totalPrice: sent!.createOrderVO.totalPrice - 100 * sent!.usedCouponIds.length } }) as never,
  )
})

async function choose(...ids: number[]) {
  const coupons = useOrderCoupons(false)
  await coupons.handleGetCanUseCouponList(order(1000))
  expect(coupons.choice.useMemberCoupon).toBeUndefined()
  await coupons.handleSaveChooseCoupon(ids.map(coupon))
  return coupons
}

test('chosen coupons count for the order as it is now, as far as they still can', async () => {
  const coupons = await choose(1, 2)
  expect(coupons.choice.useMemberCoupon?.totalPrice).toBe(800)
  // Coupon 1 is gone from the new list, so 2 alone is priced again: 2000 - 100 = 1900.
  usable(2, 3)
  await coupons.handleGetCanUseCouponList(order(2000))
  expect(coupons.choice).toMatchObject({ useMemberCouponIds: [2], useMemberCoupon: { totalPrice: 1900 } })
})

test.each([
  ['none is left', () => usable(3)],
  ['the list does not come', () => vi.mocked(canUseCouponListApi).mockRejectedValue(new Error('No'))],
  [
    'they can’t be priced',
    () => vi.mocked(calculateSelectedCouponsAmountApi).mockRejectedValue(new Error('No')),
  ],
  [
    'their price is missing',
    () => vi.mocked(calculateSelectedCouponsAmountApi).mockResolvedValue({ data: {} } as never),
  ],
])('when %s, the order is priced and placed without coupons', async (_, fail) => {
  const coupons = await choose(1, 2)
  fail()
  // Some cases make this reject; what counts is the state left behind.
  await coupons.handleGetCanUseCouponList(order(2000)).catch(() => {})
  expect(coupons.choice.useMemberCouponIds).toEqual([])
  expect(coupons.choice.useMemberCoupon).toBeUndefined()
})

test('of two choices the later one counts, and nothing is settled before its answer', async () => {
  const coupons = await choose()
  const answers: ((total: number) => void)[] = []
  vi.mocked(calculateSelectedCouponsAmountApi).mockImplementation(
    () => new Promise(resolve => answers.push(totalPrice => resolve({ data: { totalPrice } } as never))),
  )
  const both = [coupons.handleSaveChooseCoupon([coupon(1)]), coupons.handleSaveChooseCoupon([coupon(2)])]
  // Pricing starts only after the coupon list was awaited, so the two requests aren't there at
  // once.
  await vi.waitFor(() => expect(answers).toHaveLength(2))
  answers[1]!(700)
  answers[0]!(900)
  // Both answers are given, but the code waiting for them hasn't run yet.
  expect(coupons.isPricing).toBe(true)
  await Promise.all(both)
  expect(coupons.isPricing).toBe(false)
  expect(coupons.choice).toMatchObject({ useMemberCouponIds: [2], useMemberCoupon: { totalPrice: 700 } })
})
