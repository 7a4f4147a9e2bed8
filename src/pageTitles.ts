import { i18n } from './common/i18n'
import { ownWords } from './common/ownWords'

const words = ownWords({
  费用确认: ['费用确认', '費用確認', 'Cost Confirmation', '料金の確認'],
  包裹详情: ['包裹详情', '包裹詳情', 'Package Details', '荷物の詳細'],
  小额免密: ['小额免密', '小額免密碼', 'Password-free payment', '少額パスワード不要'],
  我的地址: ['我的地址', '我的地址', 'My addresses', 'お届け先住所'],
})

const ofCatalogue: Record<string, () => string> = {
  订单确认: () => i18n.orderConfirm,
  选择支付: () => i18n.v2.choosePayment,
  近期邀请: () => i18n.v2.recentInvite,
  新闻资讯: () => i18n.newsInfo,
  PayPal支付: () => i18n.paypalPay,
  客服: () => i18n.customerService,
}

/** The route table names pages in Chinese; under the container's bar the member reads their titles in his own language. */
export const pageTitle = (title: string): string =>
  ofCatalogue[title]?.() ?? words[title as keyof typeof words] ?? title
