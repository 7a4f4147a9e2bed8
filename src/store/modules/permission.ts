import { i18n } from '@/common/i18n'
import { permissions } from '@/container/permissions'
import { storage } from '@/container/storage'
import { system } from '@/container/system'

/** Permissions by the last part of the phone's name for them. */
type PermissionId = 'CAMERA' | 'WRITE_EXTERNAL_STORAGE' | 'ACCESS_FINE_LOCATION' | 'CALL_PHONE'
type Mutation = `SET_${PermissionId}`

/** True once the member has granted or refused it for good. Then it isn't explained any more. */
type Settled = Record<PermissionId, boolean>

export interface PermissionState extends Settled {
  isIos: boolean
  mapping: Record<PermissionId, Explanation>
}

export interface PermissionRequest {
  permissionID: PermissionId
  /** Instead of the usual text. */
  customContent?: string
}

export type Commit = (name: Mutation, isSettled: boolean) => void

const settled = () => storage.read<Partial<Settled>>('permissions') || {}

const set = (id: PermissionId) => (state: PermissionState, isSettled: boolean) => {
  state[id] = isSettled
  storage.write('permissions', { ...settled(), [id]: isSettled })
}

/** What the banner says. The texts are read when they are shown, since the language may change. */
class Explanation {
  constructor(
    /** The mutation that keeps the answer. */
    readonly methods: Mutation,
    readonly name: 'camera' | 'storage' | 'place' | 'phone',
  ) {}

  get title() {
    return i18n.permission[`${this.name}Title`]
  }

  get content() {
    return i18n.permission[this.name]
  }
}

export const permission = {
  /** What was settled belongs to the phone, not to a window, so it wins over the saved state. */
  state: (): PermissionState => ({
    CAMERA: false,
    WRITE_EXTERNAL_STORAGE: false,
    ACCESS_FINE_LOCATION: false,
    CALL_PHONE: false,
    ...settled(),
    isIos: system.platform === 'ios',
    mapping: {
      CAMERA: new Explanation('SET_CAMERA', 'camera'),
      WRITE_EXTERNAL_STORAGE: new Explanation('SET_WRITE_EXTERNAL_STORAGE', 'storage'),
      ACCESS_FINE_LOCATION: new Explanation('SET_ACCESS_FINE_LOCATION', 'place'),
      CALL_PHONE: new Explanation('SET_CALL_PHONE', 'phone'),
    },
  }),

  mutations: {
    SET_CAMERA: set('CAMERA'),
    SET_WRITE_EXTERNAL_STORAGE: set('WRITE_EXTERNAL_STORAGE'),
    SET_ACCESS_FINE_LOCATION: set('ACCESS_FINE_LOCATION'),
    SET_CALL_PHONE: set('CALL_PHONE'),
  },

  actions: {
    requestPermissions: async (commit: Commit, wanted: PermissionRequest, state: PermissionState) =>
      state.isIos ? 1 : (await import('../permissionBanner')).requestPermissions(commit, wanted, state),
    nativeObjView: async (_: Commit, wanted: PermissionRequest, state: PermissionState) =>
      (await import('../permissionBanner')).nativeObjView(wanted, state),
    gotoAppPermissionSetting: () => permissions.openSettings(),
  },
}
