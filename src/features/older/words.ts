import { ownWords } from '@/common/ownWords'

export const words = ownWords({
  favourites: ['我的收藏', '我的收藏', 'My favourites', 'お気に入り'],
  rules: ['规则说明', '規則說明', 'Rules', 'ルール'],
  close: ['关闭', '關閉', 'Close', '閉じる'],
  siteFail: [
    '网站链接获取失败',
    '網站連結獲取失敗',
    'Failed to get website link',
    'サイトのリンクを取得できませんでした',
  ],
  noIntroduction: ['暂无介绍', '暫無介紹', 'No introduction', '紹介文はありません'],
  enterGood: [
    '请手动填写相关商品信息',
    '請手動填寫相關商品資訊',
    'Please fill in the relevant product information manually',
    '商品情報を手動で入力してください',
  ],
  priceRange: ['价格浮动范围 ', '價格浮動範圍 ', 'Price margin ', '価格の変動幅 '],
  /** Two languages do without. */
  toNextLevel: ['距离{name}还差{num}经验值', '', '{num} experience points away from {name}', ''],
  /** Month, day, hours and minutes. */
  moment: ['m月d日h:i', 'm月d日h:i', 'm/d h:i', 'm月d日h:i'],
  bestSellers: ['今日热销', '今日熱銷', 'Today’s best sellers', '本日の売れ筋'],
  ofTheDay: ['24小时内超人气热卖产品', '24小時內超人氣熱賣產品', 'Last 24 hours', '24時間以内の人気商品'],
  currencyNote: [
    '结算货币为日币JPY，其他货币仅为显示作用，随实时汇率波动。由于不同第三方支付实时汇率不同，订单实付以您选择的支付方式最终结算金额为准。',
    '結算貨幣為日幣JPY，其他貨幣僅供顯示，隨即時匯率波動。由於各第三方支付的即時匯率不同，實付金額以您選擇的付款方式最終結算金額為準。',
    'You are charged in Japanese yen (JPY). Other currencies are a guide and follow the exchange rate. What you pay in the end depends on the rate of the way to pay that you choose.',
    '決済通貨は日本円（JPY）です。他の通貨は目安で、為替により変動します。実際のお支払い額は、選択した決済方法の換算レートによって決まります。',
  ],
  packagesWithOrders: [
    '请在订单中查看包裹',
    '請在訂單中查看包裹',
    'You find your packages with their orders',
    '荷物はご注文からご確認いただけます',
  ],
  noPictures: ['暂无图片', '暫無圖片', 'No pictures yet', 'まだ写真がありません'],
  weChat: ['微信', '微信', 'WeChat', 'WeChat'],
  h5Pay: ['H5支付', 'H5支付', 'Pay on a web page', 'ウェブページで支払う'],
  miniProgramPay: ['小程序支付', '小程式支付', 'Pay in the mini program', 'ミニプログラムで支払う'],
  unionPay: ['银联', '銀聯', 'UnionPay', '銀聯'],
  couponsOpen: ['张优惠券', '張優惠券', 'coupons', '枚のクーポン'],
  leastLeft: [
    '使用积分或优惠券后，该订单的剩余金额不能小于100元',
    '使用積分或優惠券後，該訂單的剩餘金額不能小於100元',
    'After gold and coupons, at least 100 yen must be left to pay',
    'コインやクーポンを使った後のお支払い額は100円以上である必要があります',
  ],
  oneYen: ['（1金币=1日元）', '（1金幣=1日圓）', '(1 gold = 1 yen)', '（1コイン=1円）'],
  noPackages: ['没有选中的包裹', '沒有選中的包裹', 'No packages are chosen', '荷物が選択されていません'],
  chosenPackages: ['选择包裹', '選擇包裹', 'Choose packages', '荷物を選ぶ'],
  closedWay: [
    '暂不支持该支付方式，请选择其他方式',
    '暫不支援該付款方式，請選擇其他方式',
    'This way to pay is closed. Please choose another',
    'このお支払い方法は利用できません。別の方法を選んでください',
  ],
  gone: ['该页面已下线', '該頁面已下線', 'This page is no longer there', 'このページは終了しました'],
})
