/*
 * Gathers the helpers and components that templates reach without an import, installs them on the
 * app, and declares their types to Vue. Values such as `$platform` are read once, when the module
 * loads. In `$common` later spreads win, so a name exported by the time module replaces the same
 * name from the dialogs.
 */
import type { App } from 'vue'
import { $doCryptoJS } from './common/cipher'
import { commonDialogs } from './common/commonDialogs'
import { $constVars } from './common/constVars'
import { $eventBus } from './common/eventBus'
import { $toast } from './common/goldCoinToast'
import { CheckLogin, setRegMod } from './common/legacyReply'
import * as dates from './common/time'
import { $toastUtils } from './common/toastUtils'
import { Loginok } from './shared/member/session'
import { $vendor } from './shared/navigation/vendor'
import CuCustom from './components/CuCustom.vue'
import GoldCoinTips from './components/GoldCoinTips.vue'
import LazyLoad from './components/LazyLoad.vue'
import { system } from './container/system'
import { appConfig } from './request/config'
import { $dhttp, $http } from './request/legacy'
import { WebsocketUtil } from './request/websocket'
import { $store } from './store'

/** What every template may use without an import, in the order in which it is installed. */
const globals = {
  $store,
  $appConfig: appConfig,
  $wsRequest: WebsocketUtil,
  $defaultImage: import.meta.env.VITE_DEFAULT_PICTURE,
  $doCryptoJS,
  $vendor,
  $toastUtils,
  $dateBJtoLocal: dates.dateBJtoLocal,
  $constVars,
  $loading: (isShown?: boolean) => $store.commit('switch_loading', isShown),
  $platform: system.platform,
  $common: { ...commonDialogs, CheckLogin, Loginok, setRegMod, ...dates },
  $http,
  $dhttp,
  $eventBus,
  $toast,
}
/**
 * Derived from the object, so a new entry is typed in templates without a second declaration.
 */
type Globals = typeof globals

/**
 * Must run before the app is mounted, or the first components would render without these names.
 */
export function installGlobals(app: App) {
  Object.assign(app.config.globalProperties, globals)
  app.component('LazyLoad', LazyLoad).component('cu-custom', CuCustom).component('GoldCoinTips', GoldCoinTips)
}

declare module 'vue' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface ComponentCustomProperties extends Globals {}
  // Written by hand, unlike the properties above: a component registered in `installGlobals` needs
  // its line here too.
  interface GlobalComponents {
    LazyLoad: typeof LazyLoad
    CuCustom: typeof CuCustom
    GoldCoinTips: typeof GoldCoinTips
  }
}
