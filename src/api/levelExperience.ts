/*
 * Fetches the member's level cards and experience records in one call without parameters. The
 * cards cover all levels in the answer, so find the member's own by `isCurrent`, not by position.
 */
import { get } from './wrapper'

export interface Privilege {
  privilegeCode: string
  privilegeName: string
  privilegeValue?: string
}

/**
 * `currentLevel` and `experienceToNextLevel` may be missing. Privileges in `privilegeGroups` carry
 * an `enabled` flag, which those in `newPrivileges` lack.
 */
export interface LevelCard {
  currentLevel?: number
  levelName: string
  levelImage: string
  /** The member's own level. */
  isCurrent: boolean
  isMaxLevel: boolean
  currentExperience: number
  nextLevelRequiredExp: number
  experienceToNextLevel?: number
  newPrivileges: Privilege[]
  nextMonthCoupons: { couponName: string; amountDesc: string; thresholdDesc: string; useRangeDesc: string }[]
  privilegeGroups: { groupName: string; privileges: (Privilege & { enabled: boolean })[] }[]
}

export interface ExperienceRecord {
  behaviorDesc: string
  createTime: string
  /** "GAIN", or a loss. */
  changeType: string
  experienceChange: number
}

export interface LevelCentre {
  /** From the lowest level up. */
  levelCards: LevelCard[]
  experienceRecords: ExperienceRecord[]
}

export const getMemberInfoApi = get<LevelCentre>('/app/member-level-experience/center')
