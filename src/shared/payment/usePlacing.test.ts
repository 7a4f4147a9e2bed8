import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PayType } from '@/api/codes'
import { ApiResult } from '@/api/wrapper'
import { pageKey } from '@/container/hooks'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { showUnfinished } from './unfinished'
import { usePlacing } from './usePlacing'

const HOME = '/dedidi/pages/dindex'

beforeEach(() => {
  localStorage.clear()
  vi.useFakeTimers()
  pages.register(routes)
  pages.relaunch('/dedidi/member/pay/ddown')
})
afterEach(() => vi.useRealTimers())

test('an order that is known to be placed is no open question at the next start, wherever the member went', async () => {
  let placing!: ReturnType<typeof usePlacing>
  const checkout = mount(
    { setup: () => ((placing = usePlacing(PayType.order)), () => null) },
    { global: { provide: { [pageKey as symbol]: pages.top } } },
  )
  const goOn = vi.fn()
  const order = { payOrderSn: '7', orderSumPrice: 100, orderSumPriceShow: '' }
  const placed = placing.place({
    create: async () => new ApiResult({ code: 200, data: order }),
    told: 'Ordered',
    goOn,
  })
  await vi.advanceTimersByTimeAsync(500)
  pages.relaunch(HOME) // by a notification
  checkout.unmount()
  await vi.advanceTimersByTimeAsync(2000)
  await placed
  expect(goOn).not.toHaveBeenCalled()
  showUnfinished()
  expect(pages.top?.route.path).toBe(HOME)
})
