/*
 * Runs the questionnaire functions over answer kinds 0 to 6: what is sent, what is still lacking,
 * and when a text box shows. The helper builds each question through readQuestions and tick, so
 * the tables also cover reading and ticking.
 */
import { expect, test } from 'vitest'
import { answerTo, hasTextBox, lackOf, readQuestions, tick } from './questions'

/** A question with the options "Old shops", "Fairs" and "Other". */
function question(AnswerType: number, ticked: number[], answer = '', optionText = '', IsmMustAnswer = 1) {
  // The empty line and the line break at the end must not become options.
  const Items = 'Old shops\r\nFairs\r\n\r\nOther\r\n'
  const [asked] = readQuestions([{ QID: 1, ID: 2, Heading: '', AnswerType, IsmMustAnswer, Items }])
  // Ticks in the given order, so a place named twice is ticked and then taken back.
  for (const place of ticked) tick(asked!, asked!.choices[place]!)
  // Every option gets the text, ticked or not; only that of a ticked one may reach the answer.
  for (const option of asked!.choices) option.text = optionText
  return Object.assign(asked!, { answer })
}

test.each([
  [0, [1], '', '', 'Fairs'],
  [0, [0, 1], '', '', 'Fairs'], // the second choice takes the place of the first
  [1, [0], '', 'in Kyoto', 'Oldshops：in Kyoto'],
  [2, [0, 2], '', '', 'Oldshops,Other'],
  [3, [0, 1], 'both', '', 'Oldshops,Fairs：both'],
  [4, [], 'a word', '', 'a word'],
  [5, [1], 'unseen', '', 'Fairs'],
  [5, [2], 'markets', '', 'Other：markets'],
  [5, [2], '', '', 'Other：'],
  [6, [0, 2], 'markets', '', 'Oldshops,Other：markets'],
])('kind %i with the options %j and the text "%s"', (kind, ticked, answer, optionText, sent) => {
  const asked = question(kind, ticked, answer, optionText)
  expect(lackOf(asked)).toBeUndefined()
  // Kind 6 with places 0 and 2 and "markets" gives "Oldshops,Other：markets": blanks inside an
  // option go, a comma joins the options, and a full-width colon precedes the text.
  expect(answerTo(asked)).toEqual({ QID: 1, HID: 2, Answer: sent })
})

test.each([
  [0, [], 1, 'choose'],
  [0, [1, 1], 1, 'choose'], // taken back
  [0, [], 0, undefined],
  [1, [0], 0, 'fillIn'], // an option that asks for a text needs it in any case
  [3, [], 1, 'choose'],
  [3, [0], 1, 'fillIn'],
  [3, [0], 0, undefined],
  [4, [], 1, 'fillIn'],
  [4, [], 0, undefined],
  [6, [], 1, 'choose'],
])('kind %i with only the options %j, needed: %i', (kind, ticked, isNeeded, lack) => {
  expect(lackOf(question(kind, ticked, '', '', isNeeded))).toBe(lack)
})

test('a text box shows where there is something to type', () => {
  // Each pair is the same kind with nothing ticked, then with "Other" ticked. Only kinds 5 and 6
  // make a difference between them.
  const boxes = [0, 1, 2, 3, 4, 5, 6].map(kind => [question(kind, []), question(kind, [2])].map(hasTextBox))
  expect(boxes).toEqual([
    [false, false],
    [false, false],
    [false, false],
    [true, true],
    [true, true],
    [false, true],
    [false, true],
  ])
})

test('options keep their blanks for the eye', () => {
  expect(question(0, []).choices.map(({ label }) => label)).toEqual(['Old shops', 'Fairs', 'Other'])
  // A question without Items gets an empty list instead of failing.
  expect(readQuestions([{ ID: 1, AnswerType: 5 } as never])[0]!.choices).toEqual([])
})
