import { expect, test, vi } from 'vitest'
import type { Request } from '@/container/network'

/** In happy-dom, uploads have no events. */
vi.mock('@/container/network', async actual => {
  const network = await actual<typeof import('@/container/network')>()
  return { ...network, upload: (form: object) => network.send({ method: 'POST', ...form } as Request) }
})

const calls: Record<string, (...values: unknown[]) => Promise<unknown>> = Object.assign(
  {},
  ...Object.values(import.meta.glob(['./*.ts', '!./*.test.ts'], { eager: true })),
)

/** What the server answers to. Names in braces stand for values. */
const contract = `
  POST /app/auth/checkCaptchaCode checkCaptchaCodeApi
  GET /app/auth/getImgCaptchaNew getImgCaptchaNewApi
  POST /app/auth/sendCaptcha sendCaptchaApi
  POST /app/auth/sendCaptcha/test sendCaptchaTestApi
  POST /app/auth/register registerApi
  GET /app/auth/login loginApi
  POST /app/auth/third/login thirdLoginApi
  POST /app/auth/getGoImgCaptcha getSlideCaptchaApi
  POST /app/auth/checkImgCaptcha verifySlideCaptchaApi
  GET /app/customerService/getCustomerService getCustomerServiceApi
  POST /app/delivery/mergeOldPackageList mergeOldPackageListApi
  POST /app/delivery/mergeDeliveryVerification mergeDeliveryVerificationApi
  POST /app/delivery/mergeDeliveryOptionLogistics mergeDeliveryOptionLogisticsApi
  POST /app/delivery/mergeDeliveryOptionServiceFee mergeDeliveryOptionServiceFeetApi
  POST /app/delivery/generatorDelivery generatorDeliveryApi
  POST /app/delivery/list/status deliveryOrderListApi
  GET /app/delivery/detail/{id} deliveryOrderDetailApi
  POST /app/delivery/cancelDelivery/{id} cancelDeliveryApi
  POST /app/delivery/hidden/{id} deleteDeliveryApi
  POST /app/delivery/modify/status/finish finishDeliveryApi
  GET /app/delivery/getDeliverRepaymentOrder getDeliverRepaymentOrderApi
  GET /app/delivery/payInfo/{id} getDeliveryPayInfoApi
  POST /app/delivery/calculateCouponDiscount calculateCouponDiscountApi
  POST /app/delivery/recordCouponUsage recordCouponUsageApi
  GET /app/dictBiz/byName getDictBizByNameApi
  GET /app/dictBiz/list productDictBizApi
  POST /app/dp/preCreate dpPreCreateApi
  POST /app/dp/createDPOrder createDPOrderApi
  POST /app/dp/listDetail dpOrderListApi
  POST /app/dp/payOrder/{id} dpPayOrderApi
  POST /app/dp/cancelOrder/{id} dpCancelOrderApi
  GET /app/leaveMessage/getAvailableTemplate getMessageTemplateListApi
  POST /app/leaveMessage/preCreate submitMessageTemplateApi
  POST /app/leaveMessage/getLeaveMessageOrderList getLeaveMessageOrderListApi
  GET /app/leaveMessage/updateReceiveMessage updateReceiveMessageApi
  POST /app/marketing/turntable/prizeDraw startTurntable
  POST /app/marketing/turntable/getTurntableInfo getTurntableInfo
  POST /app/marketing/turntable/getTurntableCarousel getTurntableCarousel
  GET /app/member/getMemberDetail getMemberDetailApi
  POST /app/member/updateMember updateMemberApi
  POST /app/member/updateMemberLangAndArea updateMemberLangAndAreaApi
  POST /app/member/accountCancellation accountCancellationApi
  POST /app/member/updatePassword updatePasswordApi
  POST /app/member/forgetUpdatePassword forgetUpdatePasswordApi
  POST /app/member/sendEmailOrSMS sendEmailOrSMSApi
  POST /app/member/bindPhoneNumber bindPhoneNumberApi
  GET /app/member/getMemberOrderNum getMemberOrderNumApi
  GET /app/member/receiveRegisterReward receiveRegisterRewardApi
  GET /app/member/updateMemberCustomerMessage updateMemberCustomerMessageApi
  GET /app/member/message memberMessageApi
  GET /app/member/message messageListApi
  PUT /app/member/message/hasRead hasReadMessageApi
  DELETE /app/member/message/{id} deleteMessageApi
  GET /app/member/messageTypeStatus messageTypeStatusApi
  GET /app/member/getCurrentMemberAddress getCurrentMemberAddressApi
  POST /app/member/addOrModify/address addOrModifyApi
  GET /app/member/address/detail/{id} addDetailApi
  POST /app/member/address/setDefault/{id} addSetDefaultApi
  DELETE /app/member/address addDeleteApi
  POST /app/member/productCollection/{status} productCollectionApi
  POST /app/member/merchantCollection/{status} merchantCollectionApi
  POST /app/member/add/productBrowseHistory productBrowseHistoryApi
  POST /app/member/add/pageBrowseHistory pageBrowseHistoryApi
  GET /app/member/singInHistory singInHistoryApi
  GET /app/member/singIn singInApi
  GET /app/member/goldList goldListApi
  GET /app/member/couponListByUser couponListByUserApi
  POST /app/member/canReceiveCouponList canReceiveCouponListApi
  POST /app/member/receiveCoupon/{couponConfigId} receiveCouponApi
  POST /app/member/canUseCouponList canUseCouponListApi
  POST /app/member/calculateSelectedCouponsAmount calculateSelectedCouponsAmountApi
  GET /app/member/wallet/info walletInfoApi
  GET /app/member/rechargeOrConsumeOrOther/record rechargeOrConsumeOrOtherApi
  POST /app/member/balancePay/enabled balancePayEnabledApi
  POST /app/member/updatePaymentPassword updatePaymentPasswordApi
  POST /app/member/forgetPaymentPassword forgetPaymentPasswordApi
  GET /app/member/smallPayConfig/get smallPayConfigApi
  POST /app/member/smallPayConfig/set saveSmallPayConfigApi
  GET /app/member/subscribe/getComboInfo getSubscribeConfigApi
  GET /app/member/subscribe/getSiteCategory getSiteByCategoryApi
  POST /app/member/subscribe/submit createSubscribeApi
  POST /app/member/subscribe/subscribeInfoPage subscribeInfoPageApi
  GET /app/member/subscribe/detail subscribeDetailApi
  POST /app/member/subscribe/modifyRemark modifyRemarkApi
  GET /app/member/subscribe/closeSubscribe closeSubscribeApi
  GET /app/member/subscribe/remove removeSubscribeApi
  POST /app/member/subscribe/list subscribeListApi
  GET /app/member/subscribe/getSubscribeSearch getSubscribeSearchApi
  POST /app/member/showOrderSave saveShowOrder
  GET /app/member-level-experience/center getMemberInfoApi
  POST /app/memberCart/addCart addCartApi
  POST /app/memberCart/cartList cartListApi
  GET /app/memberCart/serviceFee serviceFeeApi
  POST /app/memberCart/updateCart updateCartApi
  POST /app/memberCart/deleteCart deleteCartApi
  POST /app/memberCart/updateProductServiceFee updateProductServiceFeeApi
  GET /app/memberCart/refreshCartProductStatus refreshCartProductStatusApi
  GET /app/memberCart/deleteInvalidCartProduct deleteInvalidCartProductApi
  POST /app/memberList/memberProductBrowseList memberProductBrowseListApi
  POST /app/memberList/memberProductCollectList mmemberProductCollectListApi
  POST /app/memberList/memberMerchantList memberMerchantListApi
  GET /app/memberList/batchCancelCollection batchCancelCollectionApi
  GET /app/memberList/deleteBrowseHistory deleteBrowseHistoryApi
  GET /app/merchant/getBySiteIdAndMerchantId getBySiteIdAndMerchantIdApi
  GET /app/merchant/product/bySiteIdAndMerchantId bySiteIdAndMerchantIdApi
  GET /app/merchant/ratings/bySiteIdAndMerchantId ratingsBySiteIdAndMerchantIdApi
  GET /app/order/getConsoCondition getConsoConditionApi
  POST /app/order/preCreate preCreateApi
  POST /app/order/create createOrderApi
  POST /app/order/list orderListApi
  POST /app/order/list/old orderListOldApi
  POST /app/order/payOrderList payOrderListApi
  GET /app/order/appendPicture appendPictureOrderApi
  GET /app/order/detail orderDetailApi
  POST /app/order/cancelOrder/{sn} cancelOrderApi
  POST /app/order/hidden hiddenProOrderApi
  GET /app/order/userOperation userOperationApi
  POST /app/order/applyRefund serviceCancelListApi
  POST /app/order/createTransshipmentOrder createTransshipmentOrderApi
  POST /app/order/getTransshipmentOrderList getTransshipmentOrderListApi
  GET /app/order/getTransshipmentOrder getTransshipmentOrderDetailApi
  POST /app/pay/cancelServiceTicket cancelServiceTicketApi
  GET /app/pay/method getPayMethodApi
  POST /app/pay/combinedPayment combinedPaymentApi
  POST /app/pay/recharge?amount={amount}&payWay={payWay} rechargeApi
  GET /app/point/interest-tags getInterestTags
  GET /app/point/interest-tags/all getInterestTagsNoLogin
  GET /app/point/invite/my-code getMyInviteCodeApi
  POST /app/point/invite/use-code bindInviteCodeApi
  GET /app/point/config/{key} getConfigByKeyApi
  POST /app/point/profile/update-and-award complateInfos
  POST /app/point/verify-password verifyLoginPasswordApi
  GET /app/point/account getMyPointApi
  POST /app/point/mall/products getPointListsApi
  POST /app/point/exchange-product exchangePointProductApi
  POST /app/point/records/detail getPointDetailListApi
  POST /app/point/invite/page-info getShareInfoApi
  POST /app/point/real-name-auth realNameAuthApi
  POST /app/product/search getProductListApi
  GET /app/product/productCategoryTree productCategoryTreeApi
  POST /app/product/getUrlVectorByBase64 pictureLookApi
  GET /app/product/hotWords hotWordsApi
  POST /app/product/searchDetail searchDetailApi
  POST /app/product/getBuyForMeDetail getBuyForMeDetailApi
  POST /app/product/parsePhoto getParsePhotoApi
  POST /app/product/surugaSalerShop/{storeId} surugaSalerShopApi
  GET /app/product/getBuyForMeReAddToCart getDataBySnApi
  GET /app/product/declarationInfo/productCategoryList declarationInfoProductCategoryListApi
  POST /app/product/queryProductDetail getSelfProductDetailApi
  POST /app/product/queryProductList getSelfProductListApi
  POST /app/product/getMercariProductLeaveMessage getProductMessageApi
  POST /app/resource/azure azureApi
  POST /app/search/keyword/submit saveSearch
  POST /app/service/fee/list serviceFeeListApi
  POST /app/service/fee/append/add serviceFeeAppendApi
  GET /app/service/fee/serviceTicketDetail serviceFeeServiceTicketDetailApi
  POST /app/service/fee/orderList serviceFeeOrderListApi
  GET /app/showOrder/config getActivityDetail
  GET /app/showOrder/listOver60Days getListOver60Days
  GET /app/showOrder/history getShareHistoryList
  GET /app/site/getAll getAllSiteApi
  GET /app/site/getRecommendAll getRecommendAllSiteApi
  GET /app/site/getCategory getSiteCategoryApi
  GET /app/site/getCategorySite getCategorySiteApi
  GET /app/site/getCategorySiteList getCategorySiteListApi
  GET /app/site/getDetail getSiteDetailApi
  GET /app/site/getExtend getSiteExtendApi
  GET /app/system/loadCurrency getLoadCurrencyApi
  GET /app/system/getVersion getVersionApi
  GET /app/system/notice systemNoticeApi
  GET /app/system/notice noticeApi
  GET /app/system/tencent/IDCardOCR IDCardOCRApi
  POST /app/system/translate translateApi
  POST /app/system/chatGptTranslate chatGptTranslateApi
  GET /app/system/cityTree cityTreeApi
  GET /app/system/city/{postalCode} postalCodeCityApi
  GET /app/system/getParamKey getParamKeyApi
  GET /app/system/activityDesign activityDesignApi
  GET /app/system/notice/{id} noticeDetailsApi
  GET /app/system/baseDataConfig baseDataConfigApi
  GET /app/system/getArticleById getArticleByIdApi
  GET /app/system/shipping/calculator calculatorApi
  GET /app/system/getMarketingActivity marketingActivity
  GET /app/system/getTransshipmentOrderFeeConfig getTransshipmentOrderFeeConfigApi
`
  .trim()
  .split(/\n\s*/)

test('every call reaches its address', async () => {
  const fetch = vi.fn<typeof globalThis.fetch>(async () => Response.json({ code: 200, data: [] }))
  vi.stubGlobal('fetch', fetch)
  const names = contract.join().match(/(?<=\{)\w+/g) ?? []
  const anything = { ...Object.fromEntries(names.map(name => [name, '*'])), toString: () => '*' }

  const reached = []
  for (const name of contract.map(row => row.split(' ')[2]!)) {
    await calls[name]!(anything, '*')
    const [address, request] = fetch.mock.lastCall!
    const path = request?.method === 'GET' ? String(address).split('?')[0] : address
    reached.push(`${request?.method} ${path} ${name}`)
  }
  expect(reached).toEqual(contract.map(row => row.replace(/\{\w+\}/g, '*')))
})
