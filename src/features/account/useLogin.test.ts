/*
 * Checks which fault faultOf reports for a login form, and what thirdLogins makes of a WeChat or
 * an Apple account. The form rows need no mocks, while the second test replaces both account
 * sources by fixed answers.
 */
import { expect, test, vi } from 'vitest'
import { i18n } from '@/common/i18n'
import { accounts } from '@/container/accounts'
import { thirdLogins } from './thirdLogin'
import { faultOf, type LoginForm } from './useLogin'

/**
 * Valid as it stands, so a row names only the fields it changes. The password of blanks has to
 * pass too.
 */
const form: LoginForm = {
  isByPhone: true,
  callingCode: { code: '61', name: '' },
  account: '412-345-678',
  password: '      ',
  isAgreed: true,
}
const china = { callingCode: { code: '86', name: '' } }
const byMail = { isByPhone: false, account: 'mei+jp@mail.example.info' }

test.each<[Partial<LoginForm>, string | undefined]>([
  [{}, undefined],
  [{ account: '412 345 678' }, i18n.inputCorPhone],
  [{ account: '41234' }, i18n.inputCorPhone],
  [{ ...china, account: '13912345678' }, undefined],
  [{ ...china, account: '12912345678' }, i18n.inputCorPhone],
  [{ ...china, account: '1391234567' }, i18n.inputCorPhone],
  [byMail, undefined],
  [{ ...byMail, account: 'mei@example' }, i18n.inputConMail],
  // Of several faults the first one counts.
  [{ account: '', password: '', isAgreed: false }, i18n.inputCorPhone],
  [{ password: '', isAgreed: false }, i18n.inputPwd],
  [{ isAgreed: false }, i18n.qingxty],
])('a form with %j', (change, fault) => {
  // The row's fields are spread last and so win over the valid ones.
  expect(faultOf({ ...form, ...change })).toBe(fault)
})

test('the server learns who comes with a WeChat or an Apple account', async () => {
  vi.spyOn(accounts, 'wechat').mockResolvedValue({
    openId: 'o1',
    unionId: 'u1',
    nickName: 'Aki',
    avatarUrl: 'https://pictures.example/aki.png',
    gender: 2,
  })
  vi.spyOn(accounts, 'apple').mockResolvedValue({ openId: 'o2', familyName: '山田', givenName: '秋' })
  expect(await thirdLogins.wechat()).toEqual({
    loginType: 'WECHAT',
    name: 'Aki',
    photoUrl: 'https://pictures.example/aki.png',
    openId: 'o1',
    unionId: 'u1',
    sex: 2,
  })
  // Looser than the check above: the picture and sex aren't compared. The family name comes first,
  // with no blank between.
  expect(await thirdLogins.apple()).toMatchObject({ loginType: 'APPLE', openId: 'o2', name: '山田秋' })
})
