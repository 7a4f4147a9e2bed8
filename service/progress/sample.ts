import { WalletRecordType } from '../../src/api/codes'
import { balanceOf, writeRecord } from '../payments/balance'
import { payables } from '../payments/payables'
import { paymentOf } from '../payments/rules'
import { newNumber } from '../numbers'
import type { State } from '../state'
import { days } from '../time'
import type { Thing } from './thing'

/**
 * Lets a sample thing begin so many days ago and go through these statuses. It stays there until the operator moves
 * it.
 */
export function live<T extends Thing>(thing: T, daysAgo: number, ...way: T['status'][]): T {
  const begun = Date.now() - daysAgo * days
  const pause = (daysAgo * days * 0.8) / way.length
  thing.log = way.map((status, index) => ({ status, at: begun + index * pause })) as typeof thing.log
  thing.status = way[way.length - 1]
  thing.rests = true
  return thing
}

/** Says that a sample payment was made so many days ago. The thing itself isn't moved. */
export function settled(
  state: State,
  sn: string,
  daysAgo: number,
  way: 'balance' | 'credit_card' = 'balance',
) {
  const payment = paymentOf(state, sn)
  const at = Date.now() - daysAgo * days
  const yen = payables[payment.type].due(state, payment)
  const fromBalance = way === 'balance' ? yen : 0
  if (fromBalance) writeRecord(state, payment.owner, WalletRecordType.spent, -yen, at)
  payment.status = 'paid'
  payment.paid = { way, yen, fromBalance, serialNumber: `T${newNumber(state)}`, at }
}

/** Gives a sample member this balance, with wallet records of every kind. */
export function fillBalance(state: State, member: number, yen: number) {
  const { paidIn, given, frozen, released } = WalletRecordType
  const write = (type: WalletRecordType, amount: number, daysAgo: number) =>
    writeRecord(state, member, type, amount, Date.now() - daysAgo * days)
  write(given, 1000, 40)
  write(frozen, -2000, 4)
  write(released, 2000, 3)
  write(paidIn, 10_000, 16)
  write(paidIn, yen - balanceOf(state, member).available, 200)
}
