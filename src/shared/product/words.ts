import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseSpec: ['请选择规格', '請選擇規格', 'Please select the specifications', '種類を選択してください'],
  createPoster: ['生成海报', '製作海報', 'Make a poster', 'ポスターを作る'],
  copyLink: ['复制链接', '複製連結', 'Copy the link', 'リンクをコピー'],
})
