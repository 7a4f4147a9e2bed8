/** A card in a chat of the phone's messenger; a tap on it opens a mini program there. */
export interface MiniProgramCard {
  title: string
  picture: string
  /** The mini program, and the page in it. */
  id: string
  path: string
  /** For those who can't open mini programs. */
  address: string
}

/**
 * Other apps that the phone can hand something to. Each answers whether it worked. A browser has none of these apps.
 */
export const sharing: { toMessenger(card: MiniProgramCard): Promise<boolean> } = {
  toMessenger: async () => false,
}
