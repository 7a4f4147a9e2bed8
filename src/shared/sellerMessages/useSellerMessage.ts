import { reactive, ref, shallowRef } from 'vue'
import { PayType } from '@/api/codes'
import {
  getLeaveMessageOrderListApi,
  getMessageTemplateListApi,
  type LeaveMessageRequest,
  type MessageTemplate,
  submitMessageTemplateApi,
} from '@/api/leaveMessage'
import { batchOf } from '@/api/paged'
import type { ProductDetail } from '@/api/product'
import { getParamKeyApi } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { waiting, whileWaiting } from '@/common/waiting'
import { usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import { isUnanswered } from '@/request/failures'
import { UnreadableReply } from '@/request/httpClient'
import { openCashier } from '@/shared/payment/openCashier'
import { placeOf } from '@/shared/payment/places'
import { $store } from '@/store'
import { words } from './words'

/** The product fields of a message to a seller. */
export type AskedProduct = Pick<ProductDetail, 'id' | 'storeId' | 'url' | 'image' | 'title' | 'minprice'>

const factsOf = ({ id, storeId, url, image, title, minprice }: AskedProduct): LeaveMessageRequest => ({
  productId: String(id),
  productImage: image ?? '',
  productName: title ?? '',
  productUrl: url ?? '',
  siteId: String(storeId),
  productAmount: minprice ?? 0,
})

/**
 * The last text that hasn't been sent. The member may have to sign in first, and the page is built again after that.
 * Or they have come back from the cashier: an ordered text is sent as soon as it is paid.
 */
let unsent: { productId: Id; writer?: number; text: string; isOrdered?: true } | undefined

async function wasSent(text: string): Promise<boolean> {
  const { data } = await getLeaveMessageOrderListApi({ pageNum: 1, pageSize: 10 }, 'quiet')
  return listOf(batchOf(data, 1, 10).items).some(({ memberMessageBody }) => memberMessageBody === text.trim())
}

function unsentText(productId: Id): string {
  if (!unsent || unsent.productId !== productId) return ''
  const { writer, text } = unsent
  return writer === undefined || writer === $store.state.memberInfo.id ? text : ''
}

/** A message to the seller of a product: a free one from a list, or the member's own text, which has a price. */
export function useSellerMessage(product: () => AskedProduct) {
  const page = usePage()
  const shown = ref<'kinds' | 'templates' | 'text'>()
  const templates = shallowRef<MessageTemplate[]>([])
  const selectedTemplateId = ref<number>()
  const content = ref('')
  const price = ref<number | string>(0)

  /**
   * Each template can be sent once. So when an answer gets lost, we look whether it was sent, and don't send it
   * again.
   */
  async function send(templeId: number) {
    try {
      await submitMessageTemplateApi({ ...factsOf(product()), templeId })
    } catch (error) {
      if (!isUnanswered(error)) throw error
      shown.value = undefined
      $toastUtils.tips(words.unknown)
      return void (pages.top === page && pages.push(placeOf[PayType.sellerMessage]))
    }
    shown.value = undefined
    $toastUtils.success(words.submitted)
  }

  return reactive({
    shown,
    templates,
    selectedTemplateId,
    content,
    price,

    async openTemplates() {
      shown.value = 'templates'
      selectedTemplateId.value = undefined
      templates.value = []
      const { data } = await whileWaiting(() => getMessageTemplateListApi({ productId: product().id }))
      templates.value = listOf(data)
    },

    async openText() {
      shown.value = 'text'
      content.value = ''
      if (unsent?.isOrdered && (await wasSent(unsent.text).catch(() => false))) unsent = undefined
      content.value ||= unsentText(product().id)
      const { data } = await getParamKeyApi({ key: 'leave.message.order.amount' }, 'quiet')
      price.value = data || 0
    },

    submitTemplate: waiting(() =>
      selectedTemplateId.value === undefined
        ? $toastUtils.tips(words.chooseTemplate)
        : send(selectedTemplateId.value),
    ),

    /** It is ordered first and paid then. Without the payment it isn't sent. */
    submitText: waiting(async () => {
      const memberMessageBody = content.value.trim()
      if (!memberMessageBody) return $toastUtils.tips(words.enterMessage)
      const written = { productId: product().id, writer: $store.state.memberInfo.id, text: content.value }
      unsent = written
      const { data } = await submitMessageTemplateApi({ ...factsOf(product()), memberMessageBody })
      // An unpaid message is in no list, so the member simply tries again.
      if (!data?.leaveMessageOrderSn) throw new UnreadableReply()
      unsent = { ...written, isOrdered: true }
      if (pages.top !== page) return
      const payment = {
        sn: data.leaveMessageOrderSn,
        price: data.orderSumPrice,
        priceShow: data.orderSumPriceShow,
        payType: PayType.sellerMessage,
      }
      if (openCashier(payment, { canCombine: false })) shown.value = undefined
    }),
  })
}
