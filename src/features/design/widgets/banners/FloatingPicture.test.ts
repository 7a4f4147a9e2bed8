/*
 * Draws a whole `DesignView` with a floating picture, so that the scroll position reaches the
 * widget through the shared stage. One test checks which picture a language gets, the other how
 * the picture steps aside during scrolling.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { pageKey } from '@/container/hooks'
import { pages, runHooks } from '@/container/pages'
import { appConfig } from '@/request/config'
import type { LanguageCode } from '@/request/languages'
import { readDesign } from '../../design'
import DesignView from '../../DesignView.vue'

pages.register([{ path: '/dedidi/pages/dindex' }])
pages.relaunch('/dedidi/pages/dindex')

async function draw(item: object) {
  const model = readDesign({ name: '', content: JSON.stringify([item]) })
  // The page provided here must be the one later given to `runHooks`, or the scroll hook would be
  // registered elsewhere.
  const provide = { [pageKey as symbol]: pages.top }
  const page = mount(DesignView, { props: { model, followsScroll: true }, global: { provide } })
  // The widget's code comes through a dynamic import, so it isn't there right after mounting.
  await vi.waitUntil(() => page.find('.back-to-top').exists(), 10_000)
  return page
}

test.each<[LanguageCode, string]>([
  ['zh_CN', '/cn.png'],
  ['ja_JP', '/jp.png'],
  ['en', '/others.png'],
  ['zh_TW', '/others.png'],
])('readers of %s see %s', async (language, picture) => {
  appConfig.CU_LANG = language
  const page = await draw({
    type: 'hangfloat2',
    havedian: '/cn.png',
    define3: '/jp.png',
    pagenum: '/others.png',
  })
  expect(page.get('.floating-picture img').attributes('src')).toBe(picture)
})

test('the picture makes room while the page is scrolled, and comes back soon after', async () => {
  const page = await draw({ type: 'hangfloat', havedian: '1', bgImage: '/gift.png' })
  vi.useFakeTimers()
  const isAway = () => page.get('.floating-picture').classes('away')
  for (const [top, wait, away] of [
    [10, 299, true],
    [20, 299, true], // the wait begins anew
    [20, 1, false],
  ] as const) {
    // The last round repeats 20, which leaves `scrollTop` unchanged and starts no new wait: 299 +
    // 1 ms complete the 300.
    runHooks(pages.top!, 'pageScroll', top)
    await page.vm.$nextTick()
    vi.advanceTimersByTime(wait)
    await page.vm.$nextTick()
    expect(isAway()).toBe(away)
  }
  vi.useRealTimers()
})
