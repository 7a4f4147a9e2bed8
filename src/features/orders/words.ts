import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  description: ['服务描述', '服務描述', 'Service Description', 'サービスの説明'],
  freeItemsFirst: [
    '请先取消下方订单商品',
    '請先取消下方的訂單商品',
    'Please deselect the order items below first',
    '先に下の注文商品の選択を外してください',
  ],
  chooseItems: [
    '请在下方选择订单商品',
    '請在下方選擇訂單商品',
    'Please choose the order items below',
    '下から注文商品を選択してください',
  ],
  noPhotos: ['暂无照片', '尚無照片', 'There are no photos yet', '写真はまだありません'],
})
