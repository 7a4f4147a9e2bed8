/*
 * Gives the texts about services, the choice of order items and missing photos, each in the same
 * four languages, with the language codes as keys for `ownWords`.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  description: { en: 'Service Description', zh_CN: '服务描述', zh_TW: '服務描述', ja_JP: 'サービスの説明' },
  freeItemsFirst: {
    en: 'Please deselect the order items below first',
    zh_CN: '请先取消下方订单商品',
    zh_TW: '請先取消下方的訂單商品',
    ja_JP: '先に下の注文商品の選択を外してください',
  },
  chooseItems: {
    en: 'Please choose the order items below',
    zh_CN: '请在下方选择订单商品',
    zh_TW: '請在下方選擇訂單商品',
    ja_JP: '下から注文商品を選択してください',
  },
  noPhotos: {
    en: 'There are no photos yet',
    zh_CN: '暂无照片',
    zh_TW: '尚無照片',
    ja_JP: '写真はまだありません',
  },
})
