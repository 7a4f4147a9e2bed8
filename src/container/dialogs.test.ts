import { expect, test, vi } from 'vitest'
import { ask, questions } from './dialogs'
import { pages } from './pages'

test('a question goes, unanswered, with the page that asked it', async () => {
  pages.register([
    { path: '/cart', title: '', bar: 'own' },
    { path: '/login', title: '', bar: 'own' },
  ])
  pages.relaunch('/cart')
  const answered = vi.fn()
  ask({ text: 'Remove it?', confirm: 'Yes' }).then(answered)
  pages.push('/login')
  expect(questions[0]?.isOpen).toBe(true)
  pages.relaunch('/login')
  expect(questions[0]?.isOpen).toBe(false)
  await Promise.resolve()
  expect(answered).not.toHaveBeenCalled()
})
