import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  year: ['{year}年', '{year}年', '{year} Year', '{year}年'],
  day: ['{day}日', '{day}日', '{day} Day', '{day}日'],
  tooManyTags: [
    '最多只能选择{max}个标签',
    '最多只能選擇{max}個標籤',
    'You can choose up to {max} tags',
    'タグは{max}個まで選べます',
  ],
})
