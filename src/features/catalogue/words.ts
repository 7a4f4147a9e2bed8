import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  soldOut: ['该规格已售罄', '該規格已售完', 'This variant is sold out', 'この種類は売り切れです'],
  pictureLanguage: ['翻译', '翻譯', 'Language', '言語'],
})
