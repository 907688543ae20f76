import { endOfDay } from 'date-fns/endOfDay';

import { refetchChallengeData } from '@/data/challenges/refetchChallengeData';
import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import { maybeSyncGlucose } from '@/data/glucose/maybeSyncGlucose';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { setNow } from '@/data/selected-day/useUpdatedNow';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

/** Brings the selected day up to date. The first step that fails ends it and is reported. */
export async function refreshToday(): Promise<void> {
  setNow(Date.now());
  refetchCheckInsData();
  const day = parseDate(useDaySliderStore.getState().selectedDay);
  try {
    await maybeSyncGlucose(day, endOfDay(day), true, true);
    await refetchChallengeData();
  } catch (error) {
    sendErrorReport(error, 'NowRenderer.onRefresh');
  }
}
