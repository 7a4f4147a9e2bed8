/*
 * Assigns a drawing to each address under which a picture is asked for. The helpers of ./small and
 * the finished pictures of ./scenes supply the drawings, and the records below name them relative
 * to a folder. At the end these records are merged into one, with inFolder putting each group's
 * path in front; the served ones carry their whole path already. Everything is drawn while the
 * module loads. If two entries end up with the same address, the later one silently replaces the
 * earlier.
 */
import type { Drawing, Language } from './draw'
import { colours, icon, picture, stitches, wordmark } from './draw'
import { flags } from './flags'
import * as scenes from './scenes'
import {
  caption,
  corner,
  disc,
  empty,
  filled,
  flag,
  goods,
  iconTag,
  letter,
  line,
  outcome,
  overGoods,
  stamp,
  tag,
  thing,
  wordButton,
} from './small'

const { soft, accent, accentDeep, accentPale, dark, gold, danger, good, goodPale, white } = colours

/** One picture for each key, its file name built from the key. */
const each = <Key extends string>(
  keys: readonly Key[],
  name: (key: Key, index: number) => string,
  draw: (key: Key, index: number) => Drawing,
) => Object.fromEntries(keys.map((key, index) => [name(key, index), draw(key, index)]))

/**
 * The order is part of the file names. Position plus one is the number in names such as
 * goods_details_dp3.png, which is therefore the English one, and the lists of words for coupons
 * and redeem codes are matched to these languages by index. Reordering or inserting here would
 * give existing addresses other languages, and words the wrong language, without any type error.
 */
const languages: readonly Language[] = ['zh_CN', 'zh_TW', 'en', 'ja_JP']

/**
 * Returns a new record with the folder and a slash before each name, so folders are given without
 * a slash at the end. Calls nest from the inside out: phone.png becomes setting/phone.png and then
 * static/images/setting/phone.png. The drawings themselves are passed on as they are.
 */
const inFolder = (folder: string, pictures: Record<string, Drawing>) =>
  Object.fromEntries(Object.entries(pictures).map(([name, drawing]) => [`${folder}/${name}`, drawing]))

/**
 * Makes the resting and the active picture of one tab from a single glyph. For home-2, line builds
 * the icon name solar:home-2-linear, while filled hands it solar:home-2-bold, whose colon tells it
 * to add nothing. The active one takes its colour from the default of filled, the accent.
 */
const tab = (name: string, glyph: string) => ({
  [`${name}_icon.png`]: line(glyph, soft),
  [`${name}_active_icon.png`]: filled(glyph),
})

/** The older tab bar: 1 is the marked one. */
const olderTab = (name: string, glyph: string) => ({
  [`tabbar_${name}1.png`]: filled(glyph),
  [`tabbar_${name}2.png`]: line(glyph, soft),
})

/**
 * Put together by hand because line draws no ground and disc draws a round one. The icon of 16
 * sits 4 from each edge of the 24.
 */
const cartButton = picture(
  24,
  24,
  `<rect width="24" height="24" rx="6" fill="${accentPale}"/>`,
  icon('solar:cart-large-minimalistic-linear', 16, accentDeep, 4, 4),
)

/** Ways to pay. */
const pay = {
  'balance.png': line('wallet-2'),
  'card.png': line('card-2', '#3a5ba0'),
  'wechat.png': line('simple-icons:wechat', good),
  'alipay.png': line('simple-icons:alipay', '#1769c9'),
  'paypal.png': line('simple-icons:paypal', '#1f3f8f'),
  'unionpay.png': line('card', '#a3343f'),
}

/**
 * The waiting ring has twelve frames, so its address needs a format that can move, as GIF can. The
 * extension stands only in the name; no drawing call here is told of it.
 */
const general = {
  'load.png': scenes.bareGoods,
  'loading.gif': scenes.waiting,
  'img/sex.jpg': scenes.grownUpsOnly,
}

/**
 * Names are relative to static/images. A glyph without a colon is taken from the solar set in its
 * linear form, while one such as simple-icons:apple is used as written. The clock is drawn
 * directly because line makes squares only, and this one is 18 by 20. Endings of the sharing
 * pictures are not language codes: zh stands with zh_CN, zw with zh_TW and jp with ja_JP. In the
 * vip folder the key is the code that becomes the file name and the value is the glyph. Each entry
 * of flags yields one file, so a country is added there and not here.
 */
const images = {
  'back.png': line('alt-arrow-left'),
  'back_home.png': line('undo-left-round', soft),
  'cart.png': cartButton,
  'cart3.png': line('cart-large-minimalistic', accentDeep, 20),
  'clock.png': picture(18, 20, icon('solar:clock-circle-linear', 18, soft, 0, 1)),
  'close.png': line('close-circle', white, 32),
  'close3.png': line('close-circle', danger, 64),
  'coin-icon.png': thing('coin', 32),
  'gift-icon.png': thing('wrapped-gift', 32),
  'success-icon.png': line('check-circle', good, 32),
  'coins/gold_coin.png': thing('coin', 48),
  'coins/coin_tips.png': thing('sparkles', 32),
  'fast.png': line('bolt', accent, 16),
  'fave1.png': line('heart', soft, 17),
  'fave2.png': filled('heart', accent, 17),
  'good_bottom_btn_kefu.png': line('headphones-round', soft),
  'goods_recommend_icon1.png': picture(4, 24, stitches(2, 12, accent, true)),
  'icon_12.png': line('medal-ribbon-star', soft),
  'zan.png': line('like', soft, 16),
  'zan2.png': filled('like', accent, 16),
  'zhe4.png': line('sale', accentDeep, 20),
  'zhandian/bg_img.png': scenes.sitesHeader,

  'member/wl_6.png': line('simple-icons:apple', dark, 28),
  'member/wl_7.png': line('simple-icons:wechat', dark, 28),
  'member/xingtui.png': filled('crown-minimalistic', gold, 16),

  'questionnaire_gift_bg.png': scenes.award,
  'questionnaire_gift_btn.png': scenes.awardButton,
  'questionnaire_gift_close.png': line('close-circle', white, 32),
  'questionnaire_draw_btn1.png': scenes.wheelCentre,
  'questionnaire_draw_btn2.png': scenes.wheelButton,

  'share/share_zh.png': scenes.sharing('zh_CN'),
  'share/share_zw.png': scenes.sharing('zh_TW'),
  'share/share_en.png': scenes.sharing('en'),
  'share/share_jp.png': scenes.sharing('ja_JP'),

  ...inFolder('setting', {
    'phone.png': line('smartphone'),
    'email.png': line('letter'),
    'interest.png': line('heart'),
    'auth.png': line('user-id'),
    'datepicker.png': line('calendar'),
    'invite.png': line('user-plus-rounded'),
    'country.png': line('global'),
  }),

  /** The advantages of a level, by their code. */
  ...inFolder(
    'vip',
    Object.fromEntries(
      Object.entries({
        coupon: 'ticket-sale',
        coins: 'star-circle',
        discount: 'sale',
        shipping: 'plain',
        storage: 'box',
        photo: 'camera',
        birthday: 'gift',
        service: 'headphones-round',
        sign: 'calendar-mark',
        priority: 'bolt',
      }).map(([code, glyph]) => [`${code}.png`, disc(glyph, gold, dark, 44)]),
    ),
  ),

  ...inFolder(
    'member/guojia',
    Object.fromEntries(Object.entries(flags).map(([name, country]) => [`${name}.png`, flag(country)])),
  ),
}

/**
 * The position gives the level: seedling becomes level_icon1.png and crown level_icon10.png, so an
 * entry put in between renumbers all that follow. The second word is the ground behind the thing,
 * and the constant assertion keeps it a literal instead of widening it to any string. At a size of
 * 96 with a rounding of 48 they come out as circles.
 */
const growth = [
  ['seedling', 'moss'],
  ['herb', 'moss'],
  ['potted-plant', 'moss'],
  ['tulip', 'rose'],
  ['cherry-blossom', 'rose'],
  ['3rd-place-medal', 'linen'],
  ['2nd-place-medal', 'mist'],
  ['1st-place-medal', 'straw'],
  ['trophy', 'straw'],
  ['crown', 'lilac'],
] as const

/**
 * Names are relative to static/images/dedidi. In the order folder the number sets the tone in
 * every language: 0 plain, 1 new, 2 warn, 3 used; 4 is made of icons alone and so needs no
 * translation. The doubled 已使用 under coupon is needed, because both Chinese languages write it
 * alike and the index must keep step with the languages: with one entry fewer, Used would become
 * coupon1_2.png and be set as zh_TW. The redeem results follow the same index, with accent
 * stitches for success and outline-coloured ones for the rest. The community samples need as many
 * grounds as things.
 */
const shop = {
  'logo.png': picture(93, 23, wordmark(0, 0, 23, 2.6)),
  'login_header_bg.png': scenes.signInHeader,
  'mine_head_bg.png': scenes.memberHeader,
  'default_avatar_cion.png': scenes.noOne,
  'not_found.png': empty('magnifying-glass-tilted-left'),
  'no_cart_img.webp': empty('shopping-cart'),
  'no_order_img.webp': empty('package'),
  'wait_photo.webp': empty('camera-with-flash'),

  'card1.png': scenes.cardFront,
  'card2.png': scenes.cardBack,
  'cart_icon.png': line('cart-large-minimalistic', soft),
  'cart_icon1.png': line('bag-check', soft),
  'to_top.png': filled('round-arrow-up'),
  'user_tag_icon.png': line('shop', soft, 16),
  'sx.png': line('filter', soft),
  'wode_menu2.png': line('shop'),
  'wode_sign3.png': line('calendar'),
  'search_ico_1.png': line('translate', soft),
  'search_ico_2.png': line('translate', accent),
  'goods_details_tips1.png': line('info-circle', accent),
  'goods_details_tm1.png': line('clock-circle', soft, 20),
  'goodsdetails/g_6.png': line('shop-2'),
  'goodsdetails/not_found.png': empty('package'),
  'center/icon1.png': line('notes', accent),
  'center/rule_icon1.png': thing('scroll', 48),
  'goods-subscribe/detail_icon.png': line('document-text', soft, 16),
  'mailMethod/mailMethod_1.png': thing('package', 48),
  'order/od_7.png': line('box'),
  'supplementaryPayment/supplementaryPayment_icon3.png': line('shield-warning', accent),
  'supplementaryPayment/supplementaryPayment_icon4.png': line('box', accent),
  'discount-coupon/discount_bg.png': scenes.coupon,
  'invite/poster_popup_img.png': scenes.poster,

  /** In the posts that show what the community will look like. */
  ...each(
    ['teacup-without-handle', 'camera', 'kimono', 'teddy-bear', 'wind-chime'],
    (_, index) => `community/sample${index + 1}.webp`,
    (name, index) => goods(name, (['moss', 'mist', 'lilac', 'rose', 'straw'] as const)[index], 240),
  ),

  ...inFolder('pay', pay),
  'pay_1.png': pay['alipay.png'],
  'pay_2.png': pay['wechat.png'],
  'pay_3.png': pay['card.png'],

  ...each(
    languages,
    (_, index) => `goods_details_dp${index + 1}.png`,
    language => scenes.auction(language),
  ),

  'icon_cn.png': corner('待上市', 'zh_CN'),
  'icon_en.png': corner('Pre-order', 'en'),
  'icon_jp.png': corner('予約', 'ja_JP'),

  ...inFolder('goods', {
    'soldout_1.png': overGoods('已售罄', 'zh_CN'),
    'soldout_3.png': overGoods('Sold out', 'en'),
    'soldout_4.png': overGoods('売り切れ', 'ja_JP'),
    'invalid_1.png': overGoods('已失效', 'zh_CN'),
    'invalid_3.png': overGoods('Invalid', 'en'),
    'invalid_4.png': overGoods('購入不可', 'ja_JP'),
  }),

  ...inFolder('order', {
    '0_zh.png': tag('普通', 'plain', 'zh_CN'),
    '1_zh.png': tag('帮我买', 'new', 'zh_CN'),
    '2_zh.png': tag('补款', 'warn', 'zh_CN'),
    '3_zh.png': tag('代拍', 'used', 'zh_CN'),
    '4_zh.png': iconTag('box-minimalistic', 'arrow-right'),
    '0_en.png': tag('Normal', 'plain', 'en'),
    '1_en.png': tag('Proxy', 'new', 'en'),
    '2_en.png': tag('Top-up', 'warn', 'en'),
    '3_en.png': tag('Bid', 'used', 'en'),
    '0_jp.png': tag('通常', 'plain', 'ja_JP'),
    '1_jp.png': tag('おまかせ購入', 'new', 'ja_JP'),
    '2_jp.png': tag('追加支払い', 'warn', 'ja_JP'),
    '3_jp.png': tag('代理入札', 'used', 'ja_JP'),
    '0_ft.png': tag('普通', 'plain', 'zh_TW'),
    '1_ft.png': tag('幫我買', 'new', 'zh_TW'),
    '2_ft.png': tag('補款', 'warn', 'zh_TW'),
    '3_ft.png': tag('代標', 'used', 'zh_TW'),
  }),

  ...inFolder('seller-details', {
    'f_1_1.png': wordButton('translate', 'Original', 'en'),
    'f_1_2.png': wordButton('translate', 'Translate', 'en'),
    'f_2_1.png': wordButton('translate', '原文', 'zh_CN'),
    'f_2_2.png': wordButton('translate', '翻译', 'zh_CN'),
    'gsd_5.png': caption('bag-check', '代购成功', 'zh_CN'),
    'gsd_6.png': caption('bag-check', '代購成功', 'zh_TW'),
    'gsd_7.png': caption('bag-check', 'Bought here', 'en'),
    'gsd_8.png': caption('bag-check', '代理購入', 'ja_JP'),
    's1.png': line('heart', soft, 28),
    's2.png': filled('heart', accent, 28),
  }),

  ...inFolder('tabbar', {
    ...tab('home', 'home-2'),
    ...tab('site', 'shop'),
    ...tab('cate', 'widget'),
    ...tab('cart', 'cart-large-minimalistic'),
    ...tab('mine', 'user-rounded'),
  }),
  ...olderTab('shouye', 'home-2'),
  ...olderTab('zhandian', 'shop'),
  ...olderTab('gouwuche', 'cart-large-minimalistic'),
  ...olderTab('wode', 'user-rounded'),

  ...inFolder('guidance', {
    ...each(languages, language => `home_guidance_${language}.png`, scenes.homeGuide),
    ...each(languages, language => `mine_guidance_${language}.png`, scenes.memberGuide),
  }),

  ...inFolder(
    'level',
    Object.fromEntries(
      growth.map(([name, ground], index) => [`level_icon${index + 1}.png`, goods(name, ground, 96, 48)]),
    ),
  ),

  ...inFolder('coupon', {
    ...each(
      ['已使用', '已使用', 'Used', '使用済み'],
      (_, index) => `coupon1_${index + 1}.png`,
      (text, index) => stamp(text, languages[index]),
    ),
    ...each(
      ['已过期', '已過期', 'Expired', '期限切れ'],
      (_, index) => `coupon2_${index + 1}.png`,
      (text, index) => stamp(text, languages[index]),
    ),
  }),

  ...inFolder('redeem-code', {
    'head_bg.png': scenes.codesHeader,
    'coupon.png': thing('admission-tickets', 72),
    'gold.png': thing('coin', 72),
    'fail.png': empty('admission-tickets'),
    ...each(
      ['兑换成功', '兌換成功', 'Redeemed', '引き換えました'],
      (_, index) => `success_icon_${languages[index]}.png`,
      (text, index) => outcome(text, accent, languages[index]),
    ),
    ...each(
      ['兑换失败', '兌換失敗', 'Not redeemed', '引き換えできません'],
      (_, index) => `fail_text_icon_${languages[index]}.png`,
      (text, index) => outcome(text, colours.outline, languages[index]),
    ),
    ...each(
      ['已经兑换过了', '已經兌換過了', 'Already redeemed', '引き換え済みです'],
      (_, index) => `repetition_icon_${languages[index]}.png`,
      (text, index) => outcome(text, colours.outline, languages[index]),
    ),
  }),
}

/**
 * Letters given without a language, such as 한 and ع, are set with the default of letter, en. The
 * discs here use the default size of 40: the glyph is 40 × 0.56 = 22.4 wide and starts at 8.8,
 * which centres it. Each shipping glyph yields two entries, for example step1.png and
 * step1_active.png; flatMap removes just one level of nesting, so the pairs of name and drawing
 * that Object.fromEntries expects stay whole. Unlike the tabs, the active step keeps the linear
 * form and changes only its colour.
 */
const icons = {
  'trans_1.png': letter('A'),
  'trans_2.png': letter('简', 'zh_CN'),
  'trans_3.png': letter('あ', 'ja_JP'),
  'trans_4.png': letter('Đ'),
  'trans_5.png': letter('한'),
  'trans_6.png': letter('繁', 'zh_TW'),
  'trans_7.png': letter('ع'),

  ...inFolder('leave-message', {
    'question_icon.png': line('question-circle', soft, 20),
    'message_icon.png': line('chat-round-line'),
    'message_read_icon.png': line('check-read', soft, 20),
    'new_icon.png': disc('chat-round-line', accentDeep, accentPale),
    'success_icon.png': disc('check-circle', good, goodPale),
    'failed_icon.png': disc('close-circle', danger, accentPale),
    'seller_icon.png': tag('卖家', 'warn', 'zh_CN'),
    'seller_icon_tw.png': tag('賣家', 'warn', 'zh_TW'),
    'seller_icon_en.png': tag('Seller', 'warn', 'en'),
    'seller_icon_jp.png': tag('出品者', 'warn', 'ja_JP'),
  }),

  ...inFolder(
    'consolidated-shipping',
    Object.fromEntries(
      ['box', 'delivery', 'card-2'].flatMap((glyph, index) => [
        [`step${index + 1}.png`, line(glyph, soft, 28)],
        [`step${index + 1}_active.png`, line(glyph, accent, 28)],
      ]),
    ),
  ),
}

/**
 * These go under member/static/images, a root of their own beside static. The payment entries are
 * the very drawings of the pay record under other names, so a new glyph or colour there shows at
 * both addresses; b_pay.png, for instance, is always the same picture as paypal.png.
 */
const older = {
  'login/logo.png': scenes.appSign,
  'notice/update.png': thing('rocket', 120),
  'pay/b_pay.png': pay['paypal.png'],
  'pay/pico_card.png': pay['card.png'],
  'pay/pico_ye.png': pay['balance.png'],
  'pay/yinlian.png': pay['unionpay.png'],
  'pingjia/pingjia_empty.png': empty('love-letter'),
  'success.png': line('check-circle', good, 64),
}

/** Pictures that the app asks of the service's picture host, which is the app's own server unless a setting says otherwise. */
const served = {
  'down/appview/limit8_logo.png': thing('alarm-clock', 32),
  'down/appview/limit2_more.png': disc('alt-arrow-down', accentDeep, white, 24),
  'down/appview/cjbj1.png': scenes.wheelGround,
  'down/appview/cjbj2.png': scenes.wheelFace,
  'Upload/config/ShareTimeline.png': scenes.shareCard,
}

/** Every picture by its address. Some are shown by no page of ours, but servers and designs may name them. */
export const pictures: Record<string, Drawing> = {
  ...inFolder('static', general),
  ...inFolder('static/images', images),
  ...inFolder('static/images/dedidi', shop),
  ...inFolder('static/icon', icons),
  ...inFolder('member/static/images', older),
  ...served,
}
