/*
 * Shows the older pages the account's favourites, followed sellers and history, in the field names
 * those pages use. The lists are the ones that the newer pages write, so a change on either side
 * appears on both. Favourites and sellers share one path: filter by site and name, sort, cut a
 * page, then translate the rows. Adding a product goes through keepProduct, so the rule against
 * duplicates holds here too.
 */
import type { FavouriteProduct, FavouriteSellers, HistoryDay } from '../../src/api/legacy/favourites'
import type { LegacySite } from '../../src/api/legacy/sites'
import { type Caller, Refusal } from '../frame'
import { goodById } from '../goods/index'
import { sellerPicture } from '../goods/record'
import { logoOf, siteById, siteInfo, sites } from '../goods/sites'
import { listPage } from '../pages'
import { photo, thumbnail } from '../pictures'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'
import { beijingTime } from '../time'
import { keepProduct, type SeenProduct } from './favourites'

/**
 * Numbers arrive as text.
 */
interface Query {
  curr: string
  limit: string
  /** 0: by time. */
  orderby: string
  search: string
  /**
   * Holds a site's mark, as GetAllPurchaseSite hands it out, and not its id.
   */
  site: string
}

/**
 * A site without a mark goes by its id as text. The site has to exist, since nothing stands in for
 * an unknown one.
 */
const markOf = (site: number) => siteInfo(siteById(site)!).markStr || String(site)
const added: Words = ['Added to your favourites', '收藏成功', 'お気に入りに追加しました']
const removed: Words = ['Removed from your favourites', '已取消收藏', 'お気に入りから削除しました']

/** The same favourites and history that the newer pages show. */
export function olderFavourites(state: State) {
  const productOf = (product: SeenProduct): HistoryDay['products'][number] => ({
    id: product.productId,
    url: product.productLink,
    image: thumbnail(product.picture),
    storelogo: logoOf(Number(product.siteId)),
    title: product.productName,
    minpriceshow: `JPY ${product.price}`,
  })

  // Each caller passes the function that names its rows, so the search looks at product names in
  // one list and at seller names in the other. Case makes no difference, and an empty search finds
  // everything.
  function page<Row extends { siteId: string | number; at: number }>(
    rows: Row[],
    query: Query,
    nameOf: (row: Row) => string,
  ) {
    // Filtering copies the list first, so the sort doesn't disturb the order stored on the
    // account. An orderby of '0' puts the oldest first, anything else the newest.
    const found = rows
      .filter(({ siteId }) => !query.site || markOf(Number(siteId)) === query.site)
      .filter(row =>
        nameOf(row)
          .toLowerCase()
          .includes((query.search ?? '').toLowerCase()),
      )
      .sort((a, b) => (query.orderby === '0' ? a.at - b.at : b.at - a.at))
    const { list, totalPage } = listPage(found, { pageNum: query.curr, size: query.limit })
    // The total counts all rows found, not those on this page: 45 matches shown 20 at a time still
    // give 45.
    return { list, totalcount: found.length, endpage: totalPage }
  }

  const sellerOf = (siteId: string, merchantId: string) =>
    siteById(Number(siteId))?.sellers.find(({ id }) => id === merchantId)

  return {
    'Elasticsearch/GetCollectionList2'(query: Query, { account }: Caller) {
      // The rest of the result, total and last page, is passed on as it is; only the rows need
      // translating.
      const { list, ...count } = page(account.favourites, query, ({ productName }) => productName)
      const products = list.map((product): FavouriteProduct => ({
        ...productOf(product),
        storename: siteById(Number(product.siteId))?.logo ?? '',
      }))
      return { ...count, products }
    },

    'Purchasing/GetMemberCollectionList'(query: Query, { account }: Caller) {
      // Serves both the search and the shown name, so a seller who is no longer known can be found
      // by the id that stands in for the name.
      const nameOf = ({ siteId, merchantId }: { siteId: string; merchantId: string }) =>
        sellerOf(siteId, merchantId)?.name ?? merchantId
      const { list, ...count } = page(account.followed, query, nameOf)
      const datas: FavouriteSellers['datas'] = list.map(seller => ({
        MerchantID: seller.merchantId,
        Picture: sellerPicture(seller.merchantId),
        Name: nameOf(seller),
        GoodNumber: sellerOf(seller.siteId, seller.merchantId)?.good ?? 0,
        BadNumber: sellerOf(seller.siteId, seller.merchantId)?.bad ?? 0,
        SuccessNumber: state.goods.filter(good => good.seller?.id === seller.merchantId).length,
      }))
      return { ...count, datas }
    },

    Collection({ id }: { id: string }, { account, language }: Caller) {
      const good = goodById(state.goods, id)
      // Checked first, because everything that is stored below comes from this product and not
      // from the request.
      if (!good) throw new Refusal(['This product is gone', '该商品已不存在', 'この商品はありません'])
      // The title is stored in Japanese whatever language the caller reads. A product that is a
      // favourite already moves to the front.
      keepProduct(state, account, {
        productId: good.id,
        siteId: good.site,
        productLink: good.url,
        picture: photo(good.art, good.ground, 'front', good.tint),
        productName: wordsIn('ja_JP', good.title),
        price: good.yen,
      })
      return { msg: wordsIn(language, added) }
    },

    /** Only the favourites page of the older pages calls it, and only to take products away. */
    'Purchasing/SetPurchaseCollection2'(
      { itemid, url }: { itemid: string; url: string },
      { account, language }: Caller,
    ) {
      const [ids, links] = [itemid, url].map(text => text.split(','))
      // A product goes only when both its id and its link are in the lists, so one with the same
      // id but another link stays. The two lists are searched separately, and their order doesn't
      // matter.
      account.favourites = account.favourites.filter(
        ({ productId, productLink }) => !ids.includes(String(productId)) || !links.includes(productLink),
      )
      return { msg: wordsIn(language, removed) }
    },

    'Purchasing/GetAllPurchaseSite': (_: object, { language }: Caller): { datas: LegacySite[] } => ({
      datas: sites
        .filter(({ id }) => id !== 98)
        .map(({ id, name }) => ({ Name: wordsIn(language, name), MarkStr: markOf(id) })),
    }),

    'Elasticsearch/GetPurchaseBrowseList2'({ curr, limit }: Query, { account }: Caller) {
      const dayOf = ({ at }: SeenProduct) => beijingTime(at).slice(0, 10)
      // Nothing is sorted here: the history is stored with the last view first, so the days come
      // out newest first, and so do the products within each day.
      const days = [...new Set(account.history.map(dayOf))].map((DateStr): HistoryDay => ({
        DateStr,
        products: account.history.filter(product => dayOf(product) === DateStr).map(productOf),
      }))
      // Pages count days, not products.
      return { list: listPage(days, { pageNum: curr, size: limit }).list }
    },

    'Purchasing/DeletePurchaseBrowseRecord'(_: object, { account }: Caller) {
      account.history = []
    },
  }
}
