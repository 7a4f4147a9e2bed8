/** Site ids that the app names. */
export const $constVars = {
  site_id_amazon: 1,
  site_id_surugaya: 2,
  site_id_mercari: 3,
  /** Goods bought for the member from any link. */
  site_id_buyforme: 98,
  site_id_yahoodp: 125,
} as const

/** The service's own catalogue. */
export const OWN_CATALOGUE = 153
