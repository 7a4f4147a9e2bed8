import { PayType, WalletRecordType } from '../../src/api/codes'
import type { PayWay } from '../../src/api/pay'
import { giveCoins } from '../members/coins'
import { newNumber } from '../numbers'
import type { State } from '../state'
import { days } from '../time'
import { writeRecord } from './balance'

/**
 * One request for money. The amount isn't stored: it is worked out from what is paid for, at the moment of paying.
 */
export interface Payment {
  sn: string
  type: PayType
  owner: number
  status: 'open' | 'paid' | 'void'
  /** When the time to pay is over. */
  expires: number
  /** Yen, when the member tops up the balance. */
  topUp?: number
  /** Yen that were already taken from the balance; another way pays the rest. */
  ahead?: number
  /** Coins that pay a part of it, each one yen. */
  coins?: number
  paid?: {
    way: PayWay
    /** Paid what the balance didn't cover. */
    secondWay?: PayWay
    yen: number
    /** The part that came from the balance. */
    fromBalance: number
    serialNumber: string
    at: number
    /** Yen that came back. */
    returned?: number
  }
}

export function openPayment(
  state: State,
  { sn = newNumber(state), ...payment }: Pick<Payment, 'type' | 'owner'> & Partial<Payment>,
): Payment {
  const open: Payment = { sn, status: 'open', expires: Date.now() + days, ...payment }
  state.payments.push(open)
  return open
}

export function paymentOf(state: State, number: string): Payment {
  const payment = state.payments.find(({ sn }) => sn === number)
  if (!payment) throw new Error(`There is no payment ${number}`)
  return payment
}

export const isPaid = (state: State, number: string) => paymentOf(state, number).status === 'paid'

/** It can't be paid any more. What was already taken goes back. */
export function closePayment(state: State, payment: Payment) {
  const { owner, ahead = 0, coins = 0 } = payment
  payment.status = 'void'
  delete payment.ahead
  delete payment.coins
  giveBack(state, payment, ahead)
  if (coins) giveCoins(state, owner, coins, ['Coins returned', '金币退回', 'コインの返却'])
}

/** The only way to pay money back: into the balance, however it was paid. */
export function giveBack(state: State, { owner, paid }: Payment, yen: number) {
  if (yen <= 0) return
  writeRecord(state, owner, WalletRecordType.refunded, yen)
  if (paid) paid.returned = (paid.returned ?? 0) + yen
}
