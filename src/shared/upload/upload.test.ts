/*
 * Checks the way of a picture from choice to form: which sources are offered, which files fit and
 * what is said about the others, and how a failed upload is marked and repeated. The server call
 * and the toast are mocked, so the test decides how an upload ends and can count what the member
 * is told.
 */
import { expect, test, vi } from 'vitest'
import { setLanguage } from '@/common/i18n'
import { pictureSources, sift } from './choosePictures'
import { addressesOf, chosenPicture, uploadPicture } from './uploads'

const { azureApi, toast } = vi.hoisted(() => ({ azureApi: vi.fn(), toast: vi.fn() }))
vi.mock('@/api/resource', () => ({ azureApi }))
vi.mock('@/container/dialogs', async actual => ({ ...(await actual<object>()), toast }))

test.each([
  ['' as const, ['camera', 'album']],
  [{ isPhoto: 1 }, ['camera', 'album']],
  [{ isPhoto: 0 }, ['camera']],
])('with the version record %o pictures come from %o', (record, sources) => {
  expect(pictureSources(record)).toEqual(sources)
})

/**
 * These files have no type, so kindOf falls back to the ending of the name. Each x is one byte.
 */
const file = (name: string, size = 10) => new File(['x'.repeat(size)], name)

// The limit itself still fits: 10 bytes pass a maxSize of 10, but not one of 9. Endings are
// compared in lower case, so b.JPG is taken.
test.each([
  [['a.png', 'b.JPG'], { count: 5 }, 2, ''],
  [['a.png', 'b.jpg'], { count: 1 }, 1, 'Exceeds the maximum amount'],
  [['a.webp', 'b.jpg'], { count: 5 }, 1, 'webp'],
  [['a.png'], { maxSize: 9 }, 0, 'Exceeds the allowed file size'],
  [['a.png'], { maxSize: 10 }, 1, ''],
])('of %o with %o there fit %i', async (names, limits, fitting, complaint) => {
  await setLanguage('en')
  const sifted = sift(
    names.map(name => file(name)),
    limits,
  )
  expect(sifted.fitting).toHaveLength(fitting)
  expect(sifted.complaint).toContain(complaint)
})

test('a picture that the server did not keep is marked, told, sent with no form, and can be tried again', async () => {
  const picture = chosenPicture(file('a.png'))
  // A plain Error is neither an expired login nor a refusal with a message of its own, so
  // uploadPicture doesn't throw it on and tells the member itself.
  azureApi.mockRejectedValueOnce(new Error('offline'))
  await uploadPicture(picture, 'file')
  expect(picture.error).toBe(true)
  expect(toast).toHaveBeenCalledOnce()
  expect(addressesOf([picture])).toEqual([])

  azureApi.mockResolvedValueOnce({ data: { location: '/uploads/a.png' } })
  // The picture still holds its file, so the same object can be uploaded again; the error mark is
  // cleared before the call.
  await uploadPicture(picture, 'file')
  expect(picture.error).toBe(false)
  expect(addressesOf([picture])).toEqual(['/uploads/a.png'])
})
