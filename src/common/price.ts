import { isKnown } from './reading'

type Amount = number | string | null | undefined

/** The currency in which everything is sold, for places without an amount. */
export const YEN = 'JPY'

const grouped = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',')

/** An amount as readers expect it, always on one line: what a server sends as "NZD1234.50" becomes "NZD 1,234.50". */
export const amountOf = (amount: Amount): string =>
  String(amount ?? '')
    .replace(/[\d.,]+/g, number => number.replace(/^\d{4,}/, grouped))
    .replace(/(\b[A-Z]{3}) ?(?=-?\d)|(\D) (?=-?\d)|(\d) ?(?=[A-Z]{3}\b)/g, '$1$2$3\u00a0')

/** There are no parts of a yen, though some sums come with decimals. */
const wholeYen = (yen: Amount) => String(yen ?? '').replace(/\.0+$/, '')

/** A price in yen as text; none where it isn't known. */
export const inYen = (yen: Amount): string => (isKnown(yen) ? amountOf(`${YEN} ${wholeYen(yen)}`) : '')

/** The same with the currency behind the number. */
export const yenLast = (yen: Amount): string => (isKnown(yen) ? amountOf(`${wholeYen(yen)} ${YEN}`) : '')

/** What a yen is worth in the member's currency: "1 JPY = 0.0112 NZD". */
export const rateOf = (rate: Amount, currency = ''): string =>
  `${yenLast(1)} = ${rate} ${currency}`.trim().replaceAll(' ', '\u00a0')
