import { copy } from '@/container/clipboard'
import { i18n } from './i18n'
import { isKnown } from './reading'
import { $toastUtils } from './toastUtils'
import { words } from './words'

/** Copies a text and says whether it worked; without one there is nothing to copy. */
export async function copyText(text: string | number | null | undefined, told = i18n.copySucess) {
  if (isKnown(text)) $toastUtils.tips((await copy(String(text))) ? told : words.notCopied)
}
