/*
 * Answers the legacy calls through one table of commands, merged from the modules of each area.
 * `legacyInterface` builds the table once for its state and takes a command's name from the query
 * or the path. `reply` then reads what was sent, works out the caller, runs the command and wraps
 * its fields in the common reply. A `Refusal` becomes a reply with a code and words in the
 * caller's language; other errors are thrown on.
 */
import { type Context, Hono } from 'hono'
import { olderCart } from './cart/older'
import { olderGoods } from './goods/older'
import { olderDeliveries } from './deliveries/older'
import { signIn } from './members/accounts'
import { storeDesigns } from './designs/stores'
import { purchasingInfo } from './cart/linked'
import { mall } from './goods/mall'
import { olderLists } from './goods/olderLists'
import { guest } from './members/auth'
import { type Caller, callerOf, Refusal, sentWith, unknownCall } from './frame'
import { olderAddresses } from './members/olderAddresses'
import { olderFavourites } from './members/olderFavourites'
import { olderNotices } from './messages/older'
import { olderOrders } from './orders/older'
import { olderCashier } from './payments/older'
import { rewardCommands } from './rewards/older'
import { inLanguage } from './names'
import type { State } from './state'
import { wordsIn } from './texts'

/** What one legacy command does: answers the fields of its reply beside `code` and `msg`. */
type Command = (sent: never, caller: Caller) => object | void

/**
 * The spreads share one namespace: if two modules define the same name, the later one wins without
 * notice.
 */
const commands = (state: State): Record<string, Command> => ({
  // The account is found by "LINE:" and `openId`, and opened on the first visit. Each call adds a
  // new token, which goes out as `key`.
  WxReg({ openId, name, photoUrl }: { openId: string; name: string; photoUrl: string }) {
    const account = guest(state, 'LINE', openId, name, photoUrl)
    const { id, areaId } = account.member
    return { key: signIn(account), memberInfo: { ID: id, Currency: areaId } }
  },
  ...mall(state),
  ...olderLists(state),
  ...olderAddresses(state),
  ...olderFavourites(state),
  ...olderNotices,
  ...storeDesigns(state),
  ...olderGoods(state),
  ...olderCart(state),
  ...olderOrders(state),
  ...olderCashier(state),
  ...olderDeliveries(state),
  ...rewardCommands(state),
  'Purchasing/GetPurchasingInfo': (sent: { producturl: string }, caller: Caller) =>
    purchasingInfo(state, sent, caller),
  'Purchasing/GetMember': (_: object, { account }: Caller) => ({ PurchasingCartCount: account.cart.length }),
  // Reports of what members do. The app doesn't read the answer, and the local service keeps no statistics.
  AddVistitRecord() {},
  SaveSource() {},
  SetSSIDtoken() {},
})

/** They answer their fields alone, without a code. */
const codeless = [
  'GetNoticeList',
  'SetNoticeRead',
  'AddressAddSubmit',
  'AddressEditSubmit',
  'AddressDel',
  'GetNewInfo',
  'GetQHeadingList',
  'AddQHeadingAnswer',
  'GetQAward',
  'Purchasing/GetShipmentTrackingInfo',
  'Elasticsearch/GetPurchaseBrowseList2',
]

/** The legacy interfaces: commands named by the query's `t`, and calls named by their path. */
export function legacyInterface(state: State): Hono {
  const known = commands(state)

  // Reading the request and finding the caller happen before the `try`, so an error from either
  // isn't turned into a legacy reply here.
  const reply = async (context: Context, name: string) => {
    const sent = await sentWith(context)
    // `String` turns a missing field into the text 'undefined', so `callerOf` is given strings in
    // each case.
    const caller = callerOf(state, context, String(sent.membertoken), String(sent.lang), String(sent.cry))
    try {
      // The name comes from the request. Without the check for own keys, a name like `toString`
      // would find a method that every object inherits.
      if (!Object.hasOwn(known, name)) throw unknownCall(name)
      // The command's fields come last and replace the defaults, as the `key` of `WxReg` does. A
      // command that returns nothing adds nothing. The result isn't awaited, so a command has to
      // return its fields directly.
      const answer = {
        code: codeless.includes(name) ? undefined : 1,
        msg: '',
        key: '',
        ...known[name](sent as never, caller),
      }
      return context.body(inLanguage(caller.language, context.req.path, answer), 200, {
        'content-type': 'application/json',
      })
    } catch (error) {
      // Refusals don't set an HTTP error status; the app has to look at `code`, which is 120 for a
      // 401 and 0 for the others.
      if (!(error instanceof Refusal)) throw error
      return context.json({ code: error.code === 401 ? 120 : 0, msg: wordsIn(caller.language, error.words) })
    }
  }

  // Without `t` the name is empty and is treated as an unknown call. For the other routes the path
  // without its first slash is the key: '/Purchasing/GetMember' runs 'Purchasing/GetMember'.
  return new Hono()
    .all('/revuzir/Face.ashx', context => reply(context, context.req.query('t') ?? ''))
    .all('/Purchasing/*', context => reply(context, context.req.path.slice(1)))
    .all('/Elasticsearch/*', context => reply(context, context.req.path.slice(1)))
}
