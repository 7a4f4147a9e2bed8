/*
 * Tests `faultsOf` with two sets of settings that must pass, then with one bad value at a time.
 * The bad values are laid over the `real` set, which passes by itself, so that a fault can come
 * from nothing else.
 */
import { loadEnv } from 'vite'
import { expect, test } from 'vitest'
import { faultsOf } from './settings.mjs'

const committed = loadEnv('production', process.cwd())
/**
 * Its https addresses turn on the search for sample values, so a sample value among the committed
 * settings must be replaced here.
 */
const real = {
  ...committed,
  VITE_LEGACY_ADDRESS: 'https://old.example/',
  VITE_REST_ADDRESS: 'https://api.example/v2/',
  VITE_WEB_HOST: 'https://www.example',
  VITE_TRANSLATION_SOCKET: 'wss://translation.example/websocket/',
  VITE_STORE_IOS: 'https://store.example/app/7/',
  VITE_LINE_ADDRESS: 'https://line.example',
  VITE_CHAT_CHANNEL_ZH_CN: '71',
  VITE_CHAT_CHANNEL_ZH_TW: '72',
  VITE_CHAT_CHANNEL_EN: '73',
  VITE_CHAT_CHANNEL_JA_JP: '',
  VITE_FIELD_CIPHER_KEY: '4821903376150942',
}

test('the settings of the local service and those of real servers pass', () => {
  expect([faultsOf(committed), faultsOf(real)]).toEqual([[], []])
})

test.each([
  ['VITE_LEGACY_ADDRESS', 'https://old.example'],
  ['VITE_LEGACY_ADDRESS', ''],
  ['VITE_LEGACY_ADDRESS', 'http://old.example/'],
  ['VITE_REST_ADDRESS', 'api.example/'],
  ['VITE_WEB_HOST', 'https://www.example/'],
  ['VITE_TRANSLATION_SOCKET', 'https://translation.example'],
  ['VITE_STORE_ANDROID', 'store.example/android'],
  ['VITE_LINE_ADDRESS', 'line.example'],
  ['VITE_MINI_PROGRAM_ADDRESS', 'http://www.example/mini'],
  ['VITE_FIELD_CIPHER_KEY', 'abc'],
  ['VITE_FIELD_CIPHER_KEY', '0000000000000000'],
  ['VITE_CHAT_CHANNEL_EN', 'local3'],
])('%s can’t be “%s”', (name, value) => {
  // Exactly one line may come back, and it must name the changed setting.
  expect(faultsOf({ ...real, [name]: value })).toEqual([expect.stringContaining(name)])
})
