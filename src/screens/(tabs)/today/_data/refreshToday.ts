import { endOfDay } from 'date-fns/endOfDay';

import { refetchChallengeData } from '@/data/challenges/refetchChallengeData';
import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import { maybeSyncGlucose } from '@/data/glucose/maybeSyncGlucose';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { setNow } from '@/data/selected-day/useUpdatedNow';
import { matchOnConfigs } from '@/data/sensors/matchOnConfigs';
import { refreshSensorData } from '@/data/sensors/refreshSensorData';
import { getMeFromCache } from '@/data/user/getMeFromCache';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

const G7_ACCOUNT = { model: 'g7', connection: 'dexcom_oauth' };

/** A G7 can deliver readings late. What cannot be fetched now comes with a later refresh. */
async function fetchLateReadings(): Promise<void> {
  try {
    const sensor = (await getMeFromCache()).me?.sensorConfig ?? null;
    if (matchOnConfigs(sensor, G7_ACCOUNT)) await refreshSensorData('user_initiated', sensor);
  } catch (error) {
    sendErrorReport(error, 'NowRenderer.onRefresh.refreshDexcomOAuth');
  }
}

/** Brings the selected day up to date. The first step that fails ends it and is reported. */
export async function refreshToday(): Promise<void> {
  setNow(Date.now());
  refetchCheckInsData();
  const day = parseDate(useDaySliderStore.getState().selectedDay);
  await fetchLateReadings();
  try {
    await maybeSyncGlucose(day, endOfDay(day), true, true);
    await refetchChallengeData();
  } catch (error) {
    sendErrorReport(error, 'NowRenderer.onRefresh');
  }
}
