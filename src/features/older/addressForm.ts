import type { AreaNode, LegacyAddress } from '@/api/legacy/addresses'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { valider } from '@/common/valider'

export const emptyAddress = (): LegacyAddress => ({
  ID: 0,
  Consignee: '',
  MobilePhone: '',
  Email: '',
  WeiXinCode: '',
  PostalCode: '',
  Address: '',
  StateName: '',
  CityName: '',
  AreaName: '',
  AreaIds: '',
})

/** The first thing that is wrong with an address, in the order of the form. */
export function faultOf(address: LegacyAddress, hasPostCode: boolean): string | undefined {
  if (!valider.Empty(address.Consignee)) return i18n.inputName
  if (!valider.Mobile(address.MobilePhone)) return i18n.inputCorPhone
  if (!valider.Email(address.Email)) return i18n.inputCorEmail
  if (hasPostCode && !valider.Empty(address.PostalCode)) return i18n.inputCorCode
  if (!valider.Empty(address.Address)) return i18n.inputAddress
  if (!address.AreaName) return valider.Empty(address.CityName) ? i18n.xuzgjzm : i18n.inputDuShi
}

/** The fields of an address for a country and a state. A state that isn't in the country's list has no number. */
export function areaOf(country: AreaNode, state = ''): Pick<LegacyAddress, 'AreaName' | 'AreaIds'> {
  const known = listOf(country.children).find(({ label }) => label === state)
  return {
    AreaName: [country.label, state].filter(Boolean).join(' '),
    AreaIds: [country.value, known?.value].filter(Boolean).join(),
  }
}
