/*
 * Checks that a text the server refused outlives the page it was written on, and is given back
 * only to the member who wrote it. textFor signs a member in and mounts the composable anew, so a
 * text that comes back can only have been kept outside the component.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { pageKey } from '@/container/hooks'
import { pages } from '@/container/pages'
import { routes } from '@/routes'
import { $store } from '@/store'
import { useSellerMessage } from './useSellerMessage'

function open() {
  let message!: ReturnType<typeof useSellerMessage>
  const product = { id: 5, storeId: 3, url: '/5', image: '', title: 'Teapot', minprice: 900 }
  mount(
    { setup: () => ((message = useSellerMessage(() => product as never)), () => null) },
    { global: { provide: { [pageKey as symbol]: pages.top } } },
  )
  return message
}

test('what was refused waits for its writer, and for nobody else who signs in on the phone', async () => {
  pages.register(routes)
  pages.relaunch('/dedidi/pages/setting')
  // This answer carries no order number, so submitText throws before it marks the text as ordered.
  vi.stubGlobal('fetch', async () => Response.json({ code: 500, message: 'Not now' }))
  const textFor = async (id: number) => {
    $store.commit('emptyMemberInfo')
    $store.commit('setMemberInfo', { id })
    const message = open()
    // The content is filled in before the price is asked for, so a failed price call doesn't
    // matter here.
    await message.openText().catch(() => {})
    return message
  }
  const message = await textFor(1)
  message.content = 'Does it come with a lid?'
  await message.submitText().catch(() => {})
  expect((await textFor(2)).content).toBe('')
  expect((await textFor(1)).content).toBe('Does it come with a lid?')
})
