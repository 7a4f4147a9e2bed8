import { ownWords } from './ownWords'

export const words = ownWords({
  success: ['成功', '成功', 'Done', '完了しました'],
  notice: ['提示信息', '提示訊息', 'Notice', 'お知らせ'],
  leaving: [
    '再按一次返回键退出应用',
    '再按一次返回鍵離開應用程式',
    'Press back again to leave the app',
    'もう一度「戻る」を押すと、アプリを終了します',
  ],
  systemError: ['系统错误', '系統錯誤', 'System Error!', 'システムエラーが発生しました'],
})

/** What buttons that show only an icon are called, for those who hear the screen. */
export const iconWords = ownWords({
  back: ['返回', '返回', 'Back', '戻る'],
  toTop: ['回到顶部', '回到頂部', 'Back to top', 'ページの先頭へ'],
  guide: [
    '使用指南，点击关闭',
    '使用指南，點擊關閉',
    'Guide. Tap to close it',
    '使い方ガイド。タップして閉じます',
  ],
  showPassword: ['显示密码', '顯示密碼', 'Show password', 'パスワードを表示'],
  otherPicture: ['换一张图片', '換一張圖片', 'Another picture', '別の画像にする'],
  like: ['收藏', '收藏', 'Favourite', 'お気に入り'],
  fewer: ['减少', '減少', 'Fewer', '減らす'],
  more: ['增加', '增加', 'More', '増やす'],
  translate: ['翻译', '翻譯', 'Translate', '翻訳'],
})
