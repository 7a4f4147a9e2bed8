import type { VersionInfo } from '@/api/system'

export interface Build {
  /** Built for the domestic market. */
  inland: boolean
  platform: string
  version: string
}

type Told = Partial<VersionInfo>

/** The switch and the version that the record holds for a build. */
const offerFor = (record: Told, { inland, platform }: Build) =>
  inland
    ? { isOpen: record.isOpenDomestic, version: record.domesticVersion }
    : platform === 'android'
      ? { isOpen: record.isOpenAbroad, version: record.abroadVersion }
      : { isOpen: record.isOpenIOS, version: record.iosversion }

/** Numbers are compared as numbers, texts letter by letter: the server numbers its versions accordingly. */
const isNewer = (offered: number | string, own: string) =>
  typeof offered === 'number' ? offered > Number(own) : offered > own

/** Where the member fetches it: an installer, or the app's page in a store. Without one the app replaces its own files. */
export function placeOfUpdate({ IsAllUpdate, AllUpdateUrl }: Told, { inland, platform }: Build): string {
  if (platform === 'ios') return import.meta.env.VITE_STORE_IOS
  if (!inland) return import.meta.env.VITE_STORE_ANDROID
  return Number(IsAllUpdate) === 1 ? (AllUpdateUrl ?? '') : ''
}

const isOff = (value: unknown) => value === '' || value === false || Number(value ?? 1) === 0

/** The newer version that members of this build are to fetch; nothing when there is none. */
export function newerVersion(record: Told, build: Build): string | undefined {
  const { isOpen, version } = offerFor(record, build)
  if (!version || isOff(isOpen) || !isNewer(version, build.version)) return
  return String(version)
}

/** What is hidden in the one version that the record names as under review. */
export const visibility = ({ closeVersion, closeSite }: Told, { version }: Build) => ({
  visibleBidVersion: String(closeVersion ?? '') !== version,
  visibleSite: String(closeSite ?? '')
    .split(',')
    .filter(Boolean)
    .map(Number),
})
