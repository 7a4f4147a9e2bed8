/*
 * Follows the arguments of successive list requests to show when a changed filter takes effect: on
 * a restart, not on a further page or a refresh.
 */
import { expect, test, vi } from 'vitest'
import { serviceFeeOrderListApi } from '@/api/serviceFee'
import { ApiResult } from '@/api/wrapper'
import { useServices } from './useServices'

// Only the list request is replaced; the rest of the module stays real.
vi.mock(import('@/api/serviceFee'), async original => ({
  ...(await original()),
  serviceFeeOrderListApi: vi.fn(),
}))

test('a filter that isn’t confirmed yet doesn’t change the pages that follow', async () => {
  const asked = vi.mocked(serviceFeeOrderListApi)
  // Three pages are reported so that a second page is left to ask for.
  asked.mockResolvedValue(new ApiResult({ code: 200, data: { content: [{}], totalPages: 3 } }))
  const services = useServices()
  await services.paging.more()
  services.toggle('split')
  await services.paging.more()
  expect(asked).toHaveBeenLastCalledWith({ orderType: 1, pageNum: 2, pageSize: 10 })
  // Page 1 is loaded again, yet still without the filter, because the list hasn't been restarted.
  await services.paging.refresh(1)
  expect(asked).toHaveBeenLastCalledWith({ orderType: 1, pageNum: 1, pageSize: 10 })
  await services.paging.restart()
  expect(asked).toHaveBeenLastCalledWith({ orderType: 1, pageNum: 1, pageSize: 10, ticketType: 'split' })
})
