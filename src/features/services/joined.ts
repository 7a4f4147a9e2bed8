import { appConfig } from '@/request/config'

/** Puts texts side by side. Only English parts them by a blank. */
export const joined = (...texts: (string | number)[]) => texts.join(appConfig.CU_LANG === 'en' ? ' ' : '')
