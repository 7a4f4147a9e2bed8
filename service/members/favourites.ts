/*
 * Keeps three lists on each account, favourite products, followed sellers and viewed products, and
 * serves them page by page. Writing goes through one pattern: take the same item out, then put it
 * in front with a new id and time. Reading filters by site, sorts by that time, turns the rows
 * into what the app shows and cuts out a page. The lists are replaced and not changed in place.
 */
import type { ProductFavourite } from '../../src/api/member'
import type {
  FavouriteProduct,
  FavouritesQuery,
  FollowedSeller,
  FootprintDay,
  ViewedProduct,
} from '../../src/api/memberList'
import type { Family } from '../frame'
import { sellerPicture } from '../goods/record'
import { logoOf, siteById } from '../goods/sites'
import { newId } from '../numbers'
import { recordPage } from '../pages'
import { thumbnail } from '../pictures'
import type { State } from '../state'
import { wordsInAll } from '../texts'
import { beijingTime } from '../time'
import type { Account } from './accounts'

/** What a member keeps or has seen, the last one first. */
export interface Kept {
  /**
   * Names this entry in the list, not the product or seller; cancelling favourites goes by it.
   */
  id: number
  at: number
}

export type SeenProduct = Omit<ProductFavourite, 'conts'> & Kept
export type Followed = { siteId: string; merchantId: string } & Kept

/** How many products a member's history keeps. */
const historyLength = 200

/**
 * Ids may arrive as numbers or as text, so both sides are converted first: product 12 on site '5'
 * is the same as product '12' on site 5.
 */
const isSame = (a: Pick<ProductFavourite, 'productId' | 'siteId'>, b: typeof a) =>
  String(a.productId) === String(b.productId) && Number(a.siteId) === Number(b.siteId)

const now = (state: State): Kept => ({ id: newId(state), at: Date.now() })

/** Puts a product first among the favourites, also when it is one of them already. */
export function keepProduct(state: State, account: Account, product: Omit<SeenProduct, keyof Kept>) {
  const others = account.favourites.filter(other => !isSame(other, product))
  // The new id and time are spread last so that they win over fields of the same name in the
  // product. Keeping a product again therefore gives it another id, and the earlier id no longer
  // finds it.
  account.favourites = [{ ...product, ...now(state) }, ...others]
}

export function follow(
  state: State,
  account: Account,
  siteId: unknown,
  merchantId: unknown,
  isFollowed = true,
) {
  const seller = { siteId: String(siteId), merchantId: String(merchantId) }
  // The seller is taken out in both cases. Following twice thus leaves one entry, and unfollowing
  // a seller who isn't there changes nothing.
  const others = account.followed.filter(
    other => other.siteId !== seller.siteId || other.merchantId !== seller.merchantId,
  )
  account.followed = isFollowed ? [{ ...seller, ...now(state) }, ...others] : others
}

const viewed = ({
  productId,
  siteId,
  productLink,
  picture,
  productName,
  price,
}: SeenProduct): ViewedProduct => ({
  productId,
  siteId: Number(siteId),
  productLink,
  isEsProduct: true,
  picture: thumbnail(picture),
  icon: logoOf(Number(siteId)),
  productName,
  price: Number(price),
})

function pageOf<Row>(rows: Row[], query: FavouritesQuery) {
  const { records, pages } = recordPage(rows, query)
  return { records, pages }
}

export function favourites(state: State): Family {
  // Without a site in the query all sites pass. The filter makes a new array, so sorting it leaves
  // the account's own list in its order. The newest come first unless isAsc is set.
  const sorted = <Row extends Kept & { siteId: string | number }>(rows: Row[], query: FavouritesQuery) =>
    rows
      .filter(({ siteId }) => !query.siteId || String(siteId) === String(query.siteId))
      .sort((a, b) => (query.isAsc ? a.at - b.at : b.at - a.at))

  // The id is that of the kept entry, which batchCancelCollection expects back. A site that isn't
  // known gets empty names.
  const productOf = (product: SeenProduct): FavouriteProduct => ({
    ...viewed(product),
    ...wordsInAll('name', siteById(Number(product.siteId))?.name ?? ['', '', '']),
    id: product.id,
  })

  // A seller who is no longer found is still listed, with the id as name and zero ratings. Goods
  // are counted by seller id alone, whatever their site.
  function sellerOf({ id, siteId, merchantId }: Followed): FollowedSeller {
    const seller = siteById(Number(siteId))?.sellers.find(seller => seller.id === merchantId)
    return {
      id,
      merchantId,
      siteId: Number(siteId),
      picture: sellerPicture(merchantId),
      merchantName: seller?.name ?? merchantId,
      ratingsGood: seller?.good ?? 0,
      ratingsBad: seller?.bad ?? 0,
      sellNum: state.goods.filter(good => good.seller?.id === merchantId).length,
    }
  }

  return {
    'POST /app/member/productCollection/:status'(
      { status, ...product }: ProductFavourite & { status: string },
      { account },
    ) {
      // Any status other than '1' takes the product away.
      if (status === '1') keepProduct(state, account, product)
      else account.favourites = account.favourites.filter(other => !isSame(other, product))
    },

    'POST /app/member/merchantCollection/:status'(
      { status, siteId, merchantId }: { status: string; siteId: unknown; merchantId: unknown },
      { account },
    ) {
      follow(state, account, siteId, merchantId, status === '1')
    },

    'POST /app/member/add/productBrowseHistory'(product: Omit<ProductFavourite, 'conts'>, { account }) {
      const others = account.history.filter(other => !isSame(other, product))
      // A product seen again moves to the front and isn't listed twice. With 200 others in the
      // list, the last of them, the oldest, drops out.
      account.history = [{ ...product, ...now(state) }, ...others].slice(0, historyLength)
    },

    /** The record of the visited page isn't used here. */
    'POST /app/member/add/pageBrowseHistory': (_sent: unknown, { account }) => void account,

    'POST /app/memberList/memberProductCollectList': (query: FavouritesQuery, { account }) =>
      pageOf(sorted(account.favourites, query).map(productOf), query),

    'POST /app/memberList/memberMerchantList': (query: FavouritesQuery, { account }) =>
      pageOf(sorted(account.followed, query).map(sellerOf), query),

    'POST /app/memberList/memberProductBrowseList'(query: FavouritesQuery, { account }) {
      const seen = sorted(account.history, query)
      const dayOf = ({ at }: Kept) => beijingTime(at).slice(0, 10)
      // A Set keeps the order of first appearance, so the days follow the sorting of the products.
      // Three views, two of them on one day, give two records.
      const records = [...new Set(seen.map(dayOf))].map((time): FootprintDay => ({
        time,
        histories: seen.filter(product => dayOf(product) === time).map(viewed),
      }))
      // Pages are cut by day here, so one page can hold many more products than its size.
      return pageOf(records, query)
    },

    /** The ids have commas between them. */
    'GET /app/memberList/batchCancelCollection'({ ids, type }: { ids: string; type: string }, { account }) {
      // For example, '12,15' becomes 12 and 15, to compare with the numeric ids.
      const gone = ids.split(',').map(Number)
      const list = type === '2' ? 'followed' : 'favourites'
      // The two lists hold different types, but only the id is read, which both have; the casts
      // let one line serve both.
      account[list] = (account[list] as Kept[]).filter(({ id }) => !gone.includes(id)) as never
    },

    'GET /app/memberList/deleteBrowseHistory'(_, { account }) {
      account.history = []
    },
  }
}
