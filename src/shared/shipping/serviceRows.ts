import type { ChargedService } from '@/api/delivery'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import { amountRow } from '@/shared/orders/detailRows'

/** What was done to a parcel, and what it cost. */
export const serviceRows = (
  services: ChargedService[] | undefined,
  priceOf = ({ totalAmount }: ChargedService) => totalAmount,
) =>
  listOf(services).map(service =>
    amountRow(appConfig.showResult(service.serviceFeeVo ?? {}, 'name'), priceOf(service)),
  )
