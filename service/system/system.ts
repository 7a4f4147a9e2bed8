/*
 * Answers the app's general questions about version, areas, articles, the current event and single
 * parameters. Most handlers hand the caller's language to another module and return what it gives.
 * Only the version comes from the state, and it is read at each call, so a replaced state.version
 * shows at once.
 */
import type { ParamKey, VersionInfo } from '../../src/api/system'
import { areaList } from './areas'
import { articleIn } from './articles'
import type { Family } from '../frame'
import { wheelEvent } from '../rewards/wheel'
import type { State } from '../state'

/** There is no update to fetch. */
export const currentVersion: VersionInfo = {
  isOpenDomestic: 0,
  domesticVersion: '',
  isOpenAbroad: 0,
  abroadVersion: '',
  isOpenIOS: 0,
  iosversion: '',
  closeVersion: '',
  closeSite: '',
  isPhoto: 1,
  VersionContent: '',
  IsUpdateForce: 0,
  IsAllUpdate: 0,
  AllUpdateUrl: '',
  wgtUrl: '',
  caseNumber: '',
  copyright: 'Selvane',
  validityPeriod: '',
}

/**
 * Values are strings even where they are numbers, so the reader converts them. A key without an
 * entry is answered with an empty string.
 */
const parameters: Record<ParamKey, string> = {
  'big.money': '100000',
  'leave.message.order.amount': '300',
  'cart.num.upper.limit': '100',
  'refresh.cart.method': 'auto',
}

export const system = (state: State): Family => ({
  'GET /app/system/getVersion': () => state.version,

  'GET /app/system/loadCurrency': (_, { language }) => ({
    list: areaList(language),
    ChinaTips: '',
    countryid: 0,
  }),

  'GET /app/system/getArticleById': ({ id }: { id: string }, { language }) => articleIn(language, id),

  'GET /app/system/getMarketingActivity': (_, { language }) => wheelEvent(language),

  'GET /app/system/getParamKey': ({ key }: { key: ParamKey }) => parameters[key] ?? '',
})
