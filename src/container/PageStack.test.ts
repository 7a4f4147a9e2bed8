/*
 * Lets a page fail while it is drawn, then repairs the cause and taps the button in the `failed`
 * slot.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { h } from 'vue'
import { expect, test, vi } from 'vitest'
import PageStack from './PageStack.vue'
import { pages } from './pages'

test('in place of a page that can’t be drawn stands the way to try again', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  // Without a reply, reading `name` throws in `render`. The component itself loads without
  // trouble, so it is the drawing that fails.
  const server: { reply?: { name: string } } = {}
  const body = { render: () => h('p', server.reply!.name) }
  pages.register([{ path: '/dedidi/pages/setting', component: async () => ({ default: body }) }])
  pages.relaunch('/dedidi/pages/setting')
  const stack = mount(PageStack, {
    props: { isOfCall: () => false },
    slots: { failed: ({ retry }: { retry: () => void }) => h('button', { onClick: retry }) },
  })
  await flushPromises()
  // The reply must be there before the tap, since `retry` draws the page again with what it finds
  // then.
  server.reply = { name: 'teapot' }
  await stack.get('button').trigger('click')
  await flushPromises()
  expect(stack.text()).toBe('teapot')
})
