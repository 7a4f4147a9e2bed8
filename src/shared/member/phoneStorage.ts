import { isPictureAddress } from '@/common/pictureCache'

/**
 * What storage holds for the phone itself, whoever uses it. Everything else is somebody's, and leaves with their login:
 * whoever signs in next finds no address, no order, no word that was searched for.
 */
const ofPhone = new Set([
  // The app: its terms, its servers, its language and area, what it was told about itself.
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
  // What brought it onto this phone.
  'iRegCode',
  'webRegCode',
  // Explained once, and the countries that are offered first.
  'showHomeGuidance',
  'showMineGuidance',
  'Visit_key',
  // Payments on their way, by number alone: a login that expires meanwhile must not have anybody pay twice.
  'expiring.cardPayment',
  'unfinished',
])

export const isOfPhone = (key: string) => ofPhone.has(key) || isPictureAddress(key)
