/**
 * Checks the settings of a build and words a line for each fault. The names in `rules` share a few
 * patterns, each with the words that tell what it asks for. `faultsOf` tests the settings against
 * them, then looks for sample values left in a build that calls real servers; an empty list means
 * nothing is wrong.
 */
const server = {
  pattern: /^(https:\/\/.+)?\/$/,
  rule: 'is "/", or begins with https:// and ends with a slash',
}
const host = {
  pattern: /^(https:\/\/.*[^/])?$/,
  rule: 'is empty, or begins with https:// and ends without a slash',
}
const page = { pattern: /^(https:\/\/.+)?$/, rule: 'is empty, or begins with https://' }
const socket = { pattern: /^(wss:\/\/.+)?$/, rule: 'is empty, or begins with wss://' }

const rules = {
  VITE_LEGACY_ADDRESS: server,
  VITE_LEGACY_ADDRESS_TEST: server,
  VITE_REST_ADDRESS: server,
  VITE_REST_ADDRESS_TEST: server,
  VITE_PICTURE_ADDRESS: server,
  VITE_STATIC_HOST: host,
  VITE_WEB_HOST: host,
  VITE_TRANSLATION_SOCKET: socket,
  VITE_TRANSLATION_ADDRESS: host,
  VITE_STORE_ANDROID: page,
  VITE_STORE_IOS: page,
  VITE_LINE_ADDRESS: host,
  VITE_MINI_PROGRAM_ADDRESS: page,
  VITE_FIELD_CIPHER_KEY: { pattern: /^\w{16}$/, rule: 'has 16 letters or digits' },
}

/** Values that only the local service knows. */
const samples = /^(0{16}|local\d)$/

/** What is wrong with the settings of a build, a line for each. Members would meet it as calls that go astray. */
export function faultsOf(settings) {
  // A missing setting is tested as an empty one, which the host, page and socket rules accept and
  // the server and cipher key rules don't.
  const broken = Object.entries(rules)
    .filter(([name, { pattern }]) => !pattern.test(settings[name] ?? ''))
    .map(([name, { rule }]) => `${name} ${rule}`)
  const isForMembers = [settings.VITE_LEGACY_ADDRESS, settings.VITE_REST_ADDRESS].some(address =>
    address?.startsWith('https://'),
  )
  // Covers settings without a rule too, such as a chat channel left at `local3`.
  const forgotten = Object.keys(settings).filter(name => isForMembers && samples.test(settings[name]))
  return [...broken, ...forgotten.map(name => `${name} still has its sample value`)]
}
