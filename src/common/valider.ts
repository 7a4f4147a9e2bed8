const matches = (pattern: RegExp) => (value: unknown) => pattern.test(String(value))

/** The checks of the sign-in and registration forms. */
export const valider = {
  /** True when something was entered. */
  Empty: (value: unknown) => Boolean(value) && value !== 'undefined',

  /** Runs of letters and digits with single separators between them, so that no text takes long to refuse. */
  Email: matches(/^[a-z0-9]+(?:[_|.-][a-z0-9]+)*@[a-z0-9]+(?:[_|.][a-z0-9]+)*\.[a-z]{2,3}$/i),

  /** A phone number of any country. */
  Mobile: matches(/^[\w\-+()]{6,30}$/),

  /** A mobile number of mainland China. */
  PhoneNum: matches(/^1[3-9]\d{9}$/),
}

/** Whether a phone number can stand behind a calling code. */
export const isPhoneOf = (callingCode: number | string, phone: string) =>
  String(callingCode) === '86' ? valider.PhoneNum(phone) : valider.Mobile(phone)

/** Whether a text looks like an e-mail address; whether there is such a mailbox, a code sent there shows. */
export const isEmail = (address: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(address)

/** People write phone numbers in groups; what they type loses its blanks. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '')
