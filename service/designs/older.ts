import type { LanguageCode } from '../../src/request/languages'
import type { ProductEntry } from '../../src/features/older/goods/cells'
import { type Good, smallPictureOf } from '../goods/index'
import { type Words, wordsIn } from '../texts'
import { openGood, type Part } from './parts'

const calm: Words = ['Made in Japan', '日本制造', '日本製']

/** A product of the older mall as a designer stores it. */
export const entryOf = (good: Good, language: LanguageCode): ProductEntry => ({
  id: good.id,
  name: wordsIn(language, good.title),
  mark: wordsIn(language, calm),
  url: smallPictureOf(good),
  link2: openGood(good),
  linktype: '',
  float: good.id % 3 ? '' : '48h',
  number: good.id === 50306 ? 0 : 8,
  priceshow: `JPY ${good.was}`,
  oldpriceshow: '',
  activeprice: good.was > good.yen ? good.yen : 0,
  activepriceshow: `JPY ${good.yen}`,
})

/** The goods that differ in how they are bought come first. */
const chosen = [30308, 70101, 10205, 70104, 50107, 40304, 30109, 50306, 50104, 80103]

/** Blocks of the older mall. */
export const olderParts = (language: LanguageCode, goods: Good[]): Part[] => [
  {
    type: 'zuoyouhd',
    defin3: wordsIn(language, ['From our own shelves', '自营好物', '直営ショップより']),
    defin4: '',
    defin5: '16',
    cont: {
      prolist: chosen
        .flatMap(id => goods.filter(good => good.id === id))
        .map(good => entryOf(good, language)),
    },
  },
]
