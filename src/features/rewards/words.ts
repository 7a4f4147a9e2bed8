/*
 * Holds the texts for coin changes, exchanged coupons, invitation codes and the steps between
 * months, where each entry has the same four languages and goes through `ownWords`.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  change: { en: 'Coins changed', zh_CN: '积分变动', zh_TW: '積分變動', ja_JP: 'コインの増減' },
  exchanged: { en: 'The coupon is yours', zh_CN: '兑换成功', zh_TW: '兌換成功', ja_JP: '交換しました' },
  copyCode: {
    en: 'Copy invitation code',
    zh_CN: '复制邀请码',
    zh_TW: '複製邀請碼',
    ja_JP: '招待コードをコピー',
  },
  codeCopied: {
    en: 'Invitation code copied',
    zh_CN: '邀请码已复制',
    zh_TW: '邀請碼已複製',
    ja_JP: '招待コードをコピーしました',
  },
  monthBefore: { en: 'Month before', zh_CN: '上个月', zh_TW: '上個月', ja_JP: '前の月' },
  monthAfter: { en: 'Next month', zh_CN: '下个月', zh_TW: '下個月', ja_JP: '次の月' },
})
