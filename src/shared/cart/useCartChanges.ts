/*
 * Turns the member's taps into calls to the server, and keeps the ticks for deletion and the line
 * whose services are being chosen. Ticks and numbers go through `change`, which shows them at
 * once; deletions and services go through `send` or `sendForAll` and show with the server's
 * answer. Both ways share one queue and are wrapped in `orLoadAnew`. The ticks for deletion are
 * dropped only after success, so a failed call leaves that step undone.
 */
import { computed, ref, shallowReactive, shallowRef, watch } from 'vue'
import {
  type CartChange,
  type CartLine,
  deleteCartApi,
  deleteInvalidCartProductApi,
  updateProductServiceFeeApi,
} from '@/api/memberCart'
import { i18n } from '@/common/i18n'
import { refreshMember } from '@/shared/member/session'
import { $toastUtils } from '@/common/toastUtils'
import { waiting } from '@/common/waiting'
import type { FilledService } from '@/shared/services/services'
import { checkAllChange, isCheckAll } from './cart'
import type { CartView, ServerCart } from './useCartView'

/** What the member does with the lines of the cart. */
export function useCartChanges(
  { data, lines, change, send }: ServerCart,
  { querParams, bottomData, sendForAll, orLoadAnew }: CartView,
) {
  /** The lines chosen for deletion. A reload of the cart keeps them only while the member is choosing. */
  const editTicks = shallowReactive(new Set<number>())
  const forgetTicks = () => editTicks.clear()
  // Each answer puts a new object into `data`, so this runs even when the lines are the same.
  watch(data, () => bottomData.isEdit || forgetTicks())
  const isCheckAllEdit = computed(() => lines.value.every(({ id }) => editTicks.has(id)))

  /** The line whose services are being chosen. */
  const itemData = shallowRef<CartLine>()
  const isServing = ref(false)

  // `change` runs before anything is awaited, so the screen follows the tap without delay. The
  // query tells the server which part of the cart to answer with.
  const save = (wanted: CartChange) =>
    orLoadAnew(change({ ...wanted, ...querParams.value })).then(forgetTicks)

  /** Removes lines from the cart. The member's record has the new number for the badge. */
  async function takeOut(sent: Promise<void>) {
    await orLoadAnew(sent)
    forgetTicks()
    void refreshMember()
  }

  const remove = waiting(async (chosen: CartLine[]) => {
    // Read before the call is queued: it may wait behind others, and the member may choose another
    // view meanwhile.
    const { siteId, isBuyForMe } = querParams.value
    const deleteProductId = chosen.map(({ id }) => id).join(',')
    await takeOut(send(() => deleteCartApi({ deleteProductId, siteId: siteId || undefined, isBuyForMe })))
  })

  return {
    isCheckAll: computed(() => isCheckAll(lines.value)),
    isSubDisabled: computed(() => !lines.value.some(({ isCheck }) => isCheck)),

    async handleChangeCheck({ id, isCheck, status }: CartLine) {
      // Without a quantity, this change can't replace a waiting change of the number.
      if (status) await save({ cartProductId: id, isCheck: !isCheck })
    },

    async handleChangeCheckAll() {
      const all = checkAllChange(lines.value)
      if (all) await save(all)
    },

    // The tick goes along because a change with a number replaces a waiting tick of the same line,
    // which would otherwise be lost.
    handleValChange: ({ id, isCheck }: CartLine, quantity: number) =>
      save({ cartProductId: id, isCheck, quantity }),

    itemData,
    isServing,

    handleOpenServerPop(line: CartLine) {
      itemData.value = line
      isServing.value = true
    },

    /** An empty choice removes all services from the line. */
    handleSubmitServer: waiting(async (chosen: FilledService[]) => {
      // `handleOpenServerPop` must have set the line before.
      const cartProductId = itemData.value!.id
      const serviceFeeDTOList = chosen.map(({ id }) => ({ serviceFeeId: id }))
      await orLoadAnew(sendForAll(() => updateProductServiceFeeApi({ cartProductId, serviceFeeDTOList })))
      forgetTicks()
      isServing.value = false
      $toastUtils.tips(i18n.v2.other2)
    }),

    handleDeleteInvalidCartProduct: waiting(async () => {
      await takeOut(sendForAll(deleteInvalidCartProductApi))
      $toastUtils.tips(i18n.delSucc)
    }),

    editTicks,
    isCheckAllEdit,

    handleChangeCheckEdit({ id }: CartLine) {
      // `delete` tells whether the id was there, so one call both tests and unticks.
      if (!editTicks.delete(id)) editTicks.add(id)
    },

    handleChangeCheckAllEdit() {
      if (isCheckAllEdit.value) editTicks.clear()
      else for (const { id } of lines.value) editTicks.add(id)
    },

    async handleDelete() {
      // Only lines in the current list count: with ticks on 4 and 9, and 9 gone after a reload,
      // just 4 is sent.
      const chosen = lines.value.filter(({ id }) => editTicks.has(id))
      if (chosen.length) await remove(chosen)
      else $toastUtils.tips(i18n.plzChooseGoods)
    },
  }
}
