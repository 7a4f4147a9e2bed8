import { ownWords } from '@/common/ownWords'

/** Of pages that were never finished: they show, and order nothing. */
export const words = ownWords({
  name: ['姓名', '姓名', 'Name', '氏名'],
  addAddress: ['添加收货地址', '新增收貨地址', 'Add an address', '住所を追加'],
  noAddress: [
    '暂无你的地址请去添加哦~',
    '暫無你的地址請去新增哦~',
    'You have no address yet',
    '住所がまだ登録されていません',
  ],
  goods: ['商品清单', '商品清單', 'Goods', '商品リスト'],
  next: ['下一步', '下一步', 'Next', '次へ'],
  back: ['上一步', '上一步', 'Back', '戻る'],
  broken: ['系统错误', '系統錯誤', 'Something went wrong', 'エラーが発生しました'],
  services: ['服务费明细', '服務費明細', 'Services', 'サービス料の内訳'],
  unpacking: ['拆包服务（500日元）', '拆包服務（500日圓）', 'Unpacking (500 yen)', '開封サービス（500円）'],
  unpackingTips: [
    '同意拆包，拍摄五张照片。拆封后可能无法按平台规则退款。',
    '同意拆包，拍攝五張照片。拆封後可能無法按平台規則退款。',
    'We open the parcel and take five photos. The marketplace may refuse a refund afterwards.',
    '荷物を開封し、写真を5枚撮影します。開封後は返金を受けられない場合があります。',
  ],
  check: [
    '商品确认服务（每件300日元）',
    '商品確認服務（每件300日圓）',
    'Checking the goods (300 yen each)',
    '商品確認サービス（1点300円）',
  ],
  noCheck: [
    '不确认：到货后直接发出，卖家错发不予赔付',
    '不確認：到貨後直接寄出，賣家錯發不予賠付',
    'No check: goods leave as they came, and the seller’s mistakes aren’t covered',
    '確認しない：届いたまま発送し、出品者の誤りは補償されません',
  ],
  withCheck: [
    '确认：到货后人工核对，14天内可申请理赔',
    '確認：到貨後人工核對，14天內可申請理賠',
    'Check on arrival: claims are possible for 14 days',
    '確認する：到着時に照合し、14日以内なら補償を申請できます',
  ],
  pay: ['支付选择', '付款選擇', 'Ways to pay', 'お支払い方法'],
  alipay: ['支付宝', '支付寶', 'Alipay', 'Alipay'],
  weChat: ['微信', '微信', 'WeChat', 'WeChat'],
  card: ['信用卡', '信用卡', 'Credit card', 'クレジットカード'],
  remark: ['订单留言', '訂單留言', 'Your note', 'メッセージ'],
  notice: [
    '下单后不可单方面取消。国际运费在商品到达东京仓库后支付。',
    '下單後不可單方面取消。國際運費在商品到達東京倉庫後支付。',
    'Orders can’t be cancelled by one side. Shipping abroad is paid once the goods are in our warehouse in Tokyo.',
    '注文後の一方的なキャンセルはできません。国際送料は東京の倉庫に届いた後にお支払いいただきます。',
  ],
  closed: [
    '此页面不再接受订单，请从购物袋下单',
    '此頁面不再接受訂單，請從購物袋下單',
    'Orders are no longer placed here. Please use your cart',
    'こちらでは注文できません。カートからご注文ください',
  ],
  cart: ['购物袋', '購物袋', 'Your cart', 'カート'],
})
