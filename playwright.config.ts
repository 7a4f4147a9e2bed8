import { defineConfig } from '@playwright/test'
import { findBrowser } from './scripts/browser.mjs'

/** Journeys use the built app as a member does: on a phone, by touch, each with a local service of its own. */
export default defineConfig({
  testDir: 'test',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Most of a journey is waiting: for notices to go, for pages to come in.
  workers: '150%',
  // A busy machine takes its time.
  timeout: 60_000,
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  expect: { timeout: 15_000, toPass: { intervals: [100] } },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-GB',
    // Recording every journey would cost a quarter of their time.
    trace: 'on-first-retry',
    launchOptions: { executablePath: findBrowser() },
  },
})
