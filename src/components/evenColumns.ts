import type { PickerOption } from 'vant'

const depthOf = (options: PickerOption[] = []): number =>
  options.length ? 1 + Math.max(...options.map(({ children }) => depthOf(children))) : 0

/**
 * The picker fails if one branch has fewer columns than another. So short ones get more columns with nothing to
 * choose.
 */
export const evenColumns = (options: PickerOption[], levels = depthOf(options)): PickerOption[] =>
  options.map(({ children = [], ...option }) => ({
    ...option,
    children:
      levels > 1
        ? evenColumns(children.length ? children : [{ text: '', value: '' }], levels - 1)
        : undefined,
  }))
