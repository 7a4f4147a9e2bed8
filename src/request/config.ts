import type { DeviceReport } from '@/api/member'
import type { PendingPayment } from '@/api/pay'
import type { ProductDetail } from '@/api/product'
import type { AreaEntry, VersionInfo } from '@/api/system'
import { storage, windowStorage } from '@/container/storage'
import { openInBrowser, system } from '@/container/system'
import { type LanguageCode, languageOf } from './languages'

const settings = import.meta.env

const byEnvironment = (production: string, test: string) =>
  storage.read('environment') === 'dev' ? test : production

/** The value under the key; what counts as false is replaced by the default, in storage too. */
function read<Value>(key: string, otherwise: Value): Value {
  const value = storage.read<Value>(key)
  if (value) return value
  storage.write(key, otherwise)
  return otherwise
}

/** A property that reads and writes one entry of storage. */
const kept = <Value>(key: string) => ({
  enumerable: true,
  get: () => read<Value | ''>(key, ''),
  set: (value: Value | '') => storage.write(key, value),
})

/** The same for what one page hands to the next. */
const handed = <Value>(key: string) => ({
  enumerable: true,
  get: () => windowStorage.read<Value>(key),
  set: (value: Value | '') => windowStorage.write(key, value),
})

/** What the app keeps, each under its own name. */
const entries = {
  /** The login token; empty when nobody is signed in. */
  membertoken: kept<string>('membertoken'),
  /** The id of the member's area; the server turns it into the display currency. */
  currency: kept<number | string>('currency'),
  CU_LANG: kept<LanguageCode>('CU_LANG'),
  /** The packages that one shipping page hands to the next. */
  mineWrapPro: handed<unknown>('mineWrapPro'),
  /** The product that the help-buy page found behind a link. */
  helpBuyProInfo: handed<ProductDetail>('helpBuyProInfo'),
  versionInfo: kept<VersionInfo>('versionInfo'),
  /** An amount in yen from which the product pages warn. */
  bigMoney: kept<number | string>('bigMoney'),
  currencyList: kept<AreaEntry[]>('currencyList'),
  /** The device record as the server last got it. */
  deviceInfo: kept<DeviceReport>('deviceInfo'),
}
type Entries = typeof entries
type Kept = { [Name in keyof Entries]: ReturnType<Entries[Name]['get']> }

/** Length of one rpx in pixels. */
const rpxInPixels = () => system.windowWidth / 750

const fixed = {
  /** The legacy interfaces lie under it. */
  get baseUrl() {
    return byEnvironment(settings.VITE_LEGACY_ADDRESS, settings.VITE_LEGACY_ADDRESS_TEST)
  },
  /** The REST interface lies under it. */
  get baseUrl2() {
    return byEnvironment(settings.VITE_REST_ADDRESS, settings.VITE_REST_ADDRESS_TEST)
  },
  fileUrl: 'revuzir/Face.ashx',
  imgUrl: settings.VITE_PICTURE_ADDRESS,
  /** Where `api/resource.ts` uploads to, written out for callers without the REST client. */
  get fileUrl2() {
    return `${appConfig.baseUrl2}app/resource/azure`
  },
  /** The same for the picture of an image search, which `api/product.ts` uploads. */
  get fileUrl3() {
    return `${appConfig.baseUrl2}app/product/getUrlVectorByBase64`
  },
  /** The translation service speaks through a socket too, which nothing opens yet. */
  wbsockBaseUrl: settings.VITE_TRANSLATION_SOCKET,
  translateBaseUrl: settings.VITE_TRANSLATION_ADDRESS,

  /** Seconds that a REST call may take. */
  timeout: 25,
  memberEnv: 'APP',
  /** Megabytes of saved pictures above which they are cleared. */
  cacheSize: 300,

  /** An order that a list hands to an older cashier page; gone when the app closes. */
  buyFirstOrderInfo: undefined as PendingPayment | undefined,

  get CU_LANG_New() {
    return languageOf(appConfig.CU_LANG).short
  },
  get CU_LANG_Num() {
    return languageOf(appConfig.CU_LANG).number
  },
  /** A new stamp each time it is read: the time and four random digits. It names a websocket connection. */
  get randomNum() {
    const stamp = Date.now() + String(Math.floor(Math.random() * 10_000)).padStart(4, '0')
    storage.write('websockTime', stamp)
    return stamp
  },

  read,
  write: storage.write,
  removeKeyName: storage.remove,
  resetAll: storage.clear,

  /** The text of a record's field in the member's language, or the plain field where it has none. */
  showResult<Row extends object>(record: Row, field: keyof Row & string): string {
    const texts = record as Record<string, string | undefined>
    return texts[field + languageOf(appConfig.CU_LANG).suffix] || (texts[field] ?? '')
  },

  numberFilter2: (amount = 0) => Number(amount.toFixed(2)),

  pxToRpx: (pixels: number) => Math.trunc(Math.trunc(pixels) / rpxInPixels()),

  /** Reads a length as stylesheets write it: a bare number counts as rpx. */
  rpxToPx(length: number | string): number {
    const value = parseFloat(String(length)) || 0
    return /px$/.test(String(length)) && !/rpx$/.test(String(length)) ? value : value * rpxInPixels()
  },

  openBrowser: openInBrowser,
  getSystemInfoSync: () => system,
}

/**
 * The settings of the app: server addresses, and what is kept in storage. Nothing is cached in memory, so every
 * reader sees the last write at once.
 */
export const appConfig: typeof fixed & Kept = Object.defineProperties(fixed, entries) as typeof fixed & Kept
