import { type CartLine, cartListApi, updateCartApi } from '@/api/memberCart'
import { listOf } from '@/common/reading'
import { pages } from '@/container/pages'
import type { LegacyReply } from '@/request/legacy'

async function cartLines(): Promise<CartLine[]> {
  const { data } = await cartListApi({ siteId: '', keyword: '' }, 'quiet')
  return [...listOf(data?.siteProductVOS), ...listOf(data?.buyForMeProductVOS)]
}

/**
 * Opens order confirmation for what `send` has bought at once. The server puts it into the cart and doesn't say into
 * which line: it is the one that came or grew. Only that line is ordered, whatever else is ticked. If it isn't found,
 * the cart opens, where the member can see what would be ordered.
 */
export async function buyAtOnce(send: () => Promise<LegacyReply>, pieces: number, isBuyForMe: 0 | 1) {
  const page = pages.top
  // Visitors have no cart. Sending leads them to the login.
  const before = await cartLines().catch(() => undefined)
  const { code } = await send()
  if (code !== 1) return

  const countBefore = (id: number) => Number(before!.find(line => line.id === id)?.quantity ?? 0)
  const after = before ? await cartLines().catch(() => []) : []
  const bought = after.find(({ id, quantity }) => Number(quantity) > countBefore(id))
  if (bought && Number(bought.quantity) !== pieces)
    await updateCartApi({ cartProductId: bought.id, isCheck: bought.isCheck, quantity: pieces, siteId: '' })
  if (pages.top !== page) return
  if (bought) pages.push('/dedidi/member/pay/ddown', { isBuyNow: 1, isBuyForMe, line: bought.id })
  else pages.switchTab('/dedidi/pages/pay/dcart', isBuyForMe ? { isBuyForMe } : {})
}
