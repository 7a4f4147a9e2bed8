/*
 * Holds the state of one goods search and hands it to the components below through `provide` and
 * `inject`. `makeSearch` joins keyword, site, filters, photo, category and order, and the request
 * is built from their values at the time it is made. Most actions change this state first and then
 * start the engine, so their order of steps matters. A page opened with words or a category
 * searches at once, and others begin with suggestions.
 */
import { computed, inject, type InjectionKey, provide, proxyRefs, ref, shallowRef } from 'vue'
import { hotWordsApi, productCategoryTreeApi } from '@/api/product'
import type { SiteInfo } from '@/api/site'
import { chatGptTranslateApi } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { appConfig } from '@/request/config'
import { listOf } from '@/common/reading'
import { useKeyword } from '@/shared/search/useKeyword'
import { useSearch } from '@/shared/search/useSearch'
import { useSearchHistory } from '@/shared/search/searchHistory'
import { categoriesOf, findCategory } from './categories'
import { type Order, startOrder } from '@/shared/search/sorting'
import { useNarrowing } from './useNarrowing'
import { usePhoto } from './usePhoto'
import { useSideData } from './useSideData'
import { useSearchedSite } from './useSearchedSite'

/** The values that a page's address may have. */
interface Wish {
  keyword?: string
  typeId?: string
  siteId?: string
}

const japaneseOf = (word: string) =>
  chatGptTranslateApi(word).then(
    ({ data }) => data?.jp,
    () => '', // the word is searched for as it was typed
  )

function makeSearch({ keyword: firstWords, typeId = '', siteId }: Wish) {
  const keyword = useKeyword(japaneseOf, firstWords)
  const history = useSearchHistory()
  const site = useSearchedSite(siteId ? Number(siteId) : undefined)
  const narrowing = useNarrowing(() => site.current?.markStr)
  const photo = usePhoto()
  const categoryId = ref<Id>(typeId)
  const order = shallowRef<Order>(startOrder)
  /** Until the first search, a list of earlier and popular searches covers the goods. */
  const isSuggesting = ref(!firstWords && !typeId)

  const hotWords = useSideData<string[]>(async () => {
    const { data } = await hotWordsApi({}, 'quiet')
    return listOf(data).map(word => appConfig.showResult(word, 'name'))
  }, [])
  const categories = useSideData(
    async () => categoriesOf((await productCategoryTreeApi({}, 'quiet')).data),
    categoriesOf([]),
  )
  // Can be called before every request, because `useSideData` fetches each list once and asks
  // again only after a failure.
  const loadSideData = () => Promise.all([site, narrowing, categories, hotWords].map(({ load }) => load()))

  const { goods, ...engine } = useSearch(
    keyword,
    async () => {
      void loadSideData()
      // The site must be settled before `site.id` and the filter fields are read, since its mark
      // decides which filters are sent. The other side data isn't waited for.
      await site.load()
      // The filter fields are spread last, so a chosen `status` of 2 replaces the usual 1. A
      // category that is empty, 0 or not a number is sent as an empty `classId`.
      return {
        pageSize: 40,
        showSignMoney: 1,
        classId: Number(categoryId.value) ? categoryId.value : '',
        siteId: site.id,
        sortBy: order.value.sortBy,
        recommend: false,
        status: 1,
        queryVector: photo.look,
        ...narrowing.toQuery(),
      }
    },
    ({ sortBy }) => ({ isCommend: false, searchSort: sortBy }),
  )

  // The history gets an entry only if there are words, so a search by category alone leaves none.
  function search() {
    isSuggesting.value = false
    const found = engine.search()
    if (keyword.text) history.add(keyword.text)
    return found
  }

  // The request of a search loads the side data itself. The suggestions make no such request, so
  // it is loaded here for them.
  if (isSuggesting.value) void loadSideData()
  else void search()

  return proxyRefs({
    goods,
    keyword,
    history,
    hotWords: hotWords.data,
    site,
    narrowing,
    photo,
    categories: categories.data,
    categoryId,
    order,
    isSuggesting,
    category: computed(() => findCategory(categories.data.value, categoryId.value)),
    hasAsked: computed(() => goods.state !== 'idle' || goods.chunks.length > 0),

    search,
    startOver: engine.startOver,
    backToGoods() {
      engine.restoreWords()
      isSuggesting.value = false
    },
    searchFor(word: string) {
      // This also empties `photo.look`. Otherwise the numbers of the old photo would be sent along
      // with the new word.
      photo.switchTo(false)
      keyword.text = word
      return search()
    },
    switchTranslation() {
      // With a photo on, the translation isn't even switched. Otherwise a search follows only if
      // `switchTranslation` answers that it should.
      if (!photo.isOn && keyword.switchTranslation()) return search()
    },

    sort(by: Order) {
      order.value = by
      return engine.startOver()
    },
    chooseCategory(id: Id) {
      categoryId.value = id
      return engine.startOver()
    },
    /** Words, translation and the direction of the price sorting stay. */
    chooseSite(chosen: SiteInfo) {
      site.choose(chosen)
      categoryId.value = ''
      order.value = { ...startOrder, price: order.value.price }
      photo.switchTo(false)
      narrowing.reset()
      return engine.startOver()
    },

    /** A photo replaces the words. Without it, everything is shown again. */
    switchPhoto() {
      // From here on `photo.isOn` is the new value. Switching on only clears the words, and the
      // goods are loaded again once a photo has been chosen.
      photo.switchTo(!photo.isOn)
      if (!photo.isOn) return engine.startOver()
      keyword.switchTranslation(false)
      keyword.text = ''
    },
    choosePhoto: () =>
      photo.choose(() => {
        // Runs after `photo.look` has been filled, so the new request carries the numbers of the
        // photo.
        keyword.text = ''
        isSuggesting.value = false
        return engine.startOver()
      }),
  })
}

const searchKey: InjectionKey<ReturnType<typeof makeSearch>> = Symbol('search')

/**
 * Makes the search of a page, for all marketplaces: the query, and the goods found. Each change loads the goods
 * again. The components inside get it from `useProductSearch`.
 */
export function provideProductSearch(wish: Wish) {
  const search = makeSearch(wish)
  provide(searchKey, search)
  return search
}

/**
 * Needs a component above that has called `provideProductSearch`. The `!` satisfies the type and
 * checks nothing at run time.
 */
export const useProductSearch = () => inject(searchKey)!
