import { reactive, ref } from 'vue'
import { addCartApi, type AddCartRecord, cartListApi, type CartLine } from '@/api/memberCart'
import { getDataBySnApi } from '@/api/product'
import { $constVars } from '@/common/constVars'
import { i18n } from '@/common/i18n'
import { orGoOnIfMade } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { single, whileWaiting } from '@/common/waiting'
import { onHide, onLoad, useTimers } from '@/container/hooks'
import { pages } from '@/container/pages'
import type { Query } from '@/container/route'
import { windowStorage } from '@/container/storage'
import { beginErrandOutside } from '@/container/system'
import { refreshMember } from '@/shared/member/session'
import { addressesOf, type Picture, storedPicture } from '@/shared/upload/uploads'
import { words as uploadWords } from '@/shared/upload/words'
import { faultOf, isAmong, type Item, recordOf, type Start, startAgain, startEdit, startNew } from './item'

/** The cart puts the line that should be changed into storage. */
const lineInHand = () => windowStorage.read<CartLine>('helpbuy') || undefined

async function begin(query: Query): Promise<Start> {
  if (query.sn) return startAgain(query, (await getDataBySnApi({ sn: query.sn })).data)
  const line = query.mode === 'edit' ? lineInHand() : undefined
  return line ? startEdit(line) : startNew(query)
}

async function isInCart(sent: AddCartRecord) {
  const query = { siteId: $constVars.site_id_buyforme, isBuyForMe: true, keyword: '' } as const
  const { data } = await cartListApi(query, 'quiet')
  return isAmong(listOf(data?.buyForMeProductVOS), sent)
}

/** The form for goods that the service doesn't know: new ones, a line of the cart, or those of an earlier order. */
export function useItemForm() {
  const { wait } = useTimers()
  const item = reactive<Item>({ title: '', attribute: '', price: '', quantity: 1, remark: '' })
  const pictures = ref<Picture[]>([])

  const start = useLoaded(async (query: Query) => {
    const begun = await begin(query)
    Object.assign(item, begun.item)
    pictures.value = begun.pictures.map(storedPicture)
    return begun
  })
  onLoad(start.load)
  // Members look up the name and the price in the shop.
  onHide(beginErrandOutside)

  /** A change of a line can be sent again without harm, so the form simply stays when the answer got lost. */
  const put = (record: AddCartRecord) =>
    record.isBuyForMeEdit ? addCartApi(record) : orGoOnIfMade(addCartApi(record), () => isInCart(record))

  const send = single(async (addresses: string[]) => {
    const record = recordOf(start.value!, item, addresses)
    const isAdded = await whileWaiting(() => put(record))
    if (isAdded) $toastUtils.success(i18n.addSuccess)
    void refreshMember()
    await wait(1300) // until the message has faded
    pages.switchTab('/dedidi/pages/pay/dcart', { isBuyForMe: 1 })
  })

  return {
    start,
    item,
    pictures,
    async addCart() {
      const addresses = addressesOf(pictures.value)
      const fault = faultOf(item, addresses)
      if (fault) $toastUtils.tips(fault)
      // The missing picture may be the one that shows which variant to buy.
      else if (addresses.length < pictures.value.length) $toastUtils.tips(uploadWords.uploadFailed)
      else await send(addresses)
    },
  }
}
