import type { State } from './state'

/** A new number for anything: digits only, since the customer-service chat reads it as a number. */
export const newNumber = (state: Pick<State, 'lastNumber'>) => String(++state.lastNumber)

export const newId = (state: Pick<State, 'lastNumber'>) => ++state.lastNumber

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
