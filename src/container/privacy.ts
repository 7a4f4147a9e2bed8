import { system } from './system'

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
  zh: {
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
}

/** The phone's own words, in the phone's language. */
export const privacyTexts = system.language.startsWith('zh') ? texts.zh : texts.en

/** A new version of the agreement is asked for again. */
export const AGREEMENT = '1'
