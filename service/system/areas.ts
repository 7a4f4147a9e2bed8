/*
 * Turns a compact table of area id, country code and flag name into the entries that a reader sees
 * in one language. The names are not stored but asked of Intl.DisplayNames, so a new area needs
 * just one more cell in the table. areaList builds its array afresh for each call. areaNamed goes
 * the other way, from a name to an id, through a map that its first call fills by running areaList
 * over the languages.
 */
import type { AreaEntry } from '../../src/api/system'
import { type LanguageCode, languages } from '../../src/request/languages'

/** Where the service ships to: id, country code and flag. */
const areas = `
2 JP japan | 3 US usa | 5 AU aud | 6 NZ nzl | 7 CA can | 9 CN china | 4260 GB enl | 4269 TR turkey | 4277 AE dubai
4278 SG singap | 4279 MY malaysia | 4280 TH thailand | 4287 FR french | 4288 DE germany | 4289 IT italy | 4290 ES spain
4291 AT austria | 4292 IE ireland | 4293 NL netherlands | 4294 PE peru | 4295 ID indonesia | 4296 MM myanmar
4297 PH philippines | 4311 MO china | 4313 HK china | 4314 TW taiwan | 4315 BG bulgaria | 4316 MX mexico | 4317 SE sweden
4326 BE belgium | 4327 LU luxembourg | 4328 DK denmark | 4329 GR greece | 4330 PT portugal | 4331 FI finland
4332 PL poland | 4333 CZ czech | 4334 HU hungary | 4335 SK slovakia | 4336 SI slovenia | 4337 CY cyprus | 4338 MT malta
4339 LV latvia | 4340 LT lithuania | 4341 EE estonia | 4342 RO romania | 4343 HR croatia | 4345 RU russia
4346 BY belarus | 4347 NO norway | 4348 IS iceland | 4349 CH switzerland | 4350 MC monaco | 4351 VA vatican
4352 KZ kazakhsta | 4353 CO colombia | 4354 BR brazil | 4355 CL chile | 4356 AR argentina | 4357 VN vietnam | 4358 LA laos
4359 KH cambodia | 4360 BN brunei`
  .trim()
  .split(/ \| |\n/)
  .map(row => row.split(' '))

/**
 * Filled by the first call of areaNamed and then kept. If two areas yield the same name, the pair
 * that comes last wins, as in any Map.
 */
let ids: Map<string, number> | undefined

/** The area with this name in any language. */
export const areaNamed = (name: string): number | undefined =>
  (ids ??= new Map(
    (Object.keys(languages) as LanguageCode[])
      .flatMap(areaList)
      .flatMap(({ id, Name, UKName }) => [Name, UKName].map(name => [name, id])),
  )).get(name)

/** The long names of these are too long for a row. */
const shortNamed = ['HK', 'MO']

export function areaList(language: LanguageCode): AreaEntry[] {
  const namesIn = (tag: string, style?: 'short') => new Intl.DisplayNames(tag, { type: 'region', style })
  const { tag } = languages[language]
  const [own, short, english] = [namesIn(tag), namesIn(tag, 'short'), namesIn('en')]
  // The cell "2 JP japan" becomes id 2, UKShortName "JP" and a picture that ends in japan.png.
  // Cells are split at single spaces, so a flag name cannot contain one.
  return areas.map(([id, country, flag]) => {
    const picture = `/static/images/member/guojia/${flag}.png`
    return {
      id: Number(id),
      Name: (shortNamed.includes(country) ? short : own).of(country) ?? country,
      UKName: english.of(country) ?? country,
      UKShortName: country,
      Picture: picture,
      img: picture,
    }
  })
}
