import { copy } from '@/container/clipboard'
import { i18n } from './i18n'
import { isKnown } from './reading'
import { $toastUtils } from './toastUtils'

/** Copies a text and says so; without one there is nothing to copy. */
export async function copyText(text: string | number | null | undefined, told = i18n.copySucess) {
  if (isKnown(text) && (await copy(String(text)))) $toastUtils.tips(told)
}
