import { i18n } from '@/common/i18n'
import type { Section } from '@/components/SectionTabs.vue'
import { propertyRows } from './fees'
import type { Product } from './product'

export const showsSeller = ({ sellerinfo, isShowSeller }: Product) => Boolean(sellerinfo) && isShowSeller > 0

/** The tabs of the page, in the order of the bands to which they lead. */
export const sectionsOf = (product: Product): Section[] => [
  { className: 'goods-info', name: i18n.iproducts },
  ...(showsSeller(product) ? [{ className: 'purchaser-wrap', name: i18n.v2.seller }] : []),
  ...(product.sellerinfo && propertyRows(product).length
    ? [{ className: 'goods-other-info', name: i18n.v2.params }]
    : []),
  { className: 'goods-desc', name: i18n.idetails },
  { className: 'more-goods', name: i18n.irecommend },
]
