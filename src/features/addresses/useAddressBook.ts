/*
 * Keeps the list of addresses together with the chosen one. The list is loaded when the page shows
 * and again after a change, and each load that succeeds sets the choice back to the default
 * address.
 */
import { ref } from 'vue'
import { addDeleteApi, addSetDefaultApi, getCurrentMemberAddressApi, type MemberAddress } from '@/api/address'
import type { Id } from '@/api/wrapper'
import { i18n } from '@/common/i18n'
import { orLookAgain } from '@/common/lostAnswers'
import { listOf } from '@/common/reading'
import { $toastUtils } from '@/common/toastUtils'
import { useLoaded } from '@/common/useLoaded'
import { waiting } from '@/common/waiting'
import { onShow, useTimers } from '@/container/hooks'

export const isDefault = ({ defaultAddr }: MemberAddress) => Number(defaultAddr) === 1

/** The member's addresses, of which one is chosen: the default one, until they tap another. */
export function useAddressBook() {
  const chosenId = ref<Id>()
  const { after } = useTimers()

  const book = useLoaded(async () => {
    const addresses = listOf((await getCurrentMemberAddressApi()).data)
    // Without a default address nothing is chosen.
    chosenId.value = addresses.find(isDefault)?.id
    return addresses
  })
  onShow(book.load)

  const remove = waiting(async (id: Id) => {
    await orLookAgain(addDeleteApi({ id }), book.load)
    $toastUtils.tips(i18n.delSucc)
    after(1500, book.load)
  })

  return {
    book,
    chosenId,
    setDefault: waiting(async (id: Id) => {
      await addSetDefaultApi({ id })
      // Waiting for the list keeps the action busy until the new default has arrived.
      await book.load()
    }),
    // This is the only way to remove, so nothing is deleted without a yes.
    async askToRemove(id: Id) {
      if (await $toastUtils.questionAsync(i18n.SureToDelete, i18n.itips)) await remove(id)
    },
  }
}
