import { reactive } from 'vue'

/** Facts about this run of the app. They are never stored. */
export const globalData = reactive({
  /** Built for the domestic market. */
  inland: true,
  shareName: 'Selvane',
  sharePicture: `${import.meta.env.VITE_STATIC_HOST}/Upload/config/ShareTimeline.png`,
  isReviewPackage: false,
  /** Empty until the server has answered. False while this version is under review; auctions are hidden then. */
  visibleBidVersion: '' as boolean | '',
  /** Ids of the sites that are hidden as long as `visibleBidVersion` isn't true. */
  visibleSite: [] as number[],
  /** The slot of a sale, 1 or 2, that was chosen before its full page was opened. */
  limit8more_index: 1,
})

/** The sites that this version may show; as a function, since the server's answer comes later. */
export const visibleSites = <Site extends { id: number | string }>(sites: Site[]): Site[] =>
  globalData.visibleBidVersion === true
    ? sites
    : sites.filter(({ id }) => !globalData.visibleSite.includes(Number(id)))
