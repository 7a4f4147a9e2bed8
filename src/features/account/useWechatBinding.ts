/*
 * Switches the WeChat account of a profile on or off, depending on whether the profile holds an
 * id. Both ways change only the profile passed in.
 */
import { i18n, text } from '@/common/i18n'
import { $toastUtils } from '@/common/toastUtils'
import { accounts } from '@/container/accounts'
import type { Profile } from './profile'
import { words } from './words'

/** Adds a WeChat account to the profile, or removes it. It is sent when the profile is saved. */
export function useWechatBinding(profile: Profile) {
  async function unbind() {
    const { unbind: title, confirm, cancel, unbindSuccess } = i18n.setting
    const question = text('setting.unbindContent', { name: profile.wechatName ?? '' })
    if (!(await $toastUtils.questionAsync(question, title, confirm, cancel))) return
    // With the id emptied, the next tap binds again.
    Object.assign(profile, { wechatOpenId: '', wechatName: '' })
    $toastUtils.tips(unbindSuccess)
  }

  async function bind() {
    const user = await accounts.wechat()
    if (!user) return $toastUtils.tips(i18n.setting.wxLoginFail)
    profile.wechatOpenId = user.openId
    profile.wechatName = user.nickName
    // Fills in only what is empty, so a name or picture the member has chosen isn't replaced.
    profile.nickName ||= user.nickName
    profile.avatar ||= user.avatarUrl
    $toastUtils.tips(words.wechatBound)
  }

  // Decided at each tap; an id made only of blanks counts as none.
  return () => (String(profile.wechatOpenId ?? '').trim() ? unbind() : bind())
}
