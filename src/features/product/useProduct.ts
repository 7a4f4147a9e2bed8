import { ref, shallowRef } from 'vue'
import { pageBrowseHistoryApi, productBrowseHistoryApi } from '@/api/member'
import { NO_LIMIT, refreshBigMoney } from '@/shared/goods/bigMoney'
import { switchFavourite } from '@/shared/goods/favourite'
import { goBack } from '@/common/goBack'
import { i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import { onShow, usePage } from '@/container/hooks'
import { pages } from '@/container/pages'
import type { Query } from '@/container/route'
import { windowStorage } from '@/container/storage'
import { appConfig } from '@/request/config'
import { ExpiredLogin } from '@/request/failures'
import { isStillIn } from '@/shared/member/session'
import { fetchProduct, optionsOf } from '@/shared/product/fetchProduct'
import { type Product, readProduct, refusalOf } from './product'

async function fetchBigMoney(): Promise<number> {
  if (!appConfig.bigMoney) await refreshBigMoney()
  return Number(appConfig.bigMoney)
}

const factsOf = ({ storeId, title, url, id, minprice, image }: Product) => ({
  siteId: storeId,
  productName: title,
  productLink: url,
  productId: id,
  price: minprice,
  picture: image,
})

/** Adds the product to the member's history, by two calls that don't depend on each other. */
const recordVisit = (product: Product) =>
  productBrowseHistoryApi(factsOf(product), 'quiet').finally(() =>
    pageBrowseHistoryApi({ page: JSON.stringify(product), productId: product.id }, 'quiet'),
  )

/** The product of the page, and loading it. */
export function useProduct() {
  const page = usePage()
  const goodsDetail = shallowRef<Product>()
  const isLoading = ref(true)
  /** Whether the load has failed, without a network for instance. */
  const hasFailed = ref(false)
  const bigMoney = ref(NO_LIMIT)
  let refusal: ReturnType<typeof refusalOf>

  /** If the product can't be shown, leaves the page as soon as it is the current one. The member is told once. */
  async function giveWay() {
    if (!refusal || pages.top !== page) return
    const type = refusal
    refusal = undefined
    if (type !== 'gone') return pages.replace('/dedidi/pages/goods-detail/not-found', { type })
    if (await $toastUtils.notice(i18n.v2.other7)) goBack()
  }
  onShow(giveWay)

  async function fetchRecord(query: Query) {
    if (query.isHelpBUy) return appConfig.helpBuyProInfo
    return fetchProduct({ attributejson: '', ...optionsOf(query) })
  }

  async function load(query: Query) {
    const { membertoken } = appConfig
    isLoading.value = true
    hasFailed.value = false
    const record = await fetchRecord(query)
      .catch(error => {
        hasFailed.value = !(error instanceof ExpiredLogin)
        throw error
      })
      .finally(() => (isLoading.value = false))
    if (!record) return void (hasFailed.value = true)
    windowStorage.write('currentUrl', record.url)
    refusal = refusalOf(record)
    if (refusal) return giveWay()
    goodsDetail.value = readProduct(record)
    if (isStillIn(membertoken)) await recordVisit(goodsDetail.value)
  }

  const handleEditCollect = waiting(async () => {
    const product = goodsDetail.value
    if (!product) return
    const collection = await switchFavourite(
      { ...factsOf(product), conts: product.details },
      product.collection,
    )
    const collectionCount = product.collectionCount + (collection ? 1 : -1)
    goodsDetail.value = { ...goodsDetail.value!, collection, collectionCount }
  })

  return {
    goodsDetail,
    isLoading,
    hasFailed,
    bigMoney,
    handleEditCollect,
    /** Loads the product, and at the same time the amount from which the page warns. */
    async load(query: Query) {
      await Promise.all([load(query), fetchBigMoney().then(amount => (bigMoney.value = amount))])
    },
  }
}
