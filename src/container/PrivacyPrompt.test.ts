/*
 * Follows the privacy question through two refusals and then an agreement, with `leaveApp`
 * replaced by a spy that does nothing.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import PrivacyPrompt from './PrivacyPrompt.vue'
import * as system from './system'

const prompt = () => mount(PrivacyPrompt, { props: { webHost: '' } })

test('who refuses twice leaves the app; who agrees is not asked again', async () => {
  const leaveApp = vi.spyOn(system, 'leaveApp').mockImplementation(() => {})
  const first = prompt()
  const [accept, refuse] = first.findAll('button')
  await refuse!.trigger('click')
  expect(leaveApp).not.toHaveBeenCalled()
  expect(first.text()).toContain('confirmation prompt')
  // The same button is tapped again, so it has to survive the change of text after the first
  // refusal.
  await refuse!.trigger('click')
  expect(leaveApp).toHaveBeenCalledOnce()

  await accept!.trigger('click')
  // A newly mounted prompt draws nothing: the agreement outlasts the component that took it.
  expect(prompt().text()).toBe('')
})
