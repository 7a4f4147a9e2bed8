import { ref } from 'vue'
import { onShow } from '@/container/hooks'
import { appConfig } from '@/request/config'

/** Whether somebody is signed in, read anew each time the page is seen. */
export function useIsLogin() {
  const isLogin = ref(false)
  onShow(() => (isLogin.value = Boolean(appConfig.membertoken)))
  return isLogin
}
