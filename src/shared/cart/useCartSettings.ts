/*
 * Loads two settings, the sites and the services side by side, into refs that have usable values
 * from the start. `load` waits for all of them and resolves even if some fail, so callers needn't
 * handle errors and may call it again.
 */
import { computed, ref, shallowRef } from 'vue'
import type { ServiceFee } from '@/api/serviceFee'
import type { SiteInfo } from '@/api/site'
import { getParamKeyApi, type ParamKey } from '@/api/system'
import { getAllSite, singlePieceSites } from '@/shared/goods/recommendedSites'
import { getServiceFee } from '@/shared/services/serviceCatalogue'

const USUAL_LIMIT = 15

/**
 * What the cart needs besides its lines. If something can't be loaded, it stays as it was, and the cart works all the
 * same.
 */
export function useCartSettings() {
  const proMaxNumber = ref(USUAL_LIMIT)
  const isRefreshCartAuto = ref(false)
  const sites = shallowRef<SiteInfo[]>([])
  const services = shallowRef<ServiceFee[]>([])

  async function readSetting(key: ParamKey, write: (value: string) => void) {
    // A failed request is turned into a fallback text, so `write` runs in either case.
    const value = await getParamKeyApi({ key }, 'quiet').then(
      ({ data }) => data,
      () => '',
    )
    write(value)
  }

  return {
    proMaxNumber,
    isRefreshCartAuto,
    sites,
    services,
    secondhandSite: computed(() => singlePieceSites(sites.value)),

    // The limit arrives as text: "20" gives 20, while "0" or a text that is no number gives
    // `USUAL_LIMIT`, 15.
    load: () =>
      Promise.allSettled([
        readSetting('cart.num.upper.limit', value => (proMaxNumber.value = Number(value) || USUAL_LIMIT)),
        readSetting('refresh.cart.method', value => (isRefreshCartAuto.value = value === 'auto')),
        getAllSite('quiet').then(list => (sites.value = list)),
        getServiceFee('quiet').then(list => (services.value = list)),
      ]),
  }
}
