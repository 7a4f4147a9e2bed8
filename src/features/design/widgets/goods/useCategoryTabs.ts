import { computed, ref, shallowReactive, shallowRef, watch } from 'vue'
import { type ProductCategory, productCategoryTreeApi, type SelfProductSummary } from '@/api/product'
import type { Id } from '@/api/wrapper'
import { joined } from '@/common/i18n'
import { listOf } from '@/common/reading'
import { appConfig } from '@/request/config'
import { chosenIds, fetchChosen } from '../../chosenProducts'
import type { DesignItem } from '../../design'
import { words } from '../../words'

/** What a designer chose for a tab: a category, and products of it. */
export interface CategoryTab {
  proclass?: Id
  config?: { cont?: { ids?: Id[] } }
}

/** The names of all categories by their ids. */
const categoryNames = (tree: ProductCategory[]): [string, string][] =>
  tree.flatMap(category => [
    [String(category.id), appConfig.showResult(category, 'name')],
    ...categoryNames(listOf(category.children)),
  ])

/** A tab whose category the server doesn't know is called by its place. */
export function namedTabs(tabs: CategoryTab[], tree: ProductCategory[]) {
  const names = new Map(categoryNames(tree))
  return tabs.map(({ proclass }, index) => {
    const id = String(proclass)
    return { id, name: names.get(id) || joined(words.category, index + 1) }
  })
}

/**
 * The goods of all tabs are loaded at the start, so that a tap shows them at once. Tabs with the same category share
 * them.
 */
export function useCategoryTabs(item: () => DesignItem<{ prolist: CategoryTab[] }>) {
  const categoryTabs = shallowRef<ReturnType<typeof namedTabs>>([])
  const currentTabIndex = ref(0)
  /** Late answers for an earlier design go into its own map, which isn't shown any more. */
  const productDataMap = shallowRef(new Map<string, SelfProductSummary[]>())

  async function initComponent(tabs: CategoryTab[]) {
    const lists = (productDataMap.value = shallowReactive(new Map()))
    currentTabIndex.value = 0

    async function nameTabs() {
      const tree = await productCategoryTreeApi({}, 'quiet').then(
        ({ data }) => listOf(data),
        () => [],
      )
      if (lists === productDataMap.value) categoryTabs.value = namedTabs(tabs, tree)
    }

    async function fillTab({ proclass, config }: CategoryTab) {
      // If all places are empty, the server chooses the products.
      const ids = config?.cont?.ids
      if (Array.isArray(ids) && ids.length) lists.set(String(proclass), await fetchChosen(chosenIds(ids)))
    }

    await Promise.all([nameTabs(), ...tabs.map(fillTab)])
  }

  watch(item, ({ cont }) => initComponent(cont.prolist), { immediate: true })

  return {
    categoryTabs,
    currentTabIndex,
    currentProductList: computed(
      () => productDataMap.value.get(categoryTabs.value[currentTabIndex.value]?.id ?? '') ?? [],
    ),
  }
}
