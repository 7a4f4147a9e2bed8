import { getParamKeyApi } from '@/api/system'
import { appConfig } from '@/request/config'

/** No price counts as high until the server has sent an amount. */
export const NO_LIMIT = 9_999_999

/** Keeps the amount from which the product pages warn. */
export async function refreshBigMoney() {
  const { data } = await getParamKeyApi({ key: 'big.money' }, 'quiet')
  appConfig.bigMoney = Number(data) || NO_LIMIT
}
