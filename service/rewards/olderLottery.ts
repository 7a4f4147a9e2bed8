/*
 * Lets the legacy interface play the current wheel. Free and paid turns end in the same draw: a
 * paid turn first exchanges coins for a spin, which then counts like any other. Prizes are named
 * from the wheel's own list, and the legacy side learns of a win by its position in that list, so
 * both answers must keep the same order.
 */
import { type Caller, Refusal } from '../frame'
import { coinsOf, giveCoins } from '../members/coins'
import { inWords } from '../money'
import type { State } from '../state'
import { beijingTime } from '../time'
import { type Words, wordsIn } from '../texts'
import { draw, gainSpins, prizes, SpinSource, wheelOf, yenOf } from './wheel'

/** A draw that is paid with coins, and what it costs. */
const PAID_DRAW = 1
const price = 10

const nameOf = (prize: number): Words => {
  // The number must belong to a prize in the list; old draws are named through it too, so a prize
  // that was ever drawn has to stay there.
  const { coins, coupon = 0 } = prizes.find(({ id }) => id === prize)!
  // This is worked out for coin prizes as well, with coupon 0, and then left unused, so the lookup
  // has to cope with 0.
  const worth = inWords(yenOf(coupon))
  return coins === undefined
    ? [`${worth} yen coupon`, `${worth}日元优惠券`, `${worth}円クーポン`]
    : [`${coins} coins`, `${coins}金币`, `${coins}コイン`]
}

/** The legacy interface's way to the same wheel, with the same spins. */
export const olderLottery = (state: State) => {
  // Coins are counted in whole turns: 45 coins at a price of 10 make 4.
  const counts = (member: number) => ({
    FreeCount: wheelOf(state, member).remainingNumber,
    ActiveCount: 0,
    InteCount: Math.floor(coinsOf(state, member) / price),
  })

  return {
    LotteryDataInit: (_: object, { account }: Caller) => ({
      ...counts(account.member.id),
      list: prizes.map(({ id }) => ({ Name: nameOf(id)[1], UKName: nameOf(id)[0] })),
    }),

    // The type arrives as text, hence the conversion. Coins are checked before anything changes,
    // and the spin is added before the draw that is to use it.
    GetRandPrize({ LotteryType }: { LotteryType: string }, { account }: Caller) {
      const { id } = account.member
      if (Number(LotteryType) === PAID_DRAW) {
        if (coinsOf(state, id) < price)
          throw new Refusal(['You don’t have enough coins', '金币不足', 'コインが足りません'])
        giveCoins(state, id, -price, ['Turn of the wheel', '转盘抽奖', 'ルーレット抽選'])
        gainSpins(state, id, SpinSource.visit)
      }
      const won = draw(state, id)
      // The counts are read after the draw and show what is left. The position counts from 1, so
      // the third prize of the list is 3.
      return { ...counts(id), OrderID: prizes.findIndex(prize => prize.id === won.id) + 1 }
    },

    // Draws are turned round rather than sorted, which puts the newest first as long as the state
    // keeps them in the order of time.
    GetLotteryRecord: (_: object, { account }: Caller) => ({
      list: state.draws
        .filter(({ owner }) => owner === account.member.id)
        .toReversed()
        .map(({ prize, at }) => ({
          PrizeName: nameOf(prize)[1],
          PrizeUKName: nameOf(prize)[0],
          AddTime: beijingTime(at),
        })),
    }),

    // The spins are counted after the gain, so the answer includes what the sharing brought.
    LotteryShare(_: object, { account, language }: Caller) {
      gainSpins(state, account.member.id, SpinSource.friend)
      return {
        code: 2,
        msg: wordsIn(language, ['Thank you', '感谢分享', 'ありがとうございます']),
        ZhuanPanCount: counts(account.member.id).FreeCount,
      }
    },
  }
}
