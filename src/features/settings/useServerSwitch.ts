import { storage } from '@/container/storage'
import { restartApp } from '@/container/system'
import { dropLogin } from '@/shared/member/session'
import { $store } from '@/store'

const ENVIRONMENT = 'environment'
const TAPS = 20

/** Here staff switch between the production and the test server: testers with one tap, others with twenty. */
export function useServerSwitch() {
  let taps = 0
  return {
    isTest: storage.read(ENVIRONMENT) === 'dev',
    tap() {
      taps++
      if ($store.state.memberInfo.IsTest !== 1 && taps < TAPS) return
      storage.write(ENVIRONMENT, storage.read(ENVIRONMENT) === 'dev' ? 'prod' : 'dev')
      dropLogin()
      restartApp()
    },
  }
}
