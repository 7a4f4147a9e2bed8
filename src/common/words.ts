/*
 * Gathers short interface texts in four languages: English, simplified Chinese, traditional
 * Chinese and Japanese. The texts lie in three tables by use, and each table goes through
 * `ownWords` once, when the module is first imported. Every entry has the same four keys, so a new
 * text needs all four translations to keep to that pattern.
 */
import { ownWords } from './ownWords'

/**
 * `notice` here and `title` in `refusalWords` agree in English and Japanese but differ in both
 * Chinese versions, so one can't stand in for the other. `leaving` promises that a second press of
 * the back key leaves the app.
 */
export const words = ownWords({
  success: { en: 'Done', zh_CN: '成功', zh_TW: '成功', ja_JP: '完了しました' },
  notice: { en: 'Notice', zh_CN: '提示信息', zh_TW: '提示訊息', ja_JP: 'お知らせ' },
  notCopied: {
    en: 'The text could not be copied',
    zh_CN: '复制失败',
    zh_TW: '複製失敗',
    ja_JP: 'コピーできませんでした',
  },
  leaving: {
    en: 'Press back again to leave the app',
    zh_CN: '再按一次返回键退出应用',
    zh_TW: '再按一次返回鍵離開應用程式',
    ja_JP: 'もう一度「戻る」を押すと、アプリを終了します',
  },
  systemError: {
    en: 'System Error!',
    zh_CN: '系统错误',
    zh_TW: '系統錯誤',
    ja_JP: 'システムエラーが発生しました',
  },
})

/** After a permission was refused. */
export const refusalWords = ownWords({
  title: { en: 'Notice', zh_CN: '提示', zh_TW: '提示', ja_JP: 'お知らせ' },
  text: {
    en: 'The permission was refused. You can grant it in the settings',
    zh_CN: '操作权限已被拒绝，请手动前往设置',
    zh_TW: '操作權限已被拒絕，請手動前往設定',
    ja_JP: 'アクセスが許可されていません。設定から許可してください',
  },
  confirm: { en: 'Settings', zh_CN: '立即设置', zh_TW: '立即設定', ja_JP: '設定を開く' },
})

/** Names of buttons that show only an icon, for screen readers. */
export const iconWords = ownWords({
  back: { en: 'Back', zh_CN: '返回', zh_TW: '返回', ja_JP: '戻る' },
  toTop: { en: 'Back to top', zh_CN: '回到顶部', zh_TW: '回到頂部', ja_JP: 'ページの先頭へ' },
  guide: {
    en: 'Guide. Tap to close it',
    zh_CN: '使用指南，点击关闭',
    zh_TW: '使用指南，點擊關閉',
    ja_JP: '使い方ガイド。タップして閉じます',
  },
  showPassword: { en: 'Show password', zh_CN: '显示密码', zh_TW: '顯示密碼', ja_JP: 'パスワードを表示' },
  otherPicture: { en: 'Another picture', zh_CN: '换一张图片', zh_TW: '換一張圖片', ja_JP: '別の画像にする' },
  like: { en: 'Favourite', zh_CN: '收藏', zh_TW: '收藏', ja_JP: 'お気に入り' },
  fewer: { en: 'Fewer', zh_CN: '减少', zh_TW: '減少', ja_JP: '減らす' },
  more: { en: 'More', zh_CN: '增加', zh_TW: '增加', ja_JP: '増やす' },
  translate: { en: 'Translate', zh_CN: '翻译', zh_TW: '翻譯', ja_JP: '翻訳' },
})
