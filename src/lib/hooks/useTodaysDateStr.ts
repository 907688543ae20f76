import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { useReadAtReturn } from './useReadAtReturn';

/** Today's "yyyy-MM-dd", read again at each return to the app. No timer runs at midnight. */
export const useTodaysDateStr = (): string => useReadAtReturn(getTodaysDateFormatted);
