import { newId, sum } from '../numbers'
import type { State } from '../state'
import type { Words } from '../texts'

/** Coins that a member got or spent. The balance is their sum. */
export interface CoinRecord {
  id: number
  owner: number
  title: Words
  coins: number
  at: number
  /** For signing in on its day. */
  isSignIn?: true
  /** The product of the coin mall that they paid for. */
  product?: number
}

export const giveCoins = (
  state: State,
  owner: number,
  coins: number,
  title: Words,
  more: Partial<Pick<CoinRecord, 'at' | 'isSignIn' | 'product'>> = {},
) => state.coinRecords.push({ id: newId(state), owner, title, coins, at: Date.now(), ...more })

export const coinsOf = (state: State, member: number) =>
  sum(state.coinRecords.filter(({ owner }) => owner === member).map(({ coins }) => coins))
