import { get, type Id } from './wrapper'

/** What the chat needs to know about the member. */
export interface CustomerServiceInfo {
  memInfo: {
    customerId?: Id
    /** 0 or missing for a guest. */
    id?: number
    name?: string | null
    email?: string | null
    mobilePhone?: string | null
    sexBind?: string | null
    Currency_Bind?: string | null
  }
  salesCount?: number | null
  salesMoney?: number | null
  /** 0 or missing before the first order. */
  LastOrderID?: Id
  /** Address of the chat, to which its parameters are joined. */
  isPurchaseHeCong: string
}

export const getCustomerServiceApi = get<CustomerServiceInfo, { customerId: string }>(
  '/app/customerService/getCustomerService',
)
