/*
 * Answers the app's requests about extra services: the catalogue, a new request, the lists and the
 * detail of one service. The handlers share the state handed to `serviceFee`, and all but the
 * catalogue look only at what belongs to the calling member. A new request goes through
 * `requestServices` and comes back as a payment number with its sum. Until that payment counts as
 * paid, the service shows up in no list.
 */
import { OrderStatus, ServiceFeeType, ServiceList } from '../../src/api/codes'
import type {
  ServiceFee,
  ServiceOrderDetail,
  ServiceOrderQuery,
  ServiceOrderRow,
  ServicePayment,
  ServiceRequestEntry,
} from '../../src/api/serviceFee'
import { type Family, Refusal } from '../frame'
import { moneyOf } from '../money'
import { contentPage } from '../pages'
import type { Package } from '../orders/packages'
import { isPaid } from '../payments/rules'
import { begunAt } from '../progress/thing'
import type { State } from '../state'
import { serviceInScript } from '../texts'
import { services } from './catalogue'
import { packageRecord, serviceDetail, serviceRecord } from './records'
import { requestServices } from './requests'
import { isAboutToGo, isPending, priceOfServices, type ServiceOrder } from './rules'

/**
 * Words that the app sends in `ticketType`. A word that isn't here is dropped rather than refused.
 */
const kindWords: Record<string, ServiceFeeType> = {
  photo: ServiceFeeType.photos,
  split: ServiceFeeType.split,
  discard: ServiceFeeType.discard,
}

export function serviceFee(state: State): Family {
  // Both conditions matter: a package that is about to go still has the status `warehoused`, but
  // can't be given new work.
  const canBeServed = ({ sn, status }: Package) =>
    status === OrderStatus.warehoused && !isAboutToGo(state, sn)

  // A service under way is paid and still open. Every other list value takes each paid service
  // that isn't cancelled, whatever its status.
  const isListed = (service: ServiceOrder, list: ServiceList) =>
    list === ServiceList.underWay
      ? isPending(state, service)
      : !service.isCancelled && isPaid(state, service.payment)

  return {
    'POST /app/service/fee/list': ({ type }: { type: number }, { language }): ServiceFee[] =>
      services
        .filter(service => service.type === Number(type))
        .map(service => serviceInScript(service, language)),

    'POST /app/service/fee/append/add'(
      { detailReqList }: { detailReqList: ServiceRequestEntry[] },
      { account, area },
    ): ServicePayment {
      const service = requestServices(state, account.member.id, detailReqList)
      // Without a service there is nothing to pay: the answer then has an empty number and a total
      // of 0.
      const totalPrice = service ? priceOfServices(service) : 0
      const { currency, amount } = moneyOf(area)
      return {
        sn: service?.sn ?? '',
        totalPrice,
        priceCurrencyShow: `${currency} `,
        totalPriceShow: amount(totalPrice),
      }
    },

    'POST /app/service/fee/orderList'(query: ServiceOrderQuery, { account, language }) {
      const { orderType, ticketType = '', keyword = '' } = query
      const isOwn = ({ owner }: { owner: number }) => owner === account.member.id
      // "photo,split" gives two types. An empty text gives none, and below no types means no
      // filter, not an empty list.
      const kinds = ticketType.split(',').flatMap(word => kindWords[word] ?? [])
      const rows: ServiceOrderRow[] =
        Number(orderType) === ServiceList.available
          ? state.packages
              .filter(pack => isOwn(pack) && canBeServed(pack))
              .map(pack => ({ canApplyPackageIns: packageRecord(state, pack, language) }))
          : state.serviceOrders
              .filter(service => isOwn(service) && isListed(service, Number(orderType) as ServiceList))
              .filter(({ type }) => !kinds.length || kinds.includes(type))
              .sort((one, other) => begunAt(other) - begunAt(one))
              .map(service => ({ appliedPackageIns: serviceRecord(state, service, language) }))
      // Members search by a number or a name. Both are in the record.
      const found = rows.filter(row => JSON.stringify(row).includes(keyword.trim()))
      // Pages are cut after the search, so `totalPages` counts matches only. An empty keyword is
      // part of any text and keeps every row.
      const { content, totalPages } = contentPage(found, query)
      return { content, totalPages }
    },

    'GET /app/service/fee/serviceTicketDetail'(
      { serviceOrderId }: { serviceOrderId: string },
      { account, language },
    ): ServiceOrderDetail {
      // The owner is part of the search, so the id of another member's service gets the same
      // refusal as an unknown one.
      const service = state.serviceOrders.find(
        ({ id, owner }) => id === Number(serviceOrderId) && owner === account.member.id,
      )
      if (!service)
        throw new Refusal(['We can’t find this service', '未找到该服务单', 'このサービスが見つかりません'])
      return serviceDetail(state, service, language)
    },
  }
}
