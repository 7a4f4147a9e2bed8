import { getCurrency } from '@/common/areas'
import { listOf } from '@/common/reading'
import { storage } from '@/container/storage'
import { appConfig } from '@/request/config'
import { isLanguageCode } from '@/request/languages'
import { type CountryCodeRow, tables } from './callingCodeTables'

export type { CountryCodeRow }

/** A calling code and its country. */
export interface CallingCode {
  /** Without the plus. */
  code: string
  name: string
}

/** In the table of areas these belong to mainland China, but they have other calling codes. */
const ownCodes: Partial<Record<string, string>> = { 4311: '853', 4313: '852', 4314: '886' }

/** The calling code with which forms begin: that of the member's area. */
export function ownCallingCode(): CallingCode {
  const { code, name } = getCurrency()
  return { code: ownCodes[appConfig.currency] ?? String(code), name }
}

/** The countries in the order of their table. */
export const countriesIn = (language: unknown) => (isLanguageCode(language) ? tables[language]() : [])

/** The countries grouped by letter, in alphabetical order. */
export function byLetter(rows: CountryCodeRow[]): [letter: string, rows: CountryCodeRow[]][] {
  const groups = new Map<string, CountryCodeRow[]>()
  for (const row of rows) {
    const letter = row.py.charAt(0).toUpperCase()
    groups.set(letter, [...(groups.get(letter) ?? []), row])
  }
  return [...groups].sort(([a], [b]) => (a < b ? -1 : 1))
}

const textsOf = ({ cityName, pinyin, py, code }: CountryCodeRow) => [cityName, pinyin, py, code]

const folded = (text: string) => text.trim().toLowerCase().replaceAll('臺', '台')

/** Members type 香港, but the row says 中国香港. */
const shortName = ({ cityName }: CountryCodeRow) => cityName.replace(/^中[国國]/, '')

/** The countries whose name, search key or code begins with the typed text. */
export function search(rows: CountryCodeRow[], typed: string): CountryCodeRow[] {
  const start = folded(typed)
  return rows.filter(row => [...textsOf(row), shortName(row)].some(text => folded(text).startsWith(start)))
}

const RECENT = 'Visit_key'

/** Countries chosen on this phone, the last one first. */
export const recentCountries = () => listOf(storage.read<CountryCodeRow[]>(RECENT) || [])

export function rememberCountry(row: CountryCodeRow) {
  const isSame = (other: CountryCodeRow) => textsOf(other).join('|') === textsOf(row).join('|')
  storage.write(RECENT, [row, ...recentCountries().filter(other => !isSame(other))])
}
