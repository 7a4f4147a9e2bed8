import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  signingIn: ['登录中...', '登入中...', 'Login...', 'ログイン中…'],
  wechatBound: ['微信绑定成功', '微信綁定成功', 'WeChat is bound', 'WeChatと連携しました'],
  remove: ['移除{name}', '移除{name}', 'Remove {name}', '{name}を外す'],
  avatar: ['更换头像', '更換頭像', 'Change the picture', '写真を変更'],
  removeAvatar: ['移除头像', '移除頭像', 'Remove the picture', '写真を削除'],
  lastStep: [
    '最后一步：保存后，账号即开通。',
    '最後一步：儲存後，帳號即開通。',
    'Last step: your account opens when you save.',
    '最後のステップです。保存するとアカウントが作成されます。',
  ],
})
