import { cbc } from '@noble/ciphers/aes.js'
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js'

/** The web pages that read the value know the same 16 digits. They are both key and start vector. */
const cipher = () => {
  const key = utf8ToBytes(import.meta.env.VITE_FIELD_CIPHER_KEY)
  return cbc(key, key)
}

/** Hides a value in a link that leaves the app. */
export const $doCryptoJS = {
  encrypt: (value: string | object) =>
    bytesToHex(cipher().encrypt(utf8ToBytes(typeof value === 'string' ? value : JSON.stringify(value)))),
  decrypt: (hex: string) => bytesToUtf8(cipher().decrypt(hexToBytes(hex))),
}
