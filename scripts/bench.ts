/** Measures what a member waits for, in a phone's browser on a processor slowed four times. */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { type Browser, chromium, type Page } from '@playwright/test'
import { build } from 'vite'
import { makeSite } from '../service/app'
import { makeState } from '../service/state'
import { findBrowser } from './browser.mjs'

/**
 * An odd number, so the median is a start that really happened: with 9 it is the fifth smallest.
 */
const STARTS = 9
const GOODS = 2000
/**
 * Milliseconds. A frame of exactly 50 doesn't count as slow; at 60 frames a second, 50 is the time
 * of three.
 */
const SLOW_FRAME = 50
const LINES = 400
const ORDERS = 200

/** A phone whose owner has been here before. */
const settled = { 'container.agreement': '1', CU_LANG: 'en', currency: 6, showHomeGuidance: false }

/**
 * Sorts a copy, so the caller's list keeps its order. Of an even number it takes the upper middle
 * one: with 4 values, index 2. The list must not be empty.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!

/**
 * Each phone is a context of its own, with its own storage and cache, so no start profits from the
 * one before. Whoever opens a phone has to close it.
 */
async function openPhone(browser: Browser, stored = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  })
  const page = await context.newPage()
  // Must be added before the page goes anywhere, because it runs ahead of the page's own scripts.
  // It is sent to the browser as text and sees nothing of this module, so the values are passed
  // along.
  await page.addInitScript(
    values => {
      // Everything is stored as JSON, so the language lies there with its quotes, "en", and the
      // currency as 6.
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
      // The launch picture disappears when the first page has been drawn.
      new MutationObserver((_, observer) => {
        // While the document is still loading, a missing picture proves nothing: it may not have
        // been read yet.
        if (document.readyState === 'loading' || document.getElementById('splash')) return
        observer.disconnect()
        // The callback for a frame runs before that frame is painted. The timeout inside it runs
        // afterwards, so the mark includes the drawing.
        requestAnimationFrame(() => setTimeout(() => performance.mark('first-page')))
      }).observe(document, { childList: true, subtree: true })
    },
    { ...settled, ...stored },
  )
  const devtools = await context.newCDPSession(page)
  // Set before the first address is opened, so that even the first script runs at a quarter of the
  // speed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return { page, devtools, close: () => context.close() }
}

/**
 * Returns when the network has been quiet for half a second. Use it where loading should be over;
 * where the loading itself is watched, openPhone and a goto that waits for less are needed.
 */
async function openPage(browser: Browser, address: string, stored = {}) {
  const phone = await openPhone(browser, stored)
  await phone.page.goto(address, { waitUntil: 'networkidle' })
  return phone
}

/** Milliseconds until something is seen and until the page is drawn, and the kilobytes of script and style for it. */
const readStart = (page: Page) =>
  page.evaluate(() => {
    // Both times count from the start of the navigation. If one of the entries is missing this
    // throws, rather than reporting a zero.
    const [picture, page] = ['first-contentful-paint', 'first-page'].map(
      name => performance.getEntriesByName(name)[0]!.startTime,
    )
    // The HTML itself is a navigation entry and isn't among these. The encoded size is the one
    // before unpacking, which is what the network had to carry.
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    // The code of the next pages is fetched after the first one has been drawn.
    const bytes = files
      .filter(({ name, startTime }) => /\.(js|css)$/.test(name) && startTime < page!)
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)
    return { picture: picture!, page: page!, kilobytes: bytes / 1000 }
  })

type Start = Awaited<ReturnType<typeof readStart>>

/**
 * Own time first, then the empty page's: 300 and 200 give a ratio of 1.50, and lower is better.
 */
const compare = (own: number, empty: number) =>
  `${own.toFixed(0)} ms, an empty page ${empty.toFixed(0)} ms, ratio ${(own / empty).toFixed(2)}`

/** Starts the app and the empty page by turns: whatever else the machine does slows both alike. */
async function measureStart(browser: Browser, site: string) {
  // The keys are the paths to open. Their order matters: the medians below are taken apart as app
  // first, empty page second.
  const starts = { '/': [] as Start[], '/empty/': [] as Start[] }
  for (let start = 0; start < STARTS; start++)
    for (const [path, measured] of Object.entries(starts)) {
      const { page, close } = await openPage(browser, site + path)
      measured.push(await readStart(page))
      // Closed before the next start, so that two pages never share the processor.
      await close()
    }

  const [app, empty] = Object.values(starts).map(measured => ({
    picture: median(measured.map(({ picture }) => picture)),
    page: median(measured.map(({ page }) => page)),
  }))
  // The size comes from the first start alone, while the times are medians of all nine.
  console.log(
    `First page: ${starts['/'][0]!.kilobytes.toFixed(0)} KB of script and style, compressed (aim: under 250)`,
  )
  console.log(`First picture: ${compare(app!.picture, empty!.picture)} (aim: under 1.5)`)
  console.log(`Home tab in its place: ${compare(app!.page, empty!.page)}`)
}

/** The page's clock when something shows. Looks at every frame; a locator looks only twice a second. */
async function seen(page: Page, selector: string) {
  // Without an element the condition is undefined and the wait goes on. Once it is visible, the
  // clock's reading ends the wait and is also the answer.
  const time = await page.waitForFunction(
    selector => document.querySelector(selector)?.checkVisibility() && performance.now(),
    selector,
  )
  return (await time.jsonValue()) as number
}

/** The first seconds on a phone with a poor connection. */
async function measureSlowNetwork(browser: Browser, site: string) {
  const { page, devtools, close } = await openPhone(browser)
  await devtools.send('Network.enable')
  // Throughput is given in bytes: 400,000 bits are 50,000 bytes a second, so 250 KB take about
  // five seconds. It has to be set before the page is opened.
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 400,
    downloadThroughput: 400_000 / 8,
    uploadThroughput: 400_000 / 8,
  })
  // Goes on as soon as the answer begins to arrive. Waiting for the load event would start the
  // watch after the home tab may already have appeared.
  await page.goto(site, { waitUntil: 'commit' })
  const home = await seen(page, '.home-frame')
  const goods = await seen(page, '.product-card')
  const picture = await page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
  )
  // Time for the code of the next pages to arrive, up to 400 KB at this speed. Without it, the tap
  // would measure the download.
  await page.waitForTimeout(8000)
  // Read from the page's clock, like the answer of seen, so the two can be subtracted. The time
  // for finding the button is part of the result.
  const tap = await page.evaluate(() => performance.now())
  await page.getByRole('button', { name: 'Shopping Cart' }).tap()
  const cart = (await seen(page, '.cart-board')) - tap
  const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`
  console.log(
    `At 400 kbit/s: launch picture after ${seconds(picture)}, home tab ${seconds(home)}, goods ${seconds(goods)} (aim: 0.5, 4, 5); the cart's page ${seconds(cart)} after the first tap (aim: under 0.5)`,
  )
  await close()
}

/** Scrolls on until the grid has grown by a page; answers how long each frame took. */
const scrollOnePage = (page: Page) =>
  page.evaluate(async () => {
    const scroller = document.querySelector('.page-scroller')!
    // This collection is live and grows with the grid. A list from querySelectorAll would keep its
    // length, and the loop below would never end.
    const rows = document.getElementsByClassName('product-row')
    const before = rows.length
    const frames: number[] = []
    // Only a starting point: the first length recorded is that from this frame to the next.
    let last = await new Promise(requestAnimationFrame)
    // Ends only when rows are added, so callers must stop before the goods run out. At the bottom
    // the scroll position stays where it is, and the frames spent waiting for the next page are
    // counted too.
    while (rows.length === before) {
      scroller.scrollTop += 60
      const now = await new Promise(requestAnimationFrame)
      frames.push(now - last)
      last = now
    }
    return { frames, rows: rows.length }
  })

/** Milliseconds until the first picture of a designed page is there. */
async function firstPicture(page: Page) {
  // Looks at the first image of the design only. One whose address ends in load.png doesn't count,
  // even when it is complete.
  const seen = await page.waitForFunction(() => {
    const picture = document.querySelector<HTMLImageElement>('.design-view img')
    return picture?.complete && !picture.src.endsWith('load.png') && performance.now()
  })
  return (await seen.jsonValue()) as number
}

/** A designed page with a block of every kind, from its start to its end. */
async function measureShowcase(browser: Browser, site: string) {
  const showcase = `${site}/#/dedidi/pages/secondary/index?id=900`
  const starts = { own: [] as number[], empty: [] as number[] }
  // App and empty page take turns here as well, so a busy spell of the machine touches both.
  for (let start = 0; start < STARTS; start++) {
    const own = await openPhone(browser)
    await own.page.goto(showcase, { waitUntil: 'commit' })
    starts.own.push(await firstPicture(own.page))
    await own.close()
    const empty = await openPage(browser, `${site}/empty/`)
    // For the empty page this is its first paint, since it has no picture to wait for.
    starts.empty.push((await readStart(empty.page)).picture)
    await empty.close()
  }
  console.log(`First picture of the showcase: ${compare(median(starts.own), median(starts.empty))}`)

  // Scrolling is measured on a fresh page whose network has gone quiet, so the frames of the start
  // don't mix with it.
  const { page, close } = await openPage(browser, showcase)
  await page.locator('.design-view').waitFor()
  const frames = await page.evaluate(async () => {
    const scroller = document.querySelector('.page-scroller')!
    const design = document.querySelector('.design-view')!
    const frames: number[] = []
    let last = await new Promise(requestAnimationFrame)
    // Measured anew at each frame, because the design may grow while its blocks come in. It ends
    // when the lower edge of the design has reached that of the scroller.
    while (design.getBoundingClientRect().bottom > scroller.clientHeight) {
      scroller.scrollTop += 60
      const now = await new Promise(requestAnimationFrame)
      frames.push(now - last)
      last = now
    }
    return frames
  })
  tellFrames('The showcase to its end', frames)
  await close()
}

async function measureGrid(browser: Browser, site: string) {
  const { page, devtools, close } = await openPage(browser, `${site}/`)
  // Counts the time in which the thread really ran. Waiting for the server or for the next frame
  // therefore doesn't look like work.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  const workSoFar = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics')
    // A total in seconds since the page began, so the work of one stretch is the difference of two
    // readings.
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000
  }

  const frames: number[] = []
  const work: number[] = []
  // Three goods stand in a row, so 2000 goods are reached at 667 rows. The count comes from the
  // page itself and may run past the goal by part of a page.
  for (let rows = 0, before = await workSoFar(); rows * 3 < GOODS;) {
    const scrolled = await scrollOnePage(page)
    rows = scrolled.rows
    frames.push(...scrolled.frames)
    const now = await workSoFar()
    work.push(now - before)
    before = now
  }
  // The last nine pages, when the grid is at its longest. If the work grew with the number of
  // rows, this would be well above that of the second page.
  const lastPages = median(work.slice(-9))
  tellFrames(`Grid of ${GOODS} goods`, frames)
  console.log(
    `A page of goods: the second took ${work[1]!.toFixed(0)} ms of work, the last ones ${lastPages.toFixed(0)} ms (aim: the same)`,
  )
  await close()
}

/** Records the length of every frame from now on. Answers those since a moment of the page's clock. */
async function watchFrames(page: Page) {
  await page.evaluate(() => {
    const frames: [end: number, length: number][] = []
    let last = performance.now()
    const watch = {
      note(now: number) {
        // A frame at 116 that follows one at 100 is noted as 116 and 16.
        frames.push([now, now - last])
        last = now
        requestAnimationFrame(watch.note)
      },
    }
    requestAnimationFrame(watch.note)
    // Puts the same list on window that note keeps filling, so later calls find it by name. It
    // lasts as long as the document: a reload would lose it.
    Object.assign(window, { frames })
  })
  return async (since: number) => {
    const frames: [number, number][] = await page.evaluate('frames')
    // End less length is when a frame began, and frames that began earlier are left out. With 500
    // and 40 the beginning is 460: it is kept for a moment of 460 and dropped for 470.
    return frames.filter(([end, length]) => end - length >= since).map(([, length]) => length)
  }
}

/** When the last answer of a call arrived, by the page's clock. */
const lastAnswer = (page: Page, call: string) =>
  page.evaluate(
    name =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(entry => entry.name.endsWith(name))
        .at(-1)!.responseEnd,
    call,
  )

/**
 * Needs at least one frame, since the longest of none is minus infinity.
 */
function tellFrames(what: string, frames: number[]) {
  const slow = frames.filter(frame => frame > SLOW_FRAME)
  console.log(
    `${what}: longest frame ${Math.max(...frames).toFixed(0)} ms, ${slow.length} of ${frames.length} over ${SLOW_FRAME} ms (aim: none)`,
  )
}

/**
 * Seven waits, so the median is the fourth smallest. The first word comes again after three
 * others.
 */
const WORDS = ['figure', 'camera', 'game', 'kimono', 'figure', 'watch', 'guitar']
/**
 * The first page comes with the search itself, so 24 are left to scroll for.
 */
const PAGES = 25

/** Types a word and taps "search"; answers how long it takes until goods are seen, less what the server took. */
async function searchFor(page: Page, word: string) {
  const box = page.getByRole('searchbox')
  await box.fill(word)
  // The listener has to be in place before Enter is pressed below.
  await page.evaluate(() => {
    const seen = new Promise<number>(resolve => {
      // Capturing at the document, it hears the event before the form's own handlers do. It hears
      // one event only, as each search adds its own listener. The event's time stamp is on the
      // same clock as performance.now.
      document.addEventListener(
        'submit',
        ({ timeStamp }) => {
          const observer = new MutationObserver(() => {
            if (!document.querySelector('.product-card')) return
            observer.disconnect()
            requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)))
          })
          // The goods of the last search disappear at once.
          setTimeout(() => observer.observe(document, { childList: true, subtree: true }))
        },
        { once: true, capture: true },
      )
    })
    // Left on window and not returned: evaluate would wait for a returned promise, and Enter,
    // which settles it, is pressed only afterwards.
    Object.assign(window, { seen })
  })
  await box.press('Enter')
  // Evaluating the name gives the promise, and evaluate waits until it has its value.
  const whole = await page.evaluate<number>('seen')
  const server = await page.evaluate(() => {
    const answers = performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('product/search'))
    // The newest answer belongs to this search. Its duration runs from the request to the last
    // byte, so the network is taken off together with the server.
    return answers.at(-1)!.duration
  })
  return whole - server
}

async function measureSearch(browser: Browser, site: string) {
  const { page, close } = await openPage(browser, `${site}/#/pages/shop/list`)
  const waits: number[] = []
  for (const word of WORDS) {
    waits.push(await searchFor(page, word))
    await page.waitForTimeout(500)
  }
  console.log(`From "search" to the first goods, without the server: ${median(waits).toFixed(0)} ms`)

  // Its time isn't used: this search only fills the list that is scrolled next.
  await searchFor(page, '')
  const frames: number[] = []
  for (let shown = 1; shown < PAGES; shown++) frames.push(...(await scrollOnePage(page)).frames)
  tellFrames(`${PAGES} pages of results`, frames)
  await close()
}

async function measureCart(browser: Browser, site: string, token: string) {
  // The token is the one given to Mei's account below, so the server answers with her long cart.
  const { page, close } = await openPage(browser, `${site}/`, { membertoken: token })
  // Started before the first tap, so one record covers both visits and the ticks.
  const framesSince = await watchFrames(page)
  for (let visit = 1; visit <= 2; visit++) {
    await page.getByRole('button', { name: 'Shopping Cart' }).tap()
    // Counted from zero: the eighth line is there.
    await page.locator('.cart-line').nth(7).waitFor()
    await page.waitForTimeout(1500)
    // Only frames that began after the cart's answer had arrived: the wait for the server isn't
    // held against the drawing.
    tellFrames(
      `Cart of ${LINES} lines, visit ${visit}`,
      await framesSince(await lastAnswer(page, 'cartList')),
    )
    // After the second visit the cart stays open, because the ticks below need it.
    if (visit === 1) await page.getByRole('button', { name: 'Home' }).tap()
  }
  const start = await page.evaluate(() => performance.now())
  for (let tick = 0; tick < 5; tick++) {
    await page.locator('.cart-line').nth(tick).getByRole('checkbox').tap()
    await page.waitForTimeout(700)
  }
  tellFrames('Five ticks', await framesSince(start))
  await close()
}

/** Pages that open from My Page, with code that is already there or still has to be fetched. */
const NEXT = ['setting', 'address/index', 'rule_list', 'services/index', 'order/orderList']

/** Milliseconds from the tap until the new page's title bar can be seen. */
const openNext = (page: Page, path: string) =>
  page.evaluate(async path => {
    const before = document.querySelector('.page:last-child')
    const tap = performance.now()
    location.hash = `/dedidi/pages/${path}`
    // The old page has a bar too, so it must have left the document before a bar counts as the new
    // one's.
    while (before?.isConnected || !document.querySelector('.page:last-child .cu-custom'))
      await new Promise(requestAnimationFrame)
    return performance.now() - tap
  }, path)

async function measureOrders(browser: Browser, site: string, token: string) {
  const { page, close } = await openPage(browser, `${site}/#/dedidi/pages/wode1`, { membertoken: token })
  const waits: number[] = []
  // Each page opens from the one before it. The last in the list stays open and is the one
  // scrolled below, so the orders must stay at the end.
  for (const path of NEXT) {
    waits.push(await openNext(page, path))
    await page.waitForTimeout(1000)
  }
  console.log(
    `From a tap to the next page's bar: ${waits.map(wait => wait.toFixed(0)).join(', ')} ms (aim: under 200)`,
  )

  const frames = await page.evaluate(async () => {
    // Several pages may be in the document; the last one is on top.
    const scroller = [...document.querySelectorAll('.page-scroller')].at(-1)!
    const frames: number[] = []
    let last = await new Promise(requestAnimationFrame)
    // Gives up after about a second without movement, which leaves time for more orders to load.
    // Those still frames are counted as well.
    for (let still = 0; still < 60; still++) {
      const before = scroller.scrollTop
      scroller.scrollTop += 60
      if (scroller.scrollTop > before) still = 0
      const now = await new Promise(requestAnimationFrame)
      frames.push(now - last)
      last = now
    }
    return frames
  })
  tellFrames(`${await page.locator('.order-card').count()} orders`, frames)
  await close()
}

// The app is built first, because the empty page goes into a folder inside `dist`, and a build
// that empties `dist` would take it away.
await build({ logLevel: 'warn' })
await build({
  configFile: 'vite.config.ts',
  root: 'scripts/bench',
  base: '/empty/',
  publicDir: false,
  build: { outDir: '../../dist/empty', emptyOutDir: true },
  logLevel: 'warn',
})

/** Mei has ordered and filled her cart for years. */
const state = makeState()
/**
 * This is the object inside the state, not a copy, so what is changed here is what the server
 * answers with.
 */
const [mei] = state.accounts
const token = 'bench'
mei!.tokens.push(token)
mei!.cart = Array.from({ length: LINES }, (_, index) => ({
  ...mei!.cart[index % mei!.cart.length]!,
  id: 1000 + index,
  sellersId: `seller ${Math.floor(index / 3)}`,
}))
// The copies are all made before the first is added, so only the orders that were there are
// repeated. The numbers differ, so no two copies pass for the same order.
state.orders.push(
  ...Array.from({ length: ORDERS }, (_, index) => ({
    ...state.orders[index % state.orders.length]!,
    sn: `bench-${index}`,
    package: undefined,
  })),
)

/**
 * Port 0 lets the system choose a free one. It is known only once the server listens, so the
 * address is put together after that.
 */
const server = createServer(getRequestListener(makeSite(state).fetch)).listen(0)
await once(server, 'listening')
const site = `http://localhost:${(server.address() as AddressInfo).port}`
const browser = await chromium.launch({ executablePath: findBrowser() })
// One after another: at the same time they would take the processor from each other.
await measureStart(browser, site)
await measureSlowNetwork(browser, site)
await measureGrid(browser, site)
await measureShowcase(browser, site)
await measureSearch(browser, site)
await measureCart(browser, site, token)
await measureOrders(browser, site, token)
await browser.close()
// Connections that are kept open would otherwise hold the server, and with it the script, for a
// while.
server.closeAllConnections()
server.close()
