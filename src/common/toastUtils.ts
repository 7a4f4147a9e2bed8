import { ask, toast } from '@/container/dialogs'
import { i18n } from './i18n'
import { words } from './words'

/** Short notices and questions. */
export const $toastUtils = {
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
}
