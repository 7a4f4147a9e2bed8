import { spendSlide } from './captchas'
import { Refusal } from '../frame'
import type { State } from '../state'

/** Every code that the service sends. */
export const sampleCode = '123456'

/** A code that was sent: to whom, and for what. */
export interface SentCode {
  target: string
  scene: string
  /** Typed in correctly once already. */
  isProven: boolean
}

/** The scene of codes that prove a new number or address, when registering and in the profile. */
export const ownership = 'OWNERSHIP'

/** How a member signs in: by e-mail address, or by phone number after its calling code. Blanks don't count. */
export function targetOf(value: string, prefix = ''): string {
  const target = value.toLowerCase()
  return (target.includes('@') ? target : prefix + target).replace(/\s/g, '')
}

export function sendCode(state: State, target: string, scene: string, captchaKey?: string) {
  if (!/^(\+\d[\w()+-]{6,}|\S+@\S+\.\S+)$/.test(target))
    throw new Refusal([
      'Please check the number or address',
      '请输入正确的手机号或邮箱',
      '電話番号またはメールアドレスをご確認ください',
    ])
  if (!target.includes('@')) spendSlide(state, captchaKey)
  forgetCode(state, target, scene)
  state.codes.push({ target, scene, isProven: false })
}

const forgetCode = (state: State, target: string, scene: string) => {
  state.codes = state.codes.filter(code => code.target !== target || code.scene !== scene)
}

/** Refuses any but the code that was sent to this target for this scene. */
export function proveCode(state: State, target: string, scene: string, typed: string) {
  const sent = state.codes.find(code => code.target === target && code.scene === scene)
  if (!sent || typed !== sampleCode)
    throw new Refusal(['Wrong verification code', '验证码错误或已过期', '認証コードが正しくありません'])
  sent.isProven = true
}

/** As `proveCode`, and the code is used up. */
export function spendCode(state: State, target: string, scene: string, typed: string) {
  proveCode(state, target, scene, typed)
  forgetCode(state, target, scene)
}

/** Registration sends no code: the target must have been proven a step before. */
export function spendProof(state: State, target: string) {
  const isProven = state.codes.some(
    code => code.target === target && code.scene === ownership && code.isProven,
  )
  if (!isProven)
    throw new Refusal([
      'Please verify your number or address first',
      '请先验证手机号或邮箱',
      '先に電話番号またはメールアドレスを認証してください',
    ])
  forgetCode(state, target, ownership)
}
