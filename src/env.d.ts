/**
 * Types the settings that the code reads from `import.meta.env`, as `lineLogin.ts` does. Vite puts
 * in the values at build time; nothing here checks them.
 */
interface ImportMetaEnv {
  readonly VITE_LEGACY_ADDRESS: string
  readonly VITE_LEGACY_ADDRESS_TEST: string
  readonly VITE_REST_ADDRESS: string
  readonly VITE_REST_ADDRESS_TEST: string
  readonly VITE_PICTURE_ADDRESS: string
  readonly VITE_STATIC_HOST: string
  readonly VITE_WEB_HOST: string
  readonly VITE_TRANSLATION_SOCKET: string
  readonly VITE_TRANSLATION_ADDRESS: string
  readonly VITE_LINE_ADDRESS: string
  readonly VITE_LINE_CHANNEL: string
  readonly VITE_DEFAULT_PICTURE: string
  readonly VITE_FIELD_CIPHER_KEY: string
}
