/*
 * Answers the product requests of the app: searches, details, the shop's own goods, photo search
 * and the pages around them. Each handler finds goods in the shared state, by id or address or
 * through found and pageOf, and then hands them to the record or own module to be shaped for the
 * caller. Site 153 has its own list and detail handlers with different answer shapes. Detail
 * requests for unknown goods end in a refusal, while a bought-by-link request gets an empty
 * object.
 */
import type {
  DetailQuery,
  HelpBuyDetail,
  ProductComment,
  ProductQuery,
  SelfDetailQuery,
  SelfProductQuery,
  ShopInfo,
} from '../../src/api/product'
import type { Id } from '../../src/api/wrapper'
import { AUCTION_SITE, auctionInfoOf } from '../bids/auctions'
import { type Caller, type Family, Refusal } from '../frame'
import { categoryTree } from './categories'
import { comments, shopIntroduction } from './comments'
import { type Good, goodBehind, goodById, smallPictureOf } from './index'
import { ownDetailOf, ownSummaryOf } from './own'
import { photoLook } from './looks'
import { detailOf, summaryOf } from './record'
import { found, pageOf } from './search'
import { siteById } from './sites'
import { isSoldOutLive } from './variants'
import { hotWords } from './vocabulary'
import type { State } from '../state'
import { refuseOthers } from '../system/uploads'
import { wordsInAll } from '../texts'

/**
 * One instance serves every request, so nothing about a single request may be stored on it.
 */
const unknown = new Refusal(['We can’t find these goods', '未找到该商品', '商品が見つかりません'])

export function product(state: State): Family {
  // The array is taken once, when the handlers are made. Later changes must happen inside this
  // array; a new array assigned to state.goods would not be seen here.
  const { goods } = state

  /** Products are found by their id, or else by their address, which may come encoded. */
  const find = (id: Id | undefined, address = '') =>
    goodById(goods, id) ?? goods.find(({ url }) => [url, encodeURIComponent(url)].includes(address))

  // The token leads to the account, and each favourite is resolved to its good before the ids are
  // compared. A token that belongs to no account gives false.
  const isLiked = ({ id }: Good, { token }: Caller) =>
    state.accounts
      .find(({ tokens }) => tokens.includes(token))
      ?.favourites.some(({ productId }) => goodById(goods, productId)?.id === id) ?? false

  /** What the marketplace says about a product, and about its auction if there is one. */
  const describe = (good: Good, caller: Caller, id?: Id) => ({
    ...detailOf(good, caller.area, isLiked(good, caller), id, caller.language),
    dpInfo: good.site === AUCTION_SITE ? auctionInfoOf(state, good, caller.area) : undefined,
  })

  return {
    'POST /app/product/search'(query: ProductQuery, { area }) {
      // Paging comes before shaping, so summaries are made only for the goods on the page.
      const page = pageOf(found(goods, query), query)
      return { ...page, list: page.list.map(good => summaryOf(good, area)) }
    },

    'POST /app/product/searchDetail'({ id, url, attribute = '' }: DetailQuery, caller) {
      const good = find(id, url)
      if (!good) throw unknown
      // An id with a hyphen is answered as it was sent. Otherwise the good's own id is used, also
      // when the good was found by its address and no id came at all.
      const detail = describe(good, caller, String(id).includes('-') ? id : good.id)
      return isSoldOutLive(good, attribute) ? { ...detail, isdel: 1 } : detail
    },

    'POST /app/product/queryProductList'(query: SelfProductQuery, caller) {
      const { saleIds, pageNum = 1, categoryId } = query
      // siteId stands after the spread so that a siteId in the query can't lead to goods of
      // another site.
      const own = found(goods, { ...query, siteId: 153, classId: categoryId })
      // Ids are converted because good.id is a number. Without saleIds all goods stay, but an
      // empty list leaves none.
      const chosen = saleIds ? own.filter(({ id }) => saleIds.map(Number).includes(id)) : own
      const { list, hasNext } = pageOf(chosen, { ...query, page: pageNum })
      return { list: list.map(good => ownSummaryOf(good, caller)), hasNext }
    },

    'POST /app/product/queryProductDetail'({ id, url }: SelfDetailQuery, caller) {
      const good = find(id, url)
      // One test covers both cases: a good that wasn't found has no site, and so differs from 153
      // too.
      if (good?.site !== 153) throw unknown
      return ownDetailOf(good, caller, isLiked(good, caller))
    },

    'POST /app/product/getBuyForMeDetail'({ url }: { url: string }, caller): HelpBuyDetail {
      // An exact id or address match comes first; goodBehind is asked only when that finds
      // nothing.
      const good = find(undefined, url) ?? goodBehind(goods, url)
      return good ? describe(good, caller) : {}
    },

    /** Answers numbers that describe a photo. A search can take them in place of words. */
    async 'POST /app/product/getUrlVectorByBase64'({ file }: { file: unknown }) {
      // This must come first: it narrows the unknown value to something whose bytes can be read.
      refuseOthers(file)
      return photoLook(await file.arrayBuffer()).catch(() => {
        throw new Refusal(['We can’t read this picture', '无法读取该图片', 'この画像は読み込めません'])
      })
    },

    'GET /app/product/productCategoryTree': categoryTree,
    'GET /app/product/hotWords': () => hotWords.map(words => wordsInAll('name', words)),

    'POST /app/product/parsePhoto': (placeholders: Record<string, { productId: Id }>) =>
      Object.values(placeholders).flatMap(({ productId }) => {
        // Unknown ids are left out instead of failing the whole request. The id goes back as it
        // was sent, so the client can match it to its placeholder.
        const good = find(productId)
        return good ? [{ productId, parseUrl: smallPictureOf(good) }] : []
      }),

    'POST /app/product/surugaSalerShop/:storeId'({ storeId }: { storeId: string }, { area }): ShopInfo {
      const shop = siteById(2)?.sellers.find(({ id }) => id === storeId)
      // Sellers are compared as objects, so goods must hold the very object from the sites table.
      // An unknown store id shows all goods of site 2.
      const newest = goods.filter(({ site, seller }) => site === 2 && (!shop || seller === shop))
      return {
        id: storeId,
        name: shop?.name ?? '駿河屋',
        detail: shopIntroduction,
        newData: newest.map(good => summaryOf(good, area)),
      }
    },

    'POST /app/product/getMercariProductLeaveMessage': (): ProductComment[] => comments(),
  }
}
