/*
 * Puts the whole local service together as one Hono app over a shared `State`. `makeService` joins
 * the interfaces and pages, and `makeSite` puts the built app's files behind them. A request first
 * lets time pass in the state, then goes through the routes in the order they are added here. What
 * no route of the service answers goes on to the files in `dist`.
 */
import { relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { HttpBindings } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { dp } from './bids/dp'
import { memberCart } from './cart/memberCart'
import { coupon } from './coupons/coupon'
import { delivery } from './deliveries/delivery'
import { showOrder } from './deliveries/showOrder'
import { trackingPage } from './deliveries/tracking'
import { designs } from './designs/designs'
import { transshipment } from './forwarding/transshipment'
import { restInterface } from './frame'
import { merchant } from './goods/merchant'
import { product } from './goods/product'
import { search } from './goods/searchWords'
import { site } from './goods/site'
import { legacyInterface } from './legacy'
import { addresses } from './members/addresses'
import { auth } from './members/auth'
import { centre } from './members/centre'
import { chatPage, customerService } from './members/chat'
import { favourites } from './members/favourites'
import { member } from './members/member'
import { point } from './members/point'
import { inbox } from './messages/inbox'
import { order } from './orders/order'
import { cardPages } from './payments/cardPage'
import { pay } from './payments/pay'
import { wallet } from './payments/wallet'
import { pictures } from './pictures'
import { operator } from './progress/operator'
import { letTimePass } from './progress/time'
import { levelExperience } from './rewards/levelExperience'
import { marketing } from './rewards/marketing'
import { rewardPictures } from './rewards/pictures'
import { leaveMessage } from './sellerMessages/leaveMessage'
import { serviceFee } from './services/serviceFee'
import type { State } from './state'
import { subscription } from './subscriptions/subscription'
import { dictBiz } from './system/dictBiz'
import { system } from './system/system'
import { translation } from './system/translation'
import { resource, uploads } from './system/uploads'
import { webPages } from './system/webPages'

/** The interfaces that the app calls, answered from a state. */
export function makeService(state: State) {
  // These get their handlers from `restInterface`, which is given all of them together. Those
  // listed without a call, such as `search`, take no state.
  const families = [
    addresses(state),
    auth(state),
    centre(state),
    coupon(state),
    customerService(state),
    delivery(state),
    designs(state),
    dictBiz,
    dp(state),
    favourites(state),
    inbox(state),
    leaveMessage(state),
    levelExperience(state),
    marketing(state),
    member(state),
    memberCart(state),
    merchant(state),
    order(state),
    pay(state),
    point(state),
    product(state),
    resource(state),
    search,
    serviceFee(state),
    showOrder(state),
    site,
    subscription(state),
    system(state),
    translation(state),
    transshipment(state),
    wallet(state),
  ]
  // Order matters: Hono tries routes as they were added, so one added earlier answers first where
  // two match the same path.
  return new Hono<{ Bindings: HttpBindings }>()
    .use((_, next) => {
      // Comes before `next()`, so that a handler sees the state as it is after the time that has
      // passed. Through `makeSite` this also runs for requests that end at a static file.
      letTimePass(state)
      return next()
    })
    .route('/', operator(state))
    .route('/', restInterface(state, families))
    .route('/', legacyInterface(state))
    .route('/', uploads(state))
    .route('/', cardPages(state))
    .route('/', chatPage)
    .route('/', trackingPage(state))
    .route('/', rewardPictures)
    .route('/pictures', pictures)
    .route('/', webPages)
}

/** How long a browser keeps the app's files. The build puts a hash into the names below `/assets/`. */
const lifetimes = { '/assets/': 'public, max-age=31536000, immutable', '/static/': 'public, max-age=86400' }

/** The service together with the built app. */
export function makeSite(state: State) {
  // `serveStatic` looks for its root from the working directory, so the path of `dist`, known from
  // this module's place, is made relative to that directory.
  const root = relative(process.cwd(), fileURLToPath(new URL('../dist', import.meta.url)))
  // `compress` stands first to wrap the answers of the service and the files alike. The step that
  // sets Cache-Control stands behind the service, so it leaves alone what the service answers
  // itself.
  return (
    new Hono<{ Bindings: HttpBindings }>()
      .use(compress())
      .route('/', makeService(state))
      .use(async (context, next) => {
        // The file must be looked up first, as the header depends on whether that succeeded.
        await next()
        const lifetime = Object.entries(lifetimes).find(([folder]) =>
          context.req.path.startsWith(folder),
        )?.[1]
        // A script below `/assets/` is kept for 31536000 seconds, a year; `index.html` matches no
        // folder and gets `no-cache`, so that a new build is noticed. A missing file below
        // `/assets/` gets `no-cache` too, or browsers could remember its absence.
        context.header('Cache-Control', context.res.ok && lifetime ? lifetime : 'no-cache')
      })
      // Shared links lead to the web edition, which is the same app.
      .use(serveStatic({ root, rewriteRequestPath: path => path.replace(/^\/h5\/newApp\//, '/') }))
  )
}
