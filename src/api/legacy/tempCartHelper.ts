import { storage } from '@/container/storage'
import { guid } from '@/container/system'
import type { LegacyReply } from '@/request/legacy'
import { making } from '../making'
import type { Id } from '../wrapper'
import { anyCode, checked, post } from './wrapper'

/** What the legacy cart commands put into the cart. */
export interface CartChoice {
  id: Id
  /** The chosen attribute; 0 for a product without any. */
  attid: Id
  num: number
}

/** Makes a new anonymous cart. */
function SaveTempCart(): string {
  const id = guid()
  storage.write('tempcart', id)
  return id
}

/** The anonymous cart. It is made once, belongs to the member after a login, and is deleted at the logout. */
export const GetTempCart = () => storage.read<string>('tempcart') || SaveTempCart()

/** The legacy cart as the server describes it. */
export type CartModel = Record<string, unknown>

const fields = ({ id, attid, num }: CartChoice) => ({ id, attid, num, back: 1 })

const adding = (command: string) =>
  making(
    'cart',
    post(
      command,
      (choice: CartChoice) => ({ ...fields(choice), tempcart: GetTempCart() }),
      checked(anyCode<LegacyReply<CartModel | null>>),
    ),
  )

export const addToCart = adding('?t=CartPlus')
/** The same for a product that brings a present. */
export const addWithGift = adding('?t=AddFullGift')

/** Puts it into the cart, to be ordered next. */
const buyNow = (command: string) => making('cart', post(command, fields, checked(anyCode<LegacyReply>)))

export const FastAdd = buyNow('?t=FastAdd')
export const GiftAddFull = buyNow('?t=FastAddFullGift')
