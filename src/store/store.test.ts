/*
 * Checks what of the shared state survives a new start. `restart` loads the store module again, so
 * it reads what the test left behind: the saved state in session storage, and the member's own
 * entries in local storage.
 */
import { beforeEach, expect, test, vi } from 'vitest'

/** The store as the next start of the app finds it. */
async function restart() {
  // Without this, the import would return the module that is already loaded, state included, and
  // nothing would be read back.
  vi.resetModules()
  return (await import('./index')).$store
}
const order = { sn: 'P1', price: 100, priceShow: 'NZD 1.12', payType: 1 as const }

beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
})

test('the whole state comes back when its window starts again', async () => {
  const $store = await restart()
  $store.commit('setCartCount', 3)
  $store.commit('setBuyFirstOrderInfo', order)
  const { state } = await restart()
  expect(state).toMatchObject({ cartCount: 3, buyFirstOrderInfo: order, mineDot: false })
})

// Valid JSON of the wrong kind and broken text both lead to the initial state, where `cartCount`
// is 0.
test.each(['"text"', '[1]', 'null', '{broken'])('a saved state that is %s is passed over', async saved => {
  sessionStorage.setItem('state', saved)
  expect((await restart()).state.cartCount).toBe(0)
})

test('a field that an older version did not save has its start value', async () => {
  sessionStorage.setItem('state', '{"haveNoStock":7,"memberInfo":{}}')
  localStorage.setItem('memberInfo', '{"id":7}')
  const { state } = await restart()
  // `memberInfo` is {} in the saved state but { id: 7 } in its own entry, and the entry wins.
  // `buyNowProInfo` is in neither, so it starts as null.
  expect(state).toMatchObject({ haveNoStock: 7, buyNowProInfo: null, memberInfo: { id: 7 } })
})

test('hand-over records are only cleared together', async () => {
  const $store = await restart()
  $store.commit('setBuyFirstOrderInfo', order)
  // Ignored, so the order set just before is still there.
  $store.commit('setBuyFirstOrderInfo', null)
  expect($store.state.buyFirstOrderInfo).toEqual(order)
  $store.commit('emptyMemberBuyProInfo')
  expect($store.state.buyFirstOrderInfo).toBeNull()
  expect(sessionStorage.getItem('buyFirstOrderInfo')).toBeNull()
})

test('a member record lays its fields over the one before, and without an area leaves the chosen one', async () => {
  localStorage.setItem('currency', '9')
  const $store = await restart()
  $store.commit('setMemberInfo', { nickName: 'Mei' })
  expect(localStorage.getItem('currency')).toBe('9')
  $store.commit('setMemberInfo', { Currency: 6 })
  // Has no `Currency`, so the 6 from the record before stays in storage.
  $store.commit('setMemberInfo', { level: 2 })
  expect($store.state.memberInfo).toMatchObject({ nickName: 'Mei', level: 2 })
  expect(localStorage.getItem('currency')).toBe('6')
})
