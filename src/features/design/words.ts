import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  startsIn: ['距开始', '距開始', 'Starts in', '開始まで'],
  endsIn: ['距结束', '距結束', 'Ends in', '終了まで'],
  more: ['更多', '更多', 'More', 'もっと見る'],
  enter: ['进入', '進入', 'Enter', '入る'],
  hours: ['时', '時', 'h', '時間'],
  minutes: ['分', '分', 'min', '分'],
  seconds: ['秒', '秒', 's', '秒'],
  others: ['换一换', '換一換', 'Show others', '別のものを見る'],
  category: ['分类', '分類', 'Category ', 'カテゴリー'],
  off: ['off', 'off', 'off', 'OFF'],
  shared: ['分享成功', '分享成功', 'Shared', 'シェアしました'],
  play: ['播放', '播放', 'Play', '再生'],
  limited: ['限时', '限時', 'Limited', '期間限定'],
  flashSale: ['秒杀', '秒殺', 'Flash sale', 'タイムセール'],
  left: ['还剩', '還剩', 'Time left', '残り'],
})
