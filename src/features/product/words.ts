/*
 * Holds one text in simplified and traditional Chinese, English and Japanese.
 */
import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  chooseSpec: ['请选择规格', '請選擇規格', 'Please select the specifications', '種類を選択してください'],
})
