/*
 * Holds the fixed list of warehouse services and the lookups by id that price and name them. Each
 * entry passes through one builder, which turns a yen amount and two sets of words into the record
 * that the app reads. The ids are what other code stores in orders, so a changed id would make
 * stored services resolve to another entry or to none.
 */
import { ServiceFeeType } from '../../src/api/codes'
import type { ServiceFee } from '../../src/api/serviceFee'
import type { LanguageCode } from '../../src/request/languages'
import { type Words, wordsIn, wordsInAll } from '../texts'

/**
 * The yen amount fills both price and discountPrice, and the lookups and requests charge
 * discountPrice. The words come in the order English, Chinese, Japanese.
 */
const service = (
  id: number,
  kind: Pick<ServiceFee, 'type' | 'mode' | 'wmsType'>,
  yen: number,
  name: Words,
  description: Words,
): ServiceFee => ({
  id,
  ...kind,
  enabled: 1,
  price: yen,
  discountPrice: yen,
  ...wordsInAll('name', name),
  ...wordsInAll('description', description),
})

const { photos, split, discard } = ServiceFeeType

/** What the warehouse does for goods (mode 1) and whole packages (mode 2). */
export const services: ServiceFee[] = [
  service(
    1,
    { type: photos, mode: 1, wmsType: 1 },
    300,
    ['Photos of the packed item', '商品外包装拍照', '開封前の写真'],
    [
      'Three photos of the item as it arrives, in its packaging: 300 yen.',
      '商品到仓后不拆封，拍摄三张照片：300 日元。',
      '届いたままの状態で、3枚撮影します（300 円）。',
    ],
  ),
  service(
    2,
    { type: photos, mode: 1, wmsType: 2 },
    500,
    ['Photos of the unpacked item', '商品拆封拍照', '開封後の写真'],
    [
      'We open the packaging and take three photos from different sides: 500 yen.',
      '拆开包装，从不同角度拍摄三张照片：500 日元。',
      '開封して、角度を変えて3枚撮影します（500 円）。',
    ],
  ),
  service(
    3,
    { type: photos, mode: 2 },
    800,
    ['Photos of the whole package', '整包拍照', '荷物全体の写真'],
    [
      'Photos of all items together before the package is closed: 800 yen.',
      '封箱前为所有商品合影：800 日元。',
      '梱包前に、すべての商品をまとめて撮影します（800 円）。',
    ],
  ),
  service(
    4,
    { type: split, mode: 2 },
    500,
    ['Split by goods', '按商品分箱', '商品ごとに分割'],
    [
      'We pack the goods of one package into several new ones. The fee is charged for each new package.',
      '将一个包裹中的商品分装到多个新包裹，按新包裹数量收费。',
      '1つの荷物を複数の荷物に分けます。料金は新しい荷物の数に応じてかかります。',
    ],
  ),
  service(
    5,
    { type: discard, mode: 2 },
    300,
    ['Discard the whole package', '整包废弃', '荷物全体の廃棄'],
    [
      'We throw the package away. This cannot be undone, and the price of the goods is not refunded.',
      '仓库将废弃整个包裹。废弃后无法恢复，商品款不予退还。',
      '荷物をすべて廃棄します。元に戻すことはできず、商品代金は返金されません。',
    ],
  ),
]

/**
 * An id that isn't in the list costs 0 instead of failing, so callers that must reject unknown ids
 * have to check for themselves.
 */
export const priceOfService = (serviceFeeId: number) =>
  services.find(({ id }) => id === serviceFeeId)?.discountPrice ?? 0

export function nameOfService(serviceFeeId: number, language: LanguageCode): string {
  // An unknown id falls back to an empty object, and the defaults then give three empty names
  // instead of an error.
  const { name = '', nameEn = '', nameJp = '' } = services.find(({ id }) => id === serviceFeeId) ?? {}
  // The plain name field holds the Chinese text, so it goes second to match the order of Words.
  return wordsIn(language, [nameEn, name, nameJp])
}
