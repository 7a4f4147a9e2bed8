import DecimalJs from 'decimal.js'

/** Keeps every digit of the amounts and weights that pages add up. */
const Decimal = DecimalJs.clone({ precision: 60 })
export type Amount = number | string | DecimalJs

const isReadable = (value: unknown) =>
  value !== '' && value !== null && Math.abs(Number(value)) <= Number.MAX_SAFE_INTEGER

/** Blanks around a number are forgiven. */
function read(value: Amount | null | undefined): DecimalJs {
  const amount = typeof value === 'string' ? value.trim() : value
  return new Decimal(isReadable(amount) ? amount! : NaN)
}

/**
 * Exact sums: `calculator(0.1).add(0.2).toFixed()` is "0.3". Anything that is no number gives NaN, and so do all sums
 * with it.
 */
export function calculator(start: Amount | undefined | null) {
  const value = read(start)
  return {
    add: (amount: Amount) => value.add(read(amount)),
    subtract: (amount: Amount) => value.sub(read(amount)),
    multiply: (amount: Amount) => value.mul(read(amount)),
    divide: (amount: Amount) => value.div(read(amount)),
  }
}

/** An exact sum as plain text; what is missing counts as nothing. */
export const sumOf = (amounts: (Amount | null | undefined)[]): string =>
  amounts
    .map(read)
    .reduce((sum, amount) => (amount.isNaN() ? sum : sum.add(amount)), new Decimal(0))
    .toFixed()
