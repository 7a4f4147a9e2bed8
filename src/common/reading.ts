/** Servers leave out what they don't know, or send null or an empty text for it. */
export const isKnown = <Value>(value: Value | '' | null | undefined): value is Value =>
  value !== undefined && value !== null && value !== ''

/** Whether a sum in yen is known. It may be 0: a coupon can pay all of it. */
export const isSum = (yen: number | string | null | undefined) => isKnown(yen) && Number(yen) >= 0

/** Whether goods have a price. Nothing is free: a 0 means that the price is missing. */
export const isPrice = (yen: number | string | null | undefined) => Number(yen) > 0

/** The entries of a list without the empty ones. An empty list where there is none. */
export const listOf = <Entry>(list: readonly (Entry | null | undefined)[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.filter(entry => entry !== null && entry !== undefined) : []

/** Labels that come as a list, or as one text with bars between them. */
export const labelsOf = (labels: string | readonly unknown[] | null | undefined): string[] =>
  (typeof labels === 'string' ? labels.split('|') : listOf(labels).map(String)).filter(label => label)

/** Whether one of a record's texts contains what the member looks for. */
export function mentions(texts: unknown[], keyword: string) {
  const sought = keyword.trim().toLowerCase()
  return texts.some(text =>
    String(text ?? '')
      .toLowerCase()
      .includes(sought),
  )
}

/** A record whose codes may have come as texts. A missing code stays missing and doesn't become 0. */
export const withCodes = <Row extends object>(row: Row, ...fields: (keyof Row)[]): Row => ({
  ...row,
  ...Object.fromEntries(fields.flatMap(field => (isKnown(row[field]) ? [[field, Number(row[field])]] : []))),
})
