import { usePage } from '@/container/hooks'
import { glide } from '@/container/motion'
import { useTranslation } from '@/shared/goods/useTranslation'

/** What a page shows of its product's texts. Back to the Japanese ones means back to the top, where the name stands. */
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
