import { joined } from '@/common/i18n'
import { appConfig } from '@/request/config'
import { words } from './words'

const numerals = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十']

/** In Chinese, the first ten new packages have Chinese numerals. */
export const packageName = (index: number) =>
  joined(words.package, (appConfig.CU_LANG_New === 'zh' && numerals[index]) || index + 1)
