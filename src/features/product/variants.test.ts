/*
 * Checks the rules for choosing among variants: which choices survive a tap, which values are
 * greyed, which variant matches, and when prices are loaded anew. The product plain has
 * independent axes and a flat list of variants, while tree has nested nodes, so that a choice
 * limits the later axes. Choices are arrays by axis position, so taps can be replayed without a
 * component.
 */
import { expect, test } from 'vitest'
import type { ProductDetail, VariantNode } from '@/api/product'
import { readProduct } from './product'
import { sampleRecord, variantOf } from './sampleRecord'
import {
  canChoose,
  type Choices,
  choose,
  chosenAxes,
  conditionPrices,
  findVariant,
  hasLivePrices,
} from './variants'

const plain = readProduct(
  sampleRecord({
    axis: [
      { name: '色', values: ['赤', '青'] },
      { name: 'サイズ', values: ['S', 'M'] },
    ],
    param: [
      variantOf({ 色: '赤', サイズ: 'S' }, 100),
      variantOf({ 色: '赤', サイズ: 'M' }, 200),
      variantOf({ 色: '青', サイズ: 'S' }, 300),
      variantOf({ 色: '青', サイズ: 'S' }, 350),
      variantOf({ 色: '青', サイズ: 'M' }, null as unknown as number),
    ],
  }),
)

test.each<[Choices, number | undefined]>([
  [['赤', 'M'], 200],
  [['青', 'S'], 350], // listed twice: the later one counts
  [['青', 'M'], undefined], // without a price it can't be bought at another one
  [['M', '赤'], undefined], // a value counts on its own axis only
])('%o is the variant at %s yen', (choices, price) => {
  expect(findVariant(plain.param, chosenAxes(plain, choices))?.price).toBe(price)
})

const node = (key: string, value: string, ...childNodes: VariantNode[]): VariantNode => ({
  key,
  value,
  image: '',
  childNodes: childNodes.length ? childNodes : null,
})

/**
 * 金魚 has only 長 below it, and 朝顔 has both lengths. storeId 1 turns the narrowing on, which the
 * sample's 3 doesn't.
 */
const tree = readProduct(
  sampleRecord({
    storeId: 1,
    axis: [
      { name: '柄', values: ['朝顔', '金魚'] },
      { name: '丈', values: ['短', '長'] },
      { name: '帯', values: ['赤', '黄'] },
    ],
    attrNodes: [
      node('柄', '朝顔', node('丈', '短', node('帯', '赤')), node('丈', '長', node('帯', '黄'))),
      node('柄', '金魚', node('丈', '長', node('帯', '黄'))),
    ],
  }),
)

/**
 * Replays the taps from an empty choice, then gives for each axis the chosen value and the greyed
 * values joined into one text.
 */
const greyedAfter = (...taps: [index: number, value: string][]) => {
  const choices = taps.reduce<Choices>((before, [index, value]) => choose(tree, before, index, value), [])
  return chosenAxes(tree, choices).map(({ chosen, greyed }) => [chosen, greyed.join('')])
}

test('on Amazon a choice narrows the next axis and starts all later ones anew', () => {
  expect(greyedAfter()).toEqual([
    [undefined, ''],
    [undefined, ''],
    [undefined, ''],
  ])
  // An axis is compared with the nearest choice before it. For 帯 that is 金魚, whose direct children
  // are all 丈 nodes, so both colours are greyed until a length is chosen.
  expect(greyedAfter([0, '金魚'])).toEqual([
    ['金魚', ''],
    [undefined, '短'],
    [undefined, '赤黄'],
  ])
  // Now 短 is the nearest choice before 帯, and only 赤 is below it.
  expect(greyedAfter([0, '朝顔'], [1, '短'])).toEqual([
    ['朝顔', ''],
    ['短', ''],
    [undefined, '黄'],
  ])
  // A tap on axis 0 keeps nothing of the old choices, so the result equals that of 金魚 alone.
  expect(greyedAfter([0, '朝顔'], [1, '短'], [2, '赤'], [0, '金魚'])).toEqual([
    ['金魚', ''],
    [undefined, '短'],
    [undefined, '赤黄'],
  ])
})

test('everywhere else an axis keeps its choice when another one changes', () => {
  expect(choose(plain, ['赤', 'M'], 0, '青')).toEqual(['青', 'M'])
})

// hasLivePrices reads the second variant alone, while canChoose needs just one live variant
// anywhere. So [true, false] isn't asked anew but stays open.
test.each([
  [[true, true], true, true],
  [[false, true], true, true],
  [[true, false], false, true], // the first variant doesn't decide
  [[true], false, true],
  [[false, false], false, false],
])(
  'variants with live prices %o: asked anew %s, gone goods can still be chosen %s',
  (live, isAsked, isOpen) => {
    const originalParam = live.map(syncprice => variantOf({ 色: '赤' }, 100, { syncprice }))
    // isdel 1 makes canChoose depend on syncprice; with 0 the axes alone would be enough.
    const product = { ...plain, isdel: 1, originalParam }
    expect(hasLivePrices(product)).toBe(isAsked)
    expect(canChoose(product)).toBe(isOpen)
  },
)

/**
 * Both texts contain 中古, and the later variant counts: 800, though 700 is lower.
 */
const used = [variantOf({ 状態: '中古（箱なし）' }, 700), variantOf({ 状態: '中古' }, 800)]

// The sample's label 新品 only switches the search on. Without a variant of that condition its price
// stays undefined, and without labels both do.
test.each<[Partial<ProductDetail>, (number | undefined)[]]>([
  [{ param: [variantOf({ 状態: '新品' }, 900), ...used] }, [900, 800]],
  [{ param: used }, [undefined, 800]],
  [{ param: used, labels: '' }, [undefined, undefined]],
])('prices of new and used goods, case %#', (fields, prices) => {
  const found = conditionPrices(readProduct(sampleRecord({ storeId: 2, ...fields })))
  expect(found.map(({ price }) => price)).toEqual(prices)
})
