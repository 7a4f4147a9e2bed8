import { beforeEach, expect, test } from 'vitest'
import { nextTick } from 'vue'
import { questions } from '@/container/dialogs'
import { pages } from '@/container/pages'
import { CheckLogin } from './legacyReply'

const open = () => pages.all.map(({ route }) => route.path)

beforeEach(() => {
  localStorage.clear()
  questions.length = 0
  const paths = ['/list', '/cart', '/other', '/member/user/login']
  pages.register(paths.map(path => ({ path, title: '', bar: 'own' })))
  pages.relaunch('/list')
  pages.push('/cart')
})

const stay = ['/list', '/cart']
const login = ['/list', '/member/user/login']

test.each([
  [120, {}, true, undefined, login],
  [-120, {}, true, undefined, login],
  [122, {}, true, undefined, login],
  [123, {}, true, undefined, stay],
  [0, {}, true, 'message', stay],
  [-1, {}, true, 'message', stay],
  [0, { msg: '' }, true, '操作失败，请重试', stay],
  [404, {}, true, 'message', ['/list']],
  [301, { key: '/other' }, true, 'message', ['/list', '/other']],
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
  if (dialog) expect(open()).toEqual(stay)
  dialog?.answer(true)
  await nextTick()
  expect(open()).toEqual(after)
})
