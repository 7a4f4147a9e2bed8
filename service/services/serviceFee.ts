import type { ServiceFee } from '../../src/api/serviceFee'
import type { Family } from '../frame'
import { services } from './catalogue'

export const serviceFee: Family = {
  'POST /app/service/fee/list': ({ type }: { type: number }): ServiceFee[] =>
    services.filter(service => service.type === Number(type)),
}
