/*
 * Translates the baseline status into props for ProgressItem: labs, glucose days, meal days and
 * the whole. It only reads the status; parts that are missing count as not begun, with 0 days.
 */
import {
  type BaselineStatus,
  getBaselineMinGlucoseDays,
  getBaselineMinLoggingDays,
  getStateOf,
  getStateOfDays,
} from '@/data/programs/baselineStatus';

import type { ProgressItemProps } from '../_components/ProgressItem';

const UNLOCKS = 'Completing the baseline requirements unlocks your physician-reviewed notes and next steps.';

/** The rows of the baseline phase, from top to bottom. */
export function getRequirements(status: BaselineStatus): ProgressItemProps[] {
  const { complete, dateCompleted, glucose, labs, logging } = status;
  // Each minimum is used for the title, the cap and the total, so these cannot disagree.
  const glucoseDays = getBaselineMinGlucoseDays(status);
  const loggingDays = getBaselineMinLoggingDays(status);
  // Days are capped at the minimum: 12 days done where 10 are needed give 10 of 10. The last row
  // explains itself only until the baseline is complete, then shows its date instead.
  return [
    {
      title: 'Get labwork done',
      status: getStateOf(labs?.complete),
      completionDate: labs?.mostRecentLabsDate,
    },
    {
      title: `Monitor ${glucoseDays} days of glucose`,
      status: getStateOfDays(glucose),
      progress: Math.min(glucose?.daysCompleted ?? 0, glucoseDays),
      totalProgress: glucoseDays,
    },
    {
      title: `Log ${loggingDays} days of meals`,
      status: getStateOfDays(logging),
      progress: Math.min(logging?.daysCompleted ?? 0, loggingDays),
      totalProgress: loggingDays,
    },
    {
      title: 'Complete the baseline requirements',
      status: getStateOf(complete),
      description: complete ? undefined : UNLOCKS,
      completionDate: dateCompleted,
    },
  ];
}
