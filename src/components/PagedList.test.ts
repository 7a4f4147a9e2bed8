/*
 * Mounts a list over three records, the second of which can't be drawn, and expects the other two
 * on the screen.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { defineComponent, h } from 'vue'
import PagedList from './PagedList.vue'
import { usePaging } from './usePaging'

const Entry = defineComponent({
  props: { record: { type: null, required: true } },
  // For the record `{}` the title is undefined, so `trim` throws while the entry is being drawn.
  render() {
    return h('p', this.record.title.trim())
  },
})

test('an entry that can’t be drawn doesn’t take the others with it', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const paging = usePaging(async () => ({
    items: [{ title: '急須' }, {}, { title: '茶碗' }],
    hasMore: false,
  }))
  const entries = () => paging.items.map((record, key) => h(Entry, { record, key }))
  // The test itself doesn't call `more`: the first page is loaded because the list is mounted.
  const list = mount(PagedList, { props: { paging, canRise: false }, slots: { default: entries } })
  await flushPromises()
  expect(list.findAll('p').map(entry => entry.text())).toEqual(['急須', '茶碗'])
})
