import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  change: ['积分变动', '積分變動', 'Coins changed', 'コインの増減'],
  exchanged: ['兑换成功', '兌換成功', 'The coupon is yours', '交換しました'],
  copyCode: ['复制邀请码', '複製邀請碼', 'Copy invitation code', '招待コードをコピー'],
  codeCopied: ['邀请码已复制', '邀請碼已複製', 'Invitation code copied', '招待コードをコピーしました'],
  monthBefore: ['上个月', '上個月', 'Month before', '前の月'],
  monthAfter: ['下个月', '下個月', 'Next month', '次の月'],
  yes: ['是', '是', 'Yes', 'はい'],
  no: ['否', '否', 'No', 'いいえ'],
})
