import type { CustomerServiceInfo } from '@/api/customerService'
import type { LanguageCode } from '@/request/languages'

/** The chat has a channel for each language. Members without a chosen language get simplified Chinese. */
const channels: Record<LanguageCode, string> = {
  zh_CN: import.meta.env.VITE_CHAT_CHANNEL_ZH_CN,
  zh_TW: import.meta.env.VITE_CHAT_CHANNEL_ZH_TW,
  en: import.meta.env.VITE_CHAT_CHANNEL_EN,
  ja_JP: import.meta.env.VITE_CHAT_CHANNEL_JA_JP,
}

/** A visitor is known by these values, which are saved on the phone. */
export interface Guest {
  id: string
  number: number
}

export interface Topic {
  /** An order that wasn't asked about before. */
  orderNum?: string
  /** A text that somebody else wrote for the member. */
  custinfo?: string
  /** The product that the member was looking at. */
  product?: { id?: unknown; title?: unknown; url?: unknown }
  /** The hour in Beijing, where the staff sit. */
  hour: number
}

/** The chat's service posts it into the conversation, as if the member had written it. */
interface TriggerMessage {
  contents: string
  sendType?: 'service'
}

const [OPENS, CLOSES] = [8, 18]

const asService = (contents: string): TriggerMessage => ({ contents, sendType: 'service' })

/**
 * At most one message is sent for the member, the first of these: that the staff are away, the product, the text, the
 * order.
 */
export function messageAbout({ orderNum, custinfo, product, hour }: Topic): TriggerMessage | undefined {
  if (hour < OPENS || hour >= CLOSES)
    return asService('自动消息：客服在线咨询时间为周一到周日早上8:00至下午18:00')
  if (product?.id)
    return asService(
      `自动消息：您需要咨询的商品是否为[${product.title ?? ''}|id=${product.id}|url=${product.url ?? ''}]?`,
    )
  if (custinfo) return { contents: custinfo }
  if (orderNum) return asService(`自动消息：您需要咨询的订单号是否为[${orderNum}]?`)
}

export interface ChatRequest {
  info: CustomerServiceInfo
  guest: Guest
  language: LanguageCode | ''
  productName: string
  message?: TriggerMessage
}

/**
 * The chat's address, which tells the staff who writes. It contains personal data, so use it for the web view only.
 */
export function chatAddress({ info, guest, language, productName, message }: ChatRequest): string {
  const memInfo = info.memInfo ?? {}
  const uniqueId = String(memInfo.customerId || guest.id)
  const isMember = Boolean(memInfo.id)
  const customer = {
    名称: isMember ? memInfo.name : `游客${guest.number}`,
    商品: productName,
    邮箱: memInfo.email,
    手机: memInfo.mobilePhone,
    性别: memInfo.sexBind,
    会员ID: isMember ? memInfo.id : uniqueId,
    国家: memInfo.Currency_Bind,
    订单数量: info.salesCount,
    订单金额: info.salesMoney,
    token: '',
    tokenType: '',
  }
  const parameters = {
    channelId: channels[language || 'zh_CN'],
    language: language === 'en' ? 'en' : 'cn',
    uniqueId,
    ...(message && { triggerMessage: JSON.stringify(message) }),
    customer: JSON.stringify(customer),
  }
  const pairs = Object.entries(parameters).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  return info.isPurchaseHeCong + pairs.join('&')
}
