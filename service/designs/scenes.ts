/*
 * A constant table of scenes, each pairing a piece of art and a ground colour with words per
 * language; satisfies checks every entry yet keeps the exact keys in the type.
 */
import type { Words } from '../texts'

interface Scene {
  art: string
  ground: string
  /**
   * Each \n is a line break set by hand, placed separately for each language.
   */
  title: Words
  about: Words
}

/** Pictures with words, for the designed pages. */
export const scenes = {
  cameras: {
    art: 'camera',
    ground: '#2e3b40',
    title: ['Old cameras,\nnew journeys', '老相机\n新旅程', '古いカメラと\n新しい旅へ'],
    about: [
      'Finds from flea markets all over Japan',
      '来自日本各地跳蚤市场的好物',
      '日本中のフリマから見つけた逸品',
    ],
  },
  tea: {
    art: 'teapot',
    ground: '#4a3036',
    title: ['A pot of tea,\na quiet hour', '一壶茶\n片刻安宁', '急須ひとつで\n静かなひととき'],
    about: ['Tokoname, Hagi and Mino ware', '常滑烧、萩烧与美浓烧', '常滑焼・萩焼・美濃焼'],
  },
  summer: {
    art: 'wind-chime',
    ground: '#2f3c52',
    title: ['Summer\nin Japan', '日本的\n夏天', '日本の夏\nはじまる'],
    about: ['Yukata, fans and wind chimes', '浴衣、扇子和风铃', '浴衣・扇子・風鈴'],
  },
} satisfies Record<string, Scene>
