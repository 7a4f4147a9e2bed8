import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { expect, type Page, test as base } from '@playwright/test'
import { makeSite } from '../service/app'
import { memberRecordOf } from '../service/members/record'
import type { Fault } from '../service/progress/operator'
import { makeState, type State } from '../service/state'

export interface App {
  /** What the service knows; a test may look at it and change it. */
  state: State
  /** Makes the next calls of an address fail. */
  fail(fault: Partial<Fault> & { path: string }): void
  /** Opens the app at a route, with values that an earlier run left in storage. */
  open(route: string, stored?: Record<string, unknown>): Promise<void>
  /** The same for a sample member who is signed in. The number is their place in the sample data. */
  openAs(member: number, route: string, stored?: Record<string, unknown>): Promise<void>
}

/** A phone whose owner has agreed to the terms, chosen an area and a language, and read the guides. */
export const settled = {
  'container.agreement': '1',
  CU_LANG: 'en',
  currency: 6,
  showHomeGuidance: false,
  showMineGuidance: false,
}

/** Sample passwords and codes, the tokens of journeys, and the addresses of requests. */
const secrets = /sakura88|momiji77|246810|123456|token-of-|membertoken|\/app\/|Face\.ashx/

export const test = base.extend<{ app: App }>({
  app: async ({ page }, use) => {
    const state = makeState()
    const server = createServer(getRequestListener(makeSite(state).fetch)).listen(0)
    await once(server, 'listening')
    const address = `http://localhost:${(server.address() as AddressInfo).port}`

    const app: App = {
      state,
      fail: fault =>
        state.faults.push({
          as: 'code',
          times: 1,
          code: 500,
          message: 'Out of order',
          seconds: 30,
          ...fault,
        }),
      async open(route, stored = settled) {
        await leaveInStorage(page, stored)
        // The browser doesn't reload when only the part after "#" changes.
        if (page.url().startsWith(address)) await page.goto('about:blank')
        await page.goto(`${address}/#${route}`)
      },
      async openAs(member, route, stored = settled) {
        const token = `token-of-${member}`
        const account = state.accounts[member]!
        account.tokens.push(token)
        await app.open(route, {
          ...stored,
          membertoken: token,
          memberInfo: memberRecordOf(state, account, 'en'),
        })
      },
    }
    const logged: string[] = []
    page.on('console', message => logged.push(message.text()))
    page.on('pageerror', error => logged.push(String(error)))
    await use(app)
    // An answer that a test would have changed may still be on its way.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
    expect(logged.join('\n'), 'no secret or request address is logged').not.toMatch(secrets)
    server.closeAllConnections()
    server.close()
  },
})

/**
 * Only once: after a reload, storage holds what the app has written since. What pages hand to each other lies in the
 * window's own storage.
 */
const leaveInStorage = (page: Page, stored: Record<string, unknown>) =>
  page.addInitScript(values => {
    if (localStorage.length) return
    for (const [key, value] of Object.entries(values)) {
      const isHanded = key === 'state' || key === 'mineWrapPro'
      ;(isHanded ? sessionStorage : localStorage).setItem(key, JSON.stringify(value))
    }
  }, stored)

/** Opens several pages, one over the other, by way of a reload. */
export async function openOver(page: Page, addresses: string[]) {
  await expect(page.locator('.tab-bar')).toBeVisible()
  await page.evaluate(addresses => {
    for (let depth = 1; depth < addresses.length; depth++)
      history.pushState({ depth, addresses: addresses.slice(0, depth + 1) }, '', `#${addresses[depth]}`)
  }, addresses)
  await page.reload()
}

/** Opens a page as other pages of the app do, also one that no link may open. */
export const openInside = (page: Page, address: string) =>
  page.evaluate(address => {
    const { depth, addresses } = history.state
    const state = { depth: depth + 1, addresses: [...addresses, address] }
    history.pushState(state, '', `#${address}`)
    dispatchEvent(new PopStateEvent('popstate', { state }))
  }, address)

/** The page that a member sees; those under it stay alive. */
export const top = (page: Page) => page.locator('.page:not([inert])')

/** A button there, by all of its name or by a part of it. */
export const button = (page: Page, name: string | RegExp) =>
  top(page).getByRole('button', { name, exact: true })

/** Signs Mei in on the login page. */
export async function signIn(page: Page, password = 'sakura88') {
  const form = top(page)
  await form.getByText('Log in with email').tap()
  await form.getByPlaceholder('Enter your email address').fill('mei@example.com')
  await form.getByPlaceholder('Please enter your password').fill(password)
  await form.getByRole('checkbox').tap()
  await button(page, 'Login').tap()
}

export { expect }
