import { type CustomerServiceInfo, getCustomerServiceApi } from '@/api/customerService'
import { updateMemberCustomerMessageApi } from '@/api/member'
import { getZoneTime } from '@/common/time'
import { useLoaded } from '@/common/useLoaded'
import type { Query } from '@/container/route'
import { expiringStorage, storage } from '@/container/storage'
import { appConfig } from '@/request/config'
import { $vendor } from '@/shared/navigation/vendor'
import { $store } from '@/store'
import { chatAddress, type Guest, messageAbout } from './chat'

const BEIJING = 8
const ONE_DAY = 86_400

/** A saved value, which is made when it is first needed. */
function kept<Value>(name: string, make: () => Value): Value {
  const known = storage.read<Value>(name)
  if (known) return known
  const made = make()
  storage.write(name, made)
  return made
}

const guestOfPhone = (): Guest => ({
  id: kept('randUid', $vendor.uuid),
  number: kept('randUname', $vendor.randNums),
})

/** Long numbers change when they are read as numbers, so they stay texts. */
const orderNumberIn = (text: unknown) => (/^0*[1-9]\d*$/.test(String(text)) ? String(text) : undefined)

/** The last order is mentioned at most once a day. */
function lastOrder(last: CustomerServiceInfo['LastOrderID']) {
  const number = orderNumberIn(last)
  if (!number || expiringStorage.get('orderNum') === 1) return
  expiringStorage.put('orderNum', 1, ONE_DAY)
  return number
}

/** The phone saves each order that was asked about. */
function askedFirst(number: string | undefined) {
  if (!number || storage.read(number)) return
  storage.write(number, number)
  return number
}

/** The address of the chat with customer service, about what the page was opened for. */
export const useChat = () =>
  useLoaded(async ({ orderNum, custinfo, is_detail, pname = '' }: Query) => {
    // Visitors have no messages, and this call would open the login page.
    const { membertoken } = appConfig
    if (membertoken) void updateMemberCustomerMessageApi({}, 'quiet')
    const guest = guestOfPhone()
    const { data: info } = await getCustomerServiceApi({ customerId: guest.id })
    if (!info?.isPurchaseHeCong || appConfig.membertoken !== membertoken) return
    const message = messageAbout({
      orderNum: askedFirst(orderNumberIn(orderNum) ?? lastOrder(info.LastOrderID)),
      custinfo,
      product: is_detail === '1' ? $store.state.customProInfo : undefined,
      hour: getZoneTime(BEIJING).getHours(),
    })
    return chatAddress({ info, guest, language: appConfig.CU_LANG, productName: pname, message })
  })
