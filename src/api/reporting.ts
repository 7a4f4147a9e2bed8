import { send } from '@/container/network'
import { storage } from '@/container/storage'
import { system } from '@/container/system'
import { appConfig } from '@/request/config'
import { type Parameters, toForm } from '@/request/httpClient'
import { $http } from '@/request/legacy'

/** Sends a report without waiting for the answer. A lost one isn't sent again. */
function report(command: string, fields: Parameters) {
  const query = toForm({ membertoken: appConfig.membertoken, ...fields })
  const address = `${$http.baseUrl}${$http.fileUrl}?t=${command}&${query}`
  send({ method: 'GET', address, milliseconds: 60_000 }).catch(() => {})
}

/** Reports a tap on an item of a designed page. */
export const pageClick = (link = '', pageName = '', widgetName = '', picture = '') =>
  report('AddVistitRecord', { PageName: `${pageName}-${widgetName}`, Picture: picture, Link: link })

/** Reports that a page was seen. */
export const pageVisit = (PageName: string) => report('AddVistitRecord', { PageName, Source: 0 })

/** Reports, after a sign-in with an outside account, where the app was installed from. */
export const setQudao = () =>
  report('SaveSource', { SourceCode: storage.read('webRegCode'), SSID: system.deviceId })

/** The id by which the push service knows this phone. On Android the first id is kept. */
const getSsid = () =>
  system.platform === 'ios' ? system.deviceId : appConfig.read('deviceId', system.deviceId)

/** Reports the phone's push token. Builds for mainland China and for abroad have push services of their own. */
export function setSidToken(token: string, isInland = true) {
  const abroad = system.platform === 'ios' ? 2 : 1
  report('SetSSIDtoken', { SSID: getSsid(), token, Type: isInland ? abroad + 2 : abroad })
}
