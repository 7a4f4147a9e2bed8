/*
 * Serves the member's own record, daily sign-in, passwords, codes and the closing of an account.
 * The steps that need a code work in two requests: sendEmailOrSMS stores one for a target and a
 * scene, and a later request spends it with the same two values. Checks come before changes, and a
 * failed check throws a Refusal that ends the request.
 */
import { deliveryGroups, type DeliveryStatus, OrderStatus } from '../../src/api/codes'
import type { DeviceReport, MemberRecord, MessageRequest } from '../../src/api/member'
import type { PasswordChange, PasswordReset } from '../../src/api/wallet'
import { accountOf, refuseTaken, refuseWeak } from './accounts'
import { spendLetters } from './captchas'
import { sendCode, spendCode, targetOf } from './codes'
import { Answer, type Family, Refusal } from '../frame'
import { isClosed, isWaiting, type Order } from '../orders/rules'
import { memberRecordOf } from './record'
import { signIn, signInMonth } from '../rewards/signIns'
import type { State } from '../state'
import type { Words } from '../texts'

const saved: Words = ['Saved', '保存成功', '保存しました']

/** The fields of the member's record that the app may write by itself. */
const writable = [
  'systemType',
  'deviceName',
  'deviceAccess',
  'noticeEmailEnabled',
  'noticeSystemEnabled',
  'noticeLogisticsEnabled',
  'noticeOrderEnabled',
] as const satisfies (keyof MemberRecord)[]

/**
 * Strength is judged before equality, so a weak password is reported first even when the two also
 * differ.
 */
function refuseUnequal({ newPassword, confirmPassword }: PasswordChange | PasswordReset) {
  refuseWeak(newPassword)
  if (newPassword !== confirmPassword)
    throw new Refusal(['The two passwords differ', '两次输入的密码不一致', 'パスワードが一致しません'])
}

const unknownAccount: Words = [
  'No account has this number or address',
  '该账号不存在',
  'このアカウントは存在しません',
]

/** An account with something paid and not yet delivered can't be deleted. */
function refuseWaitingGoods({ orders, deliveries }: State, member: number) {
  // Paid and still on its way to the member: neither closed, nor waiting, nor sent. Goods that
  // were sent are looked for among the deliveries below.
  const isHere = (order: Order) => !isClosed(order) && !isWaiting(order) && order.status !== OrderStatus.sent
  const onTheWay: DeliveryStatus[] = [...deliveryGroups.toBeShipped, ...deliveryGroups.shipped]
  if (
    orders.some(order => order.owner === member && isHere(order)) ||
    deliveries.some(({ owner, status }) => owner === member && onTheWay.includes(status))
  )
    throw new Refusal([
      'You have goods that have not reached you yet. Please receive them first',
      '您还有未收到的商品，请收货后再注销账号',
      'まだお届けしていない商品があります。お受け取りの後に削除してください',
    ])
}

export const member = (state: State): Family => ({
  'GET /app/member/getMemberDetail': (_, { account, language }) => memberRecordOf(state, account, language),

  'GET /app/member/singIn': (_, { account }) => signIn(state, account.member.id),
  'GET /app/member/singInHistory': ({ year, month }: { year: string; month: string }, { account }) =>
    signInMonth(state, account.member.id, year, month),

  'POST /app/member/updateMember'(sent: DeviceReport & Partial<MemberRecord>, { account }) {
    // Only listed fields get through, so other parts of the record can't be set this way. The test
    // is for presence, not for value: a 0 or false that was sent is written, and a field left out
    // keeps its value.
    const changes = writable.filter(field => field in sent).map(field => [field, sent[field]])
    Object.assign(account.member, Object.fromEntries(changes))
    return new Answer(saved)
  },

  'POST /app/member/updateMemberLangAndArea'({ areaId }: { areaId: string }, { account }) {
    account.member.areaId = Number(areaId)
  },

  'POST /app/member/accountCancellation'(_, { account }) {
    // Must come first, as the account is closed and signed out right after it.
    refuseWaitingGoods(state, account.member.id)
    account.isClosed = true
    // With no tokens left, no token finds this account any more.
    account.tokens = []
  },

  'POST /app/member/updatePassword'(form: PasswordChange, { account }) {
    refuseUnequal(form)
    // The old password is compared, and the new one stored, within the callback, so neither
    // happens unless spendLetters runs it.
    spendLetters(state, form.imageCaptchaKey, 'UPDATE_PASSWORD', form.imageCaptcha, () => {
      if (account.password !== form.oldPassword)
        throw new Refusal(['The old password is wrong', '原密码错误', '現在のパスワードが正しくありません'])
      account.password = form.newPassword
    })
  },

  'POST /app/member/sendEmailOrSMS'({
    messageType,
    sendTarget,
    sendTargetPrefix,
    captchaKey,
  }: MessageRequest) {
    const target = targetOf(sendTarget, sendTargetPrefix)
    // Codes for a forgotten password go only to existing accounts; this comes before sendCode, so
    // no code is stored for others. Other message types skip the test, since their target may be
    // new.
    if (messageType.startsWith('FORGET') && !accountOf(state, target)) throw new Refusal(unknownAccount)
    sendCode(state, target, messageType, captchaKey)
  },

  'POST /app/member/forgetUpdatePassword'(form: PasswordReset & { sendTargetPrefix: string }) {
    // Everything that can be refused without the code is tested before spendCode uses it up, so
    // after a typing mistake in the password the same code still works.
    refuseUnequal(form)
    const target = targetOf(form.sendTarget, form.sendTargetPrefix)
    const account = accountOf(state, target)
    if (!account) throw new Refusal(unknownAccount)
    spendCode(state, target, form.messageType, form.captchaCode)
    account.password = form.newPassword
    // Ends every session that was open under the old password.
    account.tokens = []
  },

  'POST /app/member/bindPhoneNumber'(
    sent: { verificationCode: string; sendTarget: string; sendTargetPrefix: string },
    { account },
  ) {
    // Joins prefix and number as sendEmailOrSMS does, or the code wouldn't be found: '+1' and '555
    // 0100' give '+15550100'.
    const target = targetOf(sent.sendTarget, sent.sendTargetPrefix)
    // A number that is refused here leaves the code unspent.
    refuseTaken(state, target, account)
    spendCode(state, target, 'MEMBER_BIND_MOBILE', sent.verificationCode)
    Object.assign(account.member, { mobile: sent.sendTarget, mobilePrefix: sent.sendTargetPrefix })
  },
})
