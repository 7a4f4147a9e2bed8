import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  testServer: ['-测试', '-測試', '-test', '-テスト'],
})
