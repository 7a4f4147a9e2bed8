import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseSpec: ['请选择规格', '請選擇規格', 'Please select the specifications', '種類を選択してください'],
  createPoster: ['生成海报', '製作海報', 'Make a poster', 'ポスターを作る'],
  copyLink: ['复制链接', '複製連結', 'Copy the link', 'リンクをコピー'],
  posterFailed: [
    '海报生成失败，请稍后再试',
    '海報製作失敗，請稍後再試',
    'The poster could not be made. Please try again later',
    'ポスターを作成できませんでした。しばらくしてからもう一度お試しください',
  ],
  posterSaved: ['图片保存成功', '圖片已儲存', 'Picture saved', '画像を保存しました'],
})
