import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  inReview: ['未审核', '未審核', 'Not reviewed yet', '審査待ち'],
  accepted: ['已审核', '已審核', 'Reviewed', '審査済み'],
  rejected: ['已驳回', '已駁回', 'Rejected', '却下'],
  linkCopied: ['链接已复制', '連結已複製', 'Link copied', 'リンクをコピーしました'],
})
