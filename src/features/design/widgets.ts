import { type Component, defineAsyncComponent } from 'vue'
import BlockPlace from './BlockPlace.vue'
import BannerWidget from './widgets/BannerWidget.vue'
import CatalogueRow from './widgets/CatalogueRow.vue'
import NavWidget from './widgets/NavWidget.vue'
import PictureBlock from './widgets/PictureBlock.vue'

/** The widgets of a folder. They are loaded together, when a design first has one of them. */
const family =
  <Name extends string>(load: () => Promise<Record<Name, Component>>, place?: Component) =>
  (name: Name) =>
    defineAsyncComponent({ loader: async () => (await load())[name], loadingComponent: place, delay: 0 })

const banner = family(() => import('./widgets/banners'), BlockPlace)
const floating = family(() => import('./widgets/banners'))
const text = family(() => import('./widgets/words'), BlockPlace)
const picture = family(() => import('./widgets/pictures'), BlockPlace)
const goods = family(() => import('./widgets/goods'), BlockPlace)
const sale = family(() => import('./widgets/sales'), BlockPlace)
const game = family(() => import('./widgets/games'))
const popup = family(() => import('./widgets/popups'))
const older = family(() => import('@/features/older/blocks'), BlockPlace)

/**
 * The widget for every kind of item that the page designer knows. Those of the home tab's first screen come with the
 * renderer, all others later. A kind without a widget isn't built yet and draws nothing.
 */
export const widgets = {
  banner: BannerWidget,
  bansmall: banner('PictureStrip'),
  stackbanners: banner('PictureFan'),
  hangfloat: floating('FloatingPicture'),
  hangfloat2: floating('FloatingPicture'),

  rolltext1: text('LineTicker'),
  rolltext2: text('RunningLine'),
  nav: NavWidget,
  navxlunbo: text('DoorPages'),
  title: text('TitleWidget'),
  title2: text('DayTitle'),
  html: text('HtmlWidget'),
  video: text('VideoWidget'),
  singlevideo: text('VideoWidget'),
  share: text('ShareWidget'),
  zhongcao: text('PictureWithGoods'),

  twoimgturn: picture('GuestPicture'),
  twoimg1: PictureBlock,
  twoimg2: PictureBlock,
  twoimg3: PictureBlock,
  twoimg4: PictureBlock,
  threeimg: PictureBlock,
  threeimg2: PictureBlock,
  threeimg3: PictureBlock,
  threeimg4: PictureBlock,
  fourimg: PictureBlock,
  fourimg2: PictureBlock,
  siximg: picture('SixPictures'),
  threeturnimg: picture('ThreeColumns'),
  groupimg: picture('PicturesOnPicture'),
  buyword: picture('WordChips'),
  buysort: picture('CategoryTiles'),

  prolist1: CatalogueRow,
  prolist2: CatalogueRow,
  prolist4: goods('CatalogueLines'),
  jiutu: goods('CataloguePages'),
  threeMore: goods('CatalogueGrid'),
  classtab: goods('CategoryTabs'),

  limit1: sale('SaleStrip'),
  limit1more: sale('SalePage'),
  limit2: sale('DemoSale'),
  limit3: undefined,
  limit4: undefined,
  limit5: undefined,
  limit6: undefined,
  limit7: undefined,
  limit8: sale('SaleTabs'),
  limit8more: sale('SalePage'),

  optional: undefined,
  ranklist: undefined,
  ranklist2: undefined,

  reclist1: undefined,
  reclist2: undefined,
  reclist31: undefined,
  reclist32: undefined,
  reclist4: undefined,
  reclist5: undefined,
  reclist6: undefined,
  reclist7: undefined,
  reclist8: undefined,
  reclist9: undefined,
  reclist_guang: undefined,
  prolist5: undefined,
  prolist6: undefined,
  prolist7: undefined,
  prolist8: undefined,
  prolist9: undefined,
  progroup1: undefined,
  progroup2: undefined,
  zuoyouhd: older('TwoRowBlock'),

  turntable: game('LuckyWheel'),
  olderturntable: game('OlderWheel'),
  cardlottery: game('CardLottery'),
  middlepop: popup('TimedPopup'),
  normalpop: popup('PicturePopup'),
  iadvimg: game('LotteryPicture'),
  receivecoupon: popup('GrantedCoupon'),
} satisfies Record<string, Component | undefined>

export const widgetOf = (type: string): Component | undefined =>
  Object.hasOwn(widgets, type) ? widgets[type as keyof typeof widgets] : undefined
