/*
 * Runs `sellerGoods` inside `usePaging` with a replaced `fetch`, which notes each `maxId` and
 * answers from a queue.
 */
import { expect, test, vi } from 'vitest'
import { usePaging } from '@/components/usePaging'
import { sellerGoods } from './sellerGoods'

const answers: unknown[] = []
const asked: (string | null)[] = []

test('each page begins where the one before ended, also after a failure, until no further mark comes', async () => {
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(new URL(address, 'http://app').searchParams.get('maxId'))
    return Response.json(answers.shift())
  })
  const goods = usePaging(sellerGoods({ merchantId: 'm', siteId: 3 }))
  const page = (id: number, rest: object) => ({
    code: 200,
    data: { Data: [{ id, minpriceUnit: 'NZD 1' }], ...rest },
  })

  answers.push(page(1, { HasNext: true, MaxId: 'x' }), { code: 500, message: 'busy' })
  await goods.more()
  await goods.more().catch(() => {})
  answers.push(page(2, { HasNext: true, MaxId: 'y' }), page(3, { HasNext: true, MaxId: '' }))
  await goods.more()
  await goods.more()
  await goods.more()
  // The 'x' comes twice because the failed second page is asked for again from the same mark. The
  // third page has `HasNext` but an empty `MaxId`, which ends the list, so the last `more` sends
  // no request.
  expect(asked).toEqual(['', 'x', 'x', 'y'])
  expect(goods.items).toMatchObject([{ id: 1, minpriceshow: 'NZD 1' }, { id: 2 }, { id: 3 }])
  expect(goods.state).toBe('ended')
})
