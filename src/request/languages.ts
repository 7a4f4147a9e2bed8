/** Everything that follows from the language of the interface. The server knows each language by several names. */
export const languages = {
  zh_CN: {
    number: 0,
    short: 'zh',
    /** Ends the names of a record's fields that hold this language's text. */
    suffix: '',
    accept: 'zh-CN,zh',
    tag: 'zh-CN',
    /** What members read when a call fails without a message of its own. */
    failures: {
      noNetwork: '无网络，请检查网络设置',
      noAnswer: '服务器没有响应，请稍后再试',
      unknown: '没有收到结果，可能已经成功。请先在“{place}”中查看',
      refused: '操作失败，请重试',
    },
    /** End the names of pictures with words on them: `soldout_1.png`, `icon_cn.png`. */
    mark: 1,
    icon: 'cn',
    list: {
      pull: '下拉刷新',
      release: '释放更新',
      loading: '加载中 ...',
      refreshed: '加载成功',
      failed: '加载失败',
      more: '上拉加载',
      end: '-- END --',
      empty: '~ 空空如也 ~',
    },
  },
  en: {
    number: 1,
    short: 'en',
    suffix: 'En',
    accept: 'en-US,en',
    tag: 'en',
    failures: {
      noNetwork: 'No network. Please check your network settings',
      noAnswer: 'The server did not answer. Please try again later',
      unknown: 'No answer came. It may have worked: please look in “{place}” first',
      refused: 'That did not work. Please try again',
    },
    mark: 3,
    icon: 'en',
    list: {
      pull: 'drop down refresh',
      release: 'release updates',
      loading: 'loading ...',
      refreshed: 'loaded successfully',
      failed: 'loading failed',
      more: 'Pull to Load',
      end: '-- END --',
      empty: '~ absolutely empty ~',
    },
  },
  ja_JP: {
    number: 2,
    short: 'jp',
    suffix: 'Jp',
    accept: 'ja-JP,ja',
    tag: 'ja',
    failures: {
      noNetwork: 'ネットワークに接続できません。設定をご確認ください',
      noAnswer: 'サーバーから応答がありません。しばらくしてからもう一度お試しください',
      unknown: '結果を受信できませんでした。完了している可能性があります。先に「{place}」をご確認ください',
      refused: 'うまくいきませんでした。もう一度お試しください',
    },
    mark: 4,
    icon: 'jp',
    list: {
      pull: '引き下げて更新',
      release: '指を離して更新',
      loading: '読み込み中 ...',
      refreshed: '更新しました',
      failed: '読み込みに失敗しました',
      more: '引き上げてさらに表示',
      end: '-- 終わり --',
      empty: '~ まだ何もありません ~',
    },
  },
  zh_TW: {
    number: 3,
    short: 'zh',
    suffix: 'Ft',
    accept: 'zh-TW,zh',
    tag: 'zh-TW',
    failures: {
      noNetwork: '沒有網路連線，請檢查網路設定',
      noAnswer: '伺服器沒有回應，請稍後再試',
      unknown: '沒有收到結果，可能已經成功。請先到「{place}」查看',
      refused: '操作失敗，請再試一次',
    },
    mark: 1,
    icon: 'cn',
    list: {
      pull: '下拉刷新',
      release: '釋放更新',
      loading: '加載中 ...',
      refreshed: '加載成功',
      failed: '加載失敗',
      more: '上拉加載',
      end: '-- END --',
      empty: '~ 空空如也 ~',
    },
  },
} as const

export type LanguageCode = keyof typeof languages
export type Language = (typeof languages)[LanguageCode]

export const isLanguageCode = (code: unknown): code is LanguageCode =>
  typeof code === 'string' && Object.hasOwn(languages, code)

/** Whatever isn't one of the four counts as simplified Chinese. */
export const languageOf = (code: unknown): Language => languages[isLanguageCode(code) ? code : 'zh_CN']

/** The language that a phone or a browser names by its tag, where the app speaks it. */
export function languageNamed(tag: string): LanguageCode | undefined {
  if (/^zh-(hant|tw|hk|mo)/i.test(tag)) return 'zh_TW'
  const spoken = { zh: 'zh_CN', ja: 'ja_JP', en: 'en' } as const
  return spoken[tag.slice(0, 2).toLowerCase() as keyof typeof spoken]
}

/** Texts of a record with their translations beside them: `name`, `nameEn`, `nameJp`, `nameFt`. */
export type Localised<Field extends string> = Record<Field, string> & {
  [Sibling in `${Field}${Exclude<Language['suffix'], ''>}`]?: string
}
