import { appConfig } from '@/request/config'
import { $http, type LegacyReply, type LegacyResponse } from '@/request/legacy'
import { making } from '../making'
import { anyCode, checked, orCodeless, orToast } from './wrapper'

export interface AskedQuestion {
  /** The questionnaire, and the question in it. */
  QID: number
  ID: number
  Heading: string
  /** 0 to 6. */
  AnswerType: number
  /** 1: an answer is needed. */
  IsmMustAnswer: number
  /** One option a line. */
  Items?: string
}

export interface Questionnaire extends LegacyReply {
  list?: AskedQuestion[]
  BackgroundPicture?: string
  BackgroundButton?: string
  /** Colours of the title bar and of the background. */
  Color1?: string
  Color2?: string
  /** HTML above the questions, and below them. */
  Conts?: string
  Conts2?: string
  /** The reward follows a turn of a wheel. */
  IsOpenLottery?: unknown
}

export interface Answer {
  QID: number
  HID: number
  Answer: string
}

/**
 * The questionnaire's calls. A link may contain the token of the member who should answer. It is used for these calls
 * only, and only if nobody is signed in. Otherwise members could answer for a stranger by opening the stranger's
 * link.
 */
export function questionnaireFor(token = '') {
  const ask =
    <Result>(command: string, outcome: (response: LegacyResponse) => Result) =>
    async (fields = {}) =>
      outcome(await $http.get(`?t=${command}`, { ...fields, membertoken: appConfig.membertoken || token }))
  const answer = ask('AddQHeadingAnswer', checked(orCodeless(orToast<LegacyReply>)))
  return {
    /** Code 0 stands for no questionnaire; `msg` says why. */
    load: () => ask('GetQHeadingList', anyCode<Questionnaire>)({ app: 0 }),
    answer: (answers: Answer[]) => answer({ Answers: JSON.stringify(answers) }),
    award: making('coins', ask('GetQAward', checked(orCodeless(orToast<LegacyReply>)))),
  }
}
