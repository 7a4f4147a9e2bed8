/*
 * Mounts the share widget from a parsed design, taps its button and checks the path handed to the
 * spied messenger call. An id of 7 gives the invitation address, while a missing id and 0 both
 * give the shop's index page.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { sharing } from '@/container/sharing'
import { $store } from '@/store'
import { readDesign } from '../../design'
import ShareWidget from './ShareWidget.vue'

test.each([
  [{}, 'pages/shop/index'],
  [{ ID: 0 }, 'pages/shop/index'],
  [{ ID: 7 }, '/member/xinren/bshare?id=7'],
])('a member %j invites to %s', async (memberInfo, path) => {
  $store.state.memberInfo = memberInfo
  const share = vi.spyOn(sharing, 'toMessenger').mockResolvedValue(false)
  const [model] = readDesign({ name: '', content: '[{"cont":{"image":"/a.png"}}]' })!.list
  const picture = mount(ShareWidget, { props: { model: model! }, global: { stubs: { lazyLoad: true } } })
  await picture.get('button').trigger('click')
  await flushPromises()
  expect(share).toHaveBeenCalledWith(expect.objectContaining({ path }))
})
