/**
 * Cuts a list into pieces. An unchanged piece stays the same list, so that it isn't drawn again when the whole list
 * grows.
 */
export function cutList<Item>(items: readonly Item[], size: number, before: Item[][] = []): Item[][] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, index) => {
    const piece = items.slice(index * size, (index + 1) * size)
    const old = before[index]
    return old?.length === piece.length && old.every((item, at) => item === piece[at]) ? old : piece
  })
}
