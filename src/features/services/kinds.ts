import { ServiceFeeType } from '@/api/codes'
import { words } from './words'

/** The services for packages, by their names in page addresses and searches. */
export const kinds = ['photo', 'split', 'discard'] as const
export type Kind = (typeof kinds)[number]

export const feeTypes = {
  photo: ServiceFeeType.photos,
  split: ServiceFeeType.split,
  discard: ServiceFeeType.discard,
} as const

/** Any other word or number counts as photos. */
export const kindOf = (name: string | undefined): Kind => kinds.find(kind => kind === name) ?? 'photo'
export const kindOfType = (type: number | string): Kind | undefined =>
  kinds.find(kind => feeTypes[kind] === Number(type))

/** The short name: "photos", not "photo service". */
export const shortName = (kind: Kind | undefined) => words[kind ? (`${kind}Short` as const) : 'unknownShort']
