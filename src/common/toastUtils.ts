import { ask, toast } from '@/container/dialogs'

/** Short notices and questions. */
export const $toastUtils = {
  tips(text: string) {
    toast(text, { milliseconds: 2000, isMasked: true })
  },
  success(text = '成功') {
    toast(text, { milliseconds: 1000, hasTick: true, isMasked: true })
  },
  /** Answers true for the confirm button, and false for any other way to close the dialog. */
  questionAsync: (text: string, title = '', confirm = '确定', cancel = '取消', hasCancel = true) =>
    ask({ title, text, confirm, cancel: hasCancel ? cancel : undefined }),
}
