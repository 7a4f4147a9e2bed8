import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  received: ['领取成功', '領取成功', 'The reward is yours', '特典を受け取りました'],
})
