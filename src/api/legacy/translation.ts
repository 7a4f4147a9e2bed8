/*
 * Posts a text as JSON straight through `send`, without the legacy wrapper, so no member token is
 * added here. The answer stays `unknown`, and callers must narrow it before use.
 */
import { NoReply, send } from '@/container/network'
import { appConfig } from '@/request/config'

interface Translation {
  scene?: string
  targetLanguage?: string
  formatType?: string
  sourceText?: string
  productId?: number | string
}

/** Asks the translation service. Answers nothing when that fails. */
export async function aliyunTranslateApi({
  scene = 'title',
  targetLanguage = 'ja',
  formatType = 'text',
  sourceText = '',
  productId = '',
}: Translation): Promise<unknown> {
  try {
    const { data } = await send({
      method: 'POST',
      address: `${appConfig.translateBaseUrl}/aliyun/translate`,
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ scene, targetLanguage, formatType, sourceText, productId }),
      milliseconds: 10_000,
    })
    return data
  } catch (error) {
    // Only a missing reply becomes undefined. Any other error is thrown on, so callers still need
    // to handle a rejection.
    if (error instanceof NoReply) return undefined
    throw error
  }
}
