/*
 * Gives a member a set of messages to start with: fixed ones from a list, and one about an order
 * of the member's own. All go through write, with ages in days turned into times before now. The
 * orders must be in the state first, or the last message is left out.
 */
import type { State } from '../state'
import { days } from '../time'
import { type Message, naming, write } from './rules'

/**
 * The owner and the time are missing here because addMessages supplies them.
 */
type Sample = Pick<Message, 'messageType' | 'title' | 'text' | 'extMessage'> & {
  daysAgo: number
  isRead?: boolean
}

/**
 * The entries needn't be in order of age, as the inbox sorts by time. A fraction works as well:
 * 0.2 days is 4.8 hours ago.
 */
const samples: Sample[] = [
  {
    messageType: 'ANNOUNCEMENT',
    daysAgo: 1,
    title: ['The autumn flea markets begin', '秋季跳蚤市场开始了', '秋のフリマが始まります'],
    text: [
      'All through the month we buy at the markets of Kyoto and Tokyo. See what others have found there.',
      '本月我们将前往京都和东京的跳蚤市场采购，来看看大家都淘到了什么。',
      '今月は京都と東京のフリマで買い付けを行います。みなさんの掘り出し物をご覧ください。',
    ],
  },
  {
    messageType: 'ANNOUNCEMENT',
    daysAgo: 12,
    isRead: true,
    title: ['Coins for your birthday', '生日金币已到账', 'お誕生日コインをお届けしました'],
    text: [
      'We wish you a happy birthday. A few coins are waiting for you.',
      '祝您生日快乐，金币已放入您的账户。',
      'お誕生日おめでとうございます。コインをお贈りしました。',
    ],
  },
  {
    messageType: 'SUBSCRIPTION_REMINDER',
    daysAgo: 0.2,
    title: ['New goods for “camera”', '“camera”有新商品上架', '「camera」の新着商品があります'],
    text: [
      'Three new cameras were found for your subscription.',
      '您的订阅找到了 3 台新上架的相机。',
      'ご登録の条件で、新しいカメラが 3 点見つかりました。',
    ],
  },
  {
    messageType: 'LEAVE_MESSAGE',
    extMessage: 'SEND_TYPE_NEW_LEAVE_MESSAGE',
    daysAgo: 2,
    title: ['The seller has answered', '卖家已回复', '出品者から返信がありました'],
    text: [
      'The jeans are 81 cm around the waist and have been washed once.',
      '牛仔裤腰围 81 厘米，洗过一次。',
      'デニムのウエストは 81 cm で、一度だけ洗濯しています。',
    ],
  },
  {
    messageType: 'LEAVE_MESSAGE',
    extMessage: 'SEND_TYPE_LEAVE_MESSAGE_FAIL',
    daysAgo: 5,
    isRead: true,
    title: ['Your message could not be sent', '留言发送失败', 'メッセージを送信できませんでした'],
    text: [
      'The seller no longer takes questions about this item.',
      '卖家已不再接受该商品的提问。',
      '出品者はこの商品への質問を受け付けていません。',
    ],
  },
]

/** Messages that a sample member already has. */
export function addMessages(state: State, owner: number) {
  // The default for isRead is needed: write spreads the message over its own defaults, so an
  // undefined here would replace the false there.
  for (const { daysAgo, isRead = false, ...message } of samples)
    write(state, { ...message, owner, isRead, at: Date.now() - daysAgo * days })
  // Takes the first order of this member that already has a package. The message names it by
  // number in sourceId, like those that tell writes.
  const order = state.orders.find(order => order.owner === owner && order.package)
  if (order)
    write(state, {
      owner,
      messageType: 'ORDER_PROGRESS',
      at: Date.now() - 0.5 * days,
      title: ['We are buying your item', '正在为您采购商品', '商品の購入手続き中です'],
      text: naming(order),
      sourceId: order.sn,
    })
}
