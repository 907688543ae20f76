import { getTimeZone } from '@/platform/locale';

import { useReadAtReturn } from './useReadAtReturn';

/** The phone's time zone, read at the same moments as today's date. A view that turns dates into moments follows it. */
export const useTimeZone = (): string => useReadAtReturn(getTimeZone);
