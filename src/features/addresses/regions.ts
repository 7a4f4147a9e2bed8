import type { RegionNode } from '@/api/system'
import { listOf } from '@/common/reading'
import type { PickerChoice } from '@/components/BottomPicker.vue'

/** A region that is never offered, in any country. */
const HIDDEN = 2

const below = ({ children }: RegionNode) => listOf(children)

/** The regions for a picker with so many wheels. */
export function regionChoices(countries: RegionNode[], levels: number): PickerChoice<number>[] {
  const choices = (nodes: RegionNode[], left: number): PickerChoice<number>[] | undefined =>
    left && nodes.length
      ? nodes.map(node => ({ text: node.name, value: node.id, children: choices(below(node), left - 1) }))
      : undefined
  const offered = listOf(countries).map(country => ({
    ...country,
    children: below(country).filter(({ id }) => id !== HIDDEN),
  }))
  return choices(offered, levels) ?? []
}

/** Whether the list has no regions below this one, so that nothing more can be chosen. */
export function endAt(countries: RegionNode[], ...path: string[]): boolean {
  let nodes = countries
  for (const name of path) {
    const found = nodes.find(node => node.name === name)
    if (!found) return false
    nodes = below(found)
    if (!nodes.length) return true
  }
  return false
}

/** The positions of the wheels for regions that were chosen before, as far as the names are in the list. */
export function positionOf(choices: PickerChoice<number>[], [name, ...names]: string[]): number[] {
  const found = choices.find(({ text }) => text === name)
  return found ? [found.value, ...positionOf(found.children ?? [], names)] : []
}
