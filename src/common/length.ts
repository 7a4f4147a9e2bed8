/** A length as CSS takes it: a bare number counts as rpx, and rpx grow with the screen. */
export function addUnit(size: number | string): string {
  const rpx = /^(-?[\d.]+)(rpx)?$/.exec(String(size))
  return rpx ? `calc(${rpx[1]} * var(--rpx))` : String(size)
}
