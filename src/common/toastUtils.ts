import { ask, toast } from '@/container/dialogs'
import { i18n } from './i18n'
import { words } from './words'

/** What pages tell and ask. */
export const $toastUtils = {
  /** A short message that disappears by itself. */
  tips(text: string) {
    toast(text, { milliseconds: 2000, isMasked: true })
  },
  success(text = words.success) {
    toast(text, { milliseconds: 1000, hasTick: true, isMasked: true })
  },
  /** Answers true for the confirm button, and false for any other way to close the dialog. */
  questionAsync: (
    text: string,
    title = '',
    confirm: string = i18n.idetermine,
    cancel: string = i18n.icancel,
    hasCancel = true,
  ) => ask({ title, text, confirm, cancel: hasCancel ? cancel : undefined }),
  /** A message with one button, which stays until the member taps it. */
  notice: (text: string, title: string = i18n.itips) => ask({ title, text, confirm: i18n.idetermine }),
}
