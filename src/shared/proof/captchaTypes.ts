/** The scenes for which an image captcha is asked for. */
export const ticketType = {
  none: 'NONE',
  updatePassword: 'UPDATE_PASSWORD',
  updatePaymentPassword: 'UPDATE_PAYMENT_PASSWORD',
} as const

/** The scenes for which a code is sent. */
export const messageType = {
  forgetPasswordSms: 'FORGET_PASSWORD_SMS',
  forgetPasswordEmail: 'FORGET_PASSWORD_EMAIL',
  forgetPaymentPasswordEmail: 'FORGET_PAYMENT_PASSWORD_EMAIL',
  changeAddress: 'MEMBER_ADD_OR_UPDATE_ADDRESS_EMAIL',
  enableBalancePay: 'MEMBER_ENABLE_BALANCE_PAY_EMAIL',
  bindMobile: 'MEMBER_BIND_MOBILE',
} as const

export type MessageType = (typeof messageType)[keyof typeof messageType]
