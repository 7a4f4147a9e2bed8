/*
 * Holds the notices to everybody and answers them in one language. The texts are fixed, while the
 * dates are worked out on each call from an age in days, so a notice never grows older. Both the
 * inbox and the legacy interface read them here and add each member's own marks, which are kept by
 * notice id; an id must therefore stay unique and keep its notice.
 */
import type { SystemNotice } from '../../src/api/system'
import type { LanguageCode } from '../../src/request/languages'
import { type Words, wordsIn } from '../texts'
import { beijingTime } from '../time'

/** What the service announces, the newest first. */
const notices: { id: number; daysAgo: number; title: Words; text: Words }[] = [
  {
    id: 31,
    daysAgo: 2,
    title: ['Warehouse closed over New Year', '元旦期间仓库休息安排', '年末年始の倉庫休業について'],
    text: [
      'Our warehouse is closed from 29 December to 3 January. Orders placed on these days are bought from 4 January on, in the order in which they came.',
      '仓库 12 月 29 日至 1 月 3 日休息。期间的订单从 1 月 4 日起按下单顺序购买。',
      '倉庫は 12 月 29 日から 1 月 3 日まで休業します。この間のご注文は 1 月 4 日から順に購入します。',
    ],
  },
  {
    id: 30,
    daysAgo: 9,
    title: ['Small parcels by air cost less', '航空小包运费下调', '航空便の小型荷物が値下がりしました'],
    text: [
      'Parcels under 500 g now cost 200 yen less by air. The new price holds for every parcel that is packed from today.',
      '500 克以下的航空包裹运费下调 200 日元，今天起打包的包裹均适用。',
      '500 g 未満の航空便が 200 円安くなりました。本日以降に梱包する荷物が対象です。',
    ],
  },
  {
    id: 28,
    daysAgo: 23,
    title: ['Beware of false messages', '谨防冒充客服的诈骗信息', '当社を装ったメッセージにご注意ください'],
    text: [
      'Our staff never asks for your password or for a verification code, and never sends payment links by SMS. Please pay in the app only.',
      '我们的客服不会索要您的密码或验证码，也不会用短信发送付款链接。请只在 App 内付款。',
      '当社がパスワードや認証コードをお尋ねしたり、SMS で支払いリンクをお送りしたりすることはありません。お支払いはアプリ内でのみお願いします。',
    ],
  },
]

/**
 * Keeps the order of the list, as nothing sorts it. With daysAgo at 2, the time is 2 * 86,400,000
 * = 172,800,000 ms before now. The inbox's list replaces hasRead with the member's own mark.
 */
export const noticesIn = (language: LanguageCode): SystemNotice[] =>
  notices.map(({ id, daysAgo, title, text }) => ({
    id,
    title: wordsIn(language, title),
    content: `<p>${wordsIn(language, text)}</p>`,
    createTime: beijingTime(Date.now() - daysAgo * 86_400_000),
    hasRead: 1,
    type: 1,
  }))
