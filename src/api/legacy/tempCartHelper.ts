import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { guid } from '@/container/system'
import { appConfig } from '@/request/config'
import { $http } from '@/request/legacy'
import { commonDialogs } from '@/common/commonDialogs'
import { CheckLogin } from '@/common/legacyReply'

/** What the legacy cart commands put into the cart. */
export interface CartChoice {
  id: number | string
  /** The chosen attribute; 0 for a product without any. */
  attid: number | string
  num: number
}

/** Makes a new anonymous cart. */
export function SaveTempCart(): string {
  const id = guid()
  storage.write('tempcart', id)
  return id
}

/** The phone's anonymous cart: made once, and the same for everybody who signs in here. */
export const GetTempCart = () => storage.read<string>('tempcart') || SaveTempCart()

/** Leaves the bought line alone ticked in the cart, which order confirmation then prices. */
const buyNow =
  (command: string) =>
  async ({ id, attid, num }: CartChoice) => {
    const fields = { membertoken: appConfig.membertoken, id, attid, num, back: 1 }
    const response = await $http.post(command, fields)
    if (CheckLogin(response)) return
    if (response.data.msg) commonDialogs.tips(response.data.msg)
    if (response.data.code === 1) pages.push('/dedidi/member/pay/ddown', { isBuyNow: 0, isBuyForMe: 0 })
  }

export const FastAdd = buyNow('?t=FastAdd')
export const GiftAddFull = buyNow('?t=FastAddFullGift')
