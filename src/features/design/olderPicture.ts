import { appConfig } from '@/request/config'

/** Widgets of the older interface name their pictures by a path on its picture host. */
export const olderPicture = (path: string | number | undefined) =>
  path ? appConfig.imgUrl.replace(/\/$/, '') + String(path) : ''
