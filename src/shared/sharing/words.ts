/*
 * Holds the texts about a poster in four languages: its name, and what is told after it failed or
 * was saved.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  poster: { en: 'Poster', zh_CN: '海报', zh_TW: '海報', ja_JP: 'ポスター' },
  posterFailed: {
    en: 'The poster could not be made. Please try again later',
    zh_CN: '海报生成失败，请稍后再试',
    zh_TW: '海報製作失敗，請稍後再試',
    ja_JP: 'ポスターを作成できませんでした。しばらくしてからもう一度お試しください',
  },
  posterSaved: {
    en: 'Picture saved',
    zh_CN: '图片保存成功',
    zh_TW: '圖片已儲存',
    ja_JP: '画像を保存しました',
  },
})
