import { computed, ref, shallowRef } from 'vue'
import { translateApi } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { appConfig } from '@/request/config'
import { waiting } from '@/common/waiting'
import { failureWords, UntoldFailure } from '@/request/failures'

/** A title and a description in HTML. */
export interface GoodsTexts {
  title: string
  details: string
}

type Target = 'zh' | 'en'

/** Separates title and description, which are translated in one request. */
const MARKER = '083619959083619959'

/** The language into which the member may have texts translated; Japanese readers need none. */
export function translationTarget(): Target | undefined {
  const { CU_LANG } = appConfig
  if (CU_LANG === 'en') return 'en'
  return CU_LANG === 'zh_CN' || CU_LANG === 'zh_TW' ? 'zh' : undefined
}

async function translate(sourceText: string, targetLanguage: Target, productId?: Id) {
  const request = { scene: 'general', targetLanguage, formatType: 'html', sourceText, productId } as const
  const { data } = await translateApi(request)
  return (data?.code === 200 && data.message) || undefined
}

/**
 * Switches between the original text and its translation, which is fetched once. If there is none, the original
 * stays.
 */
function useSwitch<Texts>(
  source: () => Texts,
  fetch: (texts: Texts, target: Target) => Promise<Texts | undefined>,
  known: (target: Target) => Texts | undefined = () => undefined,
) {
  const target = translationTarget()
  const isTranslated = ref(false)
  const fetched = shallowRef<Texts>()
  const translation = computed(() => target && (fetched.value ?? known(target)))

  const fetchTexts = waiting(async () => {
    fetched.value = await fetch(source(), target!)
    if (!fetched.value) throw new UntoldFailure(failureWords().refused)
    isTranslated.value = true
  })

  return {
    canTranslate: target !== undefined,
    isTranslated,
    texts: computed<Texts>(() => (isTranslated.value && translation.value) || source()),

    toggle() {
      if (!isTranslated.value && !translation.value) return fetchTexts()
      isTranslated.value = !isTranslated.value
    },
  }
}

interface TranslatableTexts extends GoodsTexts {
  id: Id
  /** Translations that came with the product. */
  known?: Partial<Record<Target, GoodsTexts>>
}

const NO_TEXTS = { id: '', title: '', details: '' }

/** For a product's texts, which are missing until the product has been loaded. */
export const useTranslation = (product: () => TranslatableTexts | undefined) =>
  useSwitch<GoodsTexts>(
    () => product() ?? NO_TEXTS,
    async ({ title, details }, target) => {
      const answer = await translate(title + MARKER + details, target, product()?.id)
      if (!answer) return
      const [newTitle = '', newDetails = ''] = answer.split(MARKER)
      return { title: newTitle, details: newDetails }
    },
    target => product()?.known?.[target],
  )

/** For a single text in HTML. */
export const useTextTranslation = (html: () => string) => useSwitch(html, translate)
