/*
 * Keeps the state of a goods order from its first price to payment. A price load feeds the
 * coupons, and the payable amount comes from the coupon pricing if there is one, else from the
 * order. Saving services loads the price again, while remarks and the out-of-stock rule are held
 * apart from it and survive. Placing builds the request from all of these, then hands over the
 * steps for creating the order, appending its services and paying.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { PayType } from '@/api/codes'
import { updateProductServiceFeeApi } from '@/api/memberCart'
import {
  createOrderApi,
  type OrderPricing,
  type OrderProduct,
  type PlacedOrder,
  preCreateApi,
} from '@/api/order'
import { serviceFeeAppendApi } from '@/api/serviceFee'
import { i18n } from '@/common/i18n'
import { isKnown, listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { onLoad } from '@/container/hooks'
import { isUnanswered, RefusedCall, SettledFailure } from '@/request/failures'
import { openCashier, pendingPayment } from '@/shared/payment/openCashier'
import { usePlacing } from '@/shared/payment/usePlacing'
import { words as paymentWords } from '@/shared/payment/words'
import { getServiceFee } from '@/shared/services/serviceCatalogue'
import type { FilledService } from '@/shared/services/services'
import { $store } from '@/store'
import { type OrderMode, orderRequest, pricingRequest, serviceRequest } from './orderRequests'
import { useOrderCoupons } from './useOrderCoupons'
import { usePasswordFree } from './usePasswordFree'
import { words } from './words'

interface Pricing {
  /** The last price that could be accepted. */
  details?: OrderPricing
  /** The changes that the member has to confirm first. */
  objection?: OrderPricing
}

/** The order confirmation of goods: their price, the member's wishes, and placing the order. */
export function useOrder(mode: OrderMode, boughtLine?: number) {
  const { isBuyForMe } = mode

  const pricing = useLoaded(async (servedLine?: number): Promise<Pricing> => {
    const { data } = await preCreateApi(pricingRequest(mode, $store.state.buyNowProInfo, servedLine))
    // An answer with invalid or repriced products becomes an objection beside the previous
    // details, which stay undefined if no price was accepted before.
    if (data?.isInvalidProduct || data?.isPriceUpdateProduct)
      return { details: orderDetails.value, objection: data }
    if (!isKnown(data?.totalPrice)) throw new SettledFailure('The order has no price')
    return { details: { ...data, orderProducts: listOf(data.orderProducts) } }
  })
  const orderDetails = computed((): OrderPricing | undefined => pricing.value?.details)
  const coupons = useOrderCoupons(isBuyForMe)

  let lastServed = boughtLine
  // Called without a line, it reuses the last one. After services were saved for a product bought
  // at once, a plain reload thus still asks for its cart line instead of sending the product
  // again.
  async function handlePreCreate(servedLine = lastServed) {
    lastServed = servedLine
    await pricing.load(servedLine)
    // With an objection open the coupons are left alone, since details is then still the old
    // price.
    if (pricing.value?.details && !pricing.value.objection)
      await coupons.handleGetCanUseCouponList(pricing.value.details)
  }
  onLoad(() => handlePreCreate())

  const payPrice = computed(() => {
    // If the order costs 1000 and the coupon pricing says 800, the result is 800. A coupon pricing
    // of 0 would be kept too, because ?? passes over only null and undefined.
    const { totalPrice = 0, totalPriceShow = '' } = coupons.choice.useMemberCoupon ?? orderDetails.value ?? {}
    return { price: totalPrice, priceShow: totalPriceShow }
  })

  const services = shallowRef<Awaited<ReturnType<typeof getServiceFee>>>([])
  if (!isBuyForMe) onLoad(async () => void (services.value = await getServiceFee()))
  const serving = shallowRef<OrderProduct>()
  const isServing = ref(false)

  const handleSubmitServer = waiting(async (chosen: FilledService[]) => {
    const { id, cartProductId } = serving.value!
    const serviceFeeDTOList = chosen.map(service => ({ serviceFeeId: service.id }))
    try {
      await updateProductServiceFeeApi({ cartProductId: id || cartProductId, serviceFeeDTOList })
      isServing.value = false
    } catch (error) {
      // Any other error is thrown on here, with isServing still true and the price not loaded
      // again.
      if (!isUnanswered(error)) throw error
      // They may be saved all the same. The new price shows it.
      $toastUtils.tips(paymentWords.failed)
    }
    await handlePreCreate(cartProductId)
  })

  /** What members have typed or chosen is kept when the price is loaded again. */
  const remarks = reactive<Record<number, string>>({})
  // A remark emptied by the member is '' and stays empty; the product's own remake counts only
  // while nothing is stored for that line.
  const remarkOf = ({ cartProductId, remake }: OrderProduct) => remarks[cartProductId] ?? remake ?? ''
  const ownRule = ref<0 | 1>()
  const continueWhenOutOfStock = computed({
    get: (): 0 | 1 | '' => {
      const rule = ownRule.value ?? orderDetails.value?.continueWhenOutOfStock
      // Number makes a text '0' count as 0, where its plain truthiness would give 1. An unknown
      // rule reads as ''.
      return isKnown(rule) ? (Number(rule) ? 1 : 0) : ''
    },
    // Setting '' drops the member's own choice, so the rule of the loaded order applies again.
    set: rule => (ownRule.value = rule === '' ? undefined : rule),
  })

  const passwordFree = usePasswordFree(() => payPrice.value.price)
  const placing = usePlacing(PayType.order)
  const products = () => orderDetails.value?.orderProducts ?? []

  async function addServiceOrder({ saleOrderDetailVOS }: PlacedOrder) {
    // This throws before anything is sent if a chosen service has no matching line in the placed
    // order.
    const detailReqList = isBuyForMe ? [] : serviceRequest(products(), saleOrderDetailVOS)
    if (detailReqList.length) await serviceFeeAppendApi({ detailReqList })
  }

  async function goOn(order: PlacedOrder, shownPrice: number, isPasswordFree: boolean) {
    // Staff look at help-buy orders before they can be paid.
    if (isBuyForMe) return placing.lookAtPlace()
    // A falsy result falls through to the cashier below.
    if (isPasswordFree && passwordFree.isPay && (await placing.payWithoutPassword(order, shownPrice))) return
    if (order.orderSumPrice === 0 && passwordFree.isBalanceClosed) {
      $toastUtils.tips(words.needsBalance)
      return placing.lookAtPlace()
    }
    if (!openCashier(pendingPayment(order, undefined, shownPrice), { replaces: true })) placing.lookAtPlace()
  }

  return reactive({
    pricing,
    orderDetails,
    handlePreCreate,
    coupons,
    payPrice,
    services,
    serving,
    isServing,
    handleOpenServerPop(product: OrderProduct) {
      serving.value = product
      isServing.value = true
    },
    handleSubmitServer,
    remarks,
    remarkOf,
    continueWhenOutOfStock,
    passwordFree,

    async handleCreateOrder(isPasswordFree: boolean) {
      // Price and request are fixed before placing starts, so what is typed or loaded meanwhile
      // doesn't alter this order.
      const { price } = payPrice.value
      const request = orderRequest(products(), {
        isBuyForMe,
        useMemberCouponIds: coupons.choice.useMemberCouponIds,
        continueWhenOutOfStock: continueWhenOutOfStock.value,
        remarkOf,
      })
      try {
        await placing.place({
          create: () => createOrderApi(request),
          complete: addServiceOrder,
          told: i18n.v2.other6,
          goOn: order => goOn(order, price, isPasswordFree),
        })
      } catch (error) {
        // A coupon may have been used elsewhere. Those that can still be used stay chosen.
        if (error instanceof RefusedCall && !placing.isPlacing.value)
          void coupons.handleGetCanUseCouponList(orderDetails.value!)
        // The coupon reload above isn't awaited, so the caller gets the refusal without delay.
        throw error
      }
    },
  })
}
