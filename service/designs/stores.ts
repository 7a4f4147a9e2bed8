/*
 * Answers two calls of the older mall: one for the sale behind a LimitID, and one for a single
 * page of the store's design, cut from the showcase.
 */
import type { StoreDesign } from '../../src/api/legacy/stores'
import { type Caller, Refusal } from '../frame'
import type { State } from '../state'
import { wordsIn } from '../texts'
import { olderSale } from './older'
import { showcasePage } from './showcase'

const PARTS_A_PAGE = 8
const store = 1

/** The older mall gives the page of a store in several pieces. */
export const storeDesigns = ({ goods }: State) => ({
  GetLimitTimeStamp: ({ LimitID }: { LimitID: string }, { language }: Caller) =>
    olderSale(goods, Number(LimitID), language),

  GetStoreInfoForStore(
    { id, pageIndex }: { id: string; pageIndex: string },
    { language }: Caller,
  ): StoreDesign {
    if (Number(id) !== store)
      throw new Refusal(['This store has closed', '该店铺已关闭', 'このお店は閉店しました'])
    // Filtering precedes the cut, so floating parts don't use up any of the 24 places, which fill
    // three pages of eight.
    const parts = showcasePage(language, goods)
      .filter(({ type }) => !type.startsWith('hangfloat'))
      .slice(0, 24)
    // Pages count from 1: page 2 starts at index 8, and a page past the last gets an empty list.
    const start = (Number(pageIndex) - 1) * PARTS_A_PAGE
    return {
      Name: wordsIn(language, ['Old Tools, New Homes', '旧物新家', '昭和の道具店']),
      TotalPage: Math.ceil(parts.length / PARTS_A_PAGE),
      BackGroundColor: '#ffffff',
      list: parts.slice(start, start + PARTS_A_PAGE),
    }
  },
})
