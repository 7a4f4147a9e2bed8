import type { DeviceReport, MemberRecord } from '@/api/member'
import type { ProductDetail } from '@/api/product'
import type { AreaEntry, VersionInfo } from '@/api/system'
import { storage } from '@/container/storage'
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

const kept = <Value>(key: string) => read<Value | ''>(key, '')

/** Length of one rpx in pixels. */
const rpxInPixels = () => system.windowWidth / 750

/**
 * The settings of the app: server addresses, and what is kept in storage. Nothing is held back in memory, so every
 * reader sees the last write at once.
 */
export const appConfig = {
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
  /** Takes every picture that a member uploads. */
  get fileUrl2() {
    return `${appConfig.baseUrl2}app/resource/azure`
  },
  /** Takes the picture of an image search. */
  get fileUrl3() {
    return `${appConfig.baseUrl2}app/product/getUrlVectorByBase64`
  },
  wbsockBaseUrl: settings.VITE_TRANSLATION_SOCKET,
  translateBaseUrl: settings.VITE_TRANSLATION_ADDRESS,

  /** Seconds that a REST call may take. */
  timeout: 25,
  memberEnv: 'APP',
  /** Megabytes of saved pictures above which they are cleared. */
  cacheSize: 300,

  /** The login token; empty when nobody is signed in. */
  get membertoken() {
    return kept<string>('membertoken')
  },
  set membertoken(token) {
    storage.write('membertoken', token)
  },
  /** The id of the member's area; the server turns it into the display currency. */
  get currency() {
    return kept<number | string>('currency')
  },
  set currency(area) {
    storage.write('currency', area)
  },
  get CU_LANG() {
    return kept<LanguageCode>('CU_LANG')
  },
  set CU_LANG(code) {
    storage.write('CU_LANG', code)
  },
  get CU_LANG_New() {
    return languageOf(appConfig.CU_LANG).short
  },
  get CU_LANG_Num() {
    return languageOf(appConfig.CU_LANG).number
  },
  get memberInfo() {
    return kept<MemberRecord>('memberInfo')
  },
  set memberInfo(record) {
    storage.write('memberInfo', record)
  },
  get cartCount() {
    return kept<number>('cartCount')
  },
  set cartCount(count) {
    storage.write('cartCount', count)
  },
  get mineDot() {
    return kept<boolean>('mineDot')
  },
  set mineDot(isShown) {
    storage.write('mineDot', isShown)
  },
  /** The packages that one shipping page hands to the next. */
  get mineWrapPro() {
    return kept<unknown>('mineWrapPro')
  },
  set mineWrapPro(selection) {
    storage.write('mineWrapPro', selection)
  },
  /** The product that the help-buy page found behind a link. */
  get helpBuyProInfo() {
    return kept<ProductDetail>('helpBuyProInfo')
  },
  set helpBuyProInfo(product) {
    storage.write('helpBuyProInfo', product)
  },
  get versionInfo() {
    return kept<VersionInfo>('versionInfo')
  },
  set versionInfo(version) {
    storage.write('versionInfo', version)
  },
  /** An amount in yen from which the product pages warn. */
  get bigMoney() {
    return kept<number | string>('bigMoney')
  },
  set bigMoney(amount) {
    storage.write('bigMoney', amount)
  },
  get currencyList() {
    return kept<AreaEntry[]>('currencyList')
  },
  set currencyList(areas) {
    storage.write('currencyList', areas)
  },
  /** The device record as the server last got it. */
  get deviceInfo() {
    return kept<DeviceReport>('deviceInfo')
  },
  set deviceInfo(device) {
    storage.write('deviceInfo', device)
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
