import type { App } from 'vue'
import { commonDialogs } from './common/commonDialogs'
import { $constVars } from './common/constVars'
import { $eventBus } from './common/eventBus'
import { $toast } from './common/goldCoinToast'
import { dateBJtoLocal } from './common/time'
import { $toastUtils } from './common/toastUtils'
import { $vendor } from './common/vendor'
import CuCustom from './components/CuCustom.vue'
import GoldCoinTips from './components/GoldCoinTips.vue'
import LazyLoad from './components/LazyLoad.vue'
import { system } from './container/system'
import { appConfig } from './request/config'
import { $store } from './store'

/** What every template may use without an import, in the order in which it is installed. */
const globals = {
  $store,
  $appConfig: appConfig,
  $defaultImage: import.meta.env.VITE_DEFAULT_PICTURE,
  $vendor,
  $toastUtils,
  $dateBJtoLocal: dateBJtoLocal,
  $constVars,
  $eventBus,
  $platform: system.platform,
  $common: commonDialogs,
  $toast,
}

export function installGlobals(app: App) {
  Object.assign(app.config.globalProperties, globals)
  app.component('lazyLoad', LazyLoad).component('cu-custom', CuCustom).component('GoldCoinTips', GoldCoinTips)
}

declare module 'vue' {
  interface ComponentCustomProperties {
    $store: typeof $store
  }
  interface GlobalComponents {
    lazyLoad: typeof LazyLoad
    CuCustom: typeof CuCustom
    GoldCoinTips: typeof GoldCoinTips
  }
}
