/*
 * Lets the older pages work on the same address book as the newer ones, translating field names in
 * both directions. Reading goes through olderOf; adding and editing both end in write, which
 * checks the form, fills the address and puts the list in order. The remaining requests supply the
 * choices for the form: the states of the caller's country, and cities by postal code.
 */
import type { MemberAddress } from '../../src/api/address'
import type { AreaNode, LegacyAddress } from '../../src/api/legacy/addresses'
import { type Caller, Refusal } from '../frame'
import type { State } from '../state'
import { postalArea, regionTree } from '../system/regions'
import { wordsIn } from '../texts'
import { defaultOnly, findAddress, nextAddressId } from './addresses'

const MAINLAND = 9
/** Countries whose postal codes are known. */
const withCodes = [5, 6]

/**
 * AreaIds goes out empty, and write takes an empty one as no new choice, so a form sent back as it
 * came keeps its country and state.
 */
const olderOf = (address: MemberAddress): LegacyAddress => ({
  ID: Number(address.id),
  Consignee: address.contactName,
  MobilePhone: address.contactPhone,
  Email: address.contactEmail,
  WeiXinCode: address.wechatCode ?? '',
  PostalCode: address.postCode ?? '',
  Address: address.detail,
  StateName: address.state,
  CityName: address.city,
  AreaName: `${address.country} ${address.state}`.trim(),
  AreaIds: '',
})

/** The member's one address book, as the older pages read and write it. */
export function olderAddresses(state: State) {
  function write({ account, language, area }: Caller, address: MemberAddress, sent: LegacyAddress) {
    // Comes before any change, so a refused form leaves an edited address as it was.
    if (!sent.Consignee || !sent.Address)
      throw new Refusal(['Please fill in the address', '请填写完整地址', '住所をすべて入力してください'])
    // '9,31' gives country 9 and state 31. An empty text gives 0 and no state, and the country
    // then falls back to the caller's area.
    const [countryId, stateId] = sent.AreaIds.split(',').map(Number)
    const country = regionTree(language).find(({ id }) => id === (countryId || area))
    const chosen = country?.children?.find(({ id }) => id === stateId)
    // Changes the object in place, which is how an edit reaches the book. A state id that isn't
    // found falls back to the name that was typed.
    Object.assign(address, {
      contactName: sent.Consignee,
      contactPhone: sent.MobilePhone,
      contactEmail: sent.Email,
      wechatCode: sent.WeiXinCode,
      postCode: sent.PostalCode,
      detail: sent.Address,
      city: sent.CityName,
      ...(sent.AreaIds && { country: country?.name ?? '', state: chosen?.name ?? sent.StateName }),
    })
    // Compares by identity: an edited address is in the book already, while a new one is added
    // here, before defaultOnly goes over the list.
    if (!account.addresses.includes(address)) account.addresses.push(address)
    defaultOnly(account)
    return { msg: wordsIn(language, ['Saved', '已保存', '保存しました']) }
  }

  return {
    GetAddressList: (_: object, { account }: Caller) => ({ list: account.addresses.map(olderOf) }),

    GetTreeAddress(_: object, { language, area }: Caller): { AreaNameData: AreaNode[] } {
      // The caller's area must be one of the tree's countries, or reading its name fails.
      const country = regionTree(language).find(({ id }) => id === area)!
      // Area 5 gets 1 for both flags below, area 9 gets 0 for both, and an area in neither group
      // gets 2 and 0.
      const hasCodes = withCodes.includes(area)
      return {
        AreaNameData: [
          {
            label: country.name,
            value: country.id,
            children: (country.children ?? []).map(({ id, name }) => ({ label: name, value: id })),
            IsWriteStateCity: area === MAINLAND ? 0 : hasCodes ? 1 : 2,
            IsList: hasCodes ? 1 : 0,
          },
        ],
      }
    },

    GetStateCitys({ PostalCode }: { PostalCode: string }) {
      const { stateName, citys } = postalArea(PostalCode)
      return { StateName: stateName, CityNames: citys.map(({ cityName }) => cityName) }
    },

    AddressAddSubmit(sent: LegacyAddress, caller: Caller) {
      // Starts with the fields that the older form doesn't have; write fills in the others.
      return write(caller, { id: nextAddressId(state), district: '', defaultAddr: 0 } as MemberAddress, sent)
    },

    AddressEditSubmit(sent: LegacyAddress, caller: Caller) {
      return write(caller, findAddress(caller.account, sent.ID), sent)
    },

    AddressDel({ id }: { id: string }, { account, language }: Caller) {
      const gone = findAddress(account, id)
      account.addresses = account.addresses.filter(address => address !== gone)
      defaultOnly(account)
      return { msg: wordsIn(language, ['Deleted', '已删除', '削除しました']) }
    },
  }
}
