import { reactive } from 'vue'
import type { Settings } from './settings'

interface Sheet {
  show: boolean
  types: keyof Settings
  title: string
  onConfirm?: (value?: unknown) => unknown
  defaultValues?: unknown
  step?: boolean
  search?: boolean
  showCancel?: boolean
  height?: string
}

/** One `SettingPopup` for everything that can be changed on a page: bind `sheet` to it, and let `edit` open it. */
export function useSettingSheet() {
  const sheet = reactive<Sheet>({ show: false, types: 'invite', title: '' })

  /** `take` gets the confirmed value; it isn't called when the member has changed nothing. */
  function edit<Kind extends keyof Settings>(
    types: Kind,
    title: string,
    take: (value: Settings[Kind]) => unknown,
    more: Pick<Sheet, 'defaultValues' | 'step' | 'search' | 'showCancel' | 'height'> = {},
  ) {
    const { defaultValues, step, search, showCancel, height } = more
    Object.assign(sheet, { types, title, defaultValues, step, search, showCancel, height, show: true })
    sheet.onConfirm = value => (value === undefined ? undefined : take(value as Settings[Kind]))
  }

  return { sheet, edit }
}
