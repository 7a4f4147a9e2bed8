import { version } from '../../package.json'
import { storage } from './storage'

/** The version that this build carries, in the two parts that the server knows and compares as text. */
export const appVersion = version.split('.', 2).join('.')

/** A new random id. The browser's own maker of them is missing where a phone opens the app over plain http. */
export const guid = () =>
  Array.from(crypto.getRandomValues(new Uint16Array(8)), piece => piece.toString(16).padStart(4, '0'))
    .join('')
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')

export const system = {
  platform: /iPhone|iPad|iPod/.test(navigator.userAgent) ? 'ios' : 'android',
  language: navigator.language,
  /** The phone's brand, as far as the browser says it. */
  brand: /iPhone|iPad|iPod/.test(navigator.userAgent) ? 'Apple' : navigator.platform,
  model: navigator.userAgent.match(/\(([^)]*)\)/)?.[1] ?? '',

  get windowWidth() {
    return document.getElementById('app')?.clientWidth ?? window.innerWidth
  },
  get windowHeight() {
    return window.innerHeight
  },
  get statusBarHeight() {
    return parseFloat(getComputedStyle(document.documentElement).getPropertyValue('--safe-top')) || 0
  },

  /** Stays the same for as long as the app is installed. */
  get deviceId(): string {
    const known = storage.read<string>('container.deviceId')
    if (known) return known
    const made = guid()
    storage.write('container.deviceId', made)
    return made
  },
}

let isOnErrand = false

/**
 * The app itself sends the person to another app, the camera for instance, so the return is no new visit. Answers a
 * function that ends this.
 */
export function beginErrand() {
  isOnErrand = true
  return () => (isOnErrand = false)
}

/**
 * For pages where people look something up in another app, such as a code. Call it when the page is hidden; another
 * page of ours doesn't count.
 */
export function beginErrandOutside() {
  if (document.hidden) beginErrand()
}

/** Runs now, and whenever the person comes back to the app, unless the app had sent them away. */
export function onForeground(hook: () => unknown) {
  hook()
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) return
    if (isOnErrand) isOnErrand = false
    else hook()
  })
}

/** What the app was started with, by a notification for instance; empty when the person opened it. */
export const launchArguments = (): string => new URLSearchParams(location.search).get('launch') ?? ''

/** Opens an address in the phone's browser; anything but a web address opens nothing. */
export function openInBrowser(address: string): boolean {
  if (!isWebAddress(address)) return false
  window.open(address, '_blank', 'noopener,noreferrer')
  return true
}

export function isWebAddress(address: string): boolean {
  try {
    return ['http:', 'https:'].includes(new URL(address).protocol)
  } catch {
    return false
  }
}

/** Starts the app anew on its entry page, in the build that its server has now. */
export function restartApp() {
  location.replace(location.pathname)
}

/** Closes the app; a browser leaves an empty window. */
export function leaveApp() {
  location.replace('about:blank')
}
