import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import { WEIGHT_STALE_AFTER_DAYS } from './weightConstants';

/** Whether a weight is too old to count on. Both days are written "yyyy-MM-dd". */
export const isOldWeight = (day: string, today: string): boolean =>
  day < shiftClientDate(today, -WEIGHT_STALE_AFTER_DAYS);
