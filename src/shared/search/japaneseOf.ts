import { translateApi } from '@/api/system'

/** A member's words as marketplaces know them; nothing where there is no translation. */
export async function japaneseOf(sourceText: string): Promise<string | undefined> {
  const manner = { scene: 'general', targetLanguage: 'ja', formatType: 'text', productId: '' } as const
  const { data } = await translateApi({ ...manner, sourceText })
  return (data?.code === 200 && data.message) || undefined
}
