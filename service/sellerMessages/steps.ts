/*
 * Defines how a message to a seller moves on: review or refusal, then sending or failure, then an
 * answer. The steps are data for the progress code, and their `also` functions write the notices
 * and return the money. A text that has a payment can't leave the review before it is paid.
 */
import { SellerMessageStatus } from '../../src/api/codes'
import { write } from '../messages/rules'
import { wordsOfName } from '../names'
import { giveBack, isPaid, paymentOf } from '../payments/rules'
import type { Step } from '../progress/steps'
import type { State } from '../state'
import type { Words } from '../texts'
import { priceOfText, type SellerMessage } from './rules'

const { inReview, rejected, toBeSent, sent, failed } = SellerMessageStatus

/**
 * A template has no payment and counts as complete from the start.
 */
const isComplete = (state: State, { payment }: SellerMessage) => !payment || isPaid(state, payment)

/**
 * Takes the wording first and returns a function that fits `also`, so one notice can be set up
 * once and used for any message.
 */
const tell =
  (extMessage: string, title: Words, words: Words = ['', '', '']) =>
  (state: State, { owner, product: { name } }: SellerMessage) => {
    // A product name without known translations is used as it is in all three languages.
    const names = wordsOfName(name) ?? [name, name, name]
    // Dropping empty parts avoids a leading line break: without words the text is just the name,
    // with them it is "words<br>name".
    const [english, chinese, japanese] = words.map((text, language) =>
      [text, names[language]].filter(Boolean).join('<br>'),
    )
    write(state, {
      owner,
      messageType: 'LEAVE_MESSAGE',
      title,
      text: [english, chinese, japanese],
      extMessage,
    })
  }

const tellAnswer = tell(
  'SEND_TYPE_NEW_LEAVE_MESSAGE',
  ['The seller has answered', '卖家已回复', '出品者から返信がありました'],
  [
    'Thank you for your message. Yes, that’s no problem.',
    '感谢留言，没有问题。',
    'メッセージありがとうございます。はい、問題ございません。',
  ],
)

const tellFailure = tell('SEND_TYPE_LEAVE_MESSAGE_FAIL', [
  'Your message could not be sent',
  '留言发送失败',
  'メッセージを送信できませんでした',
])

/** What was never sent costs nothing. */
function fail(state: State, message: SellerMessage) {
  // Templates were free, so they only get the notice.
  if (message.payment) giveBack(state, paymentOf(state, message.payment), priceOfText)
  tellFailure(state, message)
}

export const sellerMessageSteps: Step<SellerMessage>[] = [
  { name: 'review', from: [inReview], to: toBeSent, seconds: 60, isOpen: isComplete },
  { name: 'refuse', from: [inReview], to: rejected, isOpen: isComplete, also: fail },
  {
    name: 'send',
    from: [toBeSent],
    to: sent,
    seconds: 60,
    also: tell('SEND_TYPE_LEAVE_MESSAGE_SUCCESS', [
      'Your message has been sent to the seller',
      '留言已发送给卖家',
      'メッセージを出品者に送信しました',
    ]),
  },
  { name: 'fail', from: [toBeSent], to: failed, also: fail },
  {
    name: 'answer',
    from: [sent],
    seconds: 60,
    // Muting closes the step, and so does an earlier answer: a message is answered once.
    isOpen: (_, { isMuted, isAnswered }) => !isMuted && !isAnswered,
    also(state, message) {
      // The step has no `to`, so the status can't show that it has run; this flag does.
      message.isAnswered = true
      tellAnswer(state, message)
    },
  },
]
