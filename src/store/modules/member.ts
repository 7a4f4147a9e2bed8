import type { MemberRecord } from '@/api/member'
import { storage } from '@/container/storage'

interface MemberState {
  /** The signed-in member, as the server last answered; empty for a visitor. */
  memberInfo: Partial<MemberRecord>
  noReadKefuNum: number
  /** The number on the cart tab. */
  cartCount: number
  /** The dot on the mine tab. */
  mineDot: boolean
}

export const member = {
  /** Each field has an entry of its own in storage, which wins over the saved state. */
  state: (): MemberState => ({
    memberInfo: storage.read('memberInfo') || {},
    noReadKefuNum: Number(storage.read('noReadKefuNum')) || 0,
    cartCount: Number(storage.read('cartCount')) || 0,
    mineDot: Boolean(storage.read('mineDot')),
  }),

  mutations: {
    /** Merges a record into the one before. The record of a legacy login also has the member's area. */
    setMemberInfo(state: MemberState, record: Partial<MemberRecord> & { Currency?: number }) {
      state.memberInfo = { ...state.memberInfo, ...record }
      storage.write('memberInfo', state.memberInfo)
      if (record.Currency) storage.write('currency', record.Currency)
    },
    emptyMemberInfo(state: MemberState) {
      state.memberInfo = {}
      storage.remove('memberInfo')
      storage.remove('membertoken')
    },
    setNoReadKefuNum(state: MemberState, count: number) {
      state.noReadKefuNum = count
      storage.write('noReadKefuNum', count)
    },
    setCartCount(state: MemberState, count: number) {
      state.cartCount = Math.max(0, count || 0)
      storage.write('cartCount', state.cartCount)
    },
    setMineDot(state: MemberState, isShown: boolean) {
      state.mineDot = isShown
      storage.write('mineDot', isShown)
    },
  },
}
