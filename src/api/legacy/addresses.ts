import type { LegacyReply } from '@/request/legacy'
import { making } from '../making'
import {
  anyCode,
  checked,
  get,
  nothing,
  orCodeless,
  orToast,
  post,
  record,
  type Value,
  withMessage,
} from './wrapper'

export interface LegacyAddress {
  /** Above 0 for a saved address. */
  ID: number
  Consignee: string
  MobilePhone: string
  Email: string
  WeiXinCode: string
  PostalCode: string
  /** Street and house. */
  Address: string
  StateName: string
  CityName: string
  /** Country and state with a blank between them. */
  AreaName: string
  /** Their values with a comma between them. */
  AreaIds: string
}

/** A country, with its states as children. */
export interface AreaNode {
  label: string
  value: Value
  children?: AreaNode[] | null
  /** 0 asks for neither state nor city, more than 0 for the city, 2 for the state too. */
  IsWriteStateCity?: number
  /** Above 0 where postal codes name their cities. */
  IsList?: number
}

type Reply<Fields> = LegacyReply & Partial<{ [Name in keyof Fields]: Fields[Name] | null }>

const told = checked(withMessage(orCodeless(orToast<LegacyReply>)))

export const getAddressList = get(
  '?t=GetAddressList',
  nothing,
  checked(anyCode<Reply<{ list: LegacyAddress[] }>>),
)
export const getTreeAddress = get(
  '?t=GetTreeAddress',
  nothing,
  checked(anyCode<Reply<{ AreaNameData: AreaNode[] }>>),
)
/** The places of a postal code. */
export const getStateCitys = get(
  '?t=GetStateCitys',
  record({}, 'PostalCode'),
  checked(anyCode<Reply<{ StateName: string; CityNames: string[] }>>),
)
export const addAddress = making(
  'addresses',
  post('?t=AddressAddSubmit', (address: LegacyAddress) => ({ ...address }), told),
)
export const editAddress = post('?t=AddressEditSubmit', (address: LegacyAddress) => ({ ...address }), told)
export const deleteAddress = making(
  'addresses',
  post('?t=AddressDel', (id: Value) => ({ id }), told),
)
