/*
 * Checks the switch between original and translated texts with only `fetch` replaced, so the real
 * request code and its failures take part. `answer` queues one reply for the next request, and a
 * test then calls `toggle` and reads `texts`.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { appConfig } from '@/request/config'
import { UntoldFailure } from '@/request/failures'
import { useTranslation } from './useTranslation'

const server = vi.fn<(address: string, request: RequestInit) => Promise<Response>>()
/**
 * Two codes are nested: the outer one tells whether the request worked, the inner one whether
 * there is a translation.
 */
const answer = (code: number, message = '') =>
  server.mockResolvedValueOnce(Response.json({ code: 200, data: { code, message } }))
const original = { id: 7, title: '急須', details: '<p>常滑焼</p>' }

beforeEach(() => {
  // Must be set before `useTranslation` is called, which reads the language once and keeps the
  // target.
  appConfig.CU_LANG = 'en'
  server.mockReset()
  vi.stubGlobal('fetch', server)
})

test('one request translates title and description; after that the switch needs none', async () => {
  // The digits are the separator between title and description; the answer is split there again.
  answer(200, 'Teapot083619959083619959<p>Tokoname</p>')
  const { texts, toggle } = useTranslation(() => original)
  await toggle()
  expect(texts.value).toEqual({ title: 'Teapot', details: '<p>Tokoname</p>' })
  expect(JSON.parse(String(server.mock.lastCall![1].body))).toMatchObject({
    targetLanguage: 'en',
    sourceText: '急須083619959083619959<p>常滑焼</p>',
  })
  await toggle()
  expect(texts.value.title).toBe('急須')
  await toggle()
  expect(texts.value.title).toBe('Teapot')
  expect(server).toHaveBeenCalledTimes(1)
})

test('the original texts stay when there is no translation, and the next tap asks again after a failure', async () => {
  server.mockResolvedValueOnce(Response.json({ code: 500, message: 'busy' }))
  const { texts, isTranslated, toggle } = useTranslation(() => original)
  await expect(toggle()).rejects.toThrow('busy')
  expect([texts.value.title, isTranslated.value]).toEqual(['急須', false])
  // The request succeeds, but the inner code 503 makes `translate` return undefined, which
  // `toggle` turns into a failure. Nothing was kept from the first try, so this tap sends a new
  // request.
  answer(503)
  await expect(toggle(), 'a tap without an effect is explained').rejects.toBeInstanceOf(UntoldFailure)
  expect(texts.value.title).toBe('急須')
})

test('translations that came with the product are shown without a request', async () => {
  const known = { en: { title: 'Teapot', details: 'Clay' } }
  const { texts, toggle } = useTranslation(() => ({ ...original, known }))
  await toggle()
  expect(texts.value).toEqual(known.en)
  expect(server).not.toHaveBeenCalled()
})

test('readers of Japanese are offered no translation', () => {
  appConfig.CU_LANG = 'ja_JP'
  expect(useTranslation(() => original).canTranslate).toBe(false)
})
