/*
 * Gathers texts for the screens in one table and passes it through ownWords, which gives the
 * object that other modules import. Every entry has the same four languages, en, zh_CN, zh_TW and
 * ja_JP, under a key that says where or for what the text is used. There is no state and no order
 * to keep among the entries. Beside whole sentences and labels there are fragments that need a
 * value next to them, templates with names in braces, and one pattern for a time.
 */
import { ownWords } from '@/common/ownWords'

/**
 * A new entry follows the others and names all four languages. The names in braces are part of the
 * contract with the code that fills them in: {before} and {now} in changedSum stay untranslated,
 * though a language may move them, as zh_CN does when it puts {name} ahead of {num} in
 * toNextLevel. In moment the letters m, d, h and i are kept too, and only the signs between them
 * differ. The space at the end of priceRange belongs to the text. Amounts such as the 100 in
 * leastLeft are written out in each language, so a change of the amount touches them all.
 */
export const words = ownWords({
  favourites: { en: 'My favourites', zh_CN: '我的收藏', zh_TW: '我的收藏', ja_JP: 'お気に入り' },
  rules: { en: 'Rules', zh_CN: '规则说明', zh_TW: '規則說明', ja_JP: 'ルール' },
  close: { en: 'Close', zh_CN: '关闭', zh_TW: '關閉', ja_JP: '閉じる' },
  siteFail: {
    en: 'Failed to get website link',
    zh_CN: '网站链接获取失败',
    zh_TW: '網站連結獲取失敗',
    ja_JP: 'サイトのリンクを取得できませんでした',
  },
  noIntroduction: {
    en: 'No introduction',
    zh_CN: '暂无介绍',
    zh_TW: '暫無介紹',
    ja_JP: '紹介文はありません',
  },
  enterGood: {
    en: 'Please fill in the relevant product information manually',
    zh_CN: '请手动填写相关商品信息',
    zh_TW: '請手動填寫相關商品資訊',
    ja_JP: '商品情報を手動で入力してください',
  },
  priceRange: { en: 'Price margin ', zh_CN: '价格浮动范围 ', zh_TW: '價格浮動範圍 ', ja_JP: '価格の変動幅 ' },
  /** Two languages don't need it. */
  toNextLevel: {
    en: '{num} experience points away from {name}',
    zh_CN: '距离{name}还差{num}经验值',
    zh_TW: '',
    ja_JP: '',
  },
  /** Month, day, hours and minutes. */
  moment: { en: 'm/d h:i', zh_CN: 'm月d日h:i', zh_TW: 'm月d日h:i', ja_JP: 'm月d日h:i' },
  bestSellers: { en: 'Today’s best sellers', zh_CN: '今日热销', zh_TW: '今日熱銷', ja_JP: '本日の売れ筋' },
  ofTheDay: {
    en: 'Last 24 hours',
    zh_CN: '24小时内超人气热卖产品',
    zh_TW: '24小時內超人氣熱賣產品',
    ja_JP: '24時間以内の人気商品',
  },
  currencyNote: {
    en: 'You are charged in Japanese yen (JPY). Other currencies are a guide and follow the exchange rate. What you pay in the end depends on the rate of the way to pay that you choose.',
    zh_CN:
      '结算货币为日币JPY，其他货币仅为显示作用，随实时汇率波动。由于不同第三方支付实时汇率不同，订单实付以您选择的支付方式最终结算金额为准。',
    zh_TW:
      '結算貨幣為日幣JPY，其他貨幣僅供顯示，隨即時匯率波動。由於各第三方支付的即時匯率不同，實付金額以您選擇的付款方式最終結算金額為準。',
    ja_JP:
      '決済通貨は日本円（JPY）です。他の通貨は目安で、為替により変動します。実際のお支払い額は、選択した決済方法の換算レートによって決まります。',
  },
  packagesWithOrders: {
    en: 'You find your packages with their orders',
    zh_CN: '请在订单中查看包裹',
    zh_TW: '請在訂單中查看包裹',
    ja_JP: '荷物はご注文からご確認いただけます',
  },
  noPictures: { en: 'No pictures yet', zh_CN: '暂无图片', zh_TW: '暫無圖片', ja_JP: 'まだ写真がありません' },
  weChat: { en: 'WeChat', zh_CN: '微信', zh_TW: '微信', ja_JP: 'WeChat' },
  h5Pay: { en: 'Pay on a web page', zh_CN: 'H5支付', zh_TW: 'H5支付', ja_JP: 'ウェブページで支払う' },
  miniProgramPay: {
    en: 'Pay in the mini program',
    zh_CN: '小程序支付',
    zh_TW: '小程式支付',
    ja_JP: 'ミニプログラムで支払う',
  },
  unionPay: { en: 'UnionPay', zh_CN: '银联', zh_TW: '銀聯', ja_JP: '銀聯' },
  couponsOpen: { en: 'coupons', zh_CN: '张优惠券', zh_TW: '張優惠券', ja_JP: '枚のクーポン' },
  leastLeft: {
    en: 'After gold and coupons, at least 100 yen must be left to pay',
    zh_CN: '使用积分或优惠券后，该订单的剩余金额不能小于100元',
    zh_TW: '使用積分或優惠券後，該訂單的剩餘金額不能小於100元',
    ja_JP: 'コインやクーポンを使った後のお支払い額は100円以上である必要があります',
  },
  oneYen: {
    en: '(1 gold = 1 yen)',
    zh_CN: '（1金币=1日元）',
    zh_TW: '（1金幣=1日圓）',
    ja_JP: '（1コイン=1円）',
  },
  noPackages: {
    en: 'No packages are chosen',
    zh_CN: '没有选中的包裹',
    zh_TW: '沒有選中的包裹',
    ja_JP: '荷物が選択されていません',
  },
  chosenPackages: { en: 'Choose packages', zh_CN: '选择包裹', zh_TW: '選擇包裹', ja_JP: '荷物を選ぶ' },
  closedWay: {
    en: 'This way to pay is closed. Please choose another',
    zh_CN: '暂不支持该支付方式，请选择其他方式',
    zh_TW: '暫不支援該付款方式，請選擇其他方式',
    ja_JP: 'このお支払い方法は利用できません。別の方法を選んでください',
  },
  changedSum: {
    en: 'The price has changed. It was {before}, and is {now} now',
    zh_CN: '金额有变动：之前为 {before}，现在为 {now}',
    zh_TW: '金額有變動：先前為 {before}，現在為 {now}',
    ja_JP: '金額が変わりました。変更前 {before}、変更後 {now}',
  },
  gone: {
    en: 'This page is no longer there',
    zh_CN: '该页面已下线',
    zh_TW: '該頁面已下線',
    ja_JP: 'このページは終了しました',
  },
})
