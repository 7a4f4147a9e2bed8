import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  noServices: [
    '未获取到服务数据',
    '沒有取得服務資料',
    'There are no services to show',
    'サービスの情報がありません',
  ],
  unreadable: [
    '获取服务数据失败',
    '無法取得服務資料',
    'The services could not be read',
    'サービスの情報を読み込めませんでした',
  ],
  noPage: ['页面跳转失败', '無法開啟頁面', 'The page could not be opened', 'ページを開けませんでした'],
})
