import { reactive } from 'vue'

/** Process-wide facts about this run of the app; never stored. */
export const globalData = reactive({
  /** Built for the domestic market. */
  inland: true,
  shareName: 'Selvane',
  sharePicture: `${import.meta.env.VITE_STATIC_HOST}/Upload/config/ShareTimeline.png`,
  isReviewPackage: false,
  /** Empty until the server has told; false while this version is under review: then auctions are hidden. */
  visibleBidVersion: '' as boolean | '',
  /** Ids of the sites that are hidden as long as `visibleBidVersion` isn't true. */
  visibleSite: [] as number[],
  /** The slot of a sale, 1 or 2, that was chosen before its full page was opened. */
  limit8more_index: 1,
})

/** The sites that this version may show; for computed values, since the server's word comes later. */
export const visibleSites = <Site extends { id: number | string }>(sites: Site[]): Site[] =>
  globalData.visibleBidVersion === true
    ? sites
    : sites.filter(({ id }) => !globalData.visibleSite.includes(Number(id)))
