/** Measures what a member waits for, in a phone's browser on a processor slowed four times. */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { type Browser, chromium, type Page } from '@playwright/test'
import { build } from 'vite'
import { makeSite } from '../service/app'
import { makeState } from '../service/state'

const STARTS = 9
const GOODS = 2000
const SLOW_FRAME = 50

/** A phone whose owner has been here before. */
const settled = { 'container.agreement': '1', CU_LANG: 'en', currency: 6, showHomeGuidance: false }

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!

async function openPage(browser: Browser, address: string) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  })
  const page = await context.newPage()
  await page.addInitScript(values => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
    // The launch picture goes when the first page has been drawn.
    new MutationObserver((_, observer) => {
      if (document.readyState === 'loading' || document.getElementById('splash')) return
      observer.disconnect()
      requestAnimationFrame(() => setTimeout(() => performance.mark('first-page')))
    }).observe(document, { childList: true, subtree: true })
  }, settled)
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.goto(address, { waitUntil: 'networkidle' })
  return { page, devtools, close: () => context.close() }
}

/** Milliseconds until something is seen and until the page is, and the kilobytes of script and style that came over the network. */
const readStart = (page: Page) =>
  page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const bytes = files
      .filter(({ name }) => /\.(js|css)$/.test(name))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)
    const [picture, page] = ['first-contentful-paint', 'first-page'].map(
      name => performance.getEntriesByName(name)[0]!.startTime,
    )
    return { picture: picture!, page: page!, kilobytes: bytes / 1000 }
  })

type Start = Awaited<ReturnType<typeof readStart>>

/** Starts the app and the empty page in turn, so that whatever else the machine does slows both. */
async function measureStart(browser: Browser, site: string) {
  const starts = { '/': [] as Start[], '/empty/': [] as Start[] }
  for (let start = 0; start < STARTS; start++)
    for (const [path, measured] of Object.entries(starts)) {
      const { page, close } = await openPage(browser, site + path)
      measured.push(await readStart(page))
      await close()
    }

  const [app, empty] = Object.values(starts).map(measured => ({
    picture: median(measured.map(({ picture }) => picture)),
    page: median(measured.map(({ page }) => page)),
  }))
  const compare = (own: number, other: number) =>
    `${own.toFixed(0)} ms, an empty page ${other.toFixed(0)} ms, ratio ${(own / other).toFixed(2)}`
  console.log(
    `First page: ${starts['/'][0]!.kilobytes.toFixed(0)} KB of script and style, compressed (aim: under 250)`,
  )
  console.log(`First picture: ${compare(app!.picture, empty!.picture)} (aim: under 1.5)`)
  console.log(`Home tab in its place: ${compare(app!.page, empty!.page)}`)
}

/** Scrolls on until the grid has grown by a page; answers how long each frame took. */
const scrollOnePage = (page: Page) =>
  page.evaluate(async () => {
    const scroller = document.querySelector('.page-scroller')!
    const rows = document.getElementsByClassName('product-row')
    const before = rows.length
    const frames: number[] = []
    let last = await new Promise(requestAnimationFrame)
    while (rows.length === before) {
      scroller.scrollTop += 60
      const now = await new Promise(requestAnimationFrame)
      frames.push(now - last)
      last = now
    }
    return { frames, rows: rows.length }
  })

async function measureGrid(browser: Browser, site: string) {
  const { page, devtools, close } = await openPage(browser, `${site}/`)
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const workSoFar = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000
  }

  const frames: number[] = []
  const work: number[] = []
  for (let rows = 0, before = await workSoFar(); rows * 3 < GOODS;) {
    const scrolled = await scrollOnePage(page)
    rows = scrolled.rows
    frames.push(...scrolled.frames)
    const now = await workSoFar()
    work.push(now - before)
    before = now
  }
  const slow = frames.filter(frame => frame > SLOW_FRAME)
  const lastPages = median(work.slice(-9))
  console.log(
    `Grid of ${GOODS} goods: longest frame ${Math.max(...frames).toFixed(0)} ms, ${slow.length} of ${frames.length} over ${SLOW_FRAME} ms (aim: none)`,
  )
  console.log(
    `A page of goods: the second took ${work[1]!.toFixed(0)} ms of work, the last ones ${lastPages.toFixed(0)} ms (aim: the same)`,
  )
  await close()
}

await build({ logLevel: 'warn' })
await build({
  configFile: 'vite.config.ts',
  root: 'scripts/bench',
  base: '/empty/',
  publicDir: false,
  build: { outDir: '../../dist/empty', emptyOutDir: true },
  logLevel: 'warn',
})

const server = createServer(getRequestListener(makeSite(makeState()).fetch)).listen(0)
await once(server, 'listening')
const site = `http://localhost:${(server.address() as AddressInfo).port}`
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || '/usr/bin/chromium' })
await measureStart(browser, site)
await measureGrid(browser, site)
await browser.close()
server.closeAllConnections()
server.close()
