/** An address without what comes along when it is copied or wrapped. A blank inside it is a %20 that a route has read. */
export const cleanLink = (link: string) =>
  link
    .trim()
    .replace(/\s*\n\s*/g, '')
    .replaceAll(' ', '%20')
