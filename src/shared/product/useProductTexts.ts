import { usePage } from '@/container/hooks'
import { glide } from '@/container/motion'
import { useTranslation } from '@/shared/goods/useTranslation'

/**
 * The texts of a product, original or translated. Switching back to Japanese also scrolls to the top, where the name
 * is.
 */
export function useProductTexts(product: Parameters<typeof useTranslation>[0]) {
  const page = usePage()
  const { toggle, ...translation } = useTranslation(product)

  return {
    ...translation,

    translateMethod() {
      if (translation.isTranslated.value) page.scroller?.scrollTo({ top: 0, behavior: glide })
      return toggle()
    },
  }
}
