/*
 * Builds the table that ties each path to a page component, along with optional settings such as a
 * title, a place in the tab bar and a rule about links from outside. Components are given as
 * functions that import them, so a page's code is fetched when its function is called; the home
 * page is already imported and is merely wrapped in the same promised shape. The `isInner` rules
 * receive the link's query and answer true when such a link must not open the page. Paths keep
 * their literal types through `page`, and PagePath is derived from them, so renaming a path breaks
 * typed uses at compile time.
 */
import type { PageRoute } from './container/pages'
import type { Query } from './container/route'
import { i18n } from './common/i18n'
// Nearly every visit begins here, so this page comes with the app itself.
import HomePage from './features/home/HomePage.vue'
import { titles } from './pageTitles'

/** A row of the table. Most pages draw their own navigation bar. With a title, the container draws it. */
const page = <const Path extends string>(
  path: Path,
  component: PageRoute['component'],
  more: Omit<PageRoute, 'path' | 'component'> = {},
) => ({ path, component, ...more })

/**
 * For pages that trust their values and say, send, save or delete something with them. No link from outside may open
 * them.
 */
const inner = { isInner: () => true }

/** The same for single values: without them a link may open the page. */
const trusting = (...names: string[]) => ({ isInner: (query: Query) => names.some(name => name in query) })

/** For pages that show one thing of many. A link that doesn't name it would open an empty page. */
const showing = (...names: string[]) => ({ isInner: (query: Query) => !names.some(name => query[name]) })

/** Every page of the app. */
export const routes = [
  page('/dedidi/pages/dindex', async () => ({ default: HomePage }), { isTabBar: true }),
  page('/dedidi/pages/dindex2', () => import('@/features/older/OlderHomePage.vue')),
  page('/dedidi/pages/secondary-page/index', () => import('@/features/older/StorePage.vue'), showing('id')),
  page('/dedidi/pages/ranking-list/index', () => import('@/features/older/RankingsPage.vue')),
  page('/dedidi/pages/sell-calendar/sell-calendar', () => import('@/features/older/ReleasesPage.vue')),
  page('/dedidi/pages/address/add-address', () => import('@/features/addresses/AddressFormPage.vue')),
  page('/dedidi/pages/address/index', () => import('@/features/addresses/AddressBookPage.vue')),
  page(
    '/dedidi/pages/goods-detail/index',
    () => import('@/features/product/ProductPage.vue'),
    showing('id', 'url'),
  ),
  page(
    '/dedidi/pages/goods-detail/self',
    () => import('@/features/catalogue/CataloguePage.vue'),
    showing('id'),
  ),
  page('/dedidi/pages/goods-detail/not-found', () => import('@/features/product/NotFoundPage.vue')),
  page(
    '/dedidi/pages/goods-detail/bidding',
    () => import('@/features/auction/AuctionPage.vue'),
    showing('id', 'url'),
  ),
  page('/dedidi/pages/goods-detail/tariff', () => import('@/features/product/TariffPage.vue'), showing('id')),
  page('/dedidi/pages/order/components/step/service', () => import('@/features/cart/ServicePage.vue')),
  page(
    '/dedidi/pages/order/share',
    () => import('@/features/deliveries/ShowOrderPage.vue'),
    trusting('orderSn'),
  ),
  page('/dedidi/pages/order/share-history', () => import('@/features/deliveries/ShowOrderHistoryPage.vue')),
  page(
    '/dedidi/pages/order/orderDetails/orderDetails3',
    () => import('@/features/orders/OrderInstructionsPage.vue'),
    inner,
  ),
  page(
    '/dedidi/pages/seller-details/index',
    () => import('@/features/sellers/SellerPage.vue'),
    showing('merchantId'),
  ),
  page(
    '/dedidi/pages/seller-details/index2',
    () => import('@/features/sellers/ShopPage.vue'),
    showing('storeId'),
  ),
  page('/dedidi/pages/site-detail/index', () => import('@/features/sites/SiteDetailPage.vue'), showing('id')),
  page('/dedidi/pages/turntable/turntable', () => import('@/features/activities/LotteryPage.vue')),
  page('/dedidi/pages/wode', () => import('@/features/older/OlderMinePage.vue')),
  page('/dedidi/pages/wode1', () => import('@/features/centre/MinePage.vue'), { isTabBar: true }),
  page('/dedidi/pages/vip-center/vip', () => import('@/features/rewards/LevelPage.vue')),
  page('/dedidi/pages/invite', () => import('@/features/rewards/InvitePage.vue')),
  page('/dedidi/pages/zhandian', () => import('@/features/sites/SitesPage.vue'), { isTabBar: true }),
  page('/dedidi/pages/setting', () => import('@/features/settings/SettingsPage.vue')),
  page('/dedidi/pages/pay/dcart', () => import('@/features/cart/CartPage.vue'), { isTabBar: true }),
  page('/dedidi/pages/pay/dcart2', () => import('@/features/cart/CartTwinPage.vue')),
  page(
    '/dedidi/pages/submit_order',
    () => import('@/features/older/orders/ShippingChoicePage.vue'),
    showing('id'),
  ),
  page('/dedidi/pages/orderinfo', () => import('@/features/older/orders/OlderOrderPage.vue'), showing('id')),
  page('/dedidi/pages/good_info', () => import('@/features/older/LinkedItemPage.vue'), showing('good_link')),
  page('/dedidi/pages/shipping_calculator', () => import('@/features/shipping/CalculatorPage.vue')),
  page('/dedidi/pages/rule', () => import('@/features/help/ArticlePage.vue')),
  page(
    '/dedidi/pages/consolidated-shipping/index',
    () => import('@/features/forwarding/ForwardingsPage.vue'),
  ),
  page(
    '/dedidi/pages/consolidated-shipping/detail',
    () => import('@/features/forwarding/ForwardingPage.vue'),
    showing('id'),
  ),
  page(
    '/dedidi/pages/consolidated-shipping/apply',
    () => import('@/features/forwarding/ApplicationPage.vue'),
  ),
  page(
    '/dedidi/pages/leave-message/all-message',
    () => import('@/features/sellerMessages/AllCommentsPage.vue'),
  ),
  page('/dedidi/pages/leave-message/index', () => import('@/features/sellerMessages/MessageNoticesPage.vue')),
  page(
    '/dedidi/pages/leave-message/message-history',
    () => import('@/features/sellerMessages/MessageHistoryPage.vue'),
  ),
  page(
    '/dedidi/pages/leave-message/message-detail',
    () => import('@/features/sellerMessages/MessageNoticePage.vue'),
    inner,
  ),
  page('/dedidi/pages/services/index', () => import('@/features/services/ServicesPage.vue')),
  page(
    '/dedidi/pages/services/choose-service',
    () => import('@/features/services/ChooseServicePage.vue'),
    inner,
  ),
  page(
    '/dedidi/pages/services/apply-service',
    () => import('@/features/services/ApplyServicePage.vue'),
    inner,
  ),
  page(
    '/dedidi/pages/services/service-detail',
    () => import('@/features/services/ServiceDetailPage.vue'),
    showing('serviceOrderId'),
  ),
  page('/dedidi/pages/rule_tab', () => import('@/features/help/ReviewEventPage.vue')),
  page('/dedidi/pages/rule_list', () => import('@/features/help/HelpIndexPage.vue')),
  page('/dedidi/pages/community/index', () => import('@/features/older/community/CommunityPage.vue')),
  page('/dedidi/pages/community/watch-list', () => import('@/features/older/community/FeedPage.vue')),
  page('/dedidi/pages/community/watch-comment', () => import('@/features/older/community/PostPage.vue')),
  page(
    '/dedidi/pages/order/orderConfirmation/orderConfirmation',
    () => import('@/features/older/unfinished/ConfirmationPage.vue'),
    { title: () => i18n.orderConfirm },
  ),
  page(
    '/dedidi/pages/order/orderConfirmation/orderConfirmation2',
    () => import('@/features/older/unfinished/SampleConfirmationPage.vue'),
    { title: () => i18n.orderConfirm },
  ),
  page(
    '/dedidi/pages/order/costConfirmation/costConfirmation',
    () => import('@/features/older/unfinished/CostPage.vue'),
    { title: () => titles.costs },
  ),
  page(
    '/dedidi/pages/order/paymentMethod/paymentMethod',
    () => import('@/features/older/unfinished/PaymentChoicePage.vue'),
    { title: () => i18n.v2.choosePayment },
  ),
  page(
    '/dedidi/pages/order/mailMethod',
    () => import('@/features/older/parcels/MailMethodPage.vue'),
    showing('id'),
  ),
  page('/dedidi/pages/order/orderList', () => import('@/features/orders/ProductOrdersPage.vue')),
  page('/dedidi/pages/order/orderList2', () => import('@/features/deliveries/DeliveriesPage.vue')),
  page(
    '/dedidi/pages/order/orderDetails/orderDetails',
    () => import('@/features/orders/OrderPage.vue'),
    showing('id'),
  ),
  page(
    '/dedidi/pages/order/orderDetails/orderDetails2',
    () => import('@/features/deliveries/DeliveryPage.vue'),
    showing('id'),
  ),
  page(
    '/dedidi/pages/order/orderDetails/photoList',
    () => import('@/features/orders/InspectionPhotosPage.vue'),
    showing('id'),
  ),
  page('/dedidi/pages/order/consolidation/index', () => import('@/features/shipping/ConsolidationPage.vue')),
  page(
    '/dedidi/pages/order/consolidation/mailMethod',
    () => import('@/features/shipping/DeliveryWizardPage.vue'),
  ),
  page('/dedidi/pages/order/mine-wrap', () => import('@/features/older/parcels/MyPackagesPage.vue')),
  page(
    '/dedidi/pages/order/package-detail/package-detail',
    () => import('@/features/older/orders/PackagePage.vue'),
    { title: () => titles.package },
  ),
  page(
    '/dedidi/pages/order/pic-look/pic-look',
    () => import('@/features/older/orders/PicturesPage.vue'),
    inner,
  ),
  page('/dedidi/pages/note/note', () => import('@/features/messages/NoticeListPage.vue')),
  page('/dedidi/pages/note/detail', () => import('@/features/messages/NoticePage.vue'), showing('id')),
  page(
    '/dedidi/pages/supplementaryPayment/supplementaryPayment',
    () => import('@/features/supplement/SupplementPage.vue'),
  ),
  page('/dedidi/pages/goods-subscribe/index', () => import('@/features/subscriptions/FoundGoodsPage.vue')),
  page(
    '/dedidi/pages/goods-subscribe/subscribe-setting',
    () => import('@/features/subscriptions/SubscriptionsPage.vue'),
  ),
  page(
    '/dedidi/pages/goods-subscribe/subscribe-detail',
    () => import('@/features/subscriptions/SubscriptionPage.vue'),
    showing('id'),
  ),
  page(
    '/dedidi/pages/goods-subscribe/create-subscribe',
    () => import('@/features/subscriptions/SubscriptionFormPage.vue'),
  ),
  page('/dedidi/pages/secondary/index', () => import('@/features/storefront/LandingPage.vue')),
  page(
    '/dedidi/pages/secondary/site',
    () => import('@/features/storefront/StorefrontPage.vue'),
    showing('id', 'siteId'),
  ),
  page('/dedidi/pages/myBidding/myBidding', () => import('@/features/auction/MyBidsPage.vue')),
  page('/dedidi/member/order/dlist', () => import('@/features/older/orders/OlderOrdersPage.vue')),
  page('/dedidi/member/pay/ddown', () => import('@/features/checkout/CheckoutPage.vue')),
  page('/dedidi/member/pay/pay-setting', () => import('@/features/wallet/SmallPaymentPage.vue'), {
    // A function instead of a plain string, so the text is looked up when the title is asked for
    // and not while this table is being built. `page` spreads this object into the row, and its
    // type leaves out `path` and `component`, so a literal here can't replace either of them.
    // Without an `isInner` rule, this row puts no condition on the query, unlike the cashier
    // below: `trusting('money')` lets a link without `money` through and holds back one that has
    // it, even as an empty value, because it tests with `in`.
    title: () => titles.smallPayments,
  }),
  page(
    '/dedidi/member/pay/handle/handle',
    () => import('@/features/payment/CashierPage.vue'),
    trusting('money'),
  ),
  page('/dedidi/member/pay/success', () => import('@/features/payment/SuccessPage.vue'), inner),
  page('/dedidi/member/pay/failed', () => import('@/features/payment/FailedPage.vue'), inner),
  page(
    '/dedidi/member/pay/handle/handle2',
    () => import('@/features/payment/TopUpPage.vue'),
    trusting('money'),
  ),
  page('/dedidi/member/pay/handle/cardpay', () => import('@/features/payment/CardPaymentPage.vue'), inner),
  page('/dedidi/member/footprint/index', () => import('@/features/older/OlderFootprintsPage.vue')),
  page('/dedidi/member/help-buy/attention', () => import('@/features/helpBuy/NoticePage.vue')),
  page('/dedidi/member/help-buy/goodsDetail', () => import('@/features/helpBuy/ItemPage.vue')),
  page('/dedidi/member/invite/index', () => import('@/features/older/OlderInvitationPage.vue'), {
    // Having a title is what hands the navigation bar to the container, so removing this property
    // would change who draws the bar, not just its text. Most rows leave it out because their
    // pages draw their own.
    title: () => '',
  }),
  page('/dedidi/member/invite/invite-list', () => import('@/features/older/OlderInviteesPage.vue'), {
    // This text comes from the nested `v2` group of i18n, unlike the titles read from i18n
    // directly or from pageTitles. The lookup inside the arrow is checked by the compiler like any
    // other, but it runs only when the title is requested.
    title: () => i18n.v2.recentInvite,
  }),
  page('/dedidi/member/integral/index', () => import('@/features/rewards/CoinsPage.vue')),
  page('/dedidi/member/integral/history', () => import('@/features/rewards/CoinHistoryPage.vue')),
  page('/dedidi/member/integral/exchange', () => import('@/features/rewards/ExchangePage.vue')),
  page('/dedidi/member/sign-calendar/index', () => import('@/features/rewards/SignInPage.vue')),
  page('/dedidi/member/discount-coupon/index', () => import('@/features/coupons/CouponsPage.vue')),
  page('/dedidi/member/discount-coupon/history', () => import('@/features/coupons/CouponHistoryPage.vue')),
  page('/dedidi/member/discount-coupon/receive', () => import('@/features/coupons/CouponCentrePage.vue')),
  page('/dedidi/member/collect/index', () => import('@/features/favourites/FavouritesPage.vue')),
  page('/dedidi/member/collect/index2', () => import('@/features/older/OlderFavouritesPage.vue')),
  page('/dedidi/member/center/index', () => import('@/features/older/OlderLevelsPage.vue')),
  page('/dedidi/member/bindMobile/index', () => import('@/features/account/PhoneBindingPage.vue')),
  page('/dedidi/member/redeem-code/index', () => import('@/features/rewards/RedeemPage.vue')),
  page('/dedidi/member/message-center/index', () => import('@/features/messages/MessageCentrePage.vue')),
  page(
    '/dedidi/member/message-center/message-list',
    () => import('@/features/messages/MessageListPage.vue'),
    showing('type'),
  ),
  page('/dedidi/member/message-center/detail', () => import('@/features/messages/MessagePage.vue'), inner),
  page('/dedidi/member/wallet/index', () => import('@/features/wallet/WalletPage.vue')),
  page('/dedidi/member/wallet/rule', () => import('@/features/wallet/RulesPage.vue')),
  page('/dedidi/member/wallet/record', () => import('@/features/wallet/RecordsPage.vue')),
  page('/dedidi/member/wallet/pay-setting', () => import('@/features/wallet/PaymentPasswordPage.vue')),
  page('/pages/news/info', () => import('@/features/older/NewsPage.vue'), { title: () => i18n.newsInfo }),
  page('/pages/shop/list', () => import('@/features/search/SearchPage.vue')),
  page('/pages/shop/list2', () => import('@/features/older/OlderSearchPage.vue')),
  page('/member/user/login', () => import('@/features/account/LoginPage.vue'), trusting('type')),
  page('/member/user/line_login', () => import('@/features/account/LineLoginPage.vue'), inner),
  page('/member/user/regone', () => import('@/features/account/RegistrationPage.vue')),
  page('/member/user/forget', () => import('@/features/account/PasswordRecoveryPage.vue')),
  page('/member/user/regtwo', () => import('@/features/account/RegistrationPasswordPage.vue'), inner),
  page('/member/user/regthree', () => import('@/features/account/RegistrationProfilePage.vue'), inner),
  page('/member/pay/h5paypal', () => import('@/features/older/cashier/HostedPage.vue'), {
    // Title and link rule are independent settings, so they are merged into one object here: the
    // spread copies `isInner` in beside `title`. Passing `inner` alone, as the two card rows below
    // do, would give the same protection but leave the bar to the page. All three paths load the
    // same HostedPage component, so a change to it affects each of them, while the title belongs
    // to this path only. `inner` ignores the query: whatever values a link carries, the answer is
    // true.
    title: () => i18n.paypalPay,
    ...inner,
  }),
  page('/member/pay/cardpay', () => import('@/features/older/cashier/HostedPage.vue'), inner),
  page('/member/pay/cardpay2', () => import('@/features/older/cashier/HostedPage.vue'), inner),
  page('/member/pay/handle', () => import('@/features/older/cashier/OlderCashierPage.vue'), showing('id')),
  page('/member/pay/handle2', () => import('@/features/older/cashier/DictionaryCashierPage.vue')),
  page('/member/pay/success', () => import('@/features/older/cashier/OlderResultPage.vue'), inner),
  page('/member/pay/success2', () => import('@/features/older/cashier/OlderResultPage.vue'), inner),
  page('/member/pay/failed', () => import('@/features/older/cashier/OlderResultPage.vue'), inner),
  page('/member/home/logi_detail', () => import('@/features/older/orders/TrackingPage.vue')),
  page('/member/home/yueding', () => import('@/features/help/AgreementPage.vue')),
  page('/member/home/currency', () => import('@/features/account/AreaPage.vue')),
  page('/member/home/address', () => import('@/features/older/OlderAddressesPage.vue'), {
    // Writing the text here without the arrow would read it once, as the module loads, and keep
    // that value for the whole run. The row has no `isInner`, so the table sets no condition on a
    // link that leads here. A page that needs a value to show anything would use `showing`
    // instead, as the older cashier does with `id`: there `{ id: '7' }` gives false and may open,
    // while a missing or empty `id` gives true.
    title: () => i18n.receiveAddress,
  }),
  page('/member/home/pass', () => import('@/features/account/PasswordChangePage.vue')),
  page('/member/home/personal', () => import('@/features/account/ProfilePage.vue')),
  page('/member/home/kefu', () => import('@/features/help/ChatPage.vue'), {
    // The chat opens from a plain link, but not from one that fills in `custinfo` or `pname`. One
    // of the two is enough: an empty query gives false, `{ pname: 'x' }` gives true, and so does
    // `pname` with an empty value, since only the name's presence counts. A new query value that
    // the page comes to rely on has to be added to this list, or links could set it freely.
    // `trusting` runs once while the table is built; the rule it returns keeps the names and is
    // spread in beside the title.
    title: () => i18n.customerService,
    ...trusting('custinfo', 'pname'),
  }),
  page('/member/notice/list', () => import('@/features/older/OlderNoticesPage.vue')),
  page('/member/pages/upgrade/upgrade', () => import('@/features/update/UpgradePage.vue'), {
    isTransparent: true,
    ...inner,
  }),
  page('/activity/pages/question/index', () => import('@/features/activities/QuestionnairePage.vue')),
]

/** The type of all paths, so that a wrong one fails to compile. */
export type PagePath = (typeof routes)[number]['path']

/** Opened when the app starts. */
export const entryPage: PagePath = '/dedidi/pages/dindex'
