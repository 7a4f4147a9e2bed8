import { making } from './making'
import { get, type Id, post } from './wrapper'

/** A product as it is sent to the cart, or to order confirmation when it is bought at once. */
export interface AddCartRecord {
  /** JSON text of the chosen options; empty without options. */
  attribute: string
  image: string
  /** JSON text of the list of pictures. */
  images: string
  isBuyForMe: boolean
  /** Yen. */
  price: number
  priceOld: number
  productId: Id
  siteId: number
  title: string
  url: string
  categoryId: Id
  categoryName: string
  isEsProduct?: boolean
  sellersId?: string | null
  sellersName?: string | null
  shippingMethodName?: string | null
  /** Of the own catalogue only. */
  janCode?: string
  skuId?: Id
  /** Of help-buy goods only. */
  quantity?: number
  remark?: string
  /** The line exists and is changed. */
  isBuyForMeEdit?: boolean
  /** The goods of an earlier order are put into the cart again. */
  isReAdd?: boolean
  sn?: string
}

export interface ChosenService {
  serviceFeeId: number
}

export interface CartLine {
  id: number
  productId: Id
  siteId: number
  siteLogo: string
  sellersId: string | null
  sellersName: string | null
  title: string
  image: string
  url: string
  isEsProduct: boolean
  /** JSON text of the chosen options; empty without options. */
  attribute: string
  /** Yen. */
  price: number
  /** The price when the line was put into the cart. */
  firstCartPrice?: number
  quantity: number
  /** Ticked for ordering. */
  isCheck: boolean
  /** Whether the goods can still be bought. */
  status?: boolean | number
  productServiceFeeVOS: ChosenService[]
  /** Yen for all chosen services. */
  serviceFee: number
  sn: string
  /** Of help-buy lines only. */
  remark?: string
  /** JSON text of the list of pictures, of help-buy lines only. */
  images?: string
}

/** The whole cart, which answers every call that changes it. Sums are in yen. */
export interface CartContents {
  siteProductVOS?: CartLine[]
  buyForMeProductVOS?: CartLine[]
  productSumPrice: number
  logisticFeesSum: number
  communicationFeesSum: number
  serviceFeesSum: number
  handlingFeesSum: number
  totalPrice: number
  /** The total in the member's currency. */
  totalPriceShow: string
  priceCurrencyShow: string
  /** What one yen is in the member's currency. */
  rate: number
  productCartCount: number
}

/** Which lines the answer holds. */
export interface CartQuery {
  /** Missing or empty for all sites. */
  siteId?: Id
  isBuyForMe?: true
}

export interface CartChange extends CartQuery {
  /** Empty for all lines. */
  cartProductId: number | ''
  isCheck: boolean
  isCheckAll?: true
  quantity?: number
}

export const addCartApi = making('cart', post<unknown, AddCartRecord>('/app/memberCart/addCart'))
export const cartListApi = post<CartContents, CartQuery & { keyword: string }>('/app/memberCart/cartList')
export const serviceFeeApi = get('/app/memberCart/serviceFee')
export const updateCartApi = post<CartContents, CartChange>('/app/memberCart/updateCart')
/** Takes the ids of the lines, joined by commas. */
export const deleteCartApi = post<CartContents, CartQuery & { deleteProductId: string }>(
  '/app/memberCart/deleteCart',
)
export const updateProductServiceFeeApi = post<
  CartContents,
  { cartProductId: number; serviceFeeDTOList: ChosenService[] }
>('/app/memberCart/updateProductServiceFee')
/** Checks every line at the sites again. */
export const refreshCartProductStatusApi = get<CartContents>('/app/memberCart/refreshCartProductStatus')
export const deleteInvalidCartProductApi = get<CartContents>('/app/memberCart/deleteInvalidCartProduct')
