import type { ParamKey, VersionInfo } from '../../src/api/system'
import type { PageQuery } from '../../src/api/paged'
import { areaList } from './areas'
import { articleIn } from './articles'
import { type Family, Refusal } from '../frame'
import { noticesIn } from '../messages/notices'
import type { State } from '../state'
import type { Words } from '../texts'

/** The switches are off: there is no update to fetch. */
export const currentVersion: VersionInfo = {
  isOpenDomestic: 0,
  domesticVersion: '4.26',
  isOpenAbroad: 0,
  abroadVersion: '4.26',
  isOpenIOS: 0,
  iosversion: '4.26',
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

const parameters: Record<ParamKey, string> = {
  'big.money': '100000',
  'leave.message.order.amount': '300',
  'cart.num.upper.limit': '100',
  'refresh.cart.method': 'auto',
}

const noNotice: Words = ['This notice is gone', '该公告已下线', 'このお知らせは終了しました']

export const system = (state: State): Family => ({
  'GET /app/system/getVersion': () => state.version,

  'GET /app/system/loadCurrency': (_, { language }) => ({
    list: areaList(language),
    ChinaTips: '',
    countryid: 0,
  }),

  'GET /app/system/getArticleById': ({ id }: { id: string }, { language }) => articleIn(language, id),

  'GET /app/system/getParamKey': ({ key }: { key: ParamKey }) => parameters[key] ?? '',

  'GET /app/system/notice'({ pageNum = 1, size = 20 }: Partial<PageQuery>, { language }) {
    const notices = noticesIn(language)
    const start = (Number(pageNum) - 1) * Number(size)
    return {
      list: notices.slice(start, start + Number(size)),
      totalPage: Math.ceil(notices.length / Number(size)),
    }
  },

  'GET /app/system/notice/:id'({ id }: { id: string }, { language }) {
    const notice = noticesIn(language).find(notice => String(notice.id) === id)
    if (!notice) throw new Refusal(noNotice)
    return notice
  },
})
