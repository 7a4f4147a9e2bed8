/*
 * Checks a member's own page and what it opens: badges, messages, favourites, the welcome present
 * and the chat. Expected numbers are mostly counted from the service's state rather than written
 * down, so they follow the test data. Tests start as a member, as a guest or with an expired
 * login, and several go back to the own page to see whether it has taken in what happened
 * elsewhere.
 */
import type { Page } from '@playwright/test'
import { wordsIn } from '../service/texts'
import { expect, openOver, settled, signIn, test } from './app'

const MINE = '/dedidi/pages/wode1'

/**
 * A missing key reads as an empty string, the same as a stored empty one, so callers can compare
 * without a case for null.
 */
const stored = (page: Page, key: string) =>
  page.evaluate(key => JSON.parse(localStorage.getItem(key) ?? '""'), key)
/**
 * The band's title is needed because button names recur: "All" and "Pending Payment" alone don't
 * say which list is meant.
 */
const door = (page: Page, title: string, name: string) =>
  page.locator('.sv-band', { hasText: title }).getByRole('button', { name })
const badge = (page: Page, title: string, name: string) =>
  door(page, title, name).locator('.van-badge--fixed')

test('after signing in a member finds each badge equal to what the service holds, and every icon leads on', async ({
  app,
  page,
}) => {
  const { state } = app
  // One badge can cover several statuses: with 1 and 2, bids of status 1, 2, 2 and 5 count as 3.
  const count = (things: { status: number }[], ...statuses: number[]) =>
    things.filter(({ status }) => statuses.includes(status)).length
  await app.open('/member/user/login')
  await signIn(page)

  await expect(page).toHaveURL(new RegExp(`#${MINE}$`))
  const unpaid = count(state.orders, 8)
  // Makes sure that the data holds something to count, so that the badge below is compared with a
  // real number.
  expect(unpaid).toBeGreaterThan(0)
  await expect(badge(page, 'My Product Orders', 'Pending Payment')).toHaveText(String(unpaid))
  await expect(badge(page, 'My Combined Orders', 'Pending Shipping Fee')).toHaveText(
    String(count(state.deliveries, 1)),
  )
  await expect(badge(page, 'My Bids', 'Bidding')).toHaveText(String(count(state.bids, 1, 2)))
  const unread = state.messages.filter(({ isRead }) => !isRead).length
  await expect(page.getByLabel('Message Center')).toHaveText(String(unread))

  // The addresses carry the statuses behind an icon as one list, with %2C for the comma. Only the
  // end of the hash is compared.
  for (const [title, name, address] of [
    ['My Product Orders', 'Pending Payment', '/order/orderList?id=8'],
    ['My Product Orders', 'Paid', '/order/orderList?id=10%2C13%2C14%2C15%2C16'],
    ['My Product Orders', 'All', '/order/orderList?id=0'],
    ['My Combined Orders', 'Pending Shipment', '/order/orderList2?id=3%2C4%2C5'],
    ['My Bids', 'Won', '/myBidding/myBidding?id=3%2C5%2C6'],
    ['My Service', 'Shipping Calendar', '/pages/rule?id=4586'],
  ] as const) {
    await door(page, title, name).first().tap()
    await expect(page).toHaveURL(url => url.hash.endsWith(address))
    await page.goBack()
    // The next icon is on this page, so the loop waits until it is back.
    await expect(page).toHaveURL(new RegExp(`#${MINE}$`))
  }
})

test('a guest sees the page as a guest; what is about a member leads to the login and then to their own page', async ({
  app,
  page,
}) => {
  const calls: string[] = []
  // Listens before the page opens, so that calls made during the first load are caught too.
  page.on('request', request => calls.push(request.url()))
  await app.open(MINE)
  await expect(page.getByText('Register/Sign in')).toBeVisible()
  await page.getByRole('button', { name: 'Shipping Calculator' }).tap()
  await page.goBack()
  await page.getByRole('button', { name: 'Coupons' }).tap()
  await expect(page).toHaveURL(/#\/member\/user\/login$/)
  expect(calls.filter(address => /getMemberDetail|getMemberOrderNum/.test(address))).toEqual([])
})

test('an expired login leaves no empty member behind', async ({ app, page }) => {
  app.fail({ path: '/app/member/getMemberDetail', as: 'expired', message: 'Please sign in again' })
  await app.openAs(0, MINE)
  await expect(page).toHaveURL(/#\/member\/user\/login$/)
  expect(await stored(page, 'memberInfo')).toBe('')
})

test('a new member takes the present once, though the answer got lost', async ({ app, page }) => {
  const noa = app.state.accounts[1]!
  Object.assign(noa.member, { mobile: '211234567', mobilePrefix: '+64' })
  // The later key wins over the one in `settled`, which makes the guide appear for this member.
  await app.openAs(1, MINE, { ...settled, showMineGuidance: '' })
  await expect(page.getByText('Noa', { exact: true })).toBeVisible()
  await expect(page.locator('.reward-popup'), 'first the guide is read').toHaveCount(0)
  await page.getByRole('button', { name: /^Guide/ }).tap()
  // The service books the present but its answer is lost. The page must still report success, and
  // a single coin record shows that asking again did not book it twice.
  app.fail({ path: '/app/member/receiveRegisterReward', as: 'unheard' })
  await page.locator('.reward-popup-claim').tap()
  await expect(page.getByText('The reward is yours')).toBeVisible()
  expect(app.state.coinRecords.filter(({ owner }) => owner === noa.member.id)).toHaveLength(1)
  await page.reload()
  // Waits for the member's name first; on a page that is still loading, a missing popup would
  // prove nothing.
  await expect(page.getByText('Noa', { exact: true })).toBeVisible()
  await expect(page.locator('.reward-popup')).toHaveCount(0)
})

test('reading lowers the number on the letter; messages and notices are deleted each for itself', async ({
  app,
  page,
}) => {
  const unread = app.state.messages.filter(({ isRead }) => !isRead).length
  await app.openAs(0, MINE)
  const letter = page.getByRole('button', { name: 'Message Center' })
  await expect(letter).toHaveText(String(unread))
  await letter.tap()
  await page.getByRole('button', { name: /^Subscription Reminder/ }).tap()
  await page.locator('.message-row').tap()
  await expect(page.getByText('Three new cameras were found')).toBeVisible()
  await page.goBack()
  await expect(page.locator('.message-row .unread')).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('button', { name: /^Subscription Reminder/ })).toContainText('No new messages')

  const chat = page.getByRole('button', { name: /^Vorni Online/ })
  await expect(chat).toContainText('has written to you')
  await chat.tap()
  // The chat has to be loaded before going back, since opening it is what should clear its "has
  // written to you".
  await page.frameLocator('.web-view iframe').locator('body').waitFor()
  await page.goBack()
  await expect(chat).toContainText('No new messages')

  const rows = page.locator('.message-row')
  // Swipes the first row to the left by hand-made touch events, from x 300 down to 100 and 9
  // pixels below its upper edge, which uncovers the Delete button. `rows` is looked up anew at
  // each use, so the same steps serve whichever list is open.
  const deleteFirst = async () => {
    const box = (await rows.first().boundingBox())!
    await rows
      .first()
      .dispatchEvent('touchstart', { touches: [{ identifier: 1, clientX: 300, clientY: box.y + 9 }] })
    for (const clientX of [250, 180, 100])
      await rows
        .first()
        .dispatchEvent('touchmove', { touches: [{ identifier: 1, clientX, clientY: box.y + 9 }] })
    await rows.first().dispatchEvent('touchend', { touches: [] })
    await page.getByRole('button', { name: 'Delete' }).first().tap()
    await expect(page.getByText('Deleted')).toBeVisible()
  }
  // Two entries begin with "Announcement". The last one opens the notices, the first one the
  // messages. Deleting a notice must leave this number alone, deleting a message lowers it by one.
  const messages = app.state.messages.length
  await page
    .getByRole('button', { name: /^Announcement/ })
    .last()
    .tap()
  await expect(rows).toHaveCount(3)
  await expect(page.getByText('All read')).toHaveCount(0)
  await deleteFirst()
  await expect(rows).toHaveCount(2)
  expect(app.state.messages).toHaveLength(messages)
  await page.goBack()
  await page
    .getByRole('button', { name: /^Announcement/ })
    .first()
    .tap()
  await deleteFirst()
  await expect(rows).toHaveCount(1)
  expect(app.state.messages).toHaveLength(messages - 1)

  await page.getByText('All read').tap()
  await expect(page.getByText('Marked as read')).toBeVisible()
  await page.goBack()
  // The first step back leaves the list, this one the message centre.
  await page.goBack()
  await expect(letter).toHaveText('')
})

test('a member removes a favourite product and clears the history', async ({ app, page }) => {
  const good = app.state.goods.find(({ site }) => site === 3)!
  const url = encodeURIComponent(good.url)
  await app.openAs(0, `/dedidi/pages/goods-detail/index?id=${good.id}&siteId=3&isEsProduct=true&url=${url}`)
  await page.getByLabel('Favourite').tap()
  // The tap returns before the service has stored the favourite, and a plain check would look just
  // once, so this one polls.
  await expect.poll(() => app.state.accounts[0]!.favourites.length).toBe(1)
  const name = wordsIn('en', good.title)
  // Only the hash changes, so the app moves on without being loaded again.
  await page.goto(page.url().replace(/#.*/, '#/dedidi/member/collect/index'))

  await page.getByRole('button', { name: 'Edit' }).tap()
  // Nothing is ticked yet, so the page asks for a choice instead of deleting.
  await page.getByRole('button', { name: 'Delete' }).tap()
  await expect(page.getByText('Please select the item to be deleted')).toBeVisible()
  await page.getByRole('checkbox').last().tap()
  await page.getByRole('button', { name: 'Delete' }).tap()
  await expect(page.getByText('Removed from favorites successfully')).toBeVisible()
  await expect(page.getByText(name)).toHaveCount(0)
  expect(app.state.accounts[0]!.favourites).toEqual([])
  // `followed` is kept apart from the favourite products and must not shrink with them.
  expect(app.state.accounts[0]!.followed).toHaveLength(2)

  // The product is in the history because its page was opened at the start of this test.
  await page.getByRole('tab', { name: 'Footprints' }).tap()
  await page.getByText(name).waitFor()
  await page.getByRole('button', { name: 'Clear All' }).tap()
  await expect(page.getByText('No Data')).toBeVisible()
})

test('a member asks about an order once, and the chat learns who they are', async ({ app, page }) => {
  // The date stands still while timers go on, so the result does not depend on the hour at which
  // the test runs.
  await page.clock.setFixedTime('2026-03-02T10:00:00+08:00')
  const { sn } = app.state.orders[0]!
  await app.openAs(0, MINE)
  await openOver(page, [MINE, `/member/home/kefu?orderNum=${sn}`])
  const chat = page.frameLocator('.web-view iframe')
  await expect(chat.getByText(`[${sn}]?`)).toBeVisible()
  await expect(chat.getByText('mei@example.com')).toBeVisible()
  await page.reload()
  // After the reload the chat still gets the member. Waiting for the address first means that the
  // chat is there when the question is found missing.
  await expect(chat.getByText('mei@example.com')).toBeVisible()
  await expect(chat.getByText(`[${sn}]?`)).toHaveCount(0)
})
