/*
 * Drives the wheel from a mounted component with the three calls to the server mocked and the
 * clock faked. openWheel sets how many draws of each kind are left; the tests then start draws,
 * answer the dialogs through the shared questions list, and check which calls were made and where
 * the wheel stops.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { DrawKind, getLotteryRecord, getRandPrize, lotteryDataInit } from '@/api/legacy/lottery'
import { questions } from '@/container/dialogs'
import { UnknownOutcome } from '@/request/failures'
import { stopAngle, useOlderWheel } from './useOlderWheel'

// The rest of the module stays real, so DrawKind has its true values.
vi.mock('@/api/legacy/lottery', async original => ({
  ...(await original<object>()),
  lotteryDataInit: vi.fn(),
  getRandPrize: vi.fn(),
  getLotteryRecord: vi.fn(),
}))

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.clearAllMocks()
  // The list of dialogs outlives a test, and questions.at(-1) must not find an old one.
  questions.length = 0
})

/**
 * Four sectors, and each draw wins the third and leaves no draws of any kind.
 */
async function openWheel(FreeCount: number, ActiveCount: number, InteCount: number) {
  const list = ['甲', '乙', '丙', '丁'].map(Name => ({ Name, UKName: Name }))
  vi.mocked(lotteryDataInit).mockResolvedValue({ FreeCount, ActiveCount, InteCount, list } as never)
  vi.mocked(getRandPrize).mockResolvedValue({
    code: 1,
    FreeCount: 0,
    ActiveCount: 0,
    InteCount: 0,
    OrderID: 3,
  } as never)
  let wheel!: ReturnType<typeof useOlderWheel>
  mount({ setup: () => ((wheel = useOlderWheel()), () => null) })
  await wheel.load()
  return wheel
}

test.each([
  [1, 1, 1, DrawKind.free],
  [0, 1, 1, DrawKind.event],
])(
  'of %i free draws, %i of an event and %i for coins, the cheapest goes first',
  async (free, event, coins, kind) => {
    const wheel = await openWheel(free, event, coins)
    await wheel.startDraw()
    expect(getRandPrize).toHaveBeenCalledExactlyOnceWith(kind)
    expect(questions).toHaveLength(0)
  },
)

// A refusal leaves the wheel at rest, so the second round can ask again. The agreed draw then sets
// the coins to 0.
test('coins are spent only by who agrees, and nothing is drawn without them', async () => {
  const wheel = await openWheel(0, 0, 1)
  for (const agrees of [false, true]) {
    const drawing = wheel.startDraw()
    await flushPromises()
    questions.at(-1)!.answer(agrees)
    await drawing
    expect(getRandPrize).toHaveBeenCalledTimes(Number(agrees))
  }
  // Without this the angle stays above 0 and the next start would return before any dialog.
  wheel.closePrize()
  const refused = wheel.startDraw()
  await flushPromises()
  // A missing cancel shows that this is a notice, not another question about coins.
  expect(questions.at(-1)!.asked.cancel).toBeUndefined()
  questions.at(-1)!.answer(true)
  await refused
  expect(getRandPrize).toHaveBeenCalledTimes(1)
})

test('while it turns or shows its prize, it draws nothing more', async () => {
  const wheel = await openWheel(5, 0, 0)
  await Promise.all([wheel.startDraw(), wheel.startDraw()])
  // Sector 3 of 4 spans 180 to 270 degrees after five full turns. With the margins the stop lies
  // between 1998 and 2052.
  expect(wheel.angle.value).toBeGreaterThan(1800 + 180)
  expect(wheel.angle.value).toBeLessThan(1800 + 270)
  vi.advanceTimersByTime(3500)
  expect(wheel.prize.value).toBe('丙')
  // The prize is out but not closed, so the angle still blocks a draw.
  await wheel.startDraw()
  expect(getRandPrize).toHaveBeenCalledTimes(1)
})

test('a draw whose answer got lost is looked up: the draws are counted anew, and the prizes open', async () => {
  const wheel = await openWheel(1, 0, 5)
  vi.mocked(getRandPrize).mockRejectedValueOnce(new UnknownOutcome('Lottery history'))
  vi.mocked(getLotteryRecord).mockResolvedValue({ list: [{ PrizeUKName: 'Tea', AddTime: '' }] } as never)
  await expect(wheel.startDraw()).rejects.toThrow('Lottery history')
  await flushPromises()
  // Once by openWheel and once by the search for the lost prize. The error still reaches the
  // caller.
  expect(lotteryDataInit).toHaveBeenCalledTimes(2)
  expect(wheel.records.value).toMatchObject([{ name: 'Tea' }])
})

test('it keeps away from the edges of a sector', () => {
  // A sector is 60 degrees wide here: 1800 + 60 * 0.2 = 1812, and with the highest chance 1800 +
  // 60 * 0.8 = 1848. Sector 6 begins 300 degrees further on.
  expect(stopAngle(6, 1, 0)).toBeCloseTo(1812)
  expect(stopAngle(6, 1, 1)).toBeCloseTo(1848)
  expect(stopAngle(6, 6, 0)).toBeCloseTo(2112)
})
