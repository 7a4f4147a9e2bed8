import type { ProductDetail } from '@/api/product'
import { i18n, text } from '@/common/i18n'
import { isPrice } from '@/common/reading'
import type { InfoRow } from '@/shared/product/InfoRows.vue'

/**
 * How a product will be declared to the customs. Until the product has been loaded, only the number of pieces is
 * known.
 */
export function declarationOf(product: Partial<ProductDetail>): InfoRow[] {
  const { tariffDetails: labels, v2 } = i18n
  const currency = String(product.minpriceshow ?? '').split(' ')[0] || 'CNY'
  const row = (keyName: keyof ProductDetail, label: string): InfoRow => ({
    keyName,
    label,
    value: product.id === undefined ? '' : String(product[keyName] || v2.notSet),
  })
  return [
    { ...row('title', labels.tariffDetails4), language: 'ja' },
    row('classname', labels.tariffDetails5),
    { keyName: 'quantity', label: labels.tariffDetails6, value: 'x 1' },
    { ...row('minprice', labels.tariffDetails7), isYen: isPrice(product.minprice) },
    row('minpriceshow', text('tariffDetails.tariffDetails8', { currency })),
    row('postalTaxNumber', labels.tariffDetails9),
    row('postalTaxRate', labels.tariffDetails10),
    row('tariff', labels.tariffDetails11),
  ]
}
