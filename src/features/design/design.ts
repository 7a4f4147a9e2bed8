import type { StoreDesign } from '@/api/legacy/stores'
import { activityDesignApi, type ActivityDesign } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { newest } from '@/common/waiting'
import { ref, shallowRef } from 'vue'

/** One entry of a block's lists; every field is as the designer left it. */
export interface PictureEntry {
  url?: string
  /** A page of the app with its query, or a web address. */
  link2?: string
  /** How `link2` opens, where the widget leaves that to the designer. */
  linktype?: string
  name?: string
  mark?: string
}

/** The lists that widgets draw. Also when the designer left one out, the widget gets a list of records. */
const listNames = [
  'imglist',
  'prolist',
  'textlist',
  'buylist',
  'buysort',
  'imggrouplist',
  'threeimggrouplist',
  'progroup',
  'hotlist',
] as const

/** Fields that several kinds of widgets read. */
export interface DesignContent {
  color?: string
  link?: string
  linktype?: string
}

export interface Pictures {
  imglist: PictureEntry[]
}

/** Products of the own catalogue. */
export interface ChosenIds {
  ids?: Id[]
}

type Length = number | string | null

/** One block of a page. What a field means depends on the widget that draws it, which names the content that it needs. */
export interface DesignItem<Content = object> {
  type: string
  name?: string
  name2?: string
  /** The page's name, for reports of taps. */
  pagename?: string
  style?: string
  classname?: string
  bgImage?: string
  stylebg?: string
  fontColor?: string
  otherColor?: string
  /** Ids of categories. */
  classids?: string
  havedian?: number | string
  pagenum?: number | string
  define3?: string
  defin3?: string
  defin4?: string
  defin5?: string
  defin6?: string
  defin7?: string
  defin8?: string
  defin9?: string
  /** Outer and inner space in pixels: top, right, bottom, left. */
  margin1?: Length
  margin2?: Length
  margin3?: Length
  margin4?: Length
  padding1?: Length
  padding2?: Length
  padding3?: Length
  padding4?: Length
  cont: DesignContent & Content
}

/** A page that the service's staff composed of blocks. */
export interface DesignPage extends Pick<
  ActivityDesign,
  'name' | 'BackGroundImage' | 'BackGroundColor' | 'TextRolling'
> {
  list: DesignItem[]
}

/** The records of a list. An empty one stays, since widgets count the places. */
const recordsOf = (list: unknown): object[] =>
  Array.isArray(list) ? Array.from(list, record => record ?? {}) : []

function readItem(item: Partial<DesignItem>): DesignItem {
  const cont: Record<string, unknown> = { ...item.cont }
  for (const name of listNames) cont[name] = recordsOf(cont[name])
  return { ...item, type: String(item.type), cont }
}

/** Empty fields may come as null. Defaults work only for undefined. */
const withoutNull = (_: string, value: unknown) => value ?? undefined

/** Reads the blocks of a design; nothing when their text is no JSON. */
export function readDesign(design: ActivityDesign): DesignPage | undefined {
  try {
    const items = recordsOf(JSON.parse(design.content, withoutNull))
    return { ...design, list: items.map(readItem) }
  } catch {
    return undefined
  }
}

/** A design of the older mall, whose blocks come as a list. */
export const readOlderDesign = ({ Name = '', list, ...page }: StoreDesign): DesignPage =>
  readDesign({ ...page, name: Name, content: JSON.stringify(list ?? []) })!

/** A designed page, the home page without an id; nothing when it can't be read. */
export const fetchDesign = async (id?: Id) => readDesign((await activityDesignApi({ id })).data)

/** The home page's design. It stays as it is when a new one can't be loaded. */
export function useHomeDesign() {
  const design = shallowRef<DesignPage>()
  /** The page still has no design. */
  const hasFailed = ref(false)
  const fetch = newest(
    () => fetchDesign(),
    found => (design.value = found ?? design.value),
  )

  async function load() {
    hasFailed.value = false
    try {
      await fetch()
    } catch (error) {
      hasFailed.value = !design.value
      throw error
    }
  }
  return { design, hasFailed, load }
}

/** Sales that fill the screen and have a header of their own, with a back button. */
const wholePages = ['limit1more', 'limit8more']

export const hasOwnHeader = (design?: DesignPage) =>
  Boolean(design?.list.some(({ type }) => wholePages.includes(type)))
