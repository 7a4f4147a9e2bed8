/*
 * Works out which versions of a good can be bought, and at what price, from a table keyed by the
 * good's id. `variantsOf` expands the axes into combinations, and `nodesOf` folds such entries
 * into a tree for choosing step by step. `chosenVariant` and `isSoldOutLive` go the other way,
 * from a buyer's choices in JSON back to the table. The order in which axes and values are written
 * carries through to all the lists and to the pictures.
 */
import type { VariantAxis, VariantEntry, VariantNode } from '../../src/api/product'
import { groundNames, photo } from '../pictures'
import type { Tint } from './tints'
import { type Good, pictureOf, supplement } from './index'

/** What can be chosen on each axis, with the yen that a choice adds. */
type Choices = Record<string, Record<string, number>>

interface Variants {
  axes: Choices
  /** Combinations that don't exist. */
  without?: string[][]
  /** Prices are asked for when a combination is chosen; this one is sold out then. */
  soldOutLive?: string[]
}

const sizes = { S: 0, M: 0, L: 0, XL: 300 }

/**
 * A combination in `without` needs one value for every axis, in the order of the axes; a shorter
 * one matches nothing. Good 30101 has 2 × 2 × 2 combinations, less 3, so 5 variants.
 */
const variants: Record<number, Variants> = {
  [supplement.id]: { axes: { 金額: { '100円': 0, '500円': 400, '1,000円': 900, '5,000円': 4900 } } },
  20101: {
    axes: {
      カラー: { ライラック: 0, シルバー: 0, サンド: 1500 },
      レンズ: { '50mm付き': 0, '28mm付き': 4200 },
    },
    without: [['サンド', '28mm付き']],
  },
  20201: {
    axes: { カラー: { パール: 0, グラファイト: 0 }, ケーブル: { '1.2m': 0, '3m': 880 } },
    soldOutLive: ['グラファイト', '3m'],
  },
  50101: { axes: { 状態: { 中古: 0, 新品: 1800 } } },
  10102: { axes: { 状態: { 中古: 0, 新品: 6300 } } },
  30101: {
    axes: { 柄: { 朝顔: 0, 墨流し: 0 }, サイズ: { フリー: 0, トール: 1100 }, 帯: { 赤: 0, 黄: 0 } },
    without: [
      ['墨流し', 'トール', '赤'],
      ['墨流し', 'トール', '黄'],
      ['朝顔', 'フリー', '黄'],
    ],
  },
  30103: {
    axes: { カラー: { ライム: 0, グレー: 0, ラベンダー: 0 }, サイズ: sizes },
    without: [['ラベンダー', 'XL']],
  },
  30201: { axes: { サイズ: { '24.5cm': 0, '25.5cm': 0, '26.5cm': 0, '27.5cm': 0 } } },
}

const tints: Tint[] = ['own', 'grey', 'warm', 'cool']

/**
 * Starts from one empty combination, so a good without axes still gets a single variant.
 */
const combinations = (axes: Choices) =>
  Object.values(axes).reduce<string[][]>(
    (found, values) => found.flatMap(chosen => Object.keys(values).map(value => [...chosen, value])),
    [[]],
  )

const isSame = (one: string[], other: string[]) => one.join() === other.join()

export function variantsOf(good: Good): VariantEntry[] {
  const { axes, without = [], soldOutLive } = variants[good.id] ?? { axes: {} }
  const names = Object.keys(axes)
  return combinations(axes)
    .filter(values => !without.some(missing => isSame(missing, values)))
    .map(values => {
      // Added to both prices, which keeps the reduction the same: 19800 down from 24750 becomes
      // 20680 down from 25630 with the 880 yen cable.
      const extra = values.reduce((sum, value, index) => sum + axes[names[index]][value], 0)
      // Only the first of several axes changes the picture. Its third value gives 2, hence the
      // tint `warm`; a fifth value would find no tint.
      const look = names.length > 1 ? Object.keys(axes[names[0]]).indexOf(values[0]) : 0
      return {
        image: look
          ? photo(good.art, groundNames[(good.id + look * 2) % 7], 'front', tints[look])
          : pictureOf(good),
        info: values.map((value, index) => ({ name: names[index], value })),
        price: good.yen + extra,
        priceOld: good.was + extra,
        quantity: good.condition === '中古' ? 1 : 12,
        syncprice: !!soldOutLive,
      }
    })
}

export const axesOf = (good: Good): VariantAxis[] | undefined =>
  variants[good.id] &&
  Object.entries(variants[good.id].axes).map(([name, values]) => ({ name, values: Object.keys(values) }))

/** For each choice, what can still be chosen on the next axis. */
export function nodesOf(entries: VariantEntry[], depth = 0): VariantNode[] {
  // Past the last axis the slices are empty, so there are no choices and the recursion ends.
  const choices = new Set(
    entries.flatMap(({ info }) => info.slice(depth, depth + 1).map(({ value }) => value)),
  )
  return [...choices].map(value => {
    const rest = entries.filter(({ info }) => info[depth].value === value)
    // Never empty, as the value came from these entries; the first one lends its picture to the
    // whole branch.
    const [{ image = '', info }] = rest
    return { key: info[depth].name, value, image, childNodes: nodesOf(rest, depth + 1) }
  })
}

/** The variant with these choices, which come as JSON text of names and values. */
export function chosenVariant(good: Good, attribute: string): VariantEntry | undefined {
  const chosen = choicesIn(attribute)
  return variantsOf(good).find(({ info }) => info.every(({ name, value }) => chosen[name] === value))
}

/**
 * Empty text and text that doesn't parse both count as no choices.
 */
export function choicesIn(attribute: string): Record<string, string> {
  try {
    return JSON.parse(attribute || '{}')
  } catch {
    return {}
  }
}

/**
 * Compares values only, whatever their axis or order, and all the listed ones must be chosen:
 * グラファイト with the 1.2m cable is still on sale.
 */
export const isSoldOutLive = (good: Good, attribute: string) =>
  variants[good.id]?.soldOutLive?.every(value => Object.values(choicesIn(attribute)).includes(value)) ?? false
