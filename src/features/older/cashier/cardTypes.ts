import { listOf } from '@/common/reading'

export interface CardType {
  value: number | string
  name: string
}

/** The types of card in a reply. The field has no fixed name: it is the first list of records. */
export function cardTypesOf(reply: object): CardType[] {
  const list = Object.values(reply).find(Array.isArray) as Record<string, number | string>[] | undefined
  return listOf(list).map((entry, index) => ({
    value: entry.value ?? entry.Value ?? entry.ID ?? entry.id ?? index + 1,
    name: String(entry.name ?? entry.Name ?? entry.title ?? entry.Title ?? index + 1),
  }))
}
