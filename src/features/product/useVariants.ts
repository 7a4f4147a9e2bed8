import { computed, ref, type ShallowRef, shallowRef } from 'vue'
import { searchDetailApi } from '@/api/product'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { newest, whileWaiting } from '@/common/waiting'
import { type Product, readVariants, type Variant } from './product'
import {
  attributeOf,
  type Choices,
  choose,
  type ChosenAxis,
  chosenAxes,
  findVariant,
  hasLivePrices,
  isComplete,
} from './variants'

/** The current offer of the marketplace for a combination. */
async function renew(product: Product, axes: ChosenAxis[]): Promise<Pick<Product, 'param' | 'isdel'>> {
  const { data } = await whileWaiting(() =>
    searchDetailApi({
      attribute: attributeOf(axes),
      id: product.id,
      siteId: product.storeId,
      isEsProduct: product.isEsProduct,
      url: product.url,
      isRefresh: true,
    }),
  )
  return { param: readVariants(data.param, product.image), isdel: data.isdel }
}

/** The member's choice on each axis, and the variant that has it. */
export function useVariants(goodsDetail: ShallowRef<Product | undefined>) {
  const choices = ref<Choices>([])
  const axes = computed(() => (goodsDetail.value ? chosenAxes(goodsDetail.value, choices.value) : []))
  const variant = shallowRef<Variant>()

  /** An answer for an earlier choice is ignored. */
  const getAttInfo = newest(
    async (product: Product) => {
      if (!isComplete(axes.value)) return
      const wanted = axes.value
      const stock = hasLivePrices(product) ? await renew(product, wanted) : product
      return { param: stock.param, isdel: stock.isdel, found: findVariant(stock.param, wanted) }
    },
    answer => {
      if (!answer) return
      const { found, ...stock } = answer
      goodsDetail.value = { ...goodsDetail.value!, ...stock }
      variant.value = found
      if (!found) $toastUtils.tips(i18n.specNoStock)
    },
  )

  return {
    axes,
    variant,

    /** Until the variant of the new choice is found, none is chosen. After a failure the same tap asks again. */
    async chooseAtt(index: number, value: string) {
      const product = goodsDetail.value
      if (!product || choices.value[index] === value) return
      choices.value = choose(product, choices.value, index, value)
      variant.value = undefined
      try {
        await getAttInfo(product)
      } catch (error) {
        choices.value[index] = undefined
        throw error
      }
    },
  }
}
