/*
 * Drives the app in a browser and checks when it offers a newer version and when it holds the
 * offer back. The tests change app.state.version, then send the page a visibilitychange event, as
 * a phone does when the member returns, which makes the app ask getVersion. A check for something
 * absent needs that answer, or a later request, to be complete first, or it would pass too early.
 * The first two tests follow the offer itself, optional and forced; the others cover moments when
 * it has to wait: a camera, an order, an errand in another app.
 */
import type { Page } from '@playwright/test'
import { entryFor } from '../service/cart/sample'
import { button, expect, openOver, test, top } from './app'

const home = /#\/dedidi\/pages\/dindex$/

const showAgain = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))

test('a newer version is offered on the return to the app, and can be put off', async ({ app, page }) => {
  await app.open('/member/user/forget')
  const comeBack = async () => {
    // The wait starts before the event, since a quick answer could otherwise arrive unnoticed.
    const check = page.waitForResponse(/getVersion/)
    await showAgain(page)
    // A response counts as received with its headers; finished() also waits for its body, which
    // the app needs before it can decide.
    await (await check).finished()
  }
  await comeBack()
  await expect(page).toHaveURL(/forget/)

  app.fail({ path: '/app/system/getVersion', as: 'lost' })
  // A lost request never gets a response, so comeBack would hang here; the failure event is
  // awaited instead.
  const loss = page.waitForEvent('requestfailed')
  await showAgain(page)
  await loss
  await comeBack()
  expect(await page.locator('.van-toast').count(), 'nobody waits for the check').toBe(0)

  Object.assign(app.state.version, { isOpenDomestic: 1, domesticVersion: '4.3', VersionContent: 'New sites' })
  await comeBack()
  const offer = page.getByRole('dialog', { name: 'Update now' })
  // Neighbouring texts are joined without a space, so version and notes read as one string.
  await expect(offer).toContainText('4.3New sites')
  await offer.getByRole('button', { name: 'After' }).click()
  await expect(offer).toBeHidden()
  await expect(page).toHaveURL(home)

  // Version 4.3 was just put off, but once forced it is offered again.
  app.state.version.IsUpdateForce = 1
  await comeBack()
  await expect(offer).toBeVisible()
  await page.goBack()
  // A list in toHaveText fixes number and order of the buttons: going back neither closes the
  // offer nor brings "After" into it.
  await expect(offer.getByRole('button')).toHaveText(['Update now'])

  app.state.version.domesticVersion = '' // the server already has the newest version
  await offer.getByRole('button').click()
  await expect(page).toHaveURL(home)
  await expect(offer).toBeHidden()
})

test('a forced update that changes nothing says so, and lets the member in', async ({ app, page }) => {
  const forced = { isOpenDomestic: 1, domesticVersion: '9.9', IsUpdateForce: 1 }
  Object.assign(app.state.version, forced)
  await app.open('/dedidi/pages/dindex')
  const offer = page.getByRole('dialog', { name: 'Update now' })
  const buttons = offer.getByRole('button')
  await expect(buttons).toHaveText(['Update now'])
  // The state still says 9.9 after this update, so the app can tell that nothing was gained.
  await buttons.tap()
  await expect(offer).toContainText('This is still the old version')
  await buttons.getByText('After').tap()
  await expect(offer).toBeHidden()
  const check = page.waitForResponse(/getVersion/)
  await showAgain(page)
  await (await check).finished()
  await expect(offer, 'nobody is asked in vain').toBeHidden()

  // The next version is an installer that the phone's browser downloads.
  const installer = `${new URL(page.url()).origin}/Rule5.aspx`
  Object.assign(app.state.version, { domesticVersion: '9.91', IsAllUpdate: 1, AllUpdateUrl: installer })
  // No wait for the answer is needed here: toHaveText retries until the button appears, whereas
  // toBeHidden above would have passed at once.
  await showAgain(page)
  await expect(buttons).toHaveText(['Update now'])
  const opened = page.waitForEvent('popup')
  await buttons.tap()
  await expect(await opened).toHaveURL(installer)
  await expect(buttons).toHaveText(['After', 'Update now'])
})

test('after the camera the same page is there, whatever there is to update', async ({ app, page }) => {
  await app.openAs(0, '/member/home/personal')
  await page.getByRole('button', { name: 'Change the picture' }).tap()
  Object.assign(app.state.version, { isOpenDomestic: 1, domesticVersion: '4.3' })
  const chooser = page.waitForEvent('filechooser')
  await page.getByText('Take a photo').tap()
  const photo = { name: 'image', mimeType: 'image/jpeg', buffer: Buffer.from('photo') }
  // This return falls between opening the camera and receiving its picture; leaving the page now
  // would lose the upload checked below.
  await showAgain(page)
  await (await chooser).setFiles(photo)
  await expect(page.locator('.profile-avatar img')).toHaveAttribute('src', /^\/uploads\//)
  await showAgain(page)
  await expect(page.getByRole('dialog', { name: 'Update now' })).toBeVisible()
})

test('a newer version waits until an order and its outcome have been seen', async ({ app, page }) => {
  const { state } = app
  state.accounts[0]!.cart = [entryFor(state, 50203, {}, { isCheck: true })]
  await app.openAs(0, '/dedidi/member/pay/ddown?isBuyNow=0&isBuyForMe=0')
  await top(page).getByText('I have read and agree').tap()
  Object.assign(state.version, { isOpenDomestic: 1, domesticVersion: '4.3' })
  // Ten seconds keep the order pending through both the return and the reload that follow.
  app.fail({ path: '/app/order/create', as: 'slow', seconds: 10 })
  await button(page, 'Submit order').tap()
  const comeBack = async (how: () => Promise<unknown>) => {
    const check = page.waitForResponse(/getVersion/)
    await how()
    await (await check).finished()
  }
  await comeBack(() => showAgain(page))
  await comeBack(() => page.reload())
  await expect(page, 'which shows whether the order was placed').toHaveURL(/orderList/)
  await comeBack(() => showAgain(page))
  await expect(page.getByRole('dialog', { name: 'Update now' })).toBeVisible()
})

for (const [errand, route] of [
  ['confirms a card payment in a bank’s app', '/dedidi/member/pay/handle/cardpay?link=https://bank.example'],
  ['reads a code in the mail app', '/member/user/regone'],
] as const)
  test(`a member who ${errand} comes back to the same page, whatever there is to update`, async ({
    app,
    page,
  }) => {
    await app.open('/dedidi/pages/dindex')
    await openOver(page, ['/dedidi/pages/dindex', route])
    await expect(top(page).locator('.web-view, .code-field-button')).toBeVisible()
    // Listening starts once the page is shown, so a version check made during the start isn't
    // counted.
    const calls: string[] = []
    page.on('request', request => calls.push(new URL(request.url()).pathname))
    await page.evaluate(() => {
      for (const hidden of [true, false]) {
        // An own property hides the one inherited from Document; without configurable the second
        // round could not redefine it.
        Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
        document.dispatchEvent(new Event('visibilitychange'))
      }
      // A request that never comes can't be awaited. This later one gives an earlier version check
      // time to show up in calls.
      return fetch('/favicon.svg').then(answer => answer.text())
    })
    expect(calls, 'a newer version would lead away').not.toContain('/app/system/getVersion')
  })
