// Unit tests of the app read simplified Chinese, unless they choose another language. Those of the service have no app.
if (typeof document !== 'undefined') {
  const { showLanguage } = await import('./i18n')
  await showLanguage('zh_CN')
}

export {}
