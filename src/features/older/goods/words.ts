import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  /** Month, day, hours and minutes. */
  moment: ['m月d日h:i', 'm月d日h:i', 'm/d h:i', 'm月d日h:i'],
  gone: ['该页面已下线', '該頁面已下線', 'This page is no longer there', 'このページは終了しました'],
})
