import { setSidToken } from '@/api/reporting'
import { globalData } from '@/common/globalData'
import { notifications, type TappedNotification } from '@/container/notifications'
import { pages } from '@/container/pages'
import { launchArguments } from '@/container/system'

/** The link to a page in a notification's content. */
function pageIn(content: string): string | undefined {
  const { page } = JSON.parse(content) as { page?: unknown }
  return typeof page === 'string' && page ? page : undefined
}

/** Anything unreadable names no page. */
const reading =
  <Told>(read: (told: Told) => string | undefined) =>
  (told: Told) => {
    try {
      return read(told)
    } catch {
      return undefined
    }
  }

export const pageOfTap = reading(({ customContent, msg }: TappedNotification) =>
  pageIn(customContent ?? msg?.custom?.replaceAll('\\', '') ?? ''),
)

/** The app was started by a tap on a notification, which is a text among the launch arguments. */
export const pageOfLaunch = reading((launch: string) => {
  const told = JSON.parse(launch) as { 'tag.tpush.NOTIFIC': string }
  const [, content] = /customContent = (\{.*?\})(?=, \w+ = |\]?$)/.exec(told['tag.tpush.NOTIFIC']) ?? []
  return pageIn(content ?? '')
})

/** Opens the pages that tapped notifications name, and tells the server how to reach this phone. */
export async function startNotifications() {
  notifications.onTap(tapped => {
    const page = pageOfTap(tapped)
    if (page) pages.follow(page, {}, 'relaunch')
  })
  const page = pageOfLaunch(launchArguments())
  if (page) pages.follow(page)
  const token = await notifications.register()
  if (token) setSidToken(token, globalData.inland)
}
