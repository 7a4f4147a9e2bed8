/*
 * Answers requests about one seller: the record, the goods and the ratings. A seller is known by
 * the site and the seller's id together, and the goods are looked up in the state anew for each
 * request.
 */
import type { MerchantQuery, SellerProducts, SellerRating, SellerRecord } from '../../src/api/merchant'
import { type Family, Refusal } from '../frame'
import { ratingsOf, sellerIntroduction } from './comments'
import { sellerPicture, summaryOf } from './record'
import { siteById } from './sites'
import type { State } from '../state'

const pageSize = 20

export function merchant(state: State): Family {
  // Counts a good only for its own seller, not for the other shops among its offers.
  const goodsOf = ({ merchantId, siteId }: MerchantQuery) =>
    state.goods.filter(({ site, seller }) => site === Number(siteId) && seller?.id === merchantId)

  return {
    'GET /app/merchant/getBySiteIdAndMerchantId'(query: MerchantQuery, { token }): SellerRecord {
      // An unknown site ends in the same refusal as an unknown seller.
      const seller = siteById(Number(query.siteId))?.sellers.find(({ id }) => id === query.merchantId)
      if (!seller) throw new Refusal(['We don’t know this seller', '未找到该卖家', '出品者が見つかりません'])
      // A token that belongs to no account counts as following nobody.
      const followed = state.accounts.find(({ tokens }) => tokens.includes(token))?.followed ?? []
      return {
        id: seller.id,
        picture: sellerPicture(seller.id),
        merchantName: seller.name,
        ratingsGood: seller.good,
        ratingsBad: seller.bad,
        sellNum: goodsOf(query).length,
        introduction: sellerIntroduction,
        isCurrentCollection: followed.some(
          ({ siteId, merchantId }) => merchantId === seller.id && siteId === String(query.siteId),
        ),
      }
    },

    'GET /app/merchant/product/bySiteIdAndMerchantId'(
      { maxId, ...query }: MerchantQuery & { maxId: string },
      { area },
    ): SellerProducts {
      // maxId is a place in the list, not the id of a good. With 45 goods, 0 leads to "20" and 20
      // to "40"; 40 brings the last five, and MaxId is empty. Exactly 20 goods make a single page.
      const start = Number(maxId)
      const goods = goodsOf(query)
      const hasNext = start + pageSize < goods.length
      return {
        Data: goods.slice(start, start + pageSize).map(good => {
          // The two price texts go out under other names, so they are taken out of the rest first.
          const { minpriceshow, minpriceshowold, ...summary } = summaryOf(good, area)
          return { ...summary, minpriceUnit: minpriceshow, minpriceoldUnit: minpriceshowold }
        }),
        HasNext: hasNext,
        MaxId: hasNext ? String(start + pageSize) : '',
      }
    },

    'GET /app/merchant/ratings/bySiteIdAndMerchantId': ({
      merchantId,
    }: MerchantQuery): { Data: SellerRating[] } => ({
      Data: ratingsOf(String(merchantId)),
    }),
  }
}
