import { reactive } from 'vue'

/** Process-wide facts about this run of the app; never stored. */
export const globalData = reactive({
  /** Built for the domestic market. */
  inland: true,
  shareName: 'Selvane',
  sharePicture: `${import.meta.env.VITE_STATIC_HOST}/Upload/config/ShareTimeline.png`,
  isReviewPackage: false,
  /** False while this version is under review: then auctions and the sites below are hidden. */
  visibleBidVersion: '' as boolean | '',
  visibleSite: [] as number[],
})
