/*
 * Shows members their money and looks after the password that spends it; no call here moves any
 * yen. The figures are worked out from the balance, the payments and the wallet records at each
 * request. The payment password is set once when the wallet is opened, and later replaced with the
 * help of the old one or of a code. pay.ts compares this password, and reads the small-payment
 * settings to decide when it can do without.
 */
import type {
  BalancePassword,
  PasswordChange,
  PasswordReset,
  SmallPayConfig,
  WalletInfo,
  WalletQuery,
  WalletRecord,
} from '../../src/api/wallet'
import { type Family, Refusal } from '../frame'
import { refuseTaken } from '../members/accounts'
import { spendLetters } from '../members/captchas'
import { spendCode, targetOf } from '../members/codes'
import { moneyOf } from '../money'
import { sum } from '../numbers'
import { listPage } from '../pages'
import type { State } from '../state'
import { passwordFreeLimits } from '../system/dictBiz'
import { type Words, wordsIn } from '../texts'
import { beijingTime } from '../time'
import { balanceOf } from './balance'
import { campaign } from './recharge'

/** The names of the records, by their type. */
const recordNames: Record<number, Words> = {
  1: ['Paid in', '充值', 'チャージ'],
  2: ['Spent', '消费', 'お支払い'],
  3: ['Refunded', '退款', '返金'],
  4: ['Given by Selvane', '系统赠送', 'Selvane からの付与'],
  5: ['Frozen', '冻结', '凍結'],
  6: ['Released', '解冻', '凍結解除'],
}

/**
 * Spaces are refused too, wherever they stand, because each of the 6 to 20 characters must be a
 * visible one.
 */
function refuseUnsound(password: string, again: string) {
  if (!/^\S{6,20}$/.test(password))
    throw new Refusal([
      'A payment password has 6 to 20 characters',
      '支付密码长度需为6至20位',
      '支払いパスワードは6〜20文字で設定してください',
    ])
  if (password !== again)
    throw new Refusal(['The two passwords differ', '两次输入的密码不一致', 'パスワードが一致しません'])
}

export const wallet = (state: State): Family => ({
  'GET /app/member/wallet/info'(_, { account: { member }, area }): WalletInfo {
    const { available, frozen } = balanceOf(state, member.id)
    // Top-ups are left out, or the same yen would count twice: once when paid in and again when
    // spent. Open payments stay in the list but add 0 below, and a payment of 12,000 yen with 2000
    // returned adds 10,000.
    const paid = state.payments.filter(({ owner, topUp }) => owner === member.id && !topUp)
    return {
      email: member.email,
      balancePayEnabled: member.balancePayEnabled,
      availableBalance: available,
      availableBalanceArea: moneyOf(area).show(available),
      freezeBalance: frozen,
      allOrderAmount: sum(paid.map(({ paid }) => (paid ? paid.yen - (paid.returned ?? 0) : 0))),
      rechargeConfigResp: campaign,
      rechargeAmountOptionalList: JSON.stringify(
        [5000, 10_000, 30_000, 50_000].map(money => ({ money, gifts: 0, less: 0 })),
      ),
    }
  },

  'GET /app/member/rechargeOrConsumeOrOther/record'(query: WalletQuery, { account, language }) {
    // The filter makes a new array, so sorting the newest to the top leaves the order of the
    // state's own records alone.
    const records = state.walletRecords
      .filter(({ owner, type }) => owner === account.member.id && type === Number(query.type))
      .sort((one, other) => other.at - one.at)
      .map(({ type, yen, at }): WalletRecord => ({
        typeByDict: wordsIn(language, recordNames[type]),
        createTime: beijingTime(at),
        rechargeAmount: String(yen),
        rechargeUnit: 'JPY',
      }))
    return listPage(records, query)
  },

  'GET /app/member/smallPayConfig/get': (_, { account }): SmallPayConfig => account.smallPay,

  'POST /app/member/smallPayConfig/set'({ enabled, singleLimit }: SmallPayConfig, { account }) {
    // The limit has to be one of the list even when small payments are being switched off. It is
    // compared and stored as a number, whatever the form sent.
    if (!passwordFreeLimits.includes(Number(singleLimit)))
      throw new Refusal(['Please choose one of the limits', '请选择免密额度', '上限額を選択してください'])
    account.smallPay = { enabled: !!enabled, singleLimit: Number(singleLimit) }
  },

  /** A member without an e-mail address proves one here. An existing password is changed by the calls below only. */
  'POST /app/member/balancePay/enabled'(form: BalancePassword, { account }) {
    const { member } = account
    // Without this, a member could overwrite an existing password here without giving the old one
    // or a code.
    if (member.balancePayEnabled)
      throw new Refusal([
        'Your wallet is open already',
        '您的钱包已开通',
        'ウォレットはすでに開設されています',
      ])
    // Stands before the code is spent, so a mistyped password doesn't use it up.
    refuseUnsound(form.password, form.confirmPassword)
    // A member who has an address skips this, and any address in the form is ignored. Otherwise
    // the address is stored only after it proved to be free and the code was accepted.
    if (!member.email) {
      const email = targetOf(form.email ?? '')
      refuseTaken(state, email, account)
      spendCode(state, email, 'MEMBER_ENABLE_BALANCE_PAY_EMAIL', form.captchaCode ?? '')
      member.email = email
    }
    // Written last, when no check can fail any more, so a refused request leaves the wallet closed
    // and without a password.
    account.paymentPassword = form.password
    member.balancePayEnabled = 1
  },

  'POST /app/member/updatePaymentPassword'(form: PasswordChange, { account }) {
    refuseUnsound(form.newPassword, form.confirmPassword)
    // The comparison and the change are passed on together, to be run by spendLetters. A wrong old
    // password throws before the new one is written.
    spendLetters(state, form.imageCaptchaKey, 'UPDATE_PAYMENT_PASSWORD', form.imageCaptcha, () => {
      if (account.paymentPassword !== form.oldPassword)
        throw new Refusal(['The old password is wrong', '原密码错误', '現在のパスワードが正しくありません'])
      account.paymentPassword = form.newPassword
    })
  },

  'POST /app/member/forgetPaymentPassword'(form: PasswordReset, { account }) {
    refuseUnsound(form.newPassword, form.confirmPassword)
    // Both addresses go through targetOf, so that they are compared in the same form.
    const target = targetOf(form.sendTarget)
    if (target !== targetOf(account.member.email))
      throw new Refusal([
        'This is not your address',
        '邮箱与账号不符',
        '登録されたメールアドレスではありません',
      ])
    // The code takes the place of the old password, so the new one may be written only after this
    // call. Its purpose differs from that of the code for opening a wallet.
    spendCode(state, target, 'FORGET_PAYMENT_PASSWORD_EMAIL', form.captchaCode)
    account.paymentPassword = form.newPassword
  },
})
