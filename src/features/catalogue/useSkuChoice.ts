/*
 * Keeps the member's choice as a place on each axis and turns it into a cart record. `axes` and
 * `sku` are derived from the product, the view and `choices`, so a choice is changed by replacing
 * `choices` alone. Both buttons go through `afterChoice`, which opens the sheet if needed and
 * passes on a record only when `chosen` gives one.
 */
import { computed, type Ref, ref, shallowRef, watch } from 'vue'
import type { AddCartRecord } from '@/api/memberCart'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { addToCart, buyNow, priced } from '@/shared/product/purchase'
import { words as shared } from '@/shared/product/words'
import type { CatalogueProduct, View } from './catalogueProduct'
import { cartRecordOf, type Choices, findSku, onlySku, sheetAxes, withChoice } from './skus'
import { words } from './words'

/** The member's choice of a variant, and the buttons for the cart and for buying at once. */
export function useSkuChoice(
  product: Readonly<Ref<CatalogueProduct | undefined>>,
  view: Readonly<Ref<View>>,
) {
  const isChoosing = ref(false)
  const choices = shallowRef<Choices>([])
  // Closing the sheet drops the choice, so the record has to be built before that.
  watch(isChoosing, isOpen => (isOpen ? undefined : (choices.value = [])))

  const axes = computed(() => (product.value ? sheetAxes(product.value, choices.value, view.value) : []))
  const sku = computed(() => {
    const found = product.value && findSku(product.value, choices.value)
    // A variant without a price counts as not found.
    return found?.price === undefined ? undefined : found
  })

  /** What is bought; nothing while a choice is missing. */
  function chosen(): AddCartRecord | undefined {
    const shown = product.value!
    // Without axes this is true at once, and `onlySku` decides what is bought.
    const isComplete = axes.value.every(({ values }) => values.some(({ isChosen }) => isChosen))
    if (!isComplete) return void $toastUtils.tips(shared.chooseSpec)
    const wanted = shown.attributeList.length ? sku.value : onlySku(shown)
    if (!wanted) return void $toastUtils.tips(i18n.specNoStock)
    // Written as a negation so that a missing stock is refused as well; `undefined <= 0` would be
    // false.
    if (shown.attributeList.length && !(wanted.stock > 0)) return void $toastUtils.tips(words.soldOut)
    return priced(cartRecordOf(shown, wanted, axes.value, view.value))
  }

  /** If there is something to choose, the first tap opens the sheet. */
  const afterChoice = (buy: (record: AddCartRecord) => unknown) => () => {
    if (product.value!.attributeList.length && !isChoosing.value) return (isChoosing.value = true)
    const record = chosen()
    return record && buy(record)
  }

  return {
    isChoosing,
    axes,
    sku,

    choose(axis: number, value: number) {
      if (!axes.value[axis]?.values[value]?.isGreyed) choices.value = withChoice(choices.value, axis, value)
    },

    addCart: afterChoice(
      waiting(async (record: AddCartRecord) => {
        await addToCart(record)
        // Reached only if adding succeeded; after an error the sheet stays open with its choice.
        isChoosing.value = false
      }),
    ),
    handleBuy: afterChoice(record => {
      isChoosing.value = false
      buyNow(record)
    }),
  }
}
