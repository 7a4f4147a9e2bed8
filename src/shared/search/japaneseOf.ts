import { translateApi } from '@/api/system'

/** The member's words in Japanese; nothing when there is no translation. */
export async function japaneseOf(sourceText: string): Promise<string | undefined> {
  const manner = { scene: 'general', targetLanguage: 'ja', formatType: 'text', productId: '' } as const
  const { data } = await translateApi({ ...manner, sourceText })
  return (data?.code === 200 && data.message) || undefined
}
