/** The server joins the addresses of several pictures by commas. */
export const pictureList = (addresses?: string | null): string[] =>
  String(addresses ?? '')
    .split(',')
    .filter(address => address.trim())
