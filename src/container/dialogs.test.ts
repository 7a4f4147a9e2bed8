/*
 * Checks that questions and loading indicators clear up after themselves, using the real page
 * stack and the document's body.
 */
import { expect, test, vi } from 'vitest'
import { ask, loadingIndicator, questions } from './dialogs'
import { pages } from './pages'

test('a question goes, unanswered, with the page that asked it', async () => {
  pages.register([{ path: '/dedidi/pages/pay/dcart' }, { path: '/member/user/login' }])
  pages.relaunch('/dedidi/pages/pay/dcart')
  const answered = vi.fn()
  ask({ text: 'Remove it?', confirm: 'Yes' }).then(answered)
  // A page on top merely covers the cart, so its question stays open. The relaunch below closes
  // the cart.
  pages.push('/member/user/login')
  expect(questions[0]?.isOpen).toBe(true)
  pages.relaunch('/member/user/login')
  expect(questions[0]?.isOpen).toBe(false)
  // Gives `answered` a turn to run, in case the promise had been resolved after all.
  await Promise.resolve()
  expect(answered).not.toHaveBeenCalled()
})

test('two loads that begin at once leave nothing behind', async () => {
  const { childElementCount } = document.body
  loadingIndicator.show('one')
  // The first indicator isn't drawn yet when the second replaces it, so its closing has to wait a
  // tick.
  loadingIndicator.show('two')
  await vi.waitFor(() => expect(document.body.textContent).toContain('two'))
  loadingIndicator.hide()
  await vi.waitFor(() => expect(document.body.childElementCount).toBe(childElementCount))
})
