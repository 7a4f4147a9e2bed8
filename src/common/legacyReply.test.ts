/*
 * Runs `CheckLogin` over a stack of two pages and checks its answer, the dialog it opens and the
 * pages left afterwards.
 */
import { beforeEach, expect, test } from 'vitest'
import { nextTick } from 'vue'
import { questions } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { CheckLogin } from './legacyReply'

const NOTES = '/dedidi/pages/note/note'
const HELP = '/dedidi/pages/rule_list'
const SETTINGS = '/dedidi/pages/setting'
const LOGIN = '/member/user/login'

const open = () => pages.all.map(({ route }) => route.path)

// Dialogs and pages outlive a test, so both are reset here.
beforeEach(() => {
  localStorage.clear()
  questions.length = 0
  pages.register(routes)
  pages.relaunch(NOTES)
  pages.push(HELP)
})

const stay = [NOTES, HELP]
const login = [NOTES, LOGIN]

// The text '120' isn't handled, because the codes are compared strictly. A 301 puts its `key` page
// in the place of the top one, and a 404 goes back.
test.each([
  [120, {}, true, undefined, login],
  [-120, {}, true, undefined, login],
  [122, {}, true, undefined, login],
  [123, {}, true, undefined, stay],
  [0, {}, true, 'message', stay],
  [-1, {}, true, 'message', stay],
  [0, { msg: '' }, true, '操作失败，请重试', stay],
  [404, {}, true, 'message', [NOTES]],
  [301, { key: SETTINGS }, true, 'message', [NOTES, SETTINGS]],
  [301, { key: '' }, true, 'message', stay],
  [1, {}, false, undefined, stay],
  [5, {}, false, undefined, stay],
  ['120', {}, false, undefined, stay],
  [undefined, {}, false, undefined, stay],
])('code %j with %j', async (code, fields, isHandled, shown, after) => {
  const data = { code: code as number, msg: 'message', ...fields }
  expect(CheckLogin({ statusCode: 200, data })).toBe(isHandled)
  const dialog = questions.at(-1)
  expect(dialog?.asked.text).toBe(shown)
  // No page may change before the member has answered.
  if (dialog) expect(open()).toEqual(stay)
  dialog?.answer(true)
  // The move runs only after the awaited answer, so the stack is read a tick later.
  await nextTick()
  expect(open()).toEqual(after)
})
