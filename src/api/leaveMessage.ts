import type { Localised } from '@/request/languages'
import type { ContentPage } from './paged'
import type { NewPayment } from './pay'
import { making } from './making'
import { get, type Id, post } from './wrapper'

/** A free message; each can be sent once for a product. */
export interface MessageTemplate extends Localised<'message'> {
  id: number
  messageCn?: string
  enable: boolean
}

/** A message to the seller of a product: a template, or the member's own text, which has a price. */
export interface LeaveMessageRequest {
  productId: string
  productImage: string
  productName: string
  productUrl: string
  siteId: string
  productAmount: Id
  templeId?: number
  memberMessageBody?: string
}

export interface LeaveMessagePayment extends Omit<NewPayment, 'payOrderSn'> {
  leaveMessageOrderSn: string
}

export interface LeaveMessageOrder {
  id: number
  leaveMessageSn: string
  /** 1 in review, 2 rejected, 3 waits to be sent, 5 couldn't be sent. */
  status: number
  receiveMessage: boolean
  productId?: Id
  siteId?: number
  storeId?: number
  productUrl?: string
  url?: string
  isEsProduct?: boolean
  productImage?: string
  productName: string
  /** Yen. */
  productAmount?: number
  siteImage?: string
  memberMessageBody: string
  leaveMessageBody: string
  reviewTime?: string
  createTime: string
}

export const getMessageTemplateListApi = get<MessageTemplate[], { productId: Id }>(
  '/app/leaveMessage/getAvailableTemplate',
)
/** Answers what is to be paid for a text of the member's own. */
export const submitMessageTemplateApi = making(
  'sellerMessages',
  post<LeaveMessagePayment, LeaveMessageRequest>('/app/leaveMessage/preCreate'),
)
export const getLeaveMessageOrderListApi = post<
  ContentPage<LeaveMessageOrder>,
  { pageNum: number; pageSize: number }
>('/app/leaveMessage/getLeaveMessageOrderList')
/** Turns the answers to one message on or off. */
export const updateReceiveMessageApi = get<unknown, { leaveMessageId: number }>(
  '/app/leaveMessage/updateReceiveMessage',
)
