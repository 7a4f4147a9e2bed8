import type { CartChange, CartLine } from '@/api/memberCart'

/** The lines of one seller on one site. */
export interface SellerGroup extends Pick<CartLine, 'sellersId' | 'sellersName' | 'siteId' | 'siteLogo'> {
  key: string
  children: CartLine[]
}

/** Groups are in the order of their first line, and lines in the server's order. */
export function buildGroups(lines: CartLine[]): SellerGroup[] {
  const groups = new Map<string, SellerGroup>()
  for (const line of lines) {
    const { sellersId, sellersName, siteId, siteLogo } = line
    const key = `${sellersId}_${siteId}`
    const group = groups.get(key)
    if (group) group.children.push(line)
    else groups.set(key, { key, sellersId, sellersName, siteId, siteLogo, children: [line] })
  }
  return [...groups.values()]
}

/** The chosen options, each as "name:value". */
export function attributeArr({ attribute }: Pick<CartLine, 'attribute'>): string[] {
  if (!attribute) return []
  try {
    const options: unknown = JSON.parse(attribute)
    if (typeof options !== 'object' || !options) return []
    return Object.entries(options).map(([name, value]) => `${name}:${value}`)
  } catch {
    return []
  }
}

/** Whether every line that can be ordered is ticked. */
export function isCheckAll(lines: CartLine[]): boolean {
  const valid = lines.filter(({ status }) => status)
  return valid.length > 0 && valid.every(({ isCheck }) => isCheck)
}

/** The change for a tap on "select all"; nothing when no line can be ordered. */
export const checkAllChange = (lines: CartLine[]): CartChange | undefined =>
  lines.some(({ status }) => status)
    ? { cartProductId: '', isCheck: !isCheckAll(lines), isCheckAll: true }
    : undefined

/** The lines as they will be after the change. */
export function withChange(lines: CartLine[], change: CartChange): CartLine[] {
  const isTouched = (line: CartLine) => (change.isCheckAll ? line.status : line.id === change.cartProductId)
  return lines.map(line => {
    const { isCheck, quantity = line.quantity } = change
    const isSame = line.isCheck === isCheck && line.quantity === quantity
    return isTouched(line) && !isSame ? { ...line, isCheck, quantity } : line
  })
}

/** Whether a later change makes this one needless. */
export const isOvertaken = (change: CartChange, later: CartChange[]) =>
  later.some(
    ({ cartProductId, quantity }) => cartProductId === change.cartProductId && (quantity || !change.quantity),
  )

/** Most values are simple. Only the list of services needs a deep comparison. */
const isSame = (value: unknown, other: unknown) =>
  value === other || (typeof value === 'object' && JSON.stringify(value) === JSON.stringify(other))

/** The new lines. An unchanged line keeps its old record, so that it isn't drawn again. */
export function keepUnchanged(before: CartLine[], after: CartLine[]): CartLine[] {
  const known = new Map(before.map(line => [line.id, line]))
  return after.map(line => {
    const old = known.get(line.id)
    const fields = Object.keys(line) as (keyof CartLine)[]
    return old && fields.every(field => isSame(line[field], old[field])) ? old : line
  })
}

/** The first groups, with at most so many lines. The last group may be cut. */
export function firstLines(groups: SellerGroup[], count: number): SellerGroup[] {
  const shown: SellerGroup[] = []
  let left = count
  for (const group of groups) {
    if (left <= 0) break
    shown.push(group.children.length > left ? { ...group, children: group.children.slice(0, left) } : group)
    left -= group.children.length
  }
  return shown
}
