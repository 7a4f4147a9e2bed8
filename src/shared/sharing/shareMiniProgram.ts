import { type MiniProgramCard, sharing } from '@/container/sharing'

const { VITE_MINI_PROGRAM: id, VITE_MINI_PROGRAM_ADDRESS: address } = import.meta.env

/** Sends a card that opens the service's mini program to a chat. Answers whether it was sent. */
export const shareMiniProgram = (card: Pick<MiniProgramCard, 'title' | 'picture' | 'path'>) =>
  sharing.toMessenger({ ...card, id, address })
