import { relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { HttpBindings } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { addresses } from './members/addresses'
import { auth } from './members/auth'
import { centre } from './members/centre'
import { chatPage, customerService } from './members/chat'
import { favourites } from './members/favourites'
import { inbox } from './messages/inbox'
import { dp } from './bids/dp'
import { delivery } from './deliveries/delivery'
import { showOrder } from './deliveries/showOrder'
import { designs } from './designs/designs'
import { dictBiz } from './system/dictBiz'
import { restInterface } from './frame'
import { legacyInterface } from './legacy'
import { member } from './members/member'
import { memberCart } from './cart/memberCart'
import { merchant } from './goods/merchant'
import { operator } from './progress/operator'
import { coupon } from './coupons/coupon'
import { order } from './orders/order'
import { cardPages } from './payments/cardPage'
import { pay } from './payments/pay'
import { wallet } from './payments/wallet'
import { pictures } from './pictures'
import { point } from './members/point'
import { product } from './goods/product'
import { search } from './goods/searchWords'
import { serviceFee } from './services/serviceFee'
import { site } from './goods/site'
import { transshipment } from './forwarding/transshipment'
import { leaveMessage } from './sellerMessages/leaveMessage'
import { subscription } from './subscriptions/subscription'
import { letTimePass } from './progress/time'
import type { State } from './state'
import { system } from './system/system'
import { translation } from './system/translation'
import { resource, uploads } from './system/uploads'
import { webPages } from './system/webPages'

/** The server's interfaces over a state. */
export function makeService(state: State) {
  const families = [
    addresses(state),
    auth(state),
    coupon(state),
    centre(state),
    customerService(state),
    delivery(state),
    showOrder(state),
    designs(state),
    dictBiz,
    favourites(state),
    inbox(state),
    dp(state),
    member(state),
    memberCart(state),
    leaveMessage(state),
    merchant(state),
    order(state),
    pay(state),
    point(state),
    product(state),
    resource(state),
    search,
    serviceFee(state),
    site,
    subscription(state),
    system(state),
    translation(state),
    transshipment(state),
    wallet(state),
  ]
  return new Hono<{ Bindings: HttpBindings }>()
    .use((_, next) => {
      letTimePass(state)
      return next()
    })
    .route('/', operator(state))
    .route('/', restInterface(state, families))
    .route('/', legacyInterface(state))
    .route('/', uploads(state))
    .route('/', cardPages(state))
    .route('/', chatPage)
    .route('/pictures', pictures)
    .route('/', webPages)
}

/** How long a browser keeps the app's files. The build puts a hash into the names below `/assets/`. */
const lifetimes = { '/assets/': 'public, max-age=31536000, immutable', '/static/': 'public, max-age=86400' }

/** The service together with the built app. */
export function makeSite(state: State) {
  const root = relative(process.cwd(), fileURLToPath(new URL('../dist', import.meta.url)))
  return new Hono<{ Bindings: HttpBindings }>()
    .use(compress())
    .route('/', makeService(state))
    .use(async (context, next) => {
      await next()
      const lifetime = Object.entries(lifetimes).find(([folder]) => context.req.path.startsWith(folder))?.[1]
      context.header('Cache-Control', context.res.ok && lifetime ? lifetime : 'no-cache')
    })
    .use(serveStatic({ root }))
}
