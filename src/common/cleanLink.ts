/** An address without the extra characters that copying adds. A blank inside it was a %20 before a route was read. */
export const cleanLink = (link: string) =>
  link
    .trim()
    .replace(/\s*\n\s*/g, '')
    .replaceAll(' ', '%20')
