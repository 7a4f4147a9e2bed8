/*
 * Runs the questionnaire of the legacy interface: it hands out the questions, stores the answers
 * and pays the reward. The commands share one entry per member in the state, which must exist
 * before the reward can be claimed. Until then a member may answer again, and the new answers
 * replace the old; once the reward is paid, both questions and answers are refused.
 */
import { type Caller, Refusal } from '../frame'
import { giveCoins } from '../members/coins'
import type { State } from '../state'
import { type Words, wordsIn } from '../texts'

/** What a member answered. */
export interface Answers {
  owner: number
  answers: { HID: number; Answer: string }[]
  /**
   * Set when the coins are paid; from then on the entry stands for a finished questionnaire and
   * bars another round.
   */
  isRewarded: boolean
}

/**
 * The banner for the questionnaire names this amount in its own texts, so both must change
 * together.
 */
const rewardCoins = 30

/** The kinds of the app, 0 to 6, each once. */
const questions: { kind: number; isNeeded: boolean; heading: Words; options?: Words[] }[] = [
  {
    kind: 0,
    isNeeded: true,
    heading: ['How did you hear of us?', '您是如何知道我们的？', '当サービスをどこで知りましたか？'],
    options: [
      ['From friends', '朋友推荐', '友だちから'],
      ['Social media', '社交媒体', 'SNS'],
      ['Web search', '网络搜索', 'ネット検索'],
    ],
  },
  {
    kind: 1,
    isNeeded: false,
    heading: ['Do you collect something?', '您有收藏爱好吗？', '集めているものはありますか？'],
    options: [
      ['Yes, I collect', '有，我收藏', 'はい、集めています'],
      ['I used to collect', '以前收藏过', '以前集めていました'],
    ],
  },
  {
    kind: 2,
    isNeeded: true,
    heading: ['What do you buy from Japan?', '您通常从日本购买什么？', '日本から何を購入しますか？'],
    options: [
      ['Figures', '手办', 'フィギュア'],
      ['Fashion', '服饰', 'ファッション'],
      ['Cameras', '相机', 'カメラ'],
      ['Books', '图书', '本'],
    ],
  },
  {
    kind: 3,
    isNeeded: false,
    heading: [
      'Which sites do you like, and why?',
      '您喜欢哪些网站？为什么？',
      'お気に入りのサイトとその理由は？',
    ],
    options: [
      ['Auctions', '拍卖网站', 'オークション'],
      ['Flea markets', '二手平台', 'フリマ'],
      ['Shops', '商店', 'ショップ'],
    ],
  },
  {
    kind: 5,
    isNeeded: true,
    heading: ['How long may shipping take?', '您能接受多长的运输时间？', '配送にかけられる日数は？'],
    options: [
      ['A week', '一周', '1週間'],
      ['A month', '一个月', '1か月'],
      ['Other', '其他', 'その他'],
    ],
  },
  {
    kind: 6,
    isNeeded: false,
    heading: ['What should we do better?', '我们哪里需要改进？', '改善してほしい点は？'],
    options: [
      ['Prices', '价格', '価格'],
      ['Packing', '包装', '梱包'],
      ['Other', '其他', 'その他'],
    ],
  },
  {
    kind: 4,
    isNeeded: false,
    heading: ['Anything else?', '还有其他建议吗？', 'ほかにご意見はありますか？'],
  },
]

const questionnaire = 31

export const questionnaireCommands = (state: State) => {
  // One entry at most is found, because new answers first remove the member's earlier ones.
  const ofCaller = ({ account }: Caller) => state.answers.find(({ owner }) => owner === account.member.id)

  const refuseSecond = (caller: Caller) => {
    // Having answered is not enough to be refused: a member who left before claiming the coins can
    // come back and go through the questions again.
    if (ofCaller(caller)?.isRewarded)
      throw new Refusal([
        'You have taken part already. Thank you!',
        '您已参与过本次问卷，感谢您的支持！',
        'ご回答済みです。ご協力ありがとうございました。',
      ])
  }

  return {
    GetQHeadingList(_: object, caller: Caller) {
      refuseSecond(caller)
      const words = (text: Words) => wordsIn(caller.language, text)
      // A question's ID is its position from 1, not its kind: the last one has ID 7 and kind 4.
      // Moving questions therefore changes their IDs. The options travel as one text with a line
      // break between them, so no option may contain one; a question without options sends an
      // empty text.
      return {
        list: questions.map(({ kind, isNeeded, heading, options = [] }, index) => ({
          QID: questionnaire,
          ID: index + 1,
          Heading: words(heading),
          AnswerType: kind,
          IsmMustAnswer: Number(isNeeded),
          Items: options.map(words).join('\r\n'),
        })),
        BackgroundPicture: `/pictures/rewards/questionnaire.${caller.language}.svg`,
        BackgroundButton: `/pictures/rewards/submit.${caller.language}.svg`,
        Color1: '#ffffff',
        Color2: '#f8f8f8',
        Conts: `<p>${words([
          'Two minutes of your time help us to get better. Your coins wait at the end.',
          '占用您两分钟时间，帮助我们做得更好，完成后即可领取金币。',
          '2分ほどのアンケートにご協力ください。最後にコインをプレゼントします。',
        ])}</p>`,
        Conts2: `<p>${words([
          'We read every answer, and give none to others.',
          '我们会认真阅读每一份回答，且不会提供给第三方。',
          'ご回答はすべて拝見し、第三者に提供することはありません。',
        ])}</p>`,
        IsOpenLottery: 1,
      }
    },

    AddQHeadingAnswer({ Answers }: { Answers: string }, caller: Caller) {
      refuseSecond(caller)
      const owner = caller.account.member.id
      // The earlier entry goes first, so that the member keeps a single one. The new entry starts
      // unrewarded, which opens the way to the reward.
      state.answers = state.answers.filter(one => one.owner !== owner)
      state.answers.push({ owner, answers: JSON.parse(Answers), isRewarded: false })
    },

    GetQAward(_: object, caller: Caller) {
      const given = ofCaller(caller)
      // Refuses both a member who hasn't answered and one who has already been paid.
      if (!given || given.isRewarded)
        throw new Refusal(['There is no reward left', '没有可领取的奖励', '受け取れる特典はありません'])
      // This changes the entry in the state itself, before the coins are given, so a second
      // request finds it marked and pays nothing more.
      given.isRewarded = true
      giveCoins(state, given.owner, rewardCoins, ['Questionnaire', '问卷调查', 'アンケート'])
      return {
        msg: wordsIn(caller.language, [
          `Thank you! ${rewardCoins} coins are in your account.`,
          `感谢参与！${rewardCoins}金币已到账。`,
          `ありがとうございます！${rewardCoins}コインを進呈しました。`,
        ]),
      }
    },
  }
}
