import type { VersionInfo } from '@/api/system'

export interface Build {
  /** Built for the domestic market. */
  inland: boolean
  platform: string
  version: string
}

type Told = Partial<VersionInfo>

/** The fields of the record for a build: the switch and the version. */
const offerFor = (record: Told, { inland, platform }: Build) =>
  inland
    ? { isOpen: record.isOpenDomestic, version: record.domesticVersion }
    : platform === 'android'
      ? { isOpen: record.isOpenAbroad, version: record.abroadVersion }
      : { isOpen: record.isOpenIOS, version: record.iosversion }

/** Compares numbers as numbers, and texts letter by letter, as the server does. */
const isNewer = (offered: number | string, own: string) =>
  typeof offered === 'number' ? offered > Number(own) : offered > own

/**
 * Where members download it: an installer, or the app's page in a store. Without an address the app replaces its own
 * files.
 */
export function placeOfUpdate({ IsAllUpdate, AllUpdateUrl }: Told, { inland, platform }: Build): string {
  if (platform === 'ios') return import.meta.env.VITE_STORE_IOS
  if (!inland) return import.meta.env.VITE_STORE_ANDROID
  return Number(IsAllUpdate) === 1 ? (AllUpdateUrl ?? '') : ''
}

const isOff = (value: unknown) => value === '' || value === false || Number(value ?? 1) === 0

/** The newer version for this build; nothing when there is none. */
export function newerVersion(record: Told, build: Build): string | undefined {
  const { isOpen, version } = offerFor(record, build)
  if (!version || isOff(isOpen) || !isNewer(version, build.version)) return
  return String(version)
}

/** What is hidden in the version that is under review. */
export const visibility = ({ closeVersion, closeSite }: Told, { version }: Build) => ({
  visibleBidVersion: String(closeVersion ?? '') !== version,
  visibleSite: String(closeSite ?? '')
    .split(',')
    .filter(Boolean)
    .map(Number),
})
