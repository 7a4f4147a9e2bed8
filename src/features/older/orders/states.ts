import { i18n } from '@/common/i18n'

export interface LegacyState {
  code: number
  name: string
}

/** The states by which older orders are found. A group's own code comes first in it. */
const groups = [[0], [1, 5, 6], [2, 7, 8, 9, 10, 11], [3, 12, 13, 14], [4, 16]]

type NameKey = `dOrderState${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14 | 16}`
const nameOf = (code: number) => i18n[`dOrderState${code}` as NameKey]

export const stateGroups = (): LegacyState[][] =>
  groups.map(codes => codes.map(code => ({ code, name: nameOf(code) })))

/** The group of a state; none where no group has it. */
export const groupOf = (code: number) => groups.findIndex(codes => codes.includes(code))
