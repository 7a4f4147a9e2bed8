import type { MallProduct, MallStore } from '@/api/legacy/mall'
import { listOf } from '@/common/reading'

const MAINLAND = 9
const FEW = 6
const WORDS = 3

/** The tab for goods that are sent within two days comes first, then the stores by their short names. */
export const storeTabs = (stores: MallStore[], area: number): MallStore[] => [
  { ID: 1058, Name: '48h' },
  ...stores
    .slice(0, area === MAINLAND ? FEW : undefined)
    .map(({ ID, Name }) => ({ ID, Name: String(Name ?? '').replaceAll('馆', '') })),
]

/** The first keywords of a product. They come as a list, or as the JSON text of one. */
export function keywordsOf({ Keywords }: Pick<MallProduct, 'Keywords'>): string[] {
  try {
    const words: unknown = typeof Keywords === 'string' ? JSON.parse(Keywords) : Keywords
    return listOf(words as string[])
      .map(String)
      .slice(0, WORDS)
  } catch {
    return []
  }
}
