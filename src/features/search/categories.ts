import type { ProductCategory } from '@/api/product'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'

export interface Category {
  id: number
  name: string
  /** The subcategories. The first one means all of them. */
  parts: { id: number; name: string }[]
}

/** The server's tree as a list. Its first entry means all categories. */
export function categoriesOf(tree: ProductCategory[] | null | undefined): Category[] {
  const all = (id: number) => ({ id, name: i18n.v2.allCate })
  const named = (category: ProductCategory) => ({
    id: category.id,
    name: appConfig.showResult(category, 'name'),
  })
  return [
    { ...all(0), parts: [all(0)] },
    ...listOf(tree).map(top => ({
      ...named(top),
      parts: top.children?.length ? [all(top.id), ...listOf(top.children).map(named)] : [],
    })),
  ]
}

/** The category with this id, and its place in the list. Without one, the entry for all categories. */
export function findCategory(categories: Category[], id: Id) {
  const wanted = Number(id)
  const column = categories.findIndex(top => top.id === wanted || top.parts.some(part => part.id === wanted))
  const top = categories[Math.max(column, 0)]
  const found = top?.id === wanted ? top : top?.parts.find(part => part.id === wanted)
  return {
    column: Math.max(column, 0),
    id: (found ?? top)?.id ?? 0,
    name: (found ?? top)?.name ?? i18n.v2.allCate,
  }
}
