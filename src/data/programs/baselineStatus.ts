/*
 * Turns the backend's baseline status into a percentage and into a state for each requirement.
 * Labs, glucose days and logging days weigh a third each; labs count whole or not at all, days in
 * proportion.
 */
import type { GetBaselineStatusQuery } from '@/data/gql/graphql';

export type BaselineStatus = NonNullable<GetBaselineStatusQuery['getBaselineStatus']>;

export const BASELINE_REQUIREMENTS_COUNT = 3;
const DEFAULT_DAYS = 28;
const SHARE = 100 / BASELINE_REQUIREMENTS_COUNT;

interface CountedDays {
  complete: boolean;
  daysCompleted: number;
  minimumDaysRequired?: number | null;
}
export type RequirementState = 'completed' | 'inProgress' | 'upcoming';

/**
 * Null, 0 and negative minimums become 28, so the result is above 0 and `part` can divide by it.
 */
const orDefault = (days?: number | null) => (days && days > 0 ? days : DEFAULT_DAYS);

export const getBaselineMinGlucoseDays = ({ glucose }: BaselineStatus): number =>
  orDefault(glucose?.minimumDaysRequired);
export const getBaselineMinLoggingDays = ({ logging }: BaselineStatus): number =>
  orDefault(logging?.minimumDaysRequired);

/**
 * 14 of 28 days give 0.5 * 33.33 = 16.67. Surplus days are cut off, so one requirement cannot make
 * up for another.
 */
const part = (days: CountedDays | undefined, needed: number) =>
  (Math.min(days?.daysCompleted ?? 0, needed) / needed) * SHARE;

/** 0 to 100. It counts days, whatever the requirements say of themselves. */
export function calculateBaselineProgress(status: BaselineStatus): number {
  const labs = status.labs?.complete ? SHARE : 0;
  const glucose = part(status.glucose, getBaselineMinGlucoseDays(status));
  const logging = part(status.logging, getBaselineMinLoggingDays(status));
  return Math.min(labs + glucose + logging, 100);
}

export const getStateOfDays = (days?: CountedDays): RequirementState => {
  // The backend's flag goes before the count: complete with 0 days is still 'completed'.
  if (days?.complete) return 'completed';
  return days && days.daysCompleted > 0 ? 'inProgress' : 'upcoming';
};

export const getStateOf = (isComplete?: boolean): RequirementState => (isComplete ? 'completed' : 'upcoming');
