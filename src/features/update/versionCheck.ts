import { getVersionApi } from '@/api/system'
import { globalData } from '@/common/globalData'
import { pages } from '@/container/pages'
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
 * home tab. Without an answer nothing changes.
 */
export async function checkVersion() {
  storage.write('tolviVersion', appVersion)
  const { data: record } = await getVersionApi({}, 'quiet')
  if (!record) return
  appConfig.versionInfo = record
  Object.assign(globalData, visibility(record, thisBuild()))
  const version = newerVersion(record, thisBuild())
  if (!version || attemptAt(version)?.isOver || pages.top?.route.path === UPGRADE_PAGE) return
  pages.relaunch(HOME_TAB)
  pages.push(UPGRADE_PAGE)
}
