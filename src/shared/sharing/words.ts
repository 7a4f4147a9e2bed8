import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  poster: ['海报', '海報', 'Poster', 'ポスター'],
  posterFailed: [
    '海报生成失败，请稍后再试',
    '海報製作失敗，請稍後再試',
    'The poster could not be made. Please try again later',
    'ポスターを作成できませんでした。しばらくしてからもう一度お試しください',
  ],
  posterSaved: ['图片保存成功', '圖片已儲存', 'Picture saved', '画像を保存しました'],
})
