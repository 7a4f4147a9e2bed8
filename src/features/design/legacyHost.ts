import { appConfig } from '@/request/config'

/** The address of a picture that a design names by its path on the older picture host. */
export const onLegacyHost = (path?: number | string) =>
  path ? appConfig.imgUrl.replace(/\/$/, '') + path : ''
