/*
 * Pairs each kind of wallet record with its title, and tells gains from deductions. The titles are
 * functions, so the text is looked up when it is needed and not when the module loads.
 */
import { WalletRecordType } from '@/api/codes'
import type { WalletRecord } from '@/api/wallet'
import { i18n } from '@/common/i18n'

/** The kinds of records, in the order of their tabs. */
export const recordKinds = [
  { type: WalletRecordType.paidIn, title: () => i18n.czRecord },
  { type: WalletRecordType.spent, title: () => i18n.xfRecord },
  { type: WalletRecordType.refunded, title: () => i18n.v2.mine19 },
  { type: WalletRecordType.given, title: () => i18n.v2.mine18 },
  { type: WalletRecordType.frozen, title: () => i18n.v2.pay4 },
  { type: WalletRecordType.released, title: () => i18n.v2.pay5 },
] as const

/**
 * Only a minus sign in the text decides: -500 and '-500' are no increase, while 500, 0 and a
 * missing amount are.
 */
export const isIncrease = ({ rechargeAmount }: Pick<WalletRecord, 'rechargeAmount'>) =>
  !String(rechargeAmount ?? '').includes('-')
