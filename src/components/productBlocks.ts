/**
 * Cuts a list into blocks. A block that holds the same as before stays the same list, so that it isn't drawn again
 * when the list grows.
 */
export function cutBlocks<Item>(items: readonly Item[], size: number, before: Item[][] = []): Item[][] {
  const blocks: Item[][] = []
  for (let start = 0; start < items.length; start += size) {
    const old = before[blocks.length]
    const block = items.slice(start, start + size)
    const isSame = old?.length === block.length && old.every((item, index) => item === block[index])
    blocks.push(isSame ? old : block)
  }
  return blocks
}
