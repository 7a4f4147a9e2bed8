import { isPictureAddress } from '@/common/pictureCache'

/**
 * Entries of storage that belong to the phone, not to a member. All others are deleted at the logout, so that the
 * next person finds no address, order or search of the last one.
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
  // Guides that were read, and the countries that are offered first.
  'showHomeGuidance',
  'showMineGuidance',
  'Visit_key',
  // Payments under way, only by their number. If the login expires meanwhile, nobody may pay twice.
  'expiring.cardPayment',
  'unfinished',
])

export const isOfPhone = (key: string) => ofPhone.has(key) || isPictureAddress(key)
