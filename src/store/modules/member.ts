import type { MemberRecord } from '@/api/member'
import { storage } from '@/container/storage'

interface MemberState {
  memberInfo: Partial<MemberRecord>
  /** The member's area, from the record. */
  currency: number | string
  noReadKefuNum: number
  /** The number on the cart tab. */
  cartCount: number
  /** The dot on the mine tab. */
  mineDot: boolean
}

export const member = {
  state: { memberInfo: {}, currency: 0, noReadKefuNum: 0, cartCount: 0, mineDot: false } as MemberState,

  mutations: {
    /** Lays a legacy login's record over the one before. */
    setMemberInfo(state: MemberState, record: (Partial<MemberRecord> & { Currency?: number }) | null) {
      if (!record) return
      state.memberInfo = { ...state.memberInfo, ...record }
      storage.write('memberInfo', state.memberInfo)
      if (!record.Currency) return
      state.currency = record.Currency
      storage.write('currency', record.Currency)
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
      state.cartCount = count
    },
    setMineDot(state: MemberState, isShown: boolean) {
      state.mineDot = isShown
    },
  },
}
