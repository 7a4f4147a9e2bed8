import type { VersionInfo } from '@/api/system'
import { fill, i18n } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { choose } from '@/container/dialogs'
import { pickPictures } from '@/container/pictures'
import { appConfig } from '@/request/config'
import { words } from './words'

type Source = Parameters<typeof pickPictures>[0]

/** Camera and album can both be used, unless the server has closed the album for this version. */
export const pictureSources = (version: Pick<VersionInfo, 'isPhoto'> | ''): Source[] =>
  !version || Number(version.isPhoto) ? ['camera', 'album'] : ['camera']

export interface Limits {
  /** The most pictures that are taken in. */
  count?: number
  /** The most bytes that each may have. */
  maxSize?: number
}

const accepted = ['png', 'jpg', 'jpeg', 'gif']
/** Cameras don't always name their files. */
const kindOf = ({ name, type }: File) =>
  type.startsWith('image/') ? type.slice(6) : name.slice(name.lastIndexOf('.') + 1).toLowerCase()

/** The files that can be used, and the reasons why others can't. */
export function sift(files: File[], { count = 1, maxSize = Infinity }: Limits) {
  const isKnown = (file: File) => accepted.includes(kindOf(file))
  const known = files.filter(isKnown)
  const small = known.filter(({ size }) => size <= maxSize)
  const stranger = files.find(file => !isKnown(file))
  return {
    fitting: small.slice(0, count),
    complaint: stranger
      ? fill(words.refusedKind, { kind: kindOf(stranger) })
      : small.length < known.length
        ? i18n.allowSize
        : small.length > count
          ? i18n.allowNumber
          : '',
  }
}

/**
 * Asks for photos, from the camera or the album. Answers those that can be used, and tells the member why others
 * can't.
 */
export async function choosePictures(limits: Limits = {}): Promise<File[]> {
  const sources = pictureSources(appConfig.versionInfo)
  const names = { camera: i18n.v2.other30, album: i18n.v2.other31 }
  const options = sources.map(source => names[source])
  const chosen = await choose({ options, cancel: i18n.icancel })
  if (chosen === undefined) return []
  const files = await pickPictures(sources[chosen]!, (limits.count ?? 1) > 1)
  const { fitting, complaint } = sift(files, limits)
  if (complaint) $toastUtils.tips(complaint)
  return fitting
}
