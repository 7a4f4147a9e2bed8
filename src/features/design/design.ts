import { activityDesignApi, type ActivityDesign } from '@/api/system'
import type { Id } from '@/api/wrapper'
import { newest } from '@/common/waiting'
import { shallowRef } from 'vue'

/** One entry of a widget's lists; every field is as the designer left it. */
export interface PictureEntry {
  url?: string
  /** A page of the app with its query, or a web address. */
  link2?: string
  /** How `link2` opens, where the widget leaves that to the designer. */
  linktype?: string
  name?: string
  mark?: string
}

/** The lists that widgets draw. */
const listNames = [
  'imglist',
  'prolist',
  'textlist',
  'buylist',
  'buysort',
  'imggrouplist',
  'threeimggrouplist',
] as const

export interface DesignContent extends Record<(typeof listNames)[number], PictureEntry[]> {
  /** Products of the own catalogue. */
  ids?: Id[]
  color?: string
  link?: string
  linktype?: string
}

type Length = number | string | null

/** One widget of a page. What a field means depends on the widget. */
export interface DesignItem {
  type: string
  name?: string
  /** The page's name, for reports of taps. */
  pagename?: string
  style?: string
  classname?: string
  bgImage?: string
  fontColor?: string
  havedian?: number | string
  pagenum?: number | string
  /** Outer and inner space in pixels: top, right, bottom, left. */
  margin1?: Length
  margin2?: Length
  margin3?: Length
  margin4?: Length
  padding1?: Length
  padding2?: Length
  padding3?: Length
  padding4?: Length
  cont: DesignContent
}

/** A page that the service's staff composed of widgets. */
export interface DesignPage extends Pick<
  ActivityDesign,
  'name' | 'BackGroundImage' | 'BackGroundColor' | 'TextRolling'
> {
  list: DesignItem[]
}

/** The records of a list; a missing one counts as empty. */
const recordsOf = <Row>(list: Row[] | undefined) => (Array.isArray(list) ? list.filter(Boolean) : [])

function readItem(item: DesignItem): DesignItem {
  const cont = { ...item.cont }
  for (const name of listNames) cont[name] = recordsOf(cont[name])
  return { ...item, cont }
}

/** What a designer left empty may come as null, which no default replaces. */
const withoutNull = (_: string, value: unknown) => value ?? undefined

/** Reads the widgets of a design; nothing when their text is no JSON. */
export function readDesign(design: ActivityDesign): DesignPage | undefined {
  try {
    const items = recordsOf<DesignItem>(JSON.parse(design.content, withoutNull))
    return { ...design, list: items.map(readItem) }
  } catch {
    return undefined
  }
}

/** A designed page, the home page without an id. It stays as it is when a new one can't be had. */
export function useDesign(id?: Id) {
  const design = shallowRef<DesignPage>()
  const load = newest(
    () => activityDesignApi({ id }),
    ({ data }) => (design.value = readDesign(data) ?? design.value),
  )
  return { design, load }
}
