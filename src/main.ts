/*
 * Starts the app. The language begins to load first, while the expired-login listener, the pages,
 * the error handler and the globals are set up; the rest waits for the texts. Then come the
 * history, unfinished payments and the mounting, and after that the work that can follow the first
 * page.
 */
import { createApp } from 'vue'
import App from './App.vue'
import { listenToExpiredLogins } from './api/wrapper'
import { installErrorHandler } from './common/errorHandler'
import { keepLanguage, startLanguage } from './common/i18n'
import { $toastUtils } from './common/toastUtils'
import { words } from './common/words'
import { followOtherWindows, leaveExpiredLogin } from './shared/member/session'
import { startHistory } from './container/history'
import './container/keys'
import './container/touch'
import { pages } from './container/pages'
import { onForeground, system } from './container/system'
import { whenIdle } from './container/view'
import { checkVersion } from './features/update/versionCheck'
import { showUnfinished, tellAgain } from './shared/payment/unfinished'
import { startNotifications } from './shared/navigation/notifications'
import { explainPermissions } from './shared/upload/permissions'
import { installGlobals } from './globals'
import './look.css'
import { entryPage, routes } from './routes'

const language = startLanguage(system.language)
listenToExpiredLogins(leaveExpiredLogin)
pages.register(routes)

const app = createApp(App)
installErrorHandler(app)
installGlobals(app)
// The second callback handles only a failed language load; an error inside the first one doesn't
// reload the page.
language.then(
  async () => {
    startHistory(entryPage, () => $toastUtils.tips(words.leaving))
    followOtherWindows()
    // `tellAgain` runs only when `showUnfinished` had nothing to report. Mounting waits for the
    // answer.
    let isTelling = (await showUnfinished()) || tellAgain()
    app.mount('#app')
    explainPermissions()
    onForeground(() => {
      keepLanguage()
      void checkVersion(isTelling)
      // Only the first run passes on that something was being told; later version checks get
      // `false`.
      isTelling = false
    })
    void startNotifications()
    // The first page draws none of the kit's icons, nearly all others do: without their font they are empty boxes.
    whenIdle(() => void document.fonts.load('1em vant-icon'))
  },
  () => setTimeout(() => location.reload(), 3000), // without its texts the app can't say what is wrong
)
