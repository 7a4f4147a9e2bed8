import { making } from './making'
import { deleteForm, get, type Id, post } from './wrapper'

export interface MemberAddress {
  id: Id
  contactName: string
  contactPhone: string
  contactEmail: string
  wechatCode?: string
  country: string
  state: string
  city: string
  /** In mainland China only. */
  district?: string
  detail: string
  /** Everywhere else. */
  postCode?: string
  /** 1: the default address. */
  defaultAddr: number
  /** The identity card that mainland China asks for. */
  idcardNo?: string
  idcardFront?: string
  idcardBack?: string
}

/** An address is saved together with the code that was sent to its e-mail address. */
export interface AddressForm extends MemberAddress {
  captchaCode: string
  messageType: 'MEMBER_ADD_OR_UPDATE_ADDRESS_EMAIL'
  sendTarget: string
  /** The region as it is shown. */
  nation: string
}

export const getCurrentMemberAddressApi = get<MemberAddress[]>('/app/member/getCurrentMemberAddress')
export const addOrModifyApi = making(
  'addresses',
  post<unknown, AddressForm>('/app/member/addOrModify/address'),
)
export const addDetailApi = get<MemberAddress, { id: Id }>('/app/member/address/detail/{id}')
export const addSetDefaultApi = post<unknown, { id: Id }>('/app/member/address/setDefault/{id}')
export const addDeleteApi = making('addresses', deleteForm<unknown, { id: Id }>('/app/member/address'))
