/*
 * Plays two long stories from the cart to the end, with the member on the screen and the staff in
 * the service's own state. The test reads and changes that state directly, while the screens reach
 * it through the app, so a step taken by the staff must show up on the next page she opens. The
 * first story goes well, from a search to a reviewed post; the second puts a failure before almost
 * every step. The order is fixed throughout, because each part needs the goods, numbers and
 * balance that the part before has left.
 */
import type { Page } from '@playwright/test'
import { DeliveryStatus, PostStatus } from '../src/api/codes'
import { entryFor } from '../service/cart/sample'
import { payableOf } from '../service/orders/rules'
import { balanceOf } from '../service/payments/balance'
import { moveOn } from '../service/progress/steps'
import { button, expect, signIn, test, top } from './app'
import { choosePicture, describePost } from './posting'
import { leaveCardPage, payBy, payOnCardPage, typePaymentPassword } from './paying'

const MEI = 0
const HOME = '/dedidi/pages/dindex'

const tab = (page: Page, name: string) => top(page).getByRole('tab', { name, exact: true })
/**
 * The text may be a product's name or a number, as long as it stands somewhere on the card.
 */
const card = (page: Page, text: string) => top(page).locator('.order-card').filter({ hasText: text })
const option = (page: Page, name: string) => top(page).getByRole('checkbox', { name, exact: true })

/** Goes back page by page, and checks the title of each. */
async function leave(page: Page, ...titles: string[]) {
  // The title is checked before the tap. That waits for the page below to come to the top, and a
  // page too many or too few fails by its name.
  for (const name of titles) {
    await expect(top(page).getByRole('heading', { name, exact: true, level: 1 })).toBeVisible()
    await button(page, 'Back').tap()
  }
}

test('from a word in the search to the parcel in her hands, and a picture of it', async ({ app, page }) => {
  test.setTimeout(120_000)
  const { state } = app
  const mei = state.accounts[MEI]!
  // An empty cart makes the camera the only thing in the order, and the sum further down depends
  // on that.
  mei.cart = []
  // Moves an order or a delivery through the given steps, in their order. An empty result means
  // that nothing moved, and the test then fails with the name of the step.
  const staff = (sn: string, ...steps: string[]) => {
    for (const step of steps) expect(moveOn(state, { sn, step }), step).not.toEqual([])
  }

  // She finds a camera.
  await app.openAs(MEI, HOME)
  await button(page, 'Search for product keywords').first().tap()
  await button(page, 'Search in Japanese').tap()
  await page.getByRole('searchbox').fill('camera')
  await page.getByRole('searchbox').press('Enter')
  await top(page).locator('.product-card').filter({ hasText: 'professional, grey, unopened' }).first().tap()
  await button(page, 'Add to cart').tap()
  await expect(page.getByText('Successfully added')).toBeVisible()
  await top(page).locator('.product-bar-way').filter({ hasText: 'Cart' }).tap()
  await button(page, /^Submit order/).tap()

  // She orders it with photos and a coupon, and pays with all she has and her card.
  await top(page).getByText('Added Services').tap()
  await top(page).getByRole('switch').tap()
  await button(page, 'Photos of the unpacked item').tap()
  await top(page).locator('.served-goods .van-checkbox').tap()
  await button(page, 'Confirmed').tap()
  // The button carries the price of the chosen service, so this tap also checks that it begins
  // with 500.
  await button(page, /^Total: 500/).tap()
  await top(page).getByText('Select Coupon').tap()
  await top(page).getByRole('checkbox', { name: '500 yen off' }).tap()
  await top(page).locator('.coupon-sheet').getByRole('button', { name: 'Confirm' }).tap()
  await expect(top(page).locator('.checkout-bar-sum')).toContainText('JPY 73,720')
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()

  await payBy(page, 'Balance and card')
  await top(page).locator('.second-way').getByRole('radio', { name: 'Credit card' }).tap()
  await button(page, 'Confirmed').tap()
  await typePaymentPassword(page)
  await payOnCardPage(page)
  await button(page, 'Back').tap()
  await expect(card(page, 'professional').first()).toContainText('Paid')

  // It arrives in the warehouse and is photographed.
  const order = state.orders.at(-1)!
  staff(order.payment, 'buy', 'receive', 'serve', 'weigh')
  // The list is still open from before the staff's work. Changing the tab shows the order in its
  // new state.
  await tab(page, 'Warehoused').tap()
  await card(page, order.sn).getByRole('button', { name: 'View Photo Feedback' }).tap()
  await expect(top(page).locator('.package-pictures img')).toHaveCount(3)
  await leave(page, 'Order details')

  // She orders a delivery.
  await card(page, order.sn).getByRole('button', { name: 'Order Merge Request' }).tap()
  await option(page, order.package!).tap()
  await top(page).getByText('I Understand').tap()
  await button(page, 'Chose Delivery').tap()
  await button(page, 'Understood').tap() // goods of this price may be held by the customs
  await option(page, 'EMS').tap()
  await button(page, 'Next').tap()
  await option(page, 'Reinforce the whole parcel').tap()
  await button(page, 'Next').tap()
  await payBy(page, 'Credit card')
  await payOnCardPage(page)

  const delivery = state.deliveries.at(-1)!
  // 'heavier' comes before 'ship', so the parcel leaves with a sum still open. That is what the
  // Additional Payment below is for.
  staff(delivery.sn, 'pack', 'heavier', 'ship')
  await button(page, 'Back').tap()
  await leave(page, 'My Combined Orders')

  // A message says that it was sent. It was heavier than expected.
  await button(page, /^Message Center/).tap()
  await button(page, /^Package Tracking/).tap()
  await top(page).getByText('Your parcel is on its way').first().tap()
  // The carrier is read only now. It was not known when the delivery was ordered, and the steps
  // above have filled it in.
  await expect(top(page).getByText(delivery.carrier!.number)).toBeVisible()
  await leave(page, 'Consolidated Order Details', 'Package Tracking', 'Message Center')

  await button(page, 'Shipped').tap()
  await card(page, delivery.sn).getByRole('button', { name: 'Additional Payment' }).tap()
  await payBy(page, 'Credit card')
  await payOnCardPage(page)
  await leaveCardPage(page)

  // It arrives, and she posts a picture of it.
  await tab(page, 'shipped').tap()
  // The post is begun from the card of this delivery, so she needn't choose a number. The check of
  // the post's delivery at the end relies on it.
  await card(page, delivery.sn).getByRole('button', { name: 'Go to the list' }).tap()
  await describePost(page)
  await choosePicture(page)
  await top(page).getByText('I have agreed').tap()
  await button(page, 'Submit Application').tap()
  await card(page, delivery.sn).getByRole('button', { name: 'Confirm receipt' }).tap()
  await page.getByRole('button', { name: 'Confirmed' }).tap()
  await tab(page, 'Completed').tap()
  await expect(card(page, delivery.sn)).toBeVisible()

  staff(state.posts.at(-1)!.sn, 'review')
  expect(delivery.status).toBe(DeliveryStatus.received)
  expect(state.posts.at(-1)).toMatchObject({ delivery: delivery.sn, status: PostStatus.accepted })
  // Her first payment took all of her balance, so these 500 can only have come with the review of
  // her post.
  expect(balanceOf(state, mei.member.id).available, 'thanks for her picture').toBe(500)
})

test('everything goes wrong once, and she ends with her goods or her money', async ({ app, page }) => {
  test.setTimeout(120_000)
  const { state } = app
  const mei = state.accounts[MEI]!
  const [honey, fan] = [50203, 30304].map(id => entryFor(state, id, {}, { isCheck: true }))
  // Three chosen goods, of which the last sells out before she orders. The two others become the
  // orders followed to the end.
  mei.cart = [honey!, fan!, entryFor(state, 50107, {}, { isCheck: true, sellsOut: true })]
  const payment = { path: '/app/pay/combinedPayment' }
  // Starts from the newest order in the list and stops once the password is typed. What comes next
  // is left to the caller, as it depends on the failure set before.
  const pay = async () => {
    await top(page).locator('.order-card').first().getByRole('button', { name: 'Order payment' }).tap()
    await button(page, 'Confirmed').tap()
    await payBy(page, /^Balance/)
    await typePaymentPassword(page)
  }

  // She is offline.
  await app.openAs(MEI, HOME)
  await expect(button(page, /Shopping Cart/)).toBeVisible()
  // The app has started by now, and only the page of the cart still has to come. The connection
  // must be back before the tap on Refresh.
  await page.context().setOffline(true)
  await button(page, /Shopping Cart/).tap()
  await expect(top(page).getByText('loading failed')).toBeVisible()
  await page.context().setOffline(false)
  await top(page).locator('.van-empty').getByRole('button', { name: 'Refresh' }).tap()

  // One of her goods is gone, and the answer to her order gets lost.
  await button(page, /^Submit order/).tap()
  await expect(page.getByText('Product is no longer valid')).toBeVisible()
  await button(page, 'Confirm').tap()
  await expect(top(page).locator('.cart-line-gone')).toBeVisible()
  // The lost line stays in the cart as gone, and the second try goes on without it.
  await button(page, /^Submit order/).tap()
  await top(page).getByText('I have read and agree').tap()
  // The order is placed but its answer doesn't arrive. She is led to her orders to look, and must
  // not be asked to order again.
  app.fail({ path: '/app/order/create', as: 'unheard' })
  await button(page, 'Submit order').tap()
  await expect(page.getByText('see here whether your order was placed')).toBeVisible()

  // Her payment is refused, then her login has expired, then the answer gets lost.
  app.fail({ ...payment, message: 'The bank says no' })
  await pay()
  await expect(page.getByText('The bank says no')).toBeVisible()
  app.fail({ ...payment, as: 'expired' })
  // After the refusal only the password is asked for again. After the expired login she chooses
  // the way to pay once more, but needn't look for the order.
  await typePaymentPassword(page)
  await signIn(page)
  app.fail({ ...payment, as: 'unheard' })
  await payBy(page, /^Balance/)
  await typePaymentPassword(page)
  await expect(page.getByText('see here whether it is paid')).toBeVisible()
  await expect(top(page).locator('.order-card').first()).toContainText('Paid')

  // One of the goods can’t be bought; its money comes back.
  const [jar, paper] = state.orders.slice(-2)
  moveOn(state, { sn: jar!.payment, step: 'buy' })
  moveOn(state, { sn: paper!.sn, step: 'sellOut' })
  for (const step of ['receive', 'weigh']) moveOn(state, { sn: jar!.sn, step })
  await tab(page, 'Warehoused').tap()
  await expect(card(page, jar!.sn)).toBeVisible()
  await tab(page, 'Closed').tap()
  await expect(card(page, paper!.sn)).toBeVisible()
  await leave(page, 'My Product Orders')
  await button(page, 'My Balance').tap()
  // She began with 50,000, paid for both orders and got one back. If the jar cost 1,200 and the
  // paper 3,000, that is 50,000 − 4,200 + 3,000 = 48,800. A payment taken twice would show here as
  // well.
  await expect(top(page).getByText((50_000 - payableOf(jar!)).toLocaleString('en'))).toBeVisible()
  expect(balanceOf(state, mei.member.id).available).toBe(50_000 - payableOf(jar!))
})
