/*
 * Shows a message and, once the notice has been answered, moves on: to a route, back, or into a
 * function. Only `tips` doesn't wait.
 */
import { ask, toast } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { goBack } from './goBack'
import { i18n } from './i18n'
import { $toastUtils } from './toastUtils'

const notice = (text: string | number) => $toastUtils.notice(String(text))

/** Shows the messages of legacy replies. For everything else use `$toastUtils`. */
export const commonDialogs = {
  tips(text: string | number, milliseconds = 3500) {
    toast(String(text), { milliseconds })
  },

  // An empty text or a 0 opens no dialog.
  async alert(text?: string | number) {
    if (text) await notice(text)
  },

  async alertgoto(text: string, route: string) {
    await notice(text)
    pages.follow(route)
  },

  // Replaces the current page, so going back doesn't return to it; without a route the member
  // stays.
  async alertlink(text: string, route?: string) {
    await notice(text)
    if (route) pages.follow(route, {}, 'replace')
  },

  async alertback(text: string) {
    await notice(text)
    goBack()
  },

  async alertfunc(text: string, then: () => unknown) {
    await notice(text)
    await then()
  },

  async alertmethod(
    text: string,
    onConfirm: () => unknown,
    title: string = i18n.itips,
    onCancel?: () => unknown,
    cancel: string = i18n.icancel,
    confirm: string = i18n.idetermine,
  ) {
    const isConfirmed = await ask({ title, text, confirm, cancel })
    // Without `onCancel`, a refusal simply ends the call.
    await (isConfirmed ? onConfirm() : onCancel?.())
  },
}
