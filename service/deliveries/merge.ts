/*
 * Turns a choice of packages, address and line into a delivery that waits for payment.
 * planDelivery checks the choice and works out weight, fees and services without storing anything,
 * so it can also be used just to quote a price. merge starts from the same plan, drops the unpaid
 * deliveries that hold any of these packages, and then opens a payment and stores the delivery
 * under one new number. A choice that can't be carried out ends in a Refusal with its words in
 * three languages.
 */
import type { MemberAddress } from '../../src/api/address'
import { DeliveryStatus, OrderStatus, PayType } from '../../src/api/codes'
import type { DeliveryRequest, PackageRef } from '../../src/api/delivery'
import type { Id } from '../../src/api/wrapper'
import { Refusal } from '../frame'
import type { Account } from '../members/accounts'
import { newId, newNumber, sum } from '../numbers'
import { numbersIn } from '../orders/rules'
import { type Package, storageOf } from '../orders/packages'
import { closePayment, openPayment, paymentOf } from '../payments/rules'
import { begin } from '../progress/thing'
import { isFor, isPending } from '../services/rules'
import type { State } from '../state'
import { type Delivery, deliveryWith } from './rules'
import { areaOf, linesFor, shippingFeeOf } from './lines'
import { packingService } from './services'

/** Kilograms that are charged for: of each package the larger of its two weights. */
export const chargedWeight = (packages: Package[]) =>
  Math.round(sum(packages.map(({ size }) => Math.max(size?.weight ?? 0, size?.sizeWeight ?? 0))) * 100) / 100

/** The member's packages with these numbers, if they can leave together. */
export function packagesToMerge(state: State, { member }: Account, refs: PackageRef[]): Package[] {
  const numbers = refs.map(({ detailNo }) => detailNo)
  const packages = state.packages.filter(
    ({ sn, owner, status }) =>
      numbers.includes(sn) && owner === member.id && status === OrderStatus.warehoused,
  )
  // The set counts a number sent twice only once, so repeats are accepted. An unknown number,
  // another member's package or one with another status leaves fewer packages than numbers, and
  // the whole request is refused. Asking for no packages is refused too.
  if (!packages.length || packages.length < new Set(numbers).size)
    throw new Refusal([
      'Some of these packages have left the warehouse',
      '部分包裹已不在仓库',
      '倉庫にない荷物が含まれています',
    ])
  const isServed = ({ sn }: Package) =>
    numbersIn(state, sn).some(number =>
      state.serviceOrders.some(service => isFor(number)(service) && isPending(state, service)),
    )
  if (packages.some(isServed))
    throw new Refusal([
      'Please wait until the services for these packages are done',
      '包裹有未完成的增值服务，请稍后再合单',
      'サービスが完了していない荷物があります。完了後にお申し込みください',
    ])
  if (packages.length > 1 && packages.some(({ isSpecial }) => isSpecial))
    throw new Refusal([
      'A package with special goods must travel alone',
      '含特殊商品的包裹只能单独发货',
      '特殊商品を含む荷物は単独でのみ発送できます',
    ])
  return packages
}

/** The address with this id; the usual one when none was chosen. */
export function addressOf({ addresses }: Account, chosen: Id): MemberAddress {
  // Ids are compared as text, so 7 and '7' match. Only a choice that is zero, empty or not a
  // number falls back to the usual address; an id that matches nothing is refused.
  const address =
    addresses.find(({ id }) => String(id) === String(chosen)) ??
    (Number(chosen) ? undefined : addresses.find(({ defaultAddr }) => defaultAddr === 1))
  if (!address) throw new Refusal(['Please choose an address', '请选择收货地址', '住所を選択してください'])
  return address
}

/** The wizard makes another delivery at each "Next": the new one takes the place of the unpaid one. */
function dropUnpaid(state: State, packSn: string) {
  const unpaid = deliveryWith(state, packSn, DeliveryStatus.unpaid)
  if (!unpaid) return
  closePayment(state, paymentOf(state, unpaid.sn))
  state.deliveries = state.deliveries.filter(delivery => delivery !== unpaid)
}

/** What a delivery of some packages would be, and cost. */
export function planDelivery(state: State, account: Account, request: DeliveryRequest) {
  const packages = packagesToMerge(state, account, request.saleOrderSns)
  const address = addressOf(account, request.memberAddressId)
  const area = areaOf({ address })
  const weight = chargedWeight(packages)
  const line = linesFor(weight, area).find(({ id }) => id === Number(request.logisticsId))
  if (!line) throw new Refusal(['Please choose how to ship', '请选择邮寄方式', '発送方法を選択してください'])

  // The address is copied, so replacing a field of the member's own entry later doesn't change the
  // delivery.
  return {
    packages: packages.map(pack => pack.sn),
    address: { ...address },
    lineId: line.id,
    isSelfDeclared: Number(request.selfDeclaration) === 1,
    declaration: request.declarationInfo,
    weight,
    fees: {
      shipping: shippingFeeOf(line.id, weight, area),
      handling: line.handling,
      storage: sum(packages.map(pack => storageOf(pack).storageFee)),
      additional: sum(packages.map(({ additionalFee }) => additionalFee)),
    },
    services: request.serviceFeeInfos.flatMap(({ serviceFeeId, detailIds }) => {
      const service = packingService(Number(serviceFeeId))
      if (!service) return []
      const isForSome = service.kind === 'reinforceOne'
      if (isForSome && !detailIds.length) return []
      const packages = detailIds.map(({ detailNo }) => detailNo)
      // Reinforcing one by one costs its price for each package named, any other service its price
      // once: at 200 yen, three packages make 600 yen or 200 yen.
      return [{ serviceFeeId: service.id, yen: service.yen * (isForSome ? packages.length : 1), packages }]
    }),
  }
}

/** Orders a delivery of some packages. It is paid under its own number. */
export function merge(state: State, account: Account, request: DeliveryRequest): Delivery {
  // Planning comes first because it can refuse. Nothing has been dropped or opened by then, so an
  // earlier unpaid delivery stays as it was.
  const plan = planDelivery(state, account, request)
  // The packages may come from several unpaid deliveries. Once one is dropped, its other packages
  // find nothing more to drop.
  for (const packSn of plan.packages) dropUnpaid(state, packSn)
  const owner = account.member.id
  const sn = newNumber(state)
  openPayment(state, { sn, type: PayType.delivery, owner })
  const delivery: Delivery = {
    ...begin('delivery', sn, owner, DeliveryStatus.unpaid),
    id: newId(state),
    ...plan,
    adminRemark: '',
    isHidden: false,
  }
  state.deliveries.push(delivery)
  return delivery
}
