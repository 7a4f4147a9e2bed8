import type { AddressForm, MemberAddress } from '@/api/address'
import { i18n } from '@/common/i18n'
import { isEmail, valider } from '@/common/valider'
import { messageType } from '@/shared/proof/captchaTypes'

/** In mainland China a parcel needs the recipient's identity card, and the region includes the district. */
export const MAINLAND = 9
/** The levels of regions that an address names. */
export const levelsOf = (isMainland: boolean) => (isMainland ? 4 : 2)

const empty: AddressForm = {
  id: '',
  contactName: '',
  contactPhone: '',
  contactEmail: '',
  wechatCode: '',
  country: '',
  state: '',
  city: '',
  district: '',
  detail: '',
  postCode: '',
  defaultAddr: 0,
  idcardNo: '',
  idcardFront: '',
  idcardBack: '',
  captchaCode: '',
  messageType: messageType.changeAddress,
  sendTarget: '',
  nation: '',
}

const regionOf = ({ country, state, city, district }: MemberAddress, isMainland: boolean) =>
  [country, state, city, district].slice(0, levelsOf(isMainland)).filter(Boolean).join(' ')

/** Only addresses abroad have a postal code, and only those in mainland China a district. */
export const isSavedAbroad = ({ postCode, district }: Partial<MemberAddress>) =>
  Boolean(postCode && !district)

/** Fields by which an address is found in the book. */
const told = ['contactName', 'contactPhone', 'contactEmail', 'state', 'city', 'detail', 'postCode'] as const

/** Whether the book has what the form says. A changed address keeps its id. */
export const isAmong = (addresses: MemberAddress[], form: AddressForm) =>
  addresses.some(
    address =>
      (!form.id || String(address.id) === String(form.id)) &&
      told.every(field => String(address[field] ?? '').trim() === String(form[field] ?? '').trim()),
  )

/** The form for a new address, or for a known one, which needs a new code. */
export function formOf(address: Partial<MemberAddress>, isMainland: boolean): AddressForm {
  const known = Object.entries(address)
    .filter(([field]) => field in empty)
    .map(([field, value]) => [field, String(value ?? '')])
  const form = { ...empty, ...(Object.fromEntries(known) as Partial<MemberAddress>) }
  return {
    ...form,
    defaultAddr: Number(form.defaultAddr),
    nation: regionOf(form, isMainland && !isSavedAbroad(form)),
  }
}

/** The fields of an address for a chosen region. The district of an earlier choice is deleted, a typed city stays. */
export function withRegion([country = '', state = '', city, district = '']: string[]) {
  const nation = [country, state, city, district].filter(Boolean).join(' ')
  return { country, state, district, nation, ...(city && { city }) }
}

export type Field =
  | 'contactName'
  | 'idcardNo'
  | 'contactPhone'
  | 'contactEmail'
  | 'captchaCode'
  | 'postCode'
  | 'nation'
  | 'city'
  | 'detail'

/** The fields that must be filled in if the form has them, and the message when one is empty. */
const rules = (): Record<Field, string> => ({
  contactName: i18n.inputNmae,
  idcardNo: i18n.pleaseID,
  contactPhone: i18n.inputMobile,
  contactEmail: i18n.inputCorEmail,
  captchaCode: i18n.v2.address2,
  postCode: i18n.qsrzqyb,
  nation: i18n.selCountry,
  city: i18n.inputDuShi,
  detail: i18n.inputAddress,
})

const MAINLAND_PHONE = 11

/** The message below a field; nothing when the field is right. */
export function faultIn(field: Field, value: string, goesToMainland: boolean): string | undefined {
  const isWrong =
    !value.trim() || (goesToMainland && field === 'contactPhone' && value.length !== MAINLAND_PHONE)
  return isWrong ? rules()[field] : undefined
}

/** The name and number on the identity card. */
export interface CardInfo {
  name: string
  id: string
}

export const differsFrom = (card: CardInfo, { contactName, idcardNo }: AddressForm) =>
  contactName !== card.name || idcardNo !== card.id

/** What is wrong with the phone number or the e-mail of a form that is filled in. */
export function contactFault({ contactPhone, contactEmail }: AddressForm, isMainland: boolean) {
  if (!valider.Mobile(contactPhone)) return i18n.inputCorPhone
  if (!isMainland && !isEmail(contactEmail)) return i18n.inputCorEmail
}
