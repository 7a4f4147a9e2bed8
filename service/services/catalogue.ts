import type { ServiceFee } from '../../src/api/serviceFee'
import type { LanguageCode } from '../../src/request/languages'
import { type Words, wordsIn, wordsInAll } from '../texts'

const service = (id: number, mode: 1 | 2, yen: number, name: Words, description: Words): ServiceFee => ({
  id,
  type: 1,
  mode,
  enabled: 1,
  price: yen,
  discountPrice: yen,
  ...wordsInAll('name', name),
  ...wordsInAll('description', description),
})

/** Photos that the warehouse takes. */
export const services: ServiceFee[] = [
  service(
    1,
    1,
    300,
    ['Photos of the packed item', '商品外包装拍照', '開封前の写真'],
    [
      'Three photos of the item as it arrives, in its packaging.',
      '商品到仓后不拆封，拍摄三张照片。',
      '届いたままの状態で、3枚撮影します。',
    ],
  ),
  service(
    2,
    1,
    500,
    ['Photos of the unpacked item', '商品拆封拍照', '開封後の写真'],
    [
      'We open the packaging and take five photos from all sides.',
      '拆开包装，从各角度拍摄五张照片。',
      '開封して、各方向から5枚撮影します。',
    ],
  ),
  service(
    3,
    2,
    800,
    ['Photos of the whole package', '整包拍照', '荷物全体の写真'],
    [
      'Photos of all items together before the package is closed.',
      '封箱前为所有商品合影。',
      '梱包前に、すべての商品をまとめて撮影します。',
    ],
  ),
]

export const priceOfService = (serviceFeeId: number) =>
  services.find(({ id }) => id === serviceFeeId)?.discountPrice ?? 0

export function nameOfService(serviceFeeId: number, language: LanguageCode): string {
  const { name = '', nameEn = '', nameJp = '' } = services.find(({ id }) => id === serviceFeeId) ?? {}
  return wordsIn(language, [nameEn, name, nameJp])
}
