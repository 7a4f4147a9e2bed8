/*
 * Hands an order summary, an address and the step reached from one page to the next: they are
 * written to window storage under one key and read back from there.
 */
import type { OrderSummary } from '@/api/legacy/orders'
import { listOf } from '@/common/reading'
import { windowStorage } from '@/container/storage'

export type SummaryAddress = ReturnType<typeof addressesOf>[number]

export const addressesOf = (summary?: Partial<OrderSummary>) => listOf(summary?.AddressModels?.TableRow)

/** The record that the first of these pages saves for the second. */
export interface HandOver {
  address?: Partial<SummaryAddress>
  orderDetail?: OrderSummary
  currentStep: number
}

const KEY = 'catchData'
/**
 * An empty result, such as null, becomes undefined.
 */
export const readHandOver = () => windowStorage.read<HandOver>(KEY) || undefined
export const writeHandOver = (record: HandOver) => windowStorage.write(KEY, record)
