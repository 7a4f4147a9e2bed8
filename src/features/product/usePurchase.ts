/*
 * Turns the product, its axes and the matching variant into one record for the cart or for order
 * confirmation. Both actions go through chosen(), which reads the refs at the moment of the tap,
 * so a variant that was just cleared can't be bought.
 */
import type { Ref } from 'vue'
import type { AddCartRecord } from '@/api/memberCart'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { addToCart, buyNow, priced } from '@/shared/product/purchase'
import { cartRecordOf } from './cartRecord'
import type { Product, Variant } from './product'
import { words } from '@/shared/product/words'
import type { ChosenAxis } from './variants'

/** Adds the member's choice to the cart, or opens order confirmation. */
export function usePurchase(
  goodsDetail: Readonly<Ref<Product | undefined>>,
  axes: Readonly<Ref<ChosenAxis[]>>,
  variant: Readonly<Ref<Variant | undefined>>,
) {
  /** What is bought; nothing while a choice is missing. */
  function chosen(): AddCartRecord | undefined {
    const product = goodsDetail.value
    // Ends without a tip: only a missing choice is told to the member.
    if (!product || product.isdel === 1) return
    // Goods without axes pass with an undefined variant.
    if (!product.axis.length || variant.value) return priced(cartRecordOf(product, axes.value, variant.value))
    $toastUtils.tips(words.chooseSpec)
  }

  const add = waiting(addToCart)

  return {
    async addCart() {
      const record = chosen()
      if (record) await add(record)
    },

    handleBuy() {
      const record = chosen()
      if (record) buyNow(record)
    },
  }
}
