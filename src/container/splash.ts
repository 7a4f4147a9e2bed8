/** The picture that `index.html` shows while the app starts. It is removed when the first page has been drawn. */
export function closeSplash() {
  document.getElementById('splash')?.remove()
}
