import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { getTargetsForDayQuery } from './getTargetsForDayQuery';
import type { HabitTarget } from './habitMetrics';

/** All of today's habits as the backend has them now, for a write that rests on them. */
export const readPresentHabits = (): Promise<HabitTarget[]> =>
  getTargetsForDayQuery(getTodaysDateFormatted(), true);
