import type { SaleOrder } from '@/api/order'
import type { Id } from '@/api/wrapper'
import { pages } from '@/container/pages'

const DETAILS = '/dedidi/pages/order/orderDetails'

export const openOrder = ({ sn, orderStatus, refundStatus }: SaleOrder) =>
  pages.push(`${DETAILS}/orderDetails`, { id: sn, status: orderStatus, refundStatus })

/** An order in a package is opened with the status of the package. */
export const openPart = (sn: string, status: Id) => pages.push(`${DETAILS}/orderDetails`, { id: sn, status })

/** Staff have written a remark that the member must read before paying. */
export const openInstructions = ({ sn, orderStatus, paySn }: SaleOrder) =>
  pages.push(`${DETAILS}/orderDetails3`, { id: sn, status: orderStatus, paySn })

export const openPhotos = (sn: string) => pages.push(`${DETAILS}/photoList`, { id: sn })

export const openConsolidation = () => pages.push('/dedidi/pages/order/consolidation/index')

export const openCustomerService = (orderNum = '') =>
  pages.push('/member/home/kefu', { is_dedidi: 1, orderNum })
