import type { VersionInfo } from '../src/api/system'
import { type Account, sampleAccounts } from './members/accounts'
import type { Letters, Slide } from './members/captchas'
import type { SentCode } from './members/codes'
import { type Goods, makeGoods } from './goods/index'
import type { Fault } from './operator/operator'
import type { Payment } from './payments/pay'
import type { Errand } from './operator/staff'
import { currentVersion } from './system/system'
import type { Upload } from './system/uploads'

export type { Account }

/** Everything that the service knows. Each test starts with one of its own. */
export interface State {
  accounts: Account[]
  codes: SentCode[]
  slides: Record<string, Slide>
  letters: Record<string, Letters>
  payments: Payment[]
  /** What staff still have to do. */
  errands: Errand[]
  uploads: Record<string, Upload>
  faults: Fault[]
  goods: Goods
  /** What the app is told about its versions. */
  version: VersionInfo
}

export const makeState = (): State => ({
  accounts: sampleAccounts(),
  codes: [],
  slides: {},
  letters: {},
  payments: [],
  errands: [],
  uploads: {},
  faults: [],
  goods: makeGoods(),
  version: { ...currentVersion },
})
