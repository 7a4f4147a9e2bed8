import type { Answer, AskedQuestion } from '@/api/legacy/questionnaire'
import { listOf } from '@/common/reading'

/** How each kind of question is answered. */
interface Kind {
  /** Whether several options may be ticked; without it there are none. */
  options?: 'one' | 'several'
  /** Where a text is typed: in place of options, for the ticked option, below all of them, or for the last one. */
  text?: 'alone' | 'ticked' | 'below' | 'last'
  /** The heading says that several may be ticked. */
  isMarked?: boolean
}

const kinds: Record<number, Kind> = {
  0: { options: 'one' },
  1: { options: 'one', text: 'ticked' },
  2: { options: 'several', isMarked: true },
  3: { options: 'several', text: 'below', isMarked: true },
  4: { text: 'alone' },
  5: { options: 'one', text: 'last' },
  6: { options: 'several', text: 'last' },
}

export interface Option {
  label: string
  /** The server wants options without blanks. */
  name: string
  isTicked: boolean
  text: string
}

export interface Question extends Kind {
  asked: AskedQuestion
  isNeeded: boolean
  choices: Option[]
  /** What is typed, unless it belongs to an option. */
  answer: string
}

export const readQuestions = (list: AskedQuestion[] | null | undefined): Question[] =>
  listOf(list).map(asked => ({
    ...kinds[Number(asked.AnswerType)],
    asked,
    isNeeded: Number(asked.IsmMustAnswer) === 1,
    choices: String(asked.Items ?? '')
      .split('\r\n')
      .map(line => ({ label: line.trim(), name: line.replaceAll(' ', ''), isTicked: false, text: '' }))
      .filter(({ name }) => name),
    answer: '',
  }))

/** A second tap removes the tick. */
export function tick({ choices, options }: Question, tapped: Option) {
  const isTicked = !tapped.isTicked
  if (options === 'one') for (const option of choices) option.isTicked = false
  tapped.isTicked = isTicked
}

/** The text box of the whole question. */
export const hasTextBox = ({ text, choices }: Question) =>
  text === 'alone' || text === 'below' || (text === 'last' && choices.at(-1)?.isTicked === true)

/** What the member still has to do. */
export function lackOf({ text, isNeeded, choices, answer }: Question): 'fillIn' | 'choose' | undefined {
  if (text === 'alone') return isNeeded && !answer ? 'fillIn' : undefined
  const ticked = choices.filter(({ isTicked }) => isTicked)
  if (text === 'ticked' && ticked.some(option => !option.text)) return 'fillIn'
  if (isNeeded && !ticked.length) return 'choose'
  return text === 'below' && isNeeded && !answer ? 'fillIn' : undefined
}

function answerText({ text, choices, answer }: Question): string {
  if (text === 'alone') return answer
  const named = choices
    .filter(({ isTicked }) => isTicked)
    .map(option => {
      if (text === 'ticked') return `${option.name}：${option.text}`
      return text === 'last' && option === choices.at(-1) ? `${option.name}：${answer}` : option.name
    })
    .join(',')
  return text === 'below' && answer ? `${named}：${answer}` : named
}

export const answerTo = (question: Question): Answer => ({
  QID: question.asked.QID,
  HID: question.asked.ID,
  Answer: answerText(question),
})
