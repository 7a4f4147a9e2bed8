/*
 * Checks how the text in a search box and its translation replace each other. `toSearch` reads the
 * box, asks the translator and writes the answer back only if the box still holds the same word
 * and the switch is still on. The slow translator lets answers arrive out of order.
 */
import { expect, test, vi } from 'vitest'
import { useKeyword } from './useKeyword'

/** Answers when the test says so. */
function slowTranslator() {
  // One entry for each call, in the order of the calls, so a later word can be answered first.
  const answers: (() => void)[] = []
  const translate = vi.fn(
    (word: string) => new Promise<string>(resolve => answers.push(() => resolve(`${word}の訳`))),
  )
  return { translate, answer: (index: number) => answers[index]!() }
}

test('the box shows the translation, which is not translated again, and gets the typed word back', async () => {
  const translate = vi.fn(async (word: string) => `${word}の訳`)
  const keyword = useKeyword(translate, 'camera')
  keyword.switchTranslation()
  expect(await keyword.toSearch()).toBe('cameraの訳')
  expect(keyword.text).toBe('cameraの訳')
  // The box now holds the last translation itself, which `toSearch` recognises and returns without
  // asking.
  expect(await keyword.toSearch()).toBe('cameraの訳')
  expect(translate).toHaveBeenCalledTimes(1)
  keyword.switchTranslation()
  expect(keyword.text).toBe('camera')
})

test.each([
  ['a new word', 'teapot'],
  ['an emptied box', ''],
])('%s stays when translation is switched off', async (_, typed) => {
  const keyword = useKeyword(async () => 'カメラ', 'camera')
  keyword.switchTranslation()
  await keyword.toSearch()
  keyword.text = typed
  keyword.switchTranslation()
  expect(keyword.text).toBe(typed)
})

test('a late translation replaces neither a newer word nor the word without translation', async () => {
  const { translate, answer } = slowTranslator()
  const keyword = useKeyword(translate, 'camera')
  keyword.switchTranslation()
  const first = keyword.toSearch()
  keyword.text = 'teapot'
  const second = keyword.toSearch()
  answer(1)
  await second
  // The box holds another text by now, so this answer goes only to the caller that waited for it.
  answer(0)
  expect(await first).toBe('cameraの訳')
  expect(keyword.text).toBe('teapotの訳')

  keyword.text = 'kimono'
  const third = keyword.toSearch()
  // The last stored translation is that of "teapot", so switching off leaves "kimono" alone, and
  // the answer that follows finds the switch off.
  keyword.switchTranslation()
  answer(2)
  await third
  expect(keyword.text).toBe('kimono')
})

test('a word without translation is searched for as it is, and asked about once a search', async () => {
  const translate = vi.fn(async () => '')
  const keyword = useKeyword(translate, 'xyz')
  keyword.switchTranslation()
  expect(await keyword.toSearch()).toBe('xyz')
  // Passing false means the same search goes on, so the word remembered as untranslated is not
  // asked about again.
  await keyword.toSearch(false)
  expect(translate).toHaveBeenCalledTimes(1)
  await keyword.toSearch()
  expect(translate).toHaveBeenCalledTimes(2)
  keyword.switchTranslation()
  expect(keyword.text).toBe('xyz')
})
