import { computed, ref, shallowReactive } from 'vue'
import { translateApi } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { appConfig } from '@/request/config'
import { waiting } from '@/common/waiting'

/** A title and a description in HTML. */
export interface GoodsTexts {
  title: string
  details: string
}

type Target = 'zh' | 'en'

/** Joins title and description in one request, and parts them again in its answer. */
const MARKER = '083619959083619959'

/** The language into which the member may have texts translated; Japanese readers need none. */
export function translationTarget(): Target | undefined {
  const { CU_LANG } = appConfig
  if (CU_LANG === 'en') return 'en'
  return CU_LANG === 'zh_CN' || CU_LANG === 'zh_TW' ? 'zh' : undefined
}

async function translate(texts: GoodsTexts, targetLanguage: Target, productId: Id): Promise<GoodsTexts> {
  const { data } = await translateApi({
    scene: 'general',
    targetLanguage,
    formatType: 'html',
    sourceText: texts.title + MARKER + texts.details,
    productId,
  })
  if (data.code !== 200) return texts
  const [title = '', details = ''] = data.message.split(MARKER)
  return { title, details }
}

interface TranslatableTexts extends GoodsTexts {
  id: Id
  /** Translations that came with the product. */
  known?: Partial<Record<Target, GoodsTexts>>
}

const NO_TEXTS = { id: '', title: '', details: '' }

/** Switches a product's texts between Japanese and the member's language; there are none until the product is there. */
export function useTranslation(product: () => TranslatableTexts | undefined) {
  const source = () => product() ?? NO_TEXTS
  const target = translationTarget()
  const isTranslated = ref(false)
  const fetched = shallowReactive<Partial<Record<Target, GoodsTexts>>>({})
  const translation = computed(() => target && (fetched[target] ?? product()?.known?.[target]))

  /** After a failure the original texts stay. */
  const fetchTexts = waiting(async () => {
    const texts = source()
    fetched[target!] = await translate(texts, target!, texts.id)
    isTranslated.value = true
  })

  return {
    canTranslate: target !== undefined,
    isTranslated,
    texts: computed<GoodsTexts>(() => (isTranslated.value && translation.value) || source()),

    toggle() {
      if (!isTranslated.value && !translation.value) return fetchTexts()
      isTranslated.value = !isTranslated.value
    },
  }
}
