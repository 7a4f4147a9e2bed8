/*
 * Defines each search filter once and uses it in two ways: as a dictionary entry for the app to
 * show, and as a test on goods. `choices` holds the values of each group with their words and
 * tests; `filterEntries` lists values and words, and `filterOf` finds the tests again by the
 * values that a query brings back. Between them, `chosenIn` maps the fields of the query to the
 * groups.
 */
import type { DictEntry } from '../../src/api/dictBiz'
import type { ProductQuery } from '../../src/api/product'
import { type Words, wordsInAll } from '../texts'
import { colours } from './colours'
import { type Good, mainColourOf } from './index'
import { siteById } from './sites'
import type { Condition } from './table'

/** What flea markets call the state of their goods, by its number in the dictionary. */
export const states: Words[] = [
  ['New, unused', '全新', '新品、未使用'],
  ['Almost unused', '几乎未使用', '未使用に近い'],
  ['No visible marks', '无明显伤痕', '目立った傷や汚れなし'],
  ['Slight marks', '稍有伤痕', 'やや傷や汚れあり'],
  ['Marked', '有伤痕', '傷や汚れあり'],
  ['Poor condition', '状态较差', '全体的に状態が悪い'],
]

/**
 * Counts from 1 in the order of `states`. The condition of used goods says no more than that, so
 * the id spreads them over 3 to 6: 20201 leaves 1 when divided by 4 and gets 4. Pre-orders count
 * as new.
 */
export const stateOf = ({ condition, id }: Good) =>
  condition === '新古' ? 2 : condition === '中古' ? 3 + (id % 4) : 1

interface Choice {
  value: number | string
  words: Words
  fits: (good: Good) => boolean
}

/** Sellers name in the title what buyers look for. */
const isNamed = (...[english, chinese, japanese]: Words): Omit<Choice, 'value'> => ({
  words: [english, chinese, japanese],
  // Compares whole words, so Lサイズ is not found in a title that has XLサイズ.
  fits: ({ title }) => title[2].split(' ').includes(japanese),
})

const has = (condition: Condition, words: Words): Omit<Choice, 'value'> => ({
  words,
  fits: good => good.condition === condition,
})

/**
 * Values follow the position, from 1, so inserting a choice in the middle changes the numbers of
 * those after it.
 */
const numbered = (choices: Omit<Choice, 'value'>[]): Choice[] =>
  choices.map((choice, index) => ({ value: index + 1, ...choice }))

/**
 * The values are what `Number` makes of true and false, as `chosenIn` does with the flags.
 */
const yesAndNo = (yes: Words, no: Words, fits: (good: Good) => boolean): Choice[] => [
  { value: 1, words: yes, fits },
  { value: 0, words: no, fits: good => !fits(good) },
]

/** The filters of a search, in the groups of the dictionary. */
const choices: Record<string, Choice[]> = {
  fineness: numbered(states.map((words, index) => ({ words, fits: good => stateOf(good) === index + 1 }))),
  color: Object.entries(colours).map(([value, words]) => ({
    value,
    words: [words[0][0]!.toUpperCase() + words[0].slice(1), words[1], words[2]],
    fits: good => mainColourOf(good) === Number(value),
  })),
  newworld: numbered([has('新品', ['New', '新品', '新品']), has('中古', ['Pre-owned', '古着', '古着'])]),
  discount: yesAndNo(
    ['On sale', '打折', 'セール'],
    ['Full price', '不打折', '通常価格'],
    ({ was, yen }) => was > yen,
  ),
  sale: yesAndNo(
    ['Pre-order', '预售', '予約'],
    ['In stock', '现货', '在庫あり'],
    ({ condition }) => condition === '予約',
  ),
  grends: numbered([
    isNamed('Women', '女款', 'レディース'),
    isNamed('Men', '男款', 'メンズ'),
    isNamed('Unisex', '男女通用', 'ユニセックス'),
  ]),
  size: numbered([
    ...['S', 'M', 'L', 'XL'].map(size => isNamed(size, size, `${size}サイズ`)),
    ...['23cm', '24cm', '25cm', '26cm', '27cm'].map(size => isNamed(size, size, size)),
  ]),
  animate: numbered([
    isNamed('Limited edition', '限定版', '限定版'),
    isNamed('With bonus', '附特典', '特典付き'),
    isNamed('Reissue', '再贩', '再販'),
    isNamed('Set', '套装', 'セット'),
  ]),
  magiSort: numbered([
    isNamed('Single card', '单卡', 'シングル'),
    isNamed('Graded', '已评级', '鑑定済み'),
    isNamed('Sealed box', '未开封盒', '未開封BOX'),
    isNamed('Bundle', '合售', 'まとめ売り'),
  ]),
  mikiSort: numbered([
    isNamed('Baby', '婴儿', 'ベビー'),
    isNamed('Children', '儿童', 'キッズ'),
    isNamed('Gift box', '礼盒', 'ギフト箱'),
  ]),
  suruga_lable: numbered([
    has('新品', ['New', '全新', '新品']),
    has('中古', ['Used', '二手', '中古']),
    has('予約', ['Pre-order', '预售', '予約']),
  ]),
}

/** Every choice of every group, as the app asks for them. */
export const filterEntries = (): (DictEntry & { keyName: string })[] =>
  Object.entries(choices).flatMap(([keyName, group]) =>
    group.map(({ value, words }) => ({
      keyName,
      keyValue: String(value),
      ...wordsInAll('value', words),
      remark: '',
    })),
  )

/** The group `others` stands for the labels that a site has itself. */
const labels: Record<string, string> = {
  animate: 'animate',
  magi: 'magiSort',
  mikihouse: 'mikiSort',
  surugaya: 'suruga_lable',
}

/** The chosen values of each group. */
const chosenIn = (query: Partial<ProductQuery>): Record<string, unknown[] | undefined> => {
  // A missing flag is no choice, but false is one: it becomes [0] and asks for the opposite.
  const flag = (value?: boolean) => (value === undefined ? undefined : [Number(value)])
  // The last key depends on the site: `others` goes to the group that `labels` gives for the
  // site's mark, so the same number can mean different labels on different sites.
  return {
    fineness: query.fineness,
    color: query.color,
    newworld: query.news?.split(','),
    discount: flag(query.discounts),
    sale: flag(query.sales),
    grends: query.genders?.split(','),
    size: query.sizes?.split(','),
    [labels[siteById(Number(query.siteId))?.mark ?? ''] ?? '']: query.others?.split(','),
  }
}

/** A good fits when it has one of the chosen values in every group with a choice. */
export function filterOf(query: Partial<ProductQuery>): (good: Good) => boolean {
  // Values are compared as text, since they can be numbers or strings. A group without values is
  // dropped and restricts nothing; one whose values are all unknown leaves an empty list, which no
  // good fits.
  const asked = Object.entries(chosenIn(query)).flatMap(([group, values]) =>
    values?.length
      ? [choices[group]?.filter(({ value }) => values.map(String).includes(String(value))) ?? []]
      : [],
  )
  // One choice within a group is enough, but every group counts: colours 4 and 11 with fineness 1
  // find new goods that are red or blue.
  return good => asked.every(group => group.some(({ fits }) => fits(good)))
}
