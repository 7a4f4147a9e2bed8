import { isPictureAddress } from '@/common/pictureCache'

/**
 * Entries of storage that belong to the phone, not to a member. All others are deleted at the logout and when somebody
 * else signs in, so that the next person finds no address, order or search of the last one.
 */
const ofPhone = new Set([
  // About the app: its terms, servers, language, area and version.
  'container.agreement',
  'container.deviceId',
  'environment',
  'CU_LANG',
  'currency',
  'currencyList',
  'bigMoney',
  'versionInfo',
  'tolviVersion',
  'expiring.updateTried',
  'websockTime',
  // How it was installed.
  'iRegCode',
  'webRegCode',
  'permissions',
  // Guides that were read, and the countries that are offered first.
  'showHomeGuidance',
  'showMineGuidance',
  'Visit_key',
])

export const isOfPhone = (key: string) => ofPhone.has(key) || isPictureAddress(key)
