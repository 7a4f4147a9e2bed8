import { WalletRecordType } from '../../src/api/codes'
import { newId, sum } from '../numbers'
import type { State } from '../state'

/** Money that was added to a member's balance, or taken from it. The balance is the sum of these. */
export interface WalletRecord {
  id: number
  owner: number
  type: WalletRecordType
  /** Yen, less than 0 when it left. */
  yen: number
  at: number
}

export const writeRecord = (
  state: State,
  owner: number,
  type: WalletRecordType,
  yen: number,
  at = Date.now(),
) => state.walletRecords.push({ id: newId(state), owner, type, yen, at })

/** Yen: the whole balance, the frozen part, and what can be spent. */
export function balanceOf(state: State, member: number) {
  const own = state.walletRecords.filter(({ owner }) => owner === member)
  const available = sum(own.map(({ yen }) => yen))
  const isFreezing = (type: WalletRecordType) =>
    type === WalletRecordType.frozen || type === WalletRecordType.released
  const frozen = -sum(own.filter(({ type }) => isFreezing(type)).map(({ yen }) => yen))
  return { balance: available + frozen, frozen, available }
}
