/*
 * Fills a state with two accounts and gives the first a past: coins, sign-ins and two follows. The
 * accounts are built first and pushed into the state next; only then is the history added, since
 * coins and sign-ins refer to the member by id.
 */
import { sampleCart } from '../cart/sample'
import { photo } from '../pictures'
import type { State } from '../state'
import { newAccount } from './accounts'
import { sampleAddresses } from './addresses'
import { giveCoins } from './coins'
import { follow } from './favourites'
import { addSignIns } from '../rewards/signIns'
import { days } from '../time'

/** Two members to try the app with: Mei, who has bought before, and Noa, who has just joined. Answers Mei. */
export function addMembers(state: State) {
  const mei = newAccount(
    [],
    {
      nickName: 'Mei',
      avatar: photo('otter', 'rose', 'round'),
      email: 'mei@example.com',
      mobilePrefix: '+61',
      mobile: '412345678',
      sex: 2,
      birthdate: '1994-04-12T00:00:00.000Z',
      balancePayEnabled: 1,
      customerUnReadNum: 1,
      registerAward: 1,
    },
    {
      password: 'sakura88',
      paymentPassword: '246810',
      interests: [11, 15, 20],
      hasProfileReward: true,
      cart: sampleCart(state),
      addresses: sampleAddresses(),
    },
  )
  // Gets a list with Mei in it, because neither account is in state.accounts yet.
  const noa = newAccount([mei], { nickName: 'Noa', email: 'noa@example.com' }, { password: 'momiji77' })
  state.accounts.push(mei, noa)
  // Dates count back from the moment of the call, so the history keeps the same age whenever the
  // state is built.
  const ago = (count: number) => ({ at: Date.now() - count * days })
  giveCoins(state, mei.member.id, 100, ['Profile completed', '完善个人资料', 'プロフィール完成'], ago(30))
  giveCoins(state, mei.member.id, 200, ['Post about a parcel', '晒单奖励', '投稿特典'], ago(22))
  // A negative count spends coins: the four entries here come to 100 + 200 - 60 + 50 = 290.
  giveCoins(state, mei.member.id, -60, ['Exchanged for a coupon', '兑换优惠券', 'クーポンと交換'], ago(14))
  giveCoins(state, mei.member.id, 50, ['Invited friend', '邀请好友', '友だち招待'], ago(7))
  addSignIns(state, mei.member.id)
  follow(state, mei, 3, 'kura-no-naka')
  follow(state, mei, 2, 'kanda-hobby')
  return mei
}
