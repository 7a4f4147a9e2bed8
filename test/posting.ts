import { fileURLToPath } from 'node:url'
import type { Page } from '@playwright/test'
import { button, top } from './app'

const picture = fileURLToPath(new URL('../public/static/images/dedidi/card1.png', import.meta.url))

/** Fills in where a post about a parcel can be read, and since when. */
export async function describePost(page: Page) {
  for (const [field, name] of [
    ['Please select the share type', 'Photo & Text Sharing'],
    ['Please select the platform', 'Instagram'],
  ] as const) {
    await top(page).getByText(field).tap()
    await page.getByRole('button', { name, exact: true }).tap()
  }
  await top(page).getByText('Please select the publish time').tap()
  await top(page).locator('.van-picker__confirm').tap()
  await top(page).getByPlaceholder('Please enter your link').fill('https://social.example/p/1')
}

export async function choosePicture(page: Page) {
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Select image').tap()
  await page.getByText('Choose from album').tap()
  await (await chooser).setFiles(picture)
}
