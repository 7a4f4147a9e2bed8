import type { Shipment, ShipmentTracking } from '@/api/legacy/delivery'
import { listOf } from '@/common/reading'

export interface ShipmentEvent {
  time: string
  context: string
  /** "签收" when the parcel was signed for. */
  status?: string
}

/** The events, and the fields of the first shipment, which win over those of the reply. */
export function readShipment(reply: Partial<ShipmentTracking>): {
  address: Shipment
  wlInfo: ShipmentEvent[]
} {
  const [first] = listOf(reply.Shipments)
  const address = { ...reply, ...first }
  try {
    return { address, wlInfo: listOf(JSON.parse(first?.ShipmentInfo ?? '[]')) }
  } catch {
    return { address, wlInfo: [] }
  }
}
