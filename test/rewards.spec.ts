import type { Page } from '@playwright/test'
import { coinsOf } from '../service/members/coins'
import { prizes } from '../service/rewards/wheel'
import { expect, settled, test } from './app'

const MEI = 0
const MINE = '/dedidi/pages/wode1'
const COUPONS = '/dedidi/member/discount-coupon/index'
const QUESTIONS = '/activity/pages/question/index'

const top = (page: Page) => page.locator('.page:not([inert])')
const button = (page: Page, name: string | RegExp) => top(page).getByRole('button', { name })
const face = (page: Page, name: string) => top(page).locator('.coupon-face', { hasText: name })

test('a claimed coupon stands among the member’s own, pays for an order, and then stands among the used', async ({
  app,
  page,
}) => {
  app.state.coupons = []
  await app.openAs(MEI, MINE)
  await button(page, 'Coupons').tap()
  await expect(top(page).getByText('No Data')).toBeVisible()
  await button(page, 'Coupon Center').tap()
  const dear = face(page, '2,000 yen off').getByRole('button', { name: 'Claim' })
  await dear.tap()
  await expect(page.getByText('not yet available')).toBeVisible()
  await expect(dear).toBeDisabled()
  await expect(face(page, '300 yen off shipping')).toContainText('Sold Out')
  await face(page, '500 yen off').getByRole('button', { name: 'Claim' }).tap()
  await expect(page.getByText('Successfully Claimed')).toBeVisible()
  await page.goBack()
  await expect(face(page, '500 yen off')).toContainText('new')

  await page.evaluate(() => void (location.hash = '/dedidi/member/pay/ddown?isBuyNow=0&isBuyForMe=0'))
  await button(page, 'Continue with Order').tap()
  await top(page).getByText('Select Coupon').tap()
  await top(page).getByRole('checkbox', { name: '500 yen off' }).tap()
  await top(page).locator('.coupon-sheet').getByRole('button', { name: 'Confirm' }).tap()
  await top(page).getByText('I have read and agree').tap()
  await button(page, 'Submit order').tap()
  await top(page)
    .getByRole('radio', { name: /^Balance(?! and)/ })
    .tap()
  await top(page).locator('.sv-bar').getByRole('button', { name: 'Payment' }).tap()
  await top(page).getByPlaceholder('Enter payment password').fill('246810')
  await button(page, 'Payment confirmed').tap()
  await expect(top(page).getByRole('heading', { name: 'Payment successful' })).toBeVisible()

  await page.evaluate(to => void (location.hash = to), COUPONS)
  await expect(top(page).getByText('No Data')).toBeVisible()
  await button(page, 'Coupon History').tap()
  await expect(face(page, '500 yen off')).toBeVisible()
  await top(page).getByRole('tab', { name: 'Expired' }).tap()
  await expect(top(page).getByText('No Data')).toBeVisible()
})

test('coins come once a day and buy a coupon; without an answer members see whether they have paid', async ({
  app,
  page,
}) => {
  const { state } = app
  const { id } = state.accounts[MEI]!.member
  const before = coinsOf(state, id)
  await app.openAs(MEI, '/dedidi/member/sign-calendar/index')
  await expect(top(page).getByText('for 4 consecutive days')).toBeVisible()
  await button(page, 'Sign in now').tap()
  await expect(page.getByText('Sign in Successfully')).toBeVisible()
  await button(page, 'Close').last().tap()
  await expect(top(page).getByText('for 5 consecutive days')).toBeVisible()
  await expect(button(page, 'Signed')).toBeDisabled()
  expect(coinsOf(state, id)).toBe(before + 5)
  await button(page, 'Point history').tap()
  state.coinRecords.at(-1)!.at -= 24 * 60 * 60 * 1000
  await page.goBack()
  await expect(button(page, 'Sign in now'), 'another day has begun').toBeEnabled()

  await page.evaluate(() => void (location.hash = '/dedidi/member/integral/index'))
  await expect(top(page).locator('.coins-head')).toContainText((before + 5).toLocaleString('en'))
  await button(page, /^1,000 yen off/).tap()
  app.fail({ path: '/app/point/exchange-product', as: 'slow', seconds: 1 })
  await button(page, 'Redeem Now').tap()
  await page.goBack()
  await expect(page.getByText('The coupon is yours'), 'whoever pays learns of it').toBeVisible()
  await expect.poll(() => coinsOf(state, id)).toBe(before + 5 - 200)
  await expect(top(page).locator('.sv-bar')).toContainText(`Total Coins ${before + 5 - 200}`)
  await expect(top(page).locator('.sv-bar').getByRole('button')).toBeDisabled()

  await page.goBack()
  await page.goBack()
  await button(page, /^500 yen off/).tap()
  app.fail({ path: '/app/point/exchange-product', as: 'unheard' })
  await button(page, 'Redeem Now').tap()
  await expect(top(page).getByRole('heading', { name: 'Coin History' })).toBeVisible()
  await expect(top(page).getByText('-100')).toBeVisible()
})

test('a code works once', async ({ app, page }) => {
  await app.openAs(MEI, '/dedidi/member/redeem-code/index')
  const redeem = () => button(page, 'Redeem Now').tap()
  await redeem()
  await expect(page.locator('.van-toast')).toHaveText('Enter Redemption Code')
  await top(page).getByPlaceholder('Enter Redemption Code').fill('SELVANE')
  await redeem()
  const dialog = top(page).locator('.reward-dialog')
  await expect(dialog).toContainText('x2x50')
  await dialog.getByRole('button', { name: 'Close' }).last().tap()
  await expect(top(page).getByText('2 coupons + 50 coins')).toHaveCount(1)
  await redeem()
  await expect(dialog.locator('img').first()).toHaveAttribute('src', /repetition_icon_en/)
  await dialog.getByRole('button', { name: 'Close' }).last().tap()
  await expect(top(page).getByText('2 coupons + 50 coins')).toHaveCount(1)
})

test('the wheel stops on what was won; looking at the records spends nothing', async ({ app, page }) => {
  const { state } = app
  const drawn = state.draws.length
  await app.openAs(MEI, '/dedidi/pages/turntable/turntable')
  await expect(top(page).getByText('3 Spins Remaining')).toBeVisible()
  await top(page).getByText('Already Spun(2)').tap()
  await top(page).locator('.lottery-records li').first().tap()
  expect(state.draws).toHaveLength(drawn)

  await button(page, 'Lucky Wheel').tap()
  await button(page, 'Lucky Wheel').tap()
  await expect(page.getByText('Congratulations!')).toBeVisible({ timeout: 8000 })
  expect(state.draws).toHaveLength(drawn + 1)
  const place = prizes.findIndex(({ id }) => id === state.draws.at(-1)!.prize)
  const angle = await page
    .locator('.spinning-disc')
    .evaluate(disc => Number(/rotate\((-?[\d.]+)deg/.exec((disc as HTMLElement).style.transform)![1]))
  expect(angle).toBe(-1800 - place * 60)
  await button(page, 'Continue Spinning').tap()
  await expect(top(page).getByText('2 Spins Remaining')).toBeVisible()
  await expect(top(page).getByText('Already Spun(3)')).toBeVisible()
})

test('the questionnaire leads to the missing answer; a link’s token answers it and signs nobody in', async ({
  app,
  page,
}) => {
  const { state } = app
  state.accounts[MEI]!.tokens.push('token-of-the-link')
  await app.open(`${QUESTIONS}?membertoken=token-of-the-link`, settled)
  const submit = button(page, 'Submit')
  await top(page).getByRole('checkbox', { name: 'From friends' }).tap()
  await top(page).getByRole('checkbox', { name: 'A week' }).tap()
  await submit.tap()
  await expect(page.getByRole('alert')).toHaveText('Please choose: What do you buy from Japan?')
  const asked = top(page).getByRole('group', { name: /What do you buy/ })
  await expect.poll(async () => Math.round((await asked.boundingBox())!.y)).toBe(200)
  expect(state.answers).toEqual([])

  await top(page).getByRole('checkbox', { name: 'Cameras' }).tap()
  app.fail({ path: '/revuzir/Face.ashx?t=AddQHeadingAnswer', as: 'lost' })
  await submit.tap()
  await expect(page.getByText('No network')).toBeVisible()
  await submit.tap()
  await expect(page.getByText('Submitted')).toBeVisible()

  app.fail({ path: '/revuzir/Face.ashx?t=GetQAward', as: 'lost' })
  const spin = button(page, 'Spin').last()
  await spin.tap()
  await expect(top(page).locator('.gift-wheel').getByRole('button', { name: 'Close' })).toBeVisible()
  await spin.tap()
  await expect(page.getByText('30 coins are in your account')).toBeVisible({ timeout: 8000 })
  expect(state.answers).toMatchObject([{ isRewarded: true }])
  await button(page, 'Received').tap()
  await expect(page).toHaveURL(/dindex$/)
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('token-of-the-link')
})

test('answers go out once, and a reward whose answer got lost is told all the same', async ({
  app,
  page,
}) => {
  const { state } = app
  const sent: string[] = []
  page.on('request', request => request.url().includes('AddQHeadingAnswer') && sent.push(request.url()))
  await page.route(/GetQHeadingList/, async route => {
    const response = await route.fetch()
    await route.fulfill({ response, json: { ...(await response.json()), IsOpenLottery: '' } })
  })
  await app.openAs(MEI, QUESTIONS)
  for (const answer of ['From friends', 'Cameras', 'A week'])
    await top(page).getByRole('checkbox', { name: answer }).tap()
  app.fail({ path: '/revuzir/Face.ashx?t=GetQAward', as: 'unheard' })
  await button(page, 'Submit').dblclick()
  await expect(page.getByText('Submitted')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Your reward is in your account')).toBeVisible()
  expect(sent).toHaveLength(1)
  expect(state.answers).toMatchObject([{ isRewarded: true }])
})

test('friends are counted by the month, also while the invitation code is missing', async ({ app, page }) => {
  app.fail({ path: '/app/point/invite/my-code' })
  await app.openAs(MEI, '/dedidi/pages/invite')
  const friends = top(page).locator('.invited-friends')
  await expect(friends).toContainText('4 people')
  await expect(friends.locator('tbody tr')).toHaveCount(3)
  await friends.getByText('Click to display').tap()
  await expect(friends.locator('tbody tr')).toHaveCount(4)
  await button(page, 'Refresh').tap()
  await expect(top(page).getByText('SV610482')).toBeVisible()

  app.fail({ path: '/app/point/invite/page-info' })
  await page.reload()
  await expect(top(page).getByText('SV610482')).toBeVisible()
  await button(page, 'Refresh').tap()
  await expect(friends).toContainText('4 people')
})
