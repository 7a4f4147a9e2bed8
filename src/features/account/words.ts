/*
 * Holds the account pages' own texts in English, simplified and traditional Chinese, and Japanese.
 * Each wording of remove needs its {name}, whose place varies: it ends the English text but begins
 * the Japanese one.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  signingIn: { en: 'Login...', zh_CN: '登录中...', zh_TW: '登入中...', ja_JP: 'ログイン中…' },
  wechatBound: {
    en: 'WeChat is bound',
    zh_CN: '微信绑定成功',
    zh_TW: '微信綁定成功',
    ja_JP: 'WeChatと連携しました',
  },
  remove: { en: 'Remove {name}', zh_CN: '移除{name}', zh_TW: '移除{name}', ja_JP: '{name}を外す' },
  avatar: { en: 'Change the picture', zh_CN: '更换头像', zh_TW: '更換頭像', ja_JP: '写真を変更' },
  removeAvatar: { en: 'Remove the picture', zh_CN: '移除头像', zh_TW: '移除頭像', ja_JP: '写真を削除' },
  lastStep: {
    en: 'Last step: your account opens when you save.',
    zh_CN: '最后一步：保存后，账号即开通。',
    zh_TW: '最後一步：儲存後，帳號即開通。',
    ja_JP: '最後のステップです。保存するとアカウントが作成されます。',
  },
})
