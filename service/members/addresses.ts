/*
 * Keeps each member's address book, which lives as an array in the account. The handlers look an
 * address up with `findAddress`, which returns the stored object itself, and change it in place.
 * Saving and deleting both end with `defaultOnly`, so that a single address is the default
 * whatever the form said. Region and postcode calls are passed on to the regions module.
 */
import type { AddressForm, MemberAddress } from '../../src/api/address'
import type { Account } from './accounts'
import { spendCode, targetOf } from './codes'
import { type Family, Refusal } from '../frame'
import { postalArea, regionTree } from '../system/regions'
import type { State } from '../state'

/** Where Mei has her parcels sent. */
export const sampleAddresses = (): MemberAddress[] => [
  {
    id: 7101,
    contactName: 'Mei Tanaka',
    contactPhone: '+61412345678',
    contactEmail: 'mei@example.com',
    wechatCode: '',
    country: 'Australia',
    state: 'Victoria',
    city: 'Melbourne',
    district: '',
    detail: 'Unit 4, 120 Lygon Street, Carlton',
    postCode: '3053',
    defaultAddr: 1,
  },
  {
    id: 7102,
    contactName: 'Jonas Weber',
    contactPhone: '+6421555123',
    contactEmail: 'jonas@example.com',
    wechatCode: '',
    country: 'New Zealand',
    state: 'Wellington',
    city: 'Te Aro',
    district: '',
    detail: '18 Cuba Street, Level 2',
    postCode: '6011',
    defaultAddr: 0,
  },
]

/** The part of the form that an address keeps. The rest is there to prove the e-mail address. */
const fields = [
  'contactName',
  'contactPhone',
  'contactEmail',
  'wechatCode',
  'country',
  'state',
  'city',
  'district',
  'detail',
  'postCode',
  'defaultAddr',
  'idcardNo',
  'idcardFront',
  'idcardBack',
] as const satisfies (keyof MemberAddress)[]

/**
 * Ids are compared as text, because a path gives '7101' where the address holds 7101. Only the
 * member's own addresses are searched, so another member's id is refused like a deleted one.
 */
export function findAddress({ addresses }: Account, id: unknown): MemberAddress {
  const address = addresses.find(address => String(address.id) === String(id))
  if (!address) throw new Refusal(['This address is gone', '该地址不存在', 'この住所は削除されています'])
  return address
}

/**
 * Looks through the addresses of all accounts, so that no two members' addresses share an id. With
 * none saved the first id is 7101; with 7101 and 7102 in use it is 7103.
 */
export const nextAddressId = ({ accounts }: State) =>
  Math.max(7100, ...accounts.flatMap(({ addresses }) => addresses.map(({ id }) => Number(id)))) + 1

/** Parcels go to the default address, so a member's only one is it. */
export function defaultOnly({ addresses }: Account) {
  // With no address or several it changes nothing.
  if (addresses.length === 1) addresses[0].defaultAddr = 1
}

export function addresses(state: State): Family {
  const setDefault = ({ addresses }: Account, chosen: MemberAddress) => {
    // Every address is written, not just the chosen one, so that the old default loses its 1. The
    // comparison is by identity: `chosen` must be an object from this array.
    for (const address of addresses) address.defaultAddr = address === chosen ? 1 : 0
  }

  return {
    'GET /app/member/getCurrentMemberAddress': (_, { account }) => account.addresses,

    'GET /app/member/address/detail/:id': ({ id }: { id: string }, { account }) => findAddress(account, id),

    'POST /app/member/addOrModify/address'(form: AddressForm, { account }) {
      // An unknown id and missing fields are refused before `spendCode` runs, so such a form
      // doesn't cost the member the code.
      const known = form.id ? findAddress(account, form.id) : undefined
      if (!form.contactName || !form.detail)
        throw new Refusal(['Please fill in the address', '请填写完整地址', '住所をすべて入力してください'])
      spendCode(state, targetOf(form.contactEmail), form.messageType, form.captchaCode)
      const address = known ?? ({ id: nextAddressId(state) } as MemberAddress)
      // Copies the listed fields only, so the captcha fields stay out. A field that the form
      // leaves out becomes undefined, also when editing, so the form has to bring the whole
      // address.
      Object.assign(address, Object.fromEntries(fields.map(field => [field, form[field]])))
      // A new address has to be in the array before `setDefault` goes through it, or it wouldn't
      // get its mark.
      if (!known) account.addresses.push(address)
      if (address.defaultAddr) setDefault(account, address)
      defaultOnly(account)
    },

    'POST /app/member/address/setDefault/:id'({ id }: { id: string }, { account }) {
      setDefault(account, findAddress(account, id))
    },

    'DELETE /app/member/address'({ id }: { id: string }, { account }) {
      const gone = findAddress(account, id)
      // This makes a new array, so don't keep a reference to the old one across a delete.
      account.addresses = account.addresses.filter(address => address !== gone)
      defaultOnly(account)
    },

    'GET /app/system/cityTree': (_, { language }) => regionTree(language),

    'GET /app/system/city/:postalCode': ({ postalCode }: { postalCode: string }) => postalArea(postalCode),

    /** Nothing reads the picture here: every card answers the same person. */
    'GET /app/system/tencent/IDCardOCR': () => ({ name: '田中美', idNum: '110101199404120024' }),
  }
}
