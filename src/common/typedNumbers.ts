/**
 * Whole yen or pieces, as people type and paste them: "8.400", "8,400.00 JPY" and "８４００" are all 8400. A part of a
 * yen is left off. The digits are counted here, since a field with a `maxlength` would cut "100,000" before it is read.
 */
export const wholeNumber = (typed: unknown, most = 9) =>
  String(typed ?? '')
    .normalize('NFKC')
    .replace(/[.,]\d{1,2}\D*$/, '')
    .replace(/\D/g, '')
    .replace(/^0+(?=\d)/, '')
    .slice(0, most)

/** A weight. Many keyboards have a comma instead of the point. */
export const decimalNumber = (typed: string) =>
  typed
    .normalize('NFKC')
    .replace(/,/g, '.')
    .replace(/[^\d.]/g, '')
    .match(/^\d*\.?|\d+/g)!
    .join('')
