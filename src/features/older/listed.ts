import type { HistoryDay } from '@/api/legacy/favourites'
import type { LegacyProduct } from '@/api/legacy/products'
import { pages } from '@/container/pages'
import { type CardView, marketplaceCard, plainCard } from '@/shared/goods/productCards'

const undiscounted = { iscan: false, minpriceold: 0, minpriceshow: '', minpriceshowold: '' }

/**
 * The card of a marketplace product as the legacy interface lists it: without the id of its site, and with the
 * discount as a fraction.
 */
export const listedCard = (product: LegacyProduct): CardView =>
  marketplaceCard({
    ...undiscounted,
    ...product,
    storeId: 0,
    discount: Math.round(Number(product.discount) * 1000) / 10 || 0,
  })

/** Older records have no site. The product page finds it by the address. */
export const openListed = ({ id, url }: Pick<LegacyProduct, 'id' | 'url'>) =>
  pages.push('/dedidi/pages/goods-detail/index', { id, url })

/** A product that the member keeps or has seen: its price comes as text. */
export const keptCard = ({ image, storelogo, title, minpriceshow }: HistoryDay['products'][number]) =>
  plainCard({ picture: image, logo: storelogo, name: title, price: minpriceshow ?? '' })
