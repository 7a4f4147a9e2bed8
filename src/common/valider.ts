/** A missing value never matches. No pattern can match a text in two ways, so even long texts are refused quickly. */
const matches = (pattern: RegExp) => (value: unknown) => pattern.test(String(value ?? ''))

/** The characters of web addresses: before "@", in the labels of a host, and between slashes. */
const user = String.raw`[\da-z_!~*'().&=+$%-]+`
const label = String.raw`[\da-z_!~*'()-]+`
const segment = String.raw`[\da-z_!~*'().;?:@&=+$,%#-]+`

/** The checks of forms. */
export const valider = {
  /** True when something was entered. */
  Empty: (value: unknown) =>
    Boolean(value) && value !== 'undefined' && !(Array.isArray(value) && !value.length),

  /** Runs of letters and digits with single separators between them. */
  Email: matches(/^[a-z0-9]+(?:[_|.-][a-z0-9]+)*@[a-z0-9]+(?:[_|.][a-z0-9]+)*\.[a-z]{2,3}$/i),

  /** A phone number of any country. */
  Mobile: matches(/^[\w\-+()]{6,30}$/),

  /** A mobile number of mainland China. */
  PhoneNum: matches(/^1[3-9]\d{9}$/),

  /** With its area code, and perhaps an extension. */
  FixedPhoneNum: matches(/^\d{3,4}-\d{7,8}(?:-\d{3,4})?$/),

  /** The number of a Chinese identity card: region, date of birth, serial number, check digit. */
  IdCard: matches(/^[1-9]\d{5}[1-9]\d{3}(?:0\d|1[0-2])(?:[0-2]\d|3[01])\d{3}[\dX]$/),

  ZipCode: matches(/^[a-z\d\s]{4,12}$/i),
  Account: matches(/^[\w@.\s]{1,22}$/),
  Number: matches(/^\d{1,40}$/),

  /** A name in Chinese or Latin letters; below only in Latin ones. */
  Iname: matches(/^[\u4e00-\ufa29\w\-. ]{1,20}$/),
  Ename: matches(/^[\w. ]{1,20}$/),

  /** In small letters, of any common kind, perhaps with a user's name. */
  isURL: matches(
    new RegExp(
      String.raw`^(?:(?:https?|ftp|rtsp|mms)?://)?(?:(?:${user}: )?${user}@)?` +
        String.raw`(?:(?:\d{1,3}\.){3}\d{1,3}|(?:${label}\.)*(?:[\da-z][\da-z-]{0,61})?[\da-z]\.[a-z]{2,6})` +
        String.raw`(?::\d{1,4})?(?:/?|(?:/${segment})+/?)$`,
    ),
  ),

  /** On the web only, with query and fragment. */
  isURL2: matches(
    /^(?:https?:\/\/)?(?:(?:[a-z\d]+(?:-+[a-z\d]+)*\.)+[a-z]{2,}|(?:\d{1,3}\.){3}\d{1,3})(?::\d+)?(?:\/[-a-z\d%_.~+]*)*(?:\?[-;&a-z\d%_.~+=]*)?(?:#[-a-z\d_]*)?$/i,
  ),
}

/** Whether a phone number is possible for a calling code. */
export const isPhoneOf = (callingCode: number | string, phone: string) =>
  String(callingCode) === '86' ? valider.PhoneNum(phone) : valider.Mobile(phone)

/** Whether a text looks like an e-mail address. Only a code that is sent there shows whether it exists. */
export const isEmail = (address: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(address)

/** People write phone numbers in groups; what they type loses its blanks. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '')
