import { type MiniProgramCard, sharing } from '@/container/sharing'

const { VITE_MINI_PROGRAM: id, VITE_MINI_PROGRAM_ADDRESS: address } = import.meta.env

/** Hands a chat a card that opens the service's mini program; answers whether it arrived there. */
export const shareMiniProgram = (card: Pick<MiniProgramCard, 'title' | 'picture' | 'path'>) =>
  sharing.toMessenger({ ...card, id, address })
