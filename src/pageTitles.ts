import { ownWords } from './common/ownWords'

/** Titles of pages under the container's bar, where the catalogue has none. */
export const titles = ownWords({
  costs: { en: 'Cost Confirmation', zh_CN: '费用确认', zh_TW: '費用確認', ja_JP: '料金の確認' },
  package: { en: 'Package Details', zh_CN: '包裹详情', zh_TW: '包裹詳情', ja_JP: '荷物の詳細' },
  smallPayments: {
    en: 'Password-free payment',
    zh_CN: '小额免密',
    zh_TW: '小額免密碼',
    ja_JP: '少額パスワード不要',
  },
})
