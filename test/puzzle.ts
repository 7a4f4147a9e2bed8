import type { Page } from '@playwright/test'
import type { State } from '../service/state'

/** Moves the puzzle's piece with a finger until it lies so many pixels beside its place in the picture. */
export async function slide(page: Page, state: State, beside = 0) {
  // After a wrong try the piece first moves back.
  await page.locator('.slide-captcha-knob').tap({ trial: true })
  const picture = (await page.locator('.slide-captcha-picture').boundingBox())!
  const piece = (await page.locator('.slide-captcha-piece').boundingBox())!
  const place = picture.x + ((Object.values(state.slides).at(-1)!.x + beside) * picture.width) / 300
  const knob = (await page.locator('.slide-captcha-knob').boundingBox())!
  const from = { x: knob.x + 20, y: knob.y + 20 }

  const phone = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: from.y }] })
  await touch('touchStart', from.x)
  await touch('touchMove', from.x + 30)
  await touch('touchMove', from.x + place - piece.x)
  // The finger stops first: after a quick swipe the browser would ignore the next tap.
  await page.waitForTimeout(200)
  await touch('touchEnd')
}
