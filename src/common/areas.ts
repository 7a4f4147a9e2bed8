/*
 * Turns an area id into the calling code, translated name and flag picture of that area. The rows
 * are indexed once by id, and a lookup falls back first to the stored area and then to Australia,
 * so it has an answer for any id. Calling codes can't serve as keys, since several rows share one:
 * 86 stands in four of them, 1 in two.
 */
import { appConfig } from '@/request/config'
import type { Texts } from '@/locales/en'
import { i18n } from './i18n'

/**
 * Keeps just the keys whose text is a plain string. A key that holds a group of texts becomes
 * `never` and drops out of the union, so `i18n[name]` below is a string and a mistyped name in the
 * table fails to compile.
 */
type AreaName = { [Key in keyof Texts & string]: Texts[Key] extends string ? Key : never }[keyof Texts &
  string]

/** Area id, calling code, key of the name, flag picture. */
const areas: readonly [id: number, code: number, name: AreaName, flag: string][] = [
  [2, 81, 'ijapan', 'japan.png'],
  [3, 1, 'iamerica', 'usa.png'],
  [5, 61, 'australia', 'aud.png'],
  [6, 64, 'izealand', 'nzl.png'],
  [7, 1, 'icanada', 'can.png'],
  [9, 86, 'ichina', 'china.png'],
  [4260, 44, 'ikingdom', 'enl.png'],
  [4269, 90, 'iturkey', 'turkey.png'],
  [4277, 971, 'idubai', 'dubai.png'],
  [4278, 65, 'isingapore', 'singap.png'],
  [4279, 60, 'imalaysia', 'malaysia.png'],
  [4280, 66, 'ithailand', 'thailand.png'],
  [4287, 33, 'ifrench', 'french.png'],
  [4288, 49, 'igermany', 'germany.png'],
  [4289, 39, 'iitaly', 'italy.png'],
  [4290, 34, 'ispain', 'spain.png'],
  [4291, 43, 'iaustria', 'austria.png'],
  [4292, 353, 'iireland', 'ireland.png'],
  [4293, 31, 'inetherlands', 'netherlands.png'],
  [4294, 51, 'iperu', 'peru.png'],
  [4295, 62, 'iindonesia', 'indonesia.png'],
  [4296, 95, 'imyanmar', 'myanmar.png'],
  [4297, 63, 'iphilippines', 'philippines.png'],
  [4311, 86, 'imacao', 'china.png'],
  [4313, 86, 'ihongKong', 'china.png'],
  [4314, 86, 'itaiwan', 'taiwan.png'],
  [4315, 359, 'ibulgaria', 'bulgaria.png'],
  [4316, 52, 'imexico', 'mexico.png'],
  [4317, 46, 'isweden', 'sweden.png'],
  [4326, 32, 'ibelgium', 'belgium.png'],
  [4327, 352, 'iluxembourg', 'luxembourg.png'],
  [4328, 45, 'idenmark', 'denmark.png'],
  [4329, 30, 'igreece', 'greece.png'],
  [4330, 351, 'iportugal', 'portugal.png'],
  [4331, 358, 'ifinland', 'finland.png'],
  [4332, 48, 'ipoland', 'poland.png'],
  [4333, 420, 'iczech', 'czech.png'],
  [4334, 36, 'ihungary', 'hungary.png'],
  [4335, 421, 'islovakia', 'slovakia.png'],
  [4336, 386, 'islovenia', 'slovenia.png'],
  [4337, 357, 'icyprus', 'cyprus.png'],
  [4338, 356, 'imalta', 'malta.png'],
  [4339, 371, 'ilatvia', 'latvia.png'],
  [4340, 370, 'ilithuania', 'lithuania.png'],
  [4341, 372, 'iestonia', 'estonia.png'],
  [4342, 40, 'iromania', 'romania.png'],
  [4343, 385, 'icroatia', 'croatia.png'],
  [4345, 7, 'irussia', 'russia.png'],
  [4346, 375, 'ibelarus', 'belarus.png'],
  [4347, 47, 'inorway', 'norway.png'],
  [4348, 354, 'iiceland', 'iceland.png'],
  [4349, 41, 'iswitzerland', 'switzerland.png'],
  [4350, 377, 'imonaco', 'monaco.png'],
  [4351, 379, 'ivatican', 'vatican.png'],
  [4352, 327, 'ikazakhstan', 'kazakhsta.png'],
  [4353, 57, 'icolombia', 'colombia.png'],
  [4354, 55, 'ibrazil', 'brazil.png'],
  [4355, 56, 'ichile', 'chile.png'],
  [4356, 54, 'iargentina', 'argentina.png'],
  [4357, 84, 'ivietnam', 'vietnam.png'],
  [4358, 856, 'ilaos', 'laos.png'],
  [4359, 855, 'icambodia', 'cambodia.png'],
  [4360, 673, 'ibrunei', 'brunei.png'],
]

/**
 * Keys are text because ids arrive as numbers and as strings: 4260 and '4260' find the same row.
 */
const byId = new Map(areas.map(area => [String(area[0]), area]))

/** An unknown area counts as Australia. */
const australia = byId.get('5')!

/** Calling code, name and flag of an area. Without an id, those of the member's own area. */
export function getCurrency(id: number | string = 0) {
  // Zero, negative and non-numeric ids give way to the stored area; with 9 stored, 0 finds the row
  // with code 86. A positive id that is in no row, such as 777, skips the stored area and goes
  // straight to Australia. The name is read in the language of the moment, so a kept result
  // doesn't follow a later change.
  const [, code, name, img] = byId.get(String(Number(id) > 0 ? id : appConfig.currency)) ?? australia
  return { code, name: i18n[name], img }
}
