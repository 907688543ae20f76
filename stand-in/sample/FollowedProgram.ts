/*
 * Ties a type of program to its first day and target.
 */
import type { ProgramType } from '../types';

export interface FollowedProgram {
  type: ProgramType;
  /** yyyy-MM-dd */
  startDate: string;
  /**
   * Null is no target at all, unlike a target of 0.
   */
  targetValue: number | null;
}
