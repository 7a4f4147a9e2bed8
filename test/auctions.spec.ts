/*
 * Plays auctions from the bid to its outcome, in a browser against the sample service. `bid` goes
 * all the way from the auction page to a paid order. Since a test can't wait for other bidders,
 * `moveOn` takes a bid further inside the service, and the page is then compared with the bids and
 * balances in `app.state`. Other tests lose or delay answers to see that no bid is made twice and
 * no page opens unasked.
 */
import type { Page } from '@playwright/test'
import { auctionOf } from '../service/bids/auctions'
import { type Bid, priceOfBid } from '../service/bids/rules'
import { balanceOf } from '../service/payments/balance'
import { moveOn } from '../service/progress/steps'
import { BidStatus } from '../src/api/codes'
import { expect, openOver, test, top } from './app'
import { payFromBalance } from './paying'

/**
 * A place in the sample accounts, not a member's id.
 */
const MEI = 0
const LANTERN = 503169
const CLOCK = 503170
const auction = (id: number) =>
  `/dedidi/pages/goods-detail/bidding?id=${id}&siteId=125&isEsProduct=true&url=https%3A%2F%2Fshop.example%2F${id}`

const button = (page: Page, name: string) => top(page).getByRole('button', { name, exact: true })
const card = (page: Page, { sn }: Bid) => top(page).locator('.bid-card').filter({ hasText: sn })

async function bid(page: Page, yen: number) {
  await button(page, 'Bid Auction').tap()
  const sheet = top(page).locator('.bid-sheet')
  await sheet.getByLabel('My Bid').fill(String(yen))
  // The double click must still lead to a single bid, which the caller can check by counting.
  await sheet.getByRole('button', { name: 'Bid Auction' }).dblclick()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await payFromBalance(page)
  await expect(top(page).getByRole('heading', { name: 'Payment successful' })).toBeVisible()
}

test('a member is outbid and gets the money back; the next bid wins', async ({ app, page }) => {
  const { state } = app
  const balance = () => balanceOf(state, state.accounts[MEI]!.member.id).balance
  const before = balance()
  const count = state.bids.length

  await app.openAs(MEI, auction(LANTERN))
  await bid(page, 1500)
  const lost = state.bids.at(-1)!
  expect(state.bids).toHaveLength(count + 1)
  expect(lost).toMatchObject({ status: BidStatus.bidding, myPrice: 1500, payment: expect.any(String) })
  expect(balance()).toBeLessThan(before)
  await button(page, 'View Order').tap()
  await expect(card(page, lost)).toContainText('Time Remaining')

  // The first call names the step in which she is outbid; the second takes the bid on from there.
  // The balance is compared after both.
  moveOn(state, { sn: lost.sn, step: 'outbid' })
  moveOn(state, { sn: lost.sn })
  expect(balance()).toBe(before)
  await top(page).getByRole('tab', { name: 'Bidding Failed' }).tap()
  // The card now shows 1,600, more than the 1500 that she bid.
  await expect(card(page, lost)).toContainText('1,600')

  // A tap on the goods opens their auction, which is over.
  await card(page, lost).getByRole('button').first().tap()
  await expect(top(page).locator('.auction-clock')).toHaveText('Ended')
  await expect(button(page, 'Bid Auction')).toBeDisabled()

  await app.openAs(MEI, auction(CLOCK))
  await bid(page, 5000)
  const won = state.bids.at(-1)!
  // With no step named, the bid takes its usual course, which here is to win.
  moveOn(state, { sn: won.sn })
  await app.openAs(MEI, '/dedidi/pages/myBidding/myBidding?id=3,5,6')
  await expect(card(page, won)).toContainText('Won')
})

test('who comes back to an auction finds the bid as it was left, unless it may be ordered', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, auction(LANTERN))
  const sheet = top(page).locator('.bid-sheet')
  await button(page, 'Bid Auction').tap()
  await sheet.getByLabel('My Bid').fill('1500')
  await button(page, 'Place a bid 30 minutes before the end').tap()
  const send = sheet.getByRole('button', { name: 'Bid Auction' })
  await send.tap()
  await expect(button(page, 'Submit order')).toBeVisible()

  // Meanwhile half an hour is too early to be chosen.
  await page.route('**/app/product/searchDetail', async route => {
    // Passes on the service's real reply with only the minutes replaced, so 30 is no longer on
    // offer.
    const reply = await (await route.fetch()).json()
    reply.data.dpInfo.beforeEndMinutes = [10, 5]
    await route.fulfill({ json: reply })
  })
  await page.goBack()
  // The choice falls back to bidding now, while the amount of 1500 is kept.
  await expect(button(page, 'Place a bid now')).toHaveAttribute('aria-pressed', 'true')
  await expect(sheet.getByLabel('My Bid')).toHaveValue('1500')

  const count = app.state.bids.length
  // The service makes the order but its answer is lost. The app goes to the list of bids instead
  // of ordering again, so exactly one bid is added.
  app.fail({ path: '/app/dp/createDPOrder', as: 'unheard' })
  await send.tap()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await expect(page).toHaveURL(/myBidding/)
  expect(app.state.bids).toHaveLength(count + 1)
  // The order carries the choice that the page fell back to, not the 30 minutes picked at first.
  expect(app.state.bids.at(-1)).toMatchObject({ beforeEndMinute: 0 })
  await page.goBack()
  // The bid may have been ordered, so it isn't offered again: the sheet stays closed, and a new
  // bid can be started.
  await expect(sheet).toBeHidden()
  await expect(button(page, 'Bid Auction')).toBeEnabled()
})

test('bids that have not been placed yet are taken back, and unpaid ones cancelled', async ({
  app,
  page,
}) => {
  const { state } = app
  await app.openAs(MEI, '/dedidi/pages/myBidding/myBidding')
  // Finds the first bid with minutes above 0, one that waits until shortly before the end.
  const early = state.bids.find(({ beforeEndMinute }) => beforeEndMinute)!
  const unpaid = state.bids.find(({ status }) => status === BidStatus.unpaid)!
  // The answer to the first call gets lost. The member still sees that the bid was taken back.
  app.fail({ path: '/app/dp/cancelOrder', as: 'unheard' })
  for (const [bid, name] of [
    [early, 'Cancel appointment'],
    [unpaid, 'Cancel Payment'],
  ] as const) {
    await card(page, bid).getByRole('button', { name }).tap()
    await page.getByRole('button', { name: 'Confirmed' }).tap()
    await expect(card(page, bid)).toHaveCount(0)
    // `bid` is the service's own object, so it shows the new status without being looked up again.
    expect(bid.status).toBe(BidStatus.cancelled)
  }
  // The last record is the refund of the early bid. Cancelling the unpaid one afterwards added
  // none, as nothing had been paid.
  expect(state.walletRecords.at(-1)).toMatchObject({ yen: priceOfBid(early) })
})

test('at its end an auction closes by itself, under the open sheet too', async ({ app, page }) => {
  // Must come before the page loads, so that the timers it starts run on this clock.
  await page.clock.install()
  await app.openAs(MEI, auction(CLOCK))
  await button(page, 'Bid Auction').tap()
  const send = top(page).locator('.bid-sheet').getByRole('button', { name: 'Bid Auction' })
  await expect(send).toBeEnabled()
  // Jumps over the time that is left. Only the browser's clock moves, so the page has to close the
  // auction by itself.
  await page.clock.fastForward(auctionOf(app.state, CLOCK).endsAt - Date.now())
  await expect(send).toBeDisabled()
})

test('the cashier opens for a payment that came, and doesn’t follow a member who has gone back meanwhile', async ({
  app,
  page,
}) => {
  await app.openAs(MEI, '/dedidi/pages/dindex')
  // Puts a page with the tab bar under the list, so that `goBack` has somewhere in the app to
  // return to.
  await openOver(page, ['/dedidi/pages/dindex', '/dedidi/pages/myBidding/myBidding'])
  // A success code without any payment data, once only. The page must report it instead of opening
  // the cashier.
  await page.route('**/app/dp/payOrder/*', route => route.fulfill({ json: { code: 200 } }), { times: 1 })
  await button(page, 'Order payment').tap()
  await expect(page.getByText('The server did not answer')).toBeVisible()

  app.fail({ path: '/app/dp/payOrder', as: 'slow', seconds: 1 })
  // Set up before the tap, so that the answer can't slip by while the member goes back.
  const answer = page.waitForResponse('**/app/dp/payOrder/*')
  await button(page, 'Order payment').tap()
  await page.goBack()
  await answer
  await expect(top(page).locator('.tab-bar')).toBeVisible()
  // Leaves the page time to react to the late answer; checked at once, the address would prove
  // nothing.
  await page.waitForTimeout(300)
  await expect(page).toHaveURL(/dindex/)
})
