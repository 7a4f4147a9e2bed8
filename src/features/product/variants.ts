import type { VariantAxis, VariantNode } from '@/api/product'
import { $constVars } from '@/common/constVars'
import { isPrice } from '@/common/reading'
import type { SheetAxis } from '@/shared/product/VariantSheet.vue'
import type { Product, Variant } from './product'

/** The chosen values, by the position of their axis. */
export type Choices = (string | undefined)[]

/** An axis with what the member chose on it. */
export interface ChosenAxis extends VariantAxis {
  chosen?: string
  /** Values that no variant has together with the choice before. They can still be chosen. */
  greyed: string[]
}

/** On Amazon, each choice limits the values of the later axes. */
const isNarrowing = ({ storeId }: Product) => storeId === $constVars.site_id_amazon

/** Chooses a value. On Amazon, the choices on later axes are then removed. */
export function choose(product: Product, choices: Choices, index: number, value: string): Choices {
  const kept = isNarrowing(product) ? choices.slice(0, index) : [...choices]
  kept[index] = value
  return kept
}

/** The values below a value in the variant tree, by their axis. */
const childrenOf = (parent: string, nodes?: VariantNode[] | null): VariantNode[] =>
  (nodes ?? []).flatMap(({ value, childNodes }) => [
    ...(value === parent && childNodes ? childNodes : []),
    ...childrenOf(parent, childNodes),
  ])

function greyedOn(axis: VariantAxis, before: string | undefined, tree?: VariantNode[]): string[] {
  if (before === undefined) return []
  const offered = childrenOf(before, tree).filter(({ key }) => key === axis.name)
  return axis.values.filter(value => !offered.some(node => node.value === value))
}

export const chosenAxes = (product: Product, choices: Choices): ChosenAxis[] =>
  product.axis.map((axis, index) => {
    const before = choices.slice(0, index).findLast(choice => choice !== undefined)
    const greyed = isNarrowing(product) ? greyedOn(axis, before, product.attrNodes) : []
    return { ...axis, chosen: choices[index], greyed }
  })

export const sheetAxesOf = (axes: ChosenAxis[]): SheetAxis[] =>
  axes.map(({ name, values, chosen, greyed }) => ({
    name,
    values: values.map(value => ({
      name: value,
      isChosen: value === chosen,
      isGreyed: greyed.includes(value),
    })),
  }))

export const isComplete = (axes: ChosenAxis[]) => axes.every(({ chosen }) => chosen !== undefined)

/** JSON text of each axis with its chosen value; empty where there is nothing to choose. */
export const attributeOf = (axes: ChosenAxis[]) =>
  axes.length ? JSON.stringify(Object.fromEntries(axes.map(({ name, chosen }) => [name, chosen]))) : ''

/**
 * The variant that has the chosen value of every axis; if there are several, the last one. Without a price it can't
 * be bought, since the price of another variant would be wrong.
 */
export const findVariant = (variants: Variant[], axes: ChosenAxis[]) =>
  variants.findLast(
    ({ info, price }) =>
      isPrice(price) &&
      axes.every(({ name, chosen }, index) => info[index]?.name === name && info[index].value === chosen),
  )

/** Whether the price of each combination is loaded from the marketplace. Only the second variant shows this. */
export const hasLivePrices = ({ originalParam }: Product) => Boolean(originalParam[1]?.syncprice)

/** If prices are loaded for each combination, sold-out goods may still be on sale in another one. */
export const canChoose = ({ axis, isdel, originalParam }: Product) =>
  axis.length > 0 && (isdel !== 1 || originalParam.some(({ syncprice }) => syncprice))

/** The prices of new and of used goods, if there are any on sale. */
export const conditionPrices = ({ labels, param }: Product) =>
  ['新品', '中古'].map(label => ({
    label,
    price: labels.length
      ? param.findLast(({ infoArr }) => infoArr.some(value => value.includes(label)))?.price
      : undefined,
  }))
