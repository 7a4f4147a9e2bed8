import { getVersionApi } from '@/api/system'
import { globalData } from '@/common/globalData'
import { pages, stay } from '@/container/pages'
import { storage } from '@/container/storage'
import { appVersion, system } from '@/container/system'
import { appConfig } from '@/request/config'
import { attemptAt } from './attempts'
import { newerVersion, visibility } from './versions'

const HOME_TAB = '/dedidi/pages/dindex'
const UPGRADE_PAGE = '/member/pages/upgrade/upgrade'

export const thisBuild = () => ({
  inland: globalData.inland,
  platform: system.platform,
  version: appVersion,
})

/**
 * Asks the server about this version, at the start and at each return to the app. A newer version is offered over the
 * home tab. Without an answer nothing changes. While the member reads what became of an order, or while the page may
 * not be left, because it pays for instance, the offer waits for the next return.
 */
export async function checkVersion(isTelling = false) {
  storage.write('tolviVersion', appVersion)
  const { data: record } = await getVersionApi({}, 'quiet')
  if (!record) return
  appConfig.versionInfo = record
  Object.assign(globalData, visibility(record, thisBuild()))
  const version = newerVersion(record, thisBuild())
  if (!version || attemptAt(version)?.isOver || pages.top?.route.path === UPGRADE_PAGE) return
  if (isTelling || pages.top?.sheets.includes(stay)) return
  pages.relaunch(HOME_TAB)
  pages.push(UPGRADE_PAGE)
}
