/*
 * Gives texts for dates and for a limit on tags in four languages, with named places such as
 * {max}.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  year: { en: '{year} Year', zh_CN: '{year}年', zh_TW: '{year}年', ja_JP: '{year}年' },
  day: { en: '{day} Day', zh_CN: '{day}日', zh_TW: '{day}日', ja_JP: '{day}日' },
  tooManyTags: {
    en: 'You can choose up to {max} tags',
    zh_CN: '最多只能选择{max}个标签',
    zh_TW: '最多只能選擇{max}個標籤',
    ja_JP: 'タグは{max}個まで選べます',
  },
})
