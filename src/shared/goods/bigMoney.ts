import { getParamKeyApi } from '@/api/system'
import { appConfig } from '@/request/config'

/** Nothing is dear until the server names an amount. */
export const NO_LIMIT = 9_999_999

/** Keeps the amount from which the product pages warn. */
export async function refreshBigMoney() {
  const { data } = await getParamKeyApi({ key: 'big.money' }, 'quiet')
  appConfig.bigMoney = Number(data) || NO_LIMIT
}
