/*
 * Links the `type` of a design's block to the component that draws it. A few components are
 * imported directly; the others are wrapped by `family`, which fetches the code of a whole folder
 * through one dynamic import and then picks a component by its export name. Callers go through
 * `widgetOf`, which answers undefined for a type that has no entry.
 */
import { type Component, defineAsyncComponent } from 'vue'
import BlockPlace from './BlockPlace.vue'
import BannerWidget from './widgets/BannerWidget.vue'
import CatalogueRow from './widgets/CatalogueRow.vue'
import NavWidget from './widgets/NavWidget.vue'
import PictureBlock from './widgets/PictureBlock.vue'

/**
 * The widgets of a folder. They are loaded together, as soon as a design has one of them. If their code doesn't come,
 * these blocks are left out.
 */
const family =
  <Name extends string>(load: () => Promise<Record<Name, Component>>, place?: Component) =>
  (name: Name) =>
    defineAsyncComponent({
      // Vue calls this when a block of the kind is first drawn. The module system keeps a module
      // it has loaded, so further names of the same folder cost no second download. Each call with
      // a name makes a wrapper of its own: `limit3` and `limit5` both end in `SaleBlock`, yet Vue
      // sees two component types and mounts anew when one replaces the other.
      loader: async () => (await load())[name],
      loadingComponent: place,
      // A component that renders nothing, shown when the import fails.
      errorComponent: () => null,
      delay: 0,
    })

/**
 * `Name` is inferred from the exports of the folder's index, so a misspelt widget name below fails
 * the type check. `BlockPlace` is shown while the code loads, and at once, because `delay` is 0
 * and not Vue's default of 200 ms.
 */
const banner = family(() => import('./widgets/banners'), BlockPlace)
/**
 * The same folder as `banner`, but without a placeholder: nothing is drawn until the code is
 * there. The same holds for `game` and `popup`.
 */
const floating = family(() => import('./widgets/banners'))
const text = family(() => import('./widgets/words'), BlockPlace)
const picture = family(() => import('./widgets/pictures'), BlockPlace)
const goods = family(() => import('./widgets/goods'), BlockPlace)
const sale = family(() => import('./widgets/sales'), BlockPlace)
const game = family(() => import('./widgets/games'))
const popup = family(() => import('./widgets/popups'))
const older = family(() => import('@/features/older/blocks'), BlockPlace)

/**
 * The widget for each kind of block. Those for the first screen of the home tab are loaded with this file, the others
 * later. Other kinds of blocks aren't drawn.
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
  limit3: older('SaleBlock'),
  limit4: older('PromotionsBlock'),
  limit5: older('SaleBlock'),
  limit6: older('SaleBlock'),
  limit7: older('PromotionsBlock'),
  limit8: sale('SaleTabs'),
  limit8more: sale('SalePage'),

  optional: older('OptionalBlock'),
  ranklist: older('RankingsBlock'),
  ranklist2: older('HotListsBlock'),

  reclist1: older('ProductsBlock'),
  reclist2: older('ProductsBlock'),
  reclist31: older('ProductsBlock'),
  reclist32: older('ProductsBlock'),
  reclist4: older('ProductsBlock'),
  reclist5: older('ProductsBlock'),
  reclist6: older('ProductsBlock'),
  reclist7: older('ProductsBlock'),
  reclist8: older('ProductsBlock'),
  reclist9: older('BestSellersBlock'),
  reclist_guang: older('StoresBlock'),
  prolist5: older('ProductsBlock'),
  prolist6: older('ProductsBlock'),
  prolist7: older('ProductsBlock'),
  prolist8: older('ProductsBlock'),
  prolist9: older('RecommendedBlock'),
  progroup1: older('GroupsBlock'),
  progroup2: older('GroupsBlock'),
  zuoyouhd: older('TwoRowBlock'),

  turntable: game('LuckyWheel'),
  cardlottery: game('CardLottery'),
  middlepop: popup('TimedPopup'),
  normalpop: popup('PicturePopup'),
  iadvimg: game('LotteryPicture'),
  receivecoupon: popup('GrantedCoupon'),
} satisfies Record<string, Component>

/**
 * The check for an own key matters because `type` can be any text: a plain lookup of "constructor"
 * would find what objects inherit and hand Vue something that is no widget. It also justifies the
 * cast.
 */
export const widgetOf = (type: string): Component | undefined =>
  Object.hasOwn(widgets, type) ? widgets[type as keyof typeof widgets] : undefined
