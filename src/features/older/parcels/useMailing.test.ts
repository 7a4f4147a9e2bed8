/*
 * Runs useMailing with its real payment part against a stubbed fetch, and checks what is priced,
 * ordered and paid. Requests are recorded in sent, and answers come from replies, which a test
 * changes to play a refusal, a new sum or a fuller wallet. beforeEach resets this shared state,
 * and atPayment takes a mailing through the steps up to payment, where most cases begin.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { questions } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { appConfig } from '@/request/config'
import { routes } from '@/routes'
import { useMailing } from './useMailing'

// useMailing is called here outside a component, so these two hooks are replaced while the others
// stay real.
vi.mock('@/container/hooks', async original => ({
  ...(await original()),
  useHeldBack: () => {},
  // Reads pages only when called. Vitest hoists vi.mock above the imports, so the factory itself
  // must not touch it.
  usePage: () => pages.top,
}))

/** The calls for ordering, prices and payment, with their fields. */
const sent: [call: string, fields: Record<string, string>][] = []
/**
 * By the name of the call. A function receives the sent fields, so a price can depend on them.
 */
const replies: Record<string, object | ((fields: Record<string, string>) => object)> = {}
const preview = {
  code: 1,
  AddressID: 3,
  PayMoney: 900,
  IsCanUseInte: 1,
  MyBalance: 50,
  InFeeTitle: 'None',
  ExpressFees: [1, 2, 3, 4].map(ID => ({ ID })),
  CanCardPay: 1,
  CanBalancePay: 1,
  AllInte: 300,
}

beforeEach(() => {
  localStorage.clear()
  // Emptied in place, because the stub and the tests hold on to the same arrays.
  sent.length = 0
  questions.length = 0
  // Puts back the replies that a test replaced. With these, 200 points leave 700 to pay, and 9000
  // points leave 100.
  Object.assign(replies, {
    // 100 yen must be left to pay.
    ChooeseExpressMoreInit3: ({ useinte }: Record<string, string>) => ({
      ...preview,
      PayMoney: 900 - Math.min(Number(useinte), 800),
    }),
    ChooeseExpressMore3: { code: 1, key: 52 },
    GetPayHandleLastMore2: { code: 1, ID: 52 },
    GetPayHandleMoreOrders: { code: 1, PayMoney: 900, MyBalance: 50 },
    GetPurchasePayCoupon: { code: 1, Datas: [{ ID: 8, ToUse: 1 }] },
  })
  pages.register(routes)
  // Gives usePage a page to return. It is also the page that must still be on top when no payment
  // starts.
  pages.relaunch('/dedidi/pages/setting')
  vi.stubGlobal('fetch', async (address: string) => {
    const { pathname, searchParams } = new URL(address, 'http://x')
    // The name is the query field t or, without one, the last part of the path.
    const call = searchParams.get('t') ?? pathname.split('/').at(-1)!
    const fields = Object.fromEntries(searchParams)
    sent.push([call, fields])
    // A call without an entry succeeds with a bare code 1.
    const reply = replies[call] ?? { code: 1 }
    return Response.json(typeof reply === 'function' ? reply(fields) : reply)
  })
})

/**
 * The fields come from a query, so the numbers in them are compared as text, such as '200'.
 */
const orders = () => sent.filter(([call]) => call === 'ChooeseExpressMore3').map(([, fields]) => fields)

async function atPayment() {
  appConfig.mineWrapPro = [{ PackageNo: 'a' }]
  const mailing = useMailing('a')
  await mailing.start.load()
  await mailing.toOptions()
  // Must be the ID of one of the ExpressFees, here 1 to 4. Otherwise handleNext returns early and
  // the step stays 1.
  mailing.choice.lineId = 4
  await mailing.handleNext()
  expect(mailing.step).toBe(2)
  return mailing
}

test('a second tap pays the order that there is; after a change another is placed', async () => {
  const mailing = await atPayment()
  await mailing.payment.handlePay()
  // Returns from the card page with the same choices, so the next tap finds the order with key 52
  // again.
  pages.back()
  await mailing.payment.handlePay()
  expect(orders()).toHaveLength(1)
  expect(pages.top).toMatchObject({ route: { path: '/member/pay/cardpay' }, query: { id: '52' } })
  // Not awaited yet, so the tap below comes while the price is still being loaded and is ignored.
  const change = mailing.change({ points: 200, coupon: 8 })
  await mailing.payment.handlePay() // at a price that the member hasn't seen yet
  await change
  expect(orders()).toHaveLength(1)
  await mailing.payment.handlePay()
  await mailing.change({ points: 0 })
  await mailing.payment.handlePay()
  expect(orders().map(({ useinte, usecoupon }) => [useinte, usecoupon])).toEqual([
    ['0', '0'],
    ['200', '1'],
    ['0', '1'],
  ])
})

test('the gold that counts is what the order takes of it', async () => {
  const mailing = await atPayment()
  await mailing.change({ points: 9000 })
  // The points are the difference between both prices: 900 without them less 100 with them gives
  // 800, not the 9000 that were asked for.
  expect([mailing.choice.points, mailing.info?.PayMoney]).toEqual([800, 100])
  // With IsCanUseInte 0 no points count, and the price without them is shown.
  replies.ChooeseExpressMoreInit3 = { ...preview, IsCanUseInte: 0 }
  await mailing.handleNext()
  expect([mailing.choice.points, mailing.info?.PayMoney]).toEqual([0, 900])
})

test('without a price nothing is ordered', async () => {
  const mailing = await atPayment()
  replies.ChooeseExpressMoreInit3 = { ...preview, PayMoney: null }
  // Nothing has been placed yet, so this look asks for a new price and stores the null.
  await mailing.payment.look()
  await mailing.payment.handlePay()
  expect(orders()).toEqual([])
})

test('back from the wallet there is more to spend, and the order still the same', async () => {
  const mailing = await atPayment()
  mailing.payment.payWay = 'balance'
  replies.CheckInte = { code: 1 }
  await mailing.payment.handlePay()
  // The balance of 50 doesn't cover the 900 that are due.
  expect(mailing.payment.balance.isAskingTopUp).toBe(true)
  mailing.payment.balance.isAskingTopUp = false
  replies.GetPayHandleMoreOrders = { code: 1, PayMoney: 900, MyBalance: 5000 }
  // At step 2 this reads the sum due and the balance of the placed order, not a new preview.
  await mailing.look()
  await mailing.payment.handlePay()
  expect(mailing.payment.balance).toMatchObject({ isAskingTopUp: false, isAskingPassword: true })
  expect(orders()).toHaveLength(1)
})

test('a sum that has changed is shown before the password is asked for', async () => {
  const mailing = await atPayment()
  mailing.payment.payWay = 'balance'
  replies.GetPayHandleMoreOrders = { code: 1, PayMoney: 1900, MyBalance: 5000 }
  // The screen showed 900 but 1900 are due. This tap only updates the sum, and the next one starts
  // from 1900.
  await mailing.payment.handlePay()
  expect(mailing.payment.balance.isAskingPassword).toBe(false)
  expect(mailing.info?.PayMoney).toBe(1900)
  await mailing.payment.handlePay()
  expect(mailing.payment.balance.isAskingPassword).toBe(true)
})

test('what is ordered was priced with every choice, also after going back', async () => {
  const mailing = await atPayment()
  mailing.step = 1
  mailing.choice.reinforcement = { option: 3, packages: ['a'] }
  await mailing.handleNext()
  await mailing.payment.handlePay()
  const [, priced] = sent.findLast(([call]) => call === 'ChooeseExpressMoreInit3')!
  const [ordered] = orders()
  expect(ordered).toMatchObject({ expressid: '4', optional: '3', opids: 'a', adsid: '3' })
  // The last price request must contain each field of the order with the same value.
  expect(priced).toMatchObject(ordered!)
})

test('a coupon that no longer fits is neither priced nor ordered; coupons that fail to come stop nobody', async () => {
  const mailing = await atPayment()
  await mailing.change({ coupon: 8 })
  mailing.step = 1
  // The failed list leaves no coupons, so the choice of coupon 8 is dropped before the price is
  // asked for.
  replies.GetPurchasePayCoupon = { code: 5, msg: 'No' }
  await mailing.handleNext()
  expect(mailing.step).toBe(2)
  const [, priced] = sent.findLast(([call]) => call === 'ChooeseExpressMoreInit3')!
  expect(priced).toMatchObject({ usecoupon: '0', couponstr: '[]' })
})

test('a refused price puts the choice back, and a refused order starts no payment', async () => {
  const mailing = await atPayment()
  replies.ChooeseExpressMoreInit3 = { code: 5, msg: 'No' }
  await expect(mailing.change({ points: 200 })).rejects.toThrow('No')
  // The points were 0 before the refused change, so they are 0 again.
  expect(mailing.choice.points).toBe(0)
  replies.ChooeseExpressMore3 = { code: 5, msg: 'No' }
  await expect(mailing.payment.handlePay()).rejects.toThrow('No')
  expect(pages.top?.route.path).toBe('/dedidi/pages/setting')
})

test('a single package is asked for before its way to reinforce is priced', async () => {
  const mailing = await atPayment()
  mailing.step = 1
  // Option 3 needs a chosen package. With none, handleNext stops before it loads coupons or a
  // price.
  mailing.choice.reinforcement = { option: 3, packages: [] }
  await mailing.handleNext()
  expect(mailing.step).toBe(1)
})
