import DecimalJs from 'decimal.js'

/** Keeps every digit of the amounts and weights that pages add up. */
const Decimal = DecimalJs.clone({ precision: 60 })
export type Amount = number | string | DecimalJs

const isReadable = (value: unknown) =>
  value !== '' && value !== null && Math.abs(Number(value)) <= Number.MAX_SAFE_INTEGER

/**
 * Exact sums: `calculator(0.1).add(0.2).toFixed()` is "0.3". What isn't a number gives not-a-number, which travels
 * on through further sums.
 */
export function calculator(start: Amount | undefined | null) {
  const value = new Decimal(isReadable(start) ? start! : NaN)
  const operand = (amount: Amount) => new Decimal(isReadable(amount) ? amount : NaN)
  return {
    add: (amount: Amount) => value.add(operand(amount)),
    subtract: (amount: Amount) => value.sub(operand(amount)),
    multiply: (amount: Amount) => value.mul(operand(amount)),
    divide: (amount: Amount) => value.div(operand(amount)),
  }
}

/** An exact sum as plain text; what is missing counts as nothing. */
export const sumOf = (amounts: (Amount | null | undefined)[]): string =>
  amounts
    .reduce<DecimalJs>((sum, amount) => sum.add(isReadable(amount) ? amount! : 0), new Decimal(0))
    .toFixed()
