import { ownWords } from './common/ownWords'

/** Titles of pages under the container's bar, where the catalogue has none. */
export const titles = ownWords({
  costs: ['费用确认', '費用確認', 'Cost Confirmation', '料金の確認'],
  parcel: ['包裹详情', '包裹詳情', 'Package Details', '荷物の詳細'],
  smallPayments: ['小额免密', '小額免密碼', 'Password-free payment', '少額パスワード不要'],
})
