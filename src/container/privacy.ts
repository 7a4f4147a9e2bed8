/*
 * Chooses the words of the question that asks a person to accept the agreement and the privacy
 * policy, in one of four languages. The choice is made once, when the module loads, from the
 * language that `system` reads from the browser; a later change of language doesn't reach
 * `privacyTexts`.
 */
import { system } from './system'

/**
 * Both messages have six parts in the same order in every language, with the names of the two
 * documents third and fifth. A translation has to keep that order, even where its grammar would
 * prefer another, or a reader that goes by position takes the wrong part for a name.
 */
const texts = {
  en: {
    title: 'Service Agreement and Privacy policy',
    message: [
      'Please read the terms of the Service Agreement and the Privacy Policy carefully. To serve you better, we collect device identification, operation logs and other information for analysis and to optimise performance.',
      'You can read ',
      '《service agreement》',
      ' and ',
      '《Privacy Policy》',
      ' for details. If you agree, tap the button below to accept our service.',
    ],
    accept: 'agree and accept',
    refuse: 'do not agree',
    title2: 'confirmation prompt',
    message2: [
      '',
      'You must agree to ',
      '《Service Agreement》',
      ' and ',
      '《Privacy Policy》',
      ' before entering the app; otherwise the app will exit.',
    ],
    accept2: 'agree and continue',
    refuse2: 'Exit the app',
  },
  zh_CN: {
    title: '服务协议与隐私政策',
    message: [
      '请您务必审慎阅读、充分理解服务协议和隐私政策各条款。为了更好地为您服务，我们会收集设备标识、操作日志等信息，用于分析和优化应用性能。',
      '您可阅读',
      '《服务协议》',
      '和',
      '《隐私政策》',
      '了解详细信息。如果您同意，请点击下面的按钮接受我们的服务。',
    ],
    accept: '同意并接受',
    refuse: '暂不同意',
    title2: '确认提示',
    message2: ['', '进入应用前，您需先同意', '《服务协议》', '和', '《隐私政策》', '，否则将退出应用。'],
    accept2: '同意并继续',
    refuse2: '退出应用',
  },
  zh_TW: {
    title: '服務協議與隱私權政策',
    message: [
      '請您務必仔細閱讀，並充分理解服務協議與隱私權政策的各項條款。為了提供更好的服務，我們會蒐集裝置識別碼、操作紀錄等資訊，用於分析並改善App效能。',
      '您可以閱讀',
      '《服務協議》',
      '和',
      '《隱私權政策》',
      '了解詳細內容。如果您同意，請點擊下方按鈕接受我們的服務。',
    ],
    accept: '同意並接受',
    refuse: '暫不同意',
    title2: '確認提示',
    message2: ['', '進入App前，您須先同意', '《服務協議》', '和', '《隱私權政策》', '，否則App將會關閉。'],
    accept2: '同意並繼續',
    refuse2: '結束App',
  },
  ja: {
    title: '利用規約とプライバシーポリシー',
    message: [
      '利用規約とプライバシーポリシーをよくお読みください。サービス向上のため、端末の識別情報や操作ログなどを収集し、分析とアプリの性能改善に利用します。',
      '詳しくは',
      '《利用規約》',
      'と',
      '《プライバシーポリシー》',
      'をご覧ください。同意される場合は、下のボタンをタップしてください。',
    ],
    accept: '同意する',
    refuse: '同意しない',
    title2: '確認',
    message2: [
      '',
      'アプリのご利用には',
      '《利用規約》',
      'と',
      '《プライバシーポリシー》',
      'への同意が必要です。同意されない場合、アプリは終了します。',
    ],
    accept2: '同意して続ける',
    refuse2: 'アプリを終了',
  },
}

/**
 * Only the start of the language tag counts, so "ja-JP" gets the Japanese texts and "fr-FR" falls
 * through to English.
 */
function textsFor(language: string) {
  // Has to come before the general test for "zh", which would also take "zh-TW" or "zh-Hant-HK"
  // and answer with simplified characters.
  if (/^zh-(hant|tw|hk|mo)/i.test(language)) return texts.zh_TW
  if (language.startsWith('zh')) return texts.zh_CN
  return language.startsWith('ja') ? texts.ja : texts.en
}

/** The phone's own words, in the phone's language. */
export const privacyTexts = textsFor(system.language)

/** The version of the agreement. After a new one, everybody is asked again. */
export const AGREEMENT = '1'
