import { making } from './making'
import { get, post } from './wrapper'

/** A post about a delivery, somewhere on the web. */
export interface ShowOrderForm {
  showOrderType: 'image_text' | 'video' | ''
  imgUrls: string[]
  /** The delivery. */
  orderNumber: string
  publishTime: string
  platformName: string
  showOrderLink: string
}

export interface ShowOrderRecord {
  orderNumber: string
  showOrderLink: string
  publishTime: string
  auditTime?: string
  /** 1 waits, 2 accepted, 3 rejected. */
  auditStatus: number
  balanceAmount?: number
  couponRewards?: { couponName: string; couponNum: number }[]
}

/** Answers where posts count: names joined by commas. */
export const getActivityDetail = get<{ platforms: string }>('/app/showOrder/config')
export const getListOver60Days = get<{ sn: string }[]>('/app/showOrder/listOver60Days')
export const getShareHistoryList = get<ShowOrderRecord[]>('/app/showOrder/history')
export const saveShowOrder = making('posts', post<unknown, ShowOrderForm>('/app/member/showOrderSave'))
