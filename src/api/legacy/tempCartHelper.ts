import { pages } from '@/container/pages'
import { storage } from '@/container/storage'
import { guid } from '@/container/system'
import { appConfig } from '@/request/config'
import { $http, type LegacyReply } from '@/request/legacy'
import { commonDialogs } from '@/common/commonDialogs'
import { CheckLogin } from '@/common/legacyReply'
import { making } from '../making'
import { anyCode, checked, post } from './wrapper'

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

/** The legacy cart as the server describes it. */
export type CartModel = Record<string, unknown>

const adding = (command: string) =>
  making(
    'cart',
    post(
      command,
      ({ id, attid, num }: CartChoice) => ({ id, attid, num, tempcart: GetTempCart(), back: 1 }),
      checked(anyCode<LegacyReply<CartModel | null>>),
    ),
  )

export const addToCart = adding('?t=CartPlus')
/** The same for a product that brings a present. */
export const addWithGift = adding('?t=AddFullGift')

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
