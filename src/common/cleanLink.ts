/** An address without the blanks and line breaks that come along when it is copied or wrapped. */
export const cleanLink = (link: string) => link.replace(/[ \n]/g, '')
