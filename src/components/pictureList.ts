/** The server joins the addresses of several pictures by commas. */
export const pictureList = (addresses?: string | null): string[] =>
  (addresses ?? '').split(',').filter(address => address.trim())
