import { copy } from '@/container/clipboard'
import { i18n } from './i18n'
import { $toastUtils } from './toastUtils'

/** Copies a text and says so. */
export async function copyText(text: string | number, told = i18n.copySucess) {
  if (await copy(String(text))) $toastUtils.tips(told)
}
