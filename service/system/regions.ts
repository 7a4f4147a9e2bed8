/*
 * Builds the tree of places from which an address is chosen, and finds the places behind a postal
 * code. Countries come from areaList, so their ids and names agree with the area list of the same
 * language. The divisions below them come from the tables here and keep the language in which they
 * are written there.
 */
import type { PostalArea, RegionNode } from '../../src/api/system'
import type { LanguageCode } from '../../src/request/languages'
import { areaList } from './areas'

/** The states of a country, as people write them in an address. Other countries are not divided. */
const states: Record<string, string> = {
  AU: 'Australian Capital Territory, New South Wales, Northern Territory, Queensland, South Australia, Tasmania, Victoria, Western Australia',
  NZ: 'Auckland, Bay of Plenty, Canterbury, Gisborne, Hawke’s Bay, Manawatū-Whanganui, Marlborough, Nelson, Northland, Otago, Southland, Taranaki, Tasman, Waikato, Wellington, West Coast',
  CA: 'Alberta, British Columbia, Manitoba, New Brunswick, Newfoundland and Labrador, Nova Scotia, Ontario, Prince Edward Island, Quebec, Saskatchewan',
  GB: 'England, Northern Ireland, Scotland, Wales',
  US: 'Alabama, Alaska, Arizona, Arkansas, California, Colorado, Connecticut, Delaware, Florida, Georgia, Hawaii, Idaho, Illinois, Indiana, Iowa, Kansas, Kentucky, Louisiana, Maine, Maryland, Massachusetts, Michigan, Minnesota, Mississippi, Missouri, Montana, Nebraska, Nevada, New Hampshire, New Jersey, New Mexico, New York, North Carolina, North Dakota, Ohio, Oklahoma, Oregon, Pennsylvania, Rhode Island, South Carolina, South Dakota, Tennessee, Texas, Utah, Vermont, Virginia, Washington, West Virginia, Wisconsin, Wyoming',
}

/** Districts by province and city. Dongguan has none. */
const mainland: Record<string, Record<string, string>> = {
  北京市: { 北京市: '东城区 西城区 朝阳区 海淀区 丰台区 通州区' },
  上海市: { 上海市: '黄浦区 徐汇区 长宁区 静安区 浦东新区 闵行区' },
  广东省: {
    广州市: '越秀区 海珠区 天河区 白云区 番禺区',
    深圳市: '罗湖区 福田区 南山区 宝安区 龙岗区',
    东莞市: '',
  },
  浙江省: { 杭州市: '上城区 拱墅区 西湖区 滨江区 余杭区', 宁波市: '海曙区 江北区 鄞州区' },
  四川省: { 成都市: '锦江区 青羊区 武侯区 成华区 高新区' },
}

/**
 * The id of the CN row in the area table. If the two differ, China loses its provinces, because
 * states has no entry for CN.
 */
const MAINLAND = 9

/** Countries and what they are divided into: mainland China down to the district, others once or not at all. */
export function regionTree(language: LanguageCode): RegionNode[] {
  // Starts above the largest area id, 4360, so that divisions and countries do not share ids. It
  // starts again with each call: Alabama, the first division of the first divided country, gets
  // 10001. Inserting a place shifts the ids of those after it.
  let lastId = 10_000
  const region = (name: string, children: RegionNode[] = []) => ({ id: ++lastId, name, children })
  // Splitting an empty text gives one empty string, which the filter drops. Dongguan and undivided
  // countries therefore get an empty list.
  const regions = (names = '', separator: string) =>
    names
      .split(separator)
      .filter(Boolean)
      .map(name => region(name))

  // Arguments are worked out before the call, so the six districts of 北京市 take their ids first,
  // then the city, then the province.
  const provinces = () =>
    Object.entries(mainland).map(([province, cities]) =>
      region(
        province,
        Object.entries(cities).map(([city, districts]) => region(city, regions(districts, ' '))),
      ),
    )

  return areaList(language).map(({ id, Name, UKShortName }) => ({
    id,
    name: Name,
    children: id === MAINLAND ? provinces() : regions(states[UKShortName], ', '),
  }))
}

/** Postal codes that several places share. All others are unknown. */
const postalAreas: Record<string, { state: string; cities: string[] }> = {
  '3000': { state: 'Victoria', cities: ['Melbourne', 'Melbourne CBD'] },
  '6011': { state: 'Wellington', cities: ['Wellington', 'Te Aro', 'Mount Victoria'] },
}

export function postalArea(code: string): PostalArea {
  // An unknown code gives an empty state and no cities. City ids count from 1 within one answer
  // and have nothing to do with the ids of the tree.
  const { state = '', cities = [] } = postalAreas[code.trim()] ?? {}
  return { stateName: state, citys: cities.map((cityName, index) => ({ id: index + 1, cityName })) }
}
