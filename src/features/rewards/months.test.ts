/*
 * Checks that months, their labels and their days don't shift with the zone of the device.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { appConfig } from '@/request/config'
import { daysOf, monthBeside, monthLabel, thisMonth } from './months'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.useRealTimers()
})

test.each(['Pacific/Auckland', 'Asia/Shanghai', 'America/Los_Angeles'])(
  'a month is the same month in %s',
  zone => {
    vi.stubEnv('TZ', zone)
    // This is 00:30 on 1 February at UTC+8, so 2026-02 is expected even in Los Angeles, where it
    // is still January.
    vi.setSystemTime('2026-01-31T16:30:00Z')
    expect(thisMonth()).toBe('2026-02')
    appConfig.CU_LANG = 'en'
    expect(['2026-01', '2026-03', '2026-12'].map(monthLabel)).toEqual(['Jan', 'Mar', 'Dec'])
    appConfig.CU_LANG = 'ja_JP'
    expect(['2026-01', '2026-03', '2026-12'].map(monthLabel)).toEqual(['1月', '3月', '12月'])
    expect([monthBeside('2026-01', -1), monthBeside('2026-12', 1)]).toEqual(['2025-12', '2027-01'])
    const { before, days } = daysOf('2024-02')
    // 1 February 2024 is a Thursday, with four days before it in a week from Sunday.
    expect([before, days.length, days[28]]).toEqual([4, 29, '2024-02-29'])
  },
)
