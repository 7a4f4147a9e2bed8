/*
 * Lets a child fail at four moments of its life and checks that the hook of the component above
 * hears of it exactly once.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { type Component, defineAsyncComponent, h, onBeforeMount } from 'vue'
import { onUndrawn } from './undrawn'

const fail = () => {
  throw new Error('odd')
}

test.each<[string, Component]>([
  ['set up', { setup: fail, render: () => null }],
  ['loaded', defineAsyncComponent(async () => fail())],
  ['prepared', { setup: () => (onBeforeMount(fail), () => null) }],
  ['drawn', { render: fail }],
])('a component that can’t be %s stays away, and those above go on', async (_, child) => {
  // Answering `false` ends the error's way up, so it doesn't reach the test.
  const hook = vi.fn(() => false)
  mount({ setup: () => (onUndrawn(hook), () => h(child)) })
  // The async component fails only after `mount` has returned.
  await flushPromises()
  expect(hook).toHaveBeenCalledOnce()
})
