/*
 * Holds the tips about the page that explains services: nothing is stored, what is stored is no
 * list, or the page doesn't open.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  noServices: {
    en: 'There are no services to show',
    zh_CN: '未获取到服务数据',
    zh_TW: '沒有取得服務資料',
    ja_JP: 'サービスの情報がありません',
  },
  unreadable: {
    en: 'The services could not be read',
    zh_CN: '获取服务数据失败',
    zh_TW: '無法取得服務資料',
    ja_JP: 'サービスの情報を読み込めませんでした',
  },
  noPage: {
    en: 'The page could not be opened',
    zh_CN: '页面跳转失败',
    zh_TW: '無法開啟頁面',
    ja_JP: 'ページを開けませんでした',
  },
})
