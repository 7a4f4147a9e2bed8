/** The four tab pages, with the index that each gives to the tab bar. */
export const tabs = [
  { index: 0, path: '/dedidi/pages/dindex', icon: 'home' },
  { index: 1, path: '/dedidi/pages/zhandian', icon: 'site' },
  { index: 3, path: '/dedidi/pages/pay/dcart', icon: 'cart' },
  { index: 4, path: '/dedidi/pages/wode1', icon: 'mine' },
] as const

/** The index of the tab page at a path. */
export const tabIndexOf = (path: string) => tabs.find(tab => tab.path === path)?.index

export const tabPicture = (icon: string, isActive: boolean) =>
  `/static/images/dedidi/tabbar/${icon}_${isActive ? 'active_' : ''}icon.png`
