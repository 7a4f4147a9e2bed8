import './banner.css'

const ID = 'per-modal'

/** A note at the top of the screen, over the page. There is one at a time. */
export function makeBanner(title: string, text: string) {
  const banner = document.createElement('div')
  const field = banner.appendChild(document.createElement('div'))
  field.appendChild(document.createElement('b')).textContent = title
  field.appendChild(document.createElement('p')).textContent = text
  banner.id = ID
  banner.hidden = true
  document.getElementById(ID)?.remove()
  document.body.append(banner)
  return {
    show: () => document.getElementById(ID)?.removeAttribute('hidden'),
    close: () => document.getElementById(ID)?.remove(),
  }
}
