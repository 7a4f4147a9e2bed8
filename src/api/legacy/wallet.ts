/*
 * Posts the wallet's commands: balance, recharges, passwords and codes. In each call `checked`
 * deals with the common codes first, then `orSilence` throws a `HandledReply` on any code but 1,
 * without showing a message.
 */
import type { Parameters } from '@/request/httpClient'
import type { LegacyReply } from '@/request/legacy'
import { checked, nothing, orSilence, post, record } from './wrapper'

/**
 * Wraps a field builder and keeps its parameters. `Platform` is spread last, so it wins over a
 * field of the same name.
 */
const fromApp =
  <Values extends unknown[]>(fields: (...values: Values) => Parameters) =>
  (...values: Values) => ({ ...fields(...values), Platform: 1 })

export const getWalletData = post('?t=GetChongMsg', nothing, checked(orSilence<LegacyReply>))
export const getBalanceRecharge = post(
  '?t=GetBalanceRecharge',
  fromApp(nothing),
  checked(orSilence<LegacyReply>),
)
/**
 * `{ curr: 2 }` sends type 1, curr 2, limit 10 and Platform 1.
 */
export const getBalanceRecord = post(
  '?t=GetBalanceRecord',
  fromApp(record({ type: 1, curr: 1, limit: 10 })),
  checked(orSilence<LegacyReply>),
)
export const rechargeDown = post(
  '?t=RechargeDown',
  fromApp(record({}, 'Moneys')),
  checked(orSilence<LegacyReply>),
)

export const updatePayPassword = post(
  '?t=UpdatePaymentPassword',
  record({}, 'OldPaymentPassword', 'PaymentPassword'),
  checked(orSilence<LegacyReply>),
)
export const getCode = post(
  '?t=GetCode',
  fromApp(record({ type: 0 }, 'AccountName')),
  checked(orSilence<LegacyReply>),
)

/** A new password, typed twice, with the code that went to the e-mail address. */
interface NewPassword {
  email: string
  code: string
  password: string
  password1: string
}

/**
 * Takes the same input as `checkPaymentPasswordCode`, but that command names its password fields
 * differently and also needs a type.
 */
export const setBalancePassword = post(
  '?t=EmailBind',
  ({ email, code, password, password1 }: NewPassword) => ({
    Email: email,
    VerifyCode: code,
    PassWord: password,
    PassWord1: password1,
  }),
  checked(orSilence<LegacyReply>),
)
export const checkPaymentPasswordCode = post(
  '?t=CheckPaymentPasswordCode',
  ({ email, code, password, password1 }: NewPassword) => ({
    Email: email,
    VerifyCode: code,
    AccountPassword: password,
    AccountPassword1: password1,
    type: 0,
  }),
  checked(orSilence<LegacyReply>),
)
