import { signInByLine } from '@/api/legacy/member'
import { setRegMod } from '@/common/legacyReply'
import { setQudao } from '@/api/reporting'
import { GetTempCart } from '@/api/legacy/tempCartHelper'
import { Loginok } from '@/shared/member/session'
import { waiting } from '@/common/waiting'
import { pages } from '@/container/pages'
import type { Query } from '@/container/route'
import { storage } from '@/container/storage'
import { guid } from '@/container/system'
import { $store } from '@/store'
import { words } from './words'

/** The server's name for LINE. */
const LINE = 7

/** A random text for this sign-in. Nobody else knows it. */
let pendingState = ''

/** The address of LINE's own sign-in page. It ends at our server, which sends the person back to the login page. */
export function beginLineLogin(): string {
  pendingState = guid()
  const root = (address: string) => new URL(address || '/', location.origin)
  const back = new URL('Home/LineLogin', root(import.meta.env.VITE_LEGACY_ADDRESS))
  const query = [
    'response_type=code',
    `client_id=${import.meta.env.VITE_LINE_CHANNEL}`,
    `redirect_uri=${back}`,
    `state=${pendingState}`,
    'scope=profile%20openid',
  ]
  return `${new URL('oauth2/v2.1/authorize', root(import.meta.env.VITE_LINE_ADDRESS))}?${query.join('&')}`
}

const register = waiting(
  async ({ sub, name, picture }: Query) => {
    const page = pages.top
    const { key, memberInfo } = await signInByLine({
      unionId: '',
      openId: sub,
      name,
      photoUrl: picture,
      sex: '',
      tempcart: GetTempCart(),
      type: LINE,
      RegCode: storage.read<string>('iRegCode'),
      RegSource: setRegMod(),
      SSID: '',
      Platform: 1,
    })
    if (memberInfo) $store.commit('setMemberInfo', memberInfo)
    await Loginok(key, true, page)
    setQudao()
  },
  () => words.signingIn,
)

/**
 * What LINE's page, opened here, says about the person. Not every server passes the text on: then it is known by the
 * page that it came from.
 */
export const answerOfLine = (query: Query): Query => ({ ...query, state: query.state || pendingState })

/**
 * Signs in with the answer of LINE's page. Any link can open the login page with such values. So they are accepted
 * only for a sign-in that was begun here, and only once.
 */
export function landLineLogin(query: Query) {
  const isAnswer = pendingState && query.state === pendingState
  if (Number(query.type) !== LINE || !isAnswer) return
  pendingState = ''
  return register(query)
}
