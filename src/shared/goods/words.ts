/*
 * Supplies the message for goods that can't be shown, in four languages.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  notHere: {
    en: 'This product can’t be shown here',
    zh_CN: '该商品无法在此显示',
    zh_TW: '此商品無法在此顯示',
    ja_JP: 'この商品はここでは表示できません',
  },
})
