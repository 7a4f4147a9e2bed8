import { sampleCart } from '../cart/sample'
import { photo } from '../pictures'
import type { State } from '../state'
import { newAccount } from './accounts'
import { sampleAddresses } from './addresses'
import { giveCoins } from './coins'
import { follow } from './favourites'

/** Two members to try the app with: Mei, who has all she needs, and Noa, who has just come. Answers Mei. */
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
      level: 2,
      customerUnReadNum: 1,
      registerAward: 1,
    },
    {
      password: 'sakura88',
      paymentPassword: '246810',
      interests: [11, 15, 20],
      cart: sampleCart(state),
      addresses: sampleAddresses(),
    },
  )
  const noa = newAccount([mei], { nickName: 'Noa', email: 'noa@example.com' }, { password: 'momiji77' })
  state.accounts.push(mei, noa)
  giveCoins(state, mei.member.id, 320, ['Daily sign-in', '每日签到', '毎日のチェックイン'])
  follow(state, mei, 3, 'kura-no-naka')
  follow(state, mei, 2, 'kanda-hobby')
  return mei
}
