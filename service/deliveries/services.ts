/*
 * Holds the table of packing services and answers two questions about it: which service has a
 * given number, and which choices of one kind to offer a reader. Texts are kept in three languages
 * and are put into the reader's form when the choices are listed.
 */
import type { ConsolidationService } from '../../src/api/delivery'
import type { LanguageCode } from '../../src/request/languages'
import { serviceInScript, type Words, wordsInAll } from '../texts'

/** What the warehouse does to a parcel before it leaves. */
interface PackingService {
  /**
   * Deliveries keep this number as serviceFeeId, so a changed one would no longer be found for
   * them.
   */
  id: number
  /** Coupons name it. */
  type: number
  /**
   * Services of one kind are offered side by side as alternatives, such as 31 and 32.
   */
  kind: 'reinforceAll' | 'reinforceOne' | 'outerPackaging' | 'box'
  yen: number
  name: Words
  description: Words
}

/**
 * The order here is the order in which the choices are listed, since optionsOf filters without
 * sorting. Within this table, services of one kind also share their type.
 */
const packingServices: PackingService[] = [
  {
    id: 31,
    type: 2,
    kind: 'reinforceAll',
    yen: 500,
    name: ['Reinforce the whole parcel', '整单加固', '荷物全体を補強'],
    description: [
      'Bubble wrap around every item, and a second layer of cardboard.',
      '每件商品包裹气泡膜，并加一层纸箱。',
      '商品ごとに気泡緩衝材で包み、段ボールを二重にします。',
    ],
  },
  {
    id: 32,
    type: 2,
    kind: 'reinforceAll',
    yen: 0,
    name: ['No reinforcement', '不加固', '補強なし'],
    description: ['We pack as usual.', '按普通方式打包。', '通常どおり梱包します。'],
  },
  {
    id: 33,
    type: 3,
    kind: 'reinforceOne',
    yen: 300,
    name: ['Reinforce single packages', '单包裹加固', '一部の荷物を補強'],
    description: [
      'Bubble wrap around the packages that you choose.',
      '为所选包裹加包气泡膜。',
      '選んだ荷物を気泡緩衝材で包みます。',
    ],
  },
  {
    id: 34,
    type: 4,
    kind: 'outerPackaging',
    yen: 0,
    name: ['Keep the outer packaging', '保留外包装', '外装を残す'],
    description: ['The boxes of your goods stay on.', '保留商品原包装盒。', '商品の箱をそのまま残します。'],
  },
  {
    id: 35,
    type: 4,
    kind: 'outerPackaging',
    yen: 0,
    name: ['Remove the outer packaging', '去除外包装', '外装を外す'],
    description: [
      'Saves weight and room. Boxes are thrown away.',
      '减轻重量与体积，包装盒将被丢弃。',
      '重さとかさを減らします。箱は処分します。',
    ],
  },
  {
    id: 36,
    type: 5,
    kind: 'box',
    yen: 0,
    name: ['Use the old box', '不更换纸箱', '箱を替えない'],
    description: ['The sturdiest box that is there.', '使用现有纸箱。', '手元の丈夫な箱を使います。'],
  },
  {
    id: 37,
    type: 5,
    kind: 'box',
    yen: 200,
    name: ['Use a new box', '更换新纸箱', '新しい箱に替える'],
    description: [
      'A new box in the right size.',
      '更换尺寸合适的新纸箱。',
      'ちょうどよい大きさの新しい箱を使います。',
    ],
  },
]

/**
 * Gives undefined for a number that is not in the table, which callers have to handle.
 */
export const packingService = (number: number) => packingServices.find(({ id }) => id === number)

/**
 * Asking for 'box' gives 36 at 0 yen, then 37 at 200. Both price fields carry the full price. The
 * script is applied last because it works on the finished service, with its names and descriptions
 * in place.
 */
export const optionsOf = (wanted: PackingService['kind'], language: LanguageCode): ConsolidationService[] =>
  packingServices
    .filter(({ kind }) => kind === wanted)
    .map(({ id, yen, name, description }) => ({
      id,
      price: yen,
      discountPrice: yen,
      ...wordsInAll('name', name),
      ...wordsInAll('description', description),
    }))
    .map(service => serviceInScript(service, language))
