import type { Component } from 'vue'
import BannerWidget from './widgets/BannerWidget.vue'
import CatalogueRow from './widgets/CatalogueRow.vue'
import NavWidget from './widgets/NavWidget.vue'
import PictureBlock from './widgets/PictureBlock.vue'

/**
 * The widget for every kind of item that the page designer knows. Those of the home tab's first screen come with the
 * renderer; any other is a `defineAsyncComponent`, loaded when a design first has it. A kind without a widget isn't
 * built yet and draws nothing.
 */
const widgets = {
  banner: BannerWidget,
  bansmall: undefined,
  stackbanners: undefined,
  hangfloat: undefined,
  hangfloat2: undefined,

  rolltext1: undefined,
  rolltext2: undefined,
  nav: NavWidget,
  navxlunbo: undefined,
  title: undefined,
  title2: undefined,
  html: undefined,
  video: undefined,
  singlevideo: undefined,
  share: undefined,
  zhongcao: undefined,

  twoimgturn: undefined,
  twoimg1: PictureBlock,
  twoimg2: undefined,
  twoimg3: undefined,
  twoimg4: undefined,
  threeimg: undefined,
  threeimg2: undefined,
  threeimg3: undefined,
  threeimg4: PictureBlock,
  fourimg: undefined,
  fourimg2: undefined,
  siximg: undefined,
  threeturnimg: undefined,
  groupimg: undefined,
  buyword: undefined,
  buysort: undefined,

  prolist1: CatalogueRow,
  prolist2: undefined,
  prolist4: undefined,
  jiutu: undefined,
  threeMore: undefined,
  classtab: undefined,

  limit1: undefined,
  limit1more: undefined,
  limit2: undefined,
  limit3: undefined,
  limit4: undefined,
  limit5: undefined,
  limit6: undefined,
  limit7: undefined,
  limit8: undefined,
  limit8more: undefined,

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
  zuoyouhd: undefined,

  turntable: undefined,
  cardlottery: undefined,
  middlepop: undefined,
  normalpop: undefined,
  iadvimg: undefined,
  receivecoupon: undefined,
} satisfies Record<string, Component | undefined>

export const widgetOf = (type: string): Component | undefined =>
  Object.hasOwn(widgets, type) ? widgets[type as keyof typeof widgets] : undefined
