/*
 * Texts for three review states and for a copied link, each given in the same four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  inReview: { en: 'Not reviewed yet', zh_CN: '未审核', zh_TW: '未審核', ja_JP: '審査待ち' },
  accepted: { en: 'Reviewed', zh_CN: '已审核', zh_TW: '已審核', ja_JP: '審査済み' },
  rejected: { en: 'Rejected', zh_CN: '已驳回', zh_TW: '已駁回', ja_JP: '却下' },
  linkCopied: {
    en: 'Link copied',
    zh_CN: '链接已复制',
    zh_TW: '連結已複製',
    ja_JP: 'リンクをコピーしました',
  },
})
