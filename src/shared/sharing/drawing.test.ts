/*
 * Checks that short and long links alike become a picture of a code.
 */
import { expect, test } from 'vitest'
import { codePicture } from './drawing'

test('the code of a product with a long Japanese address can be drawn', () => {
  const link = (letters: number) =>
    `https://app.example/#/?url=${encodeURIComponent(encodeURIComponent('あ'.repeat(letters)))}`
  // Encoded twice, a letter takes 15 characters. With the 27 before them, 150 letters give 2277
  // and 160 give 2427, which is past the 2331 where the protection drops.
  for (const letters of [1, 150, 160, 190]) expect(codePicture(link(letters))).toMatch(/^data:image/)
})
