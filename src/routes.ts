import type { PageRoute } from '@/container/pages'
// Nearly every visit begins here, so this page comes with the app itself.
import HomePage from '@/features/home/HomePage.vue'

type More = Omit<PageRoute, 'path' | 'title' | 'bar'>

/** A page that draws its own navigation bar. */
const own = (path: string, title: string, more: More = {}): PageRoute => ({
  path,
  title,
  bar: 'own',
  ...more,
})

/** A page under the container's navigation bar, which shows the title. */
const titled = (path: string, title: string, more: More = {}): PageRoute => ({
  path,
  title,
  bar: 'container',
  ...more,
})

/** For pages that no link from outside may open. */
const inner: More = { isInner: () => true }

/** Opened when the app starts. */
export const entryPage = '/dedidi/pages/dindex'

/** Every page of the app. */
export const routes: PageRoute[] = [
  own('/dedidi/pages/dindex', '日淘代买', {
    isTabBar: true,
    component: async () => ({ default: HomePage }),
  }),
  own('/dedidi/pages/dindex2', '日淘代买', {
    component: () => import('@/features/older/OlderHomePage.vue'),
  }),
  own('/dedidi/pages/secondary-page/index', '', {
    component: () => import('@/features/storefront/StorePage.vue'),
  }),
  own('/dedidi/pages/ranking-list/index', '排行榜', {
    component: () => import('@/features/older/RankingsPage.vue'),
  }),
  own('/dedidi/pages/sell-calendar/sell-calendar', '发售日历', {
    component: () => import('@/features/older/ReleasesPage.vue'),
  }),
  own('/dedidi/pages/address/add-address', '添加地址', {
    component: () => import('@/features/addresses/AddressFormPage.vue'),
  }),
  own('/dedidi/pages/address/index', '我的地址', {
    component: () => import('@/features/addresses/AddressBookPage.vue'),
  }),
  own('/dedidi/pages/goods-detail/index', '', {
    component: () => import('@/features/product/ProductPage.vue'),
  }),
  own('/dedidi/pages/goods-detail/self', '自营商品详情', {
    component: () => import('@/features/catalogue/CataloguePage.vue'),
  }),
  own('/dedidi/pages/goods-detail/not-found', '商品详情', {
    component: () => import('@/features/product/NotFoundPage.vue'),
  }),
  own('/dedidi/pages/goods-detail/bidding', '', {
    component: () => import('@/features/auction/AuctionPage.vue'),
  }),
  own('/dedidi/pages/goods-detail/tariff', '关税详情', {
    component: () => import('@/features/product/TariffPage.vue'),
  }),
  own('/dedidi/pages/order/components/step/service', '服务说明', {
    component: () => import('@/features/cart/ServicePage.vue'),
  }),
  own('/dedidi/pages/order/share', '', {
    component: () => import('@/features/deliveries/ShowOrderPage.vue'),
  }),
  own('/dedidi/pages/order/share-history', '', {
    component: () => import('@/features/deliveries/ShowOrderHistoryPage.vue'),
  }),
  own('/dedidi/pages/order/orderDetails/orderDetails3', '', {
    component: () => import('@/features/orders/OrderInstructionsPage.vue'),
  }),
  own('/dedidi/pages/seller-details/index', '', {
    component: () => import('@/features/sellers/SellerPage.vue'),
  }),
  own('/dedidi/pages/seller-details/index2', '', {
    component: () => import('@/features/sellers/ShopPage.vue'),
  }),
  own('/dedidi/pages/site-detail/index', '站点详情', {
    component: () => import('@/features/sites/SiteDetailPage.vue'),
  }),
  own('/dedidi/pages/turntable/turntable', '转盘', {
    component: () => import('@/features/activities/LotteryPage.vue'),
  }),
  own('/dedidi/pages/wode', '我的', {
    component: () => import('@/features/older/OlderMinePage.vue'),
  }),
  own('/dedidi/pages/wode1', '我的', {
    isTabBar: true,
    component: () => import('@/features/centre/MinePage.vue'),
  }),
  own('/dedidi/pages/vip-center/vip', '会员中心', {
    component: () => import('@/features/rewards/LevelPage.vue'),
  }),
  own('/dedidi/pages/invite', '分享福利', {
    component: () => import('@/features/rewards/InvitePage.vue'),
  }),
  own('/dedidi/pages/zhandian', '站点', {
    isTabBar: true,
    component: () => import('@/features/sites/SitesPage.vue'),
  }),
  own('/dedidi/pages/setting', '设置', { component: () => import('@/features/settings/SettingsPage.vue') }),
  own('/dedidi/pages/pay/dcart', '购物袋', {
    isTabBar: true,
    component: () => import('@/features/cart/CartPage.vue'),
  }),
  own('/dedidi/pages/pay/dcart2', '购物袋', {
    component: () => import('@/features/cart/CartTwinPage.vue'),
  }),
  own('/dedidi/pages/submit_order', '提交订单', {
    component: () => import('@/features/older/orders/ShippingChoicePage.vue'),
  }),
  own('/dedidi/pages/orderinfo', '订单详情', {
    component: () => import('@/features/older/orders/OlderOrderPage.vue'),
  }),
  own('/dedidi/pages/good_info', '商品详情', {
    component: () => import('@/features/older/LinkedItemPage.vue'),
  }),
  own('/dedidi/pages/shipping_calculator', '运费计算器', {
    component: () => import('@/features/shipping/CalculatorPage.vue'),
  }),
  own('/dedidi/pages/rule', '规则', { component: () => import('@/features/help/ArticlePage.vue') }),
  own('/dedidi/pages/consolidated-shipping/index', '集运服务', {
    component: () => import('@/features/forwarding/ForwardingsPage.vue'),
  }),
  own('/dedidi/pages/consolidated-shipping/detail', '集运详情', {
    component: () => import('@/features/forwarding/ForwardingPage.vue'),
  }),
  own('/dedidi/pages/consolidated-shipping/apply', '申请集运', {
    component: () => import('@/features/forwarding/ApplicationPage.vue'),
  }),
  own('/dedidi/pages/leave-message/all-message', '全部留言', {
    component: () => import('@/features/sellerMessages/AllCommentsPage.vue'),
  }),
  own('/dedidi/pages/leave-message/index', '留言消息', {
    component: () => import('@/features/sellerMessages/MessageNoticesPage.vue'),
  }),
  own('/dedidi/pages/leave-message/message-history', '留言历史', {
    component: () => import('@/features/sellerMessages/MessageHistoryPage.vue'),
  }),
  own('/dedidi/pages/leave-message/message-detail', '消息详情', {
    ...inner,
    component: () => import('@/features/sellerMessages/MessageNoticePage.vue'),
  }),
  own('/dedidi/pages/services/index', '增值服务', {
    component: () => import('@/features/services/ServicesPage.vue'),
  }),
  own('/dedidi/pages/services/choose-service', '选择服务', {
    component: () => import('@/features/services/ChooseServicePage.vue'),
  }),
  own('/dedidi/pages/services/apply-service', '选择服务类型', {
    component: () => import('@/features/services/ApplyServicePage.vue'),
  }),
  own('/dedidi/pages/services/service-detail', '服务详情', {
    component: () => import('@/features/services/ServiceDetailPage.vue'),
  }),
  own('/dedidi/pages/rule_tab', '晒单活动', {
    component: () => import('@/features/help/ReviewEventPage.vue'),
  }),
  own('/dedidi/pages/rule_list', '使用说明', {
    component: () => import('@/features/help/HelpIndexPage.vue'),
  }),
  own('/dedidi/pages/community/index', '社区', {
    component: () => import('@/features/older/community/CommunityPage.vue'),
  }),
  own('/dedidi/pages/community/watch-list', '关注', {
    component: () => import('@/features/older/community/FeedPage.vue'),
  }),
  own('/dedidi/pages/community/watch-comment', '', {
    component: () => import('@/features/older/community/PostPage.vue'),
  }),
  titled('/dedidi/pages/order/orderConfirmation/orderConfirmation', '订单确认', {
    component: () => import('@/features/older/unfinished/ConfirmationPage.vue'),
  }),
  titled('/dedidi/pages/order/orderConfirmation/orderConfirmation2', '订单确认', {
    component: () => import('@/features/older/unfinished/SampleConfirmationPage.vue'),
  }),
  titled('/dedidi/pages/order/costConfirmation/costConfirmation', '费用确认', {
    component: () => import('@/features/older/unfinished/CostPage.vue'),
  }),
  titled('/dedidi/pages/order/paymentMethod/paymentMethod', '选择支付', {
    component: () => import('@/features/older/unfinished/PaymentChoicePage.vue'),
  }),
  own('/dedidi/pages/order/mailMethod', '选择邮寄方式', {
    component: () => import('@/features/older/parcels/MailMethodPage.vue'),
  }),
  own('/dedidi/pages/order/orderList', '我的订单', {
    component: () => import('@/features/orders/ProductOrdersPage.vue'),
  }),
  own('/dedidi/pages/order/orderList2', '我的合单订单', {
    component: () => import('@/features/deliveries/DeliveriesPage.vue'),
  }),
  own('/dedidi/pages/order/orderDetails/orderDetails', '订单详情', {
    component: () => import('@/features/orders/OrderPage.vue'),
  }),
  own('/dedidi/pages/order/orderDetails/orderDetails2', '合单订单详情', {
    component: () => import('@/features/deliveries/DeliveryPage.vue'),
  }),
  own('/dedidi/pages/order/orderDetails/photoList', '检品拍照', {
    component: () => import('@/features/orders/InspectionPhotosPage.vue'),
  }),
  own('/dedidi/pages/order/consolidation/index', '申请合单', {
    component: () => import('@/features/shipping/ConsolidationPage.vue'),
  }),
  own('/dedidi/pages/order/consolidation/mailMethod', '邮寄方式', {
    component: () => import('@/features/shipping/DeliveryWizardPage.vue'),
  }),
  own('/dedidi/pages/order/mine-wrap', '我的包裹', {
    component: () => import('@/features/older/parcels/MyPackagesPage.vue'),
  }),
  titled('/dedidi/pages/order/package-detail/package-detail', '包裹详情', {
    component: () => import('@/features/older/orders/PackagePage.vue'),
  }),
  own('/dedidi/pages/order/pic-look/pic-look', '检品拍照', {
    component: () => import('@/features/older/orders/PicturesPage.vue'),
  }),
  own('/dedidi/pages/note/note', '公告', {
    component: () => import('@/features/messages/NoticeListPage.vue'),
  }),
  own('/dedidi/pages/note/detail', '公告详情', {
    component: () => import('@/features/messages/NoticePage.vue'),
  }),
  own('/dedidi/pages/supplementaryPayment/supplementaryPayment', '万能补款', {
    component: () => import('@/features/supplement/SupplementPage.vue'),
  }),
  own('/dedidi/pages/goods-subscribe/index', '商品订阅', {
    component: () => import('@/features/subscriptions/FoundGoodsPage.vue'),
  }),
  own('/dedidi/pages/goods-subscribe/subscribe-setting', '订阅配置', {
    component: () => import('@/features/subscriptions/SubscriptionsPage.vue'),
  }),
  own('/dedidi/pages/goods-subscribe/subscribe-detail', '订阅详情', {
    component: () => import('@/features/subscriptions/SubscriptionPage.vue'),
  }),
  own('/dedidi/pages/goods-subscribe/create-subscribe', '创建订阅', {
    component: () => import('@/features/subscriptions/SubscriptionFormPage.vue'),
  }),
  own('/dedidi/pages/secondary/index', '二级页', {
    component: () => import('@/features/storefront/LandingPage.vue'),
  }),
  own('/dedidi/pages/secondary/site', '二级页', {
    component: () => import('@/features/storefront/StorefrontPage.vue'),
  }),
  own('/dedidi/pages/myBidding/myBidding', '我的竞拍', {
    component: () => import('@/features/auction/MyBidsPage.vue'),
  }),

  own('/dedidi/member/order/dlist', '订单列表', {
    component: () => import('@/features/older/orders/OlderOrdersPage.vue'),
  }),
  own('/dedidi/member/pay/ddown', '日淘代买', {
    component: () => import('@/features/checkout/CheckoutPage.vue'),
  }),
  titled('/dedidi/member/pay/pay-setting', '小额免密', {
    component: () => import('@/features/wallet/SmallPaymentPage.vue'),
  }),
  own('/dedidi/member/pay/handle/handle', '订单支付', {
    component: () => import('@/features/payment/CashierPage.vue'),
  }),
  own('/dedidi/member/pay/success', '支付完成', {
    component: () => import('@/features/payment/SuccessPage.vue'),
  }),
  own('/dedidi/member/pay/failed', '支付失败', {
    component: () => import('@/features/payment/FailedPage.vue'),
  }),
  own('/dedidi/member/pay/handle/handle2', '充值', {
    component: () => import('@/features/payment/TopUpPage.vue'),
  }),
  own('/dedidi/member/pay/handle/cardpay', '信用卡支付', {
    ...inner,
    component: () => import('@/features/payment/CardPaymentPage.vue'),
  }),
  own('/dedidi/member/footprint/index', '足迹', {
    component: () => import('@/features/older/OlderFootprintsPage.vue'),
  }),
  own('/dedidi/member/help-buy/attention', '网站注意事项', {
    component: () => import('@/features/helpBuy/NoticePage.vue'),
  }),
  own('/dedidi/member/help-buy/goodsDetail', '商品信息', {
    component: () => import('@/features/helpBuy/ItemPage.vue'),
  }),
  titled('/dedidi/member/invite/index', '', {
    component: () => import('@/features/older/OlderInvitationPage.vue'),
  }),
  titled('/dedidi/member/invite/invite-list', '近期邀请', {
    component: () => import('@/features/older/OlderInviteesPage.vue'),
  }),
  own('/dedidi/member/integral/index', '我的积分', {
    component: () => import('@/features/rewards/CoinsPage.vue'),
  }),
  own('/dedidi/member/integral/history', '积分明细', {
    component: () => import('@/features/rewards/CoinHistoryPage.vue'),
  }),
  own('/dedidi/member/integral/exchange', '积分商品详情', {
    component: () => import('@/features/rewards/ExchangePage.vue'),
  }),
  own('/dedidi/member/sign-calendar/index', 'Selvane日历', {
    component: () => import('@/features/rewards/SignInPage.vue'),
  }),
  own('/dedidi/member/discount-coupon/index', '我的优惠券', {
    component: () => import('@/features/coupons/CouponsPage.vue'),
  }),
  own('/dedidi/member/discount-coupon/history', '历史优惠券', {
    component: () => import('@/features/coupons/CouponHistoryPage.vue'),
  }),
  own('/dedidi/member/discount-coupon/receive', '领券中心', {
    component: () => import('@/features/coupons/CouponCentrePage.vue'),
  }),
  own('/dedidi/member/collect/index', '商品收藏', {
    component: () => import('@/features/favourites/FavouritesPage.vue'),
  }),
  own('/dedidi/member/collect/index2', '我的收藏', {
    component: () => import('@/features/older/OlderFavouritesPage.vue'),
  }),
  own('/dedidi/member/center/index', '会员中心', {
    component: () => import('@/features/older/OlderLevelsPage.vue'),
  }),
  own('/dedidi/member/bindMobile/index', '绑定手机号', {
    component: () => import('@/features/account/PhoneBindingPage.vue'),
  }),
  own('/dedidi/member/redeem-code/index', '兑换码', {
    component: () => import('@/features/rewards/RedeemPage.vue'),
  }),
  own('/dedidi/member/message-center/index', '消息中心', {
    component: () => import('@/features/messages/MessageCentrePage.vue'),
  }),
  own('/dedidi/member/message-center/message-list', '消息列表', {
    component: () => import('@/features/messages/MessageListPage.vue'),
  }),
  own('/dedidi/member/message-center/detail', '消息详情', {
    component: () => import('@/features/messages/MessagePage.vue'),
  }),
  own('/dedidi/member/wallet/index', '我的余额', {
    component: () => import('@/features/wallet/WalletPage.vue'),
  }),
  own('/dedidi/member/wallet/rule', '余额规则', {
    component: () => import('@/features/wallet/RulesPage.vue'),
  }),
  own('/dedidi/member/wallet/record', '我的记录', {
    component: () => import('@/features/wallet/RecordsPage.vue'),
  }),
  own('/dedidi/member/wallet/pay-setting', '支付设置', {
    component: () => import('@/features/wallet/PaymentPasswordPage.vue'),
  }),

  titled('/pages/news/info', '新闻资讯', {
    component: () => import('@/features/older/NewsPage.vue'),
  }),

  own('/pages/shop/list', '搜索', { component: () => import('@/features/search/SearchPage.vue') }),
  own('/pages/shop/list2', '搜索', {
    component: () => import('@/features/older/OlderSearchPage.vue'),
  }),

  own('/member/user/login', '登录', {
    isInner: ({ type }) => type !== undefined,
    component: () => import('@/features/account/LoginPage.vue'),
  }),
  own('/member/user/line_login', '', {
    ...inner,
    component: () => import('@/features/account/LineLoginPage.vue'),
  }),
  own('/member/user/regone', '注册', { component: () => import('@/features/account/RegistrationPage.vue') }),
  own('/member/user/forget', '忘记密码', {
    component: () => import('@/features/account/PasswordRecoveryPage.vue'),
  }),
  own('/member/user/regtwo', '完善资料', {
    component: () => import('@/features/account/RegistrationPasswordPage.vue'),
  }),
  own('/member/user/regthree', '完善资料', {
    component: () => import('@/features/account/RegistrationProfilePage.vue'),
  }),

  titled('/member/pay/h5paypal', 'PayPal支付', {
    ...inner,
    component: () => import('@/features/older/cashier/HostedPage.vue'),
  }),
  own('/member/pay/cardpay', '信用卡支付', {
    ...inner,
    component: () => import('@/features/older/cashier/HostedPage.vue'),
  }),
  own('/member/pay/cardpay2', '信用卡支付', {
    ...inner,
    component: () => import('@/features/older/cashier/HostedPage.vue'),
  }),
  own('/member/pay/handle', '订单支付', {
    component: () => import('@/features/older/cashier/OlderCashierPage.vue'),
  }),
  own('/member/pay/handle2', '订单支付', {
    component: () => import('@/features/older/cashier/DictionaryCashierPage.vue'),
  }),
  own('/member/pay/success', '下单完成', {
    component: () => import('@/features/older/cashier/OlderResultPage.vue'),
  }),
  own('/member/pay/success2', '下单完成', {
    component: () => import('@/features/older/cashier/OlderResultPage.vue'),
  }),
  own('/member/pay/failed', '下单失败', {
    component: () => import('@/features/older/cashier/OlderResultPage.vue'),
  }),

  own('/member/home/logi_detail', '查看物流', {
    component: () => import('@/features/older/orders/TrackingPage.vue'),
  }),
  own('/member/home/yueding', '', { component: () => import('@/features/help/AgreementPage.vue') }),
  own('/member/home/currency', '地区和语言', {
    component: () => import('@/features/account/AreaPage.vue'),
  }),
  titled('/member/home/address', '我的地址', {
    component: () => import('@/features/older/OlderAddressesPage.vue'),
  }),
  own('/member/home/pass', '修改密码', {
    component: () => import('@/features/account/PasswordChangePage.vue'),
  }),
  own('/member/home/personal', '个人资料', { component: () => import('@/features/account/ProfilePage.vue') }),
  titled('/member/home/kefu', '客服', { component: () => import('@/features/help/ChatPage.vue') }),

  own('/member/notice/list', '消息中心', {
    component: () => import('@/features/messages/OlderNoticesPage.vue'),
  }),

  own('/member/pages/upgrade/upgrade', '', {
    ...inner,
    isTransparent: true,
    component: () => import('@/features/update/UpgradePage.vue'),
  }),

  own('/activity/pages/question/index', '调查问卷', {
    component: () => import('@/features/activities/QuestionnairePage.vue'),
  }),
]
