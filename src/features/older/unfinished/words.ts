import { ownWords } from '@/common/ownWords'

/** Texts of pages that were never finished. They can be opened, but order nothing. */
export const words = ownWords({
  name: { en: 'Name', zh_CN: '姓名', zh_TW: '姓名', ja_JP: '氏名' },
  addAddress: { en: 'Add an address', zh_CN: '添加收货地址', zh_TW: '新增收貨地址', ja_JP: '住所を追加' },
  noAddress: {
    en: 'You have no address yet',
    zh_CN: '暂无你的地址请去添加哦~',
    zh_TW: '暫無你的地址請去新增哦~',
    ja_JP: '住所がまだ登録されていません',
  },
  goods: { en: 'Goods', zh_CN: '商品清单', zh_TW: '商品清單', ja_JP: '商品リスト' },
  next: { en: 'Next', zh_CN: '下一步', zh_TW: '下一步', ja_JP: '次へ' },
  back: { en: 'Back', zh_CN: '上一步', zh_TW: '上一步', ja_JP: '戻る' },
  broken: { en: 'Something went wrong', zh_CN: '系统错误', zh_TW: '系統錯誤', ja_JP: 'エラーが発生しました' },
  services: { en: 'Services', zh_CN: '服务费明细', zh_TW: '服務費明細', ja_JP: 'サービス料の内訳' },
  unpacking: {
    en: 'Unpacking (500 yen)',
    zh_CN: '拆包服务（500日元）',
    zh_TW: '拆包服務（500日圓）',
    ja_JP: '開封サービス（500円）',
  },
  unpackingTips: {
    en: 'We open the parcel and take five photos. The marketplace may refuse a refund afterwards.',
    zh_CN: '同意拆包，拍摄五张照片。拆封后可能无法按平台规则退款。',
    zh_TW: '同意拆包，拍攝五張照片。拆封後可能無法按平台規則退款。',
    ja_JP: '荷物を開封し、写真を5枚撮影します。開封後は返金を受けられない場合があります。',
  },
  check: {
    en: 'Checking the goods (300 yen each)',
    zh_CN: '商品确认服务（每件300日元）',
    zh_TW: '商品確認服務（每件300日圓）',
    ja_JP: '商品確認サービス（1点300円）',
  },
  noCheck: {
    en: 'No check: goods leave as they came, and the seller’s mistakes aren’t covered',
    zh_CN: '不确认：到货后直接发出，卖家错发不予赔付',
    zh_TW: '不確認：到貨後直接寄出，賣家錯發不予賠付',
    ja_JP: '確認しない：届いたまま発送し、出品者の誤りは補償されません',
  },
  withCheck: {
    en: 'Check on arrival: claims are possible for 14 days',
    zh_CN: '确认：到货后人工核对，14天内可申请理赔',
    zh_TW: '確認：到貨後人工核對，14天內可申請理賠',
    ja_JP: '確認する：到着時に照合し、14日以内なら補償を申請できます',
  },
  pay: { en: 'Ways to pay', zh_CN: '支付选择', zh_TW: '付款選擇', ja_JP: 'お支払い方法' },
  alipay: { en: 'Alipay', zh_CN: '支付宝', zh_TW: '支付寶', ja_JP: 'Alipay' },
  weChat: { en: 'WeChat', zh_CN: '微信', zh_TW: '微信', ja_JP: 'WeChat' },
  card: { en: 'Credit card', zh_CN: '信用卡', zh_TW: '信用卡', ja_JP: 'クレジットカード' },
  remark: { en: 'Your note', zh_CN: '订单留言', zh_TW: '訂單留言', ja_JP: 'メッセージ' },
  notice: {
    en: 'Orders can’t be cancelled by one side. Shipping abroad is paid once the goods are in our warehouse in Tokyo.',
    zh_CN: '下单后不可单方面取消。国际运费在商品到达东京仓库后支付。',
    zh_TW: '下單後不可單方面取消。國際運費在商品到達東京倉庫後支付。',
    ja_JP: '注文後の一方的なキャンセルはできません。国際送料は東京の倉庫に届いた後にお支払いいただきます。',
  },
  closed: {
    en: 'Orders are no longer placed here. Please use your cart',
    zh_CN: '此页面不再接受订单，请从购物袋下单',
    zh_TW: '此頁面不再接受訂單，請從購物袋下單',
    ja_JP: 'こちらでは注文できません。カートからご注文ください',
  },
  cart: { en: 'Your cart', zh_CN: '购物袋', zh_TW: '購物袋', ja_JP: 'カート' },
})
