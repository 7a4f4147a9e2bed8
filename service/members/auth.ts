/*
 * Lets members in, by password, through another service or by registering, and each of these ways
 * ends in `signIn`, which hands out a token. The remaining calls prepare for that: a solved slide
 * puzzle is needed to send a code, and a proven code stands behind a registration. Accounts,
 * puzzles and codes are all kept in the shared `state`.
 */
import type { CodeRequest, Credentials, Registration, SlideAnswer, ThirdLogin } from '../../src/api/auth'
import {
  accountOf,
  fillProfile,
  newAccount,
  profileReward,
  refuseTaken,
  refuseUnknownInvite,
  refuseWeak,
  rewardProfile,
  signIn,
} from './accounts'
import { giveLetters, giveSlide, solveSlide } from './captchas'
import { ownership, proveCode, sendCode, spendProof, targetOf } from './codes'
import { type Family, Refusal } from '../frame'
import { invite } from '../rewards/invitations'
import type { State } from '../state'

/** The account that belongs to a member of another service; the first visit opens it. */
export function guest(state: State, service: string, openId: string, nickName: string, avatar: string) {
  // The service is part of the key, so equal ids from two services stay apart. Closed accounts are
  // passed over, so a guest who deleted the account gets a new one.
  const guestOf = `${service}:${openId}`
  const known = state.accounts.find(account => account.guestOf === guestOf && !account.isClosed)
  if (known) return known
  const account = newAccount(state.accounts, { nickName, avatar }, { guestOf })
  state.accounts.push(account)
  return account
}

export const auth = (state: State): Family => ({
  'GET /app/auth/login'({ accountName, accountNamePrefix, password }: Credentials) {
    const account = accountOf(state, targetOf(accountName, accountNamePrefix))
    // `accountOf` also finds deleted accounts, hence the check of `isClosed`. An empty password is
    // refused by itself, because guest accounts are stored with '' and would otherwise match it.
    if (!account || account.isClosed || !password || account.password !== password)
      throw new Refusal([
        'Wrong account or password',
        '账号或密码错误',
        'アカウントまたはパスワードが正しくありません',
      ])
    return signIn(account)
  },

  'POST /app/auth/third/login': ({ loginType, openId, name, photoUrl }: ThirdLogin) =>
    signIn(guest(state, loginType, openId, name, photoUrl)),

  'POST /app/auth/register'(form: Registration, { area }) {
    const { registerValue, registerValuePrefix, password, inviteCode } = form
    const target = targetOf(registerValue, registerValuePrefix)
    refuseTaken(state, target)
    refuseWeak(password)
    if (inviteCode) refuseUnknownInvite(state, inviteCode)

    const name =
      form.registerType === '1'
        ? { mobile: registerValue, mobilePrefix: registerValuePrefix }
        : { email: registerValue }
    // The account stays out of `state.accounts` until the profile is filled and the proof spent,
    // so a refusal in either leaves no half-made account behind.
    const account = newAccount(
      state.accounts,
      { ...name, areaId: Number(form.areaId) || area, invitedByCode: inviteCode },
      { password },
    )
    fillProfile(state, account, form.updateMemberProfileDTO)
    // `fillProfile` skips a target that the account already answers to, and the new account has
    // this one from the start. Its proof is therefore spent here.
    spendProof(state, target)
    state.accounts.push(account)
    if (inviteCode) invite(state, account.member.id, inviteCode)
    return {
      token: signIn(account),
      receivedPoints: rewardProfile(state, account),
      pointAmount: profileReward,
    }
  },

  'POST /app/auth/sendCaptcha'({ sendTarget, sendTargetPrefix, captchaKey }: CodeRequest, { token }) {
    const target = targetOf(sendTarget, sendTargetPrefix)
    // A signed-in member may ask for a code to their own number or address. For a visitor no owner
    // is found, and any target that has an account is refused.
    const owner = state.accounts.find(({ tokens }) => tokens.includes(token))
    refuseTaken(state, target, owner)
    sendCode(state, target, ownership, captchaKey)
  },

  'POST /app/auth/checkCaptchaCode': ({
    sendTarget,
    captchaCode,
  }: {
    sendTarget: string
    captchaCode: string
  }) => proveCode(state, targetOf(sendTarget), ownership, captchaCode),

  'POST /app/auth/getGoImgCaptcha': () => giveSlide(state),

  'POST /app/auth/checkImgCaptcha': ({ captchaKey, captchaX1, captchaY1 }: SlideAnswer) =>
    solveSlide(state, captchaKey, captchaX1, captchaY1),

  'GET /app/auth/getImgCaptchaNew': ({ ticket }: { ticket: string }) => giveLetters(state, ticket),
})
