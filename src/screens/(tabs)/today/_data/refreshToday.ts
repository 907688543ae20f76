/*
 * Refreshes the selected day on demand, from late sensor readings to the sync that follows changed
 * logs. Late readings are fetched first, so that the glucose sync after them can find what they
 * brought. That fetch catches its own errors, and the remaining steps run whether or not it
 * worked. The day is read from the store once, so a member who moves on to another day meanwhile
 * does not change what is refreshed.
 */
import { endOfDay } from 'date-fns/endOfDay';

import { refetchCheckInsData } from '@/data/check-ins/refetchCheckInsData';
import { maybeSyncGlucose } from '@/data/glucose/maybeSyncGlucose';
import { importGlucoseFromHealthAppForDay } from '@/data/health/readers/GlucoseReader';
import { toSafeGlucoseImportError } from '@/data/health/toSafeGlucoseImportError';
import { useHealth } from '@/data/health/useHealth';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import { setNow } from '@/data/selected-day/useUpdatedNow';
import { matchOnConfigs } from '@/data/sensors/matchOnConfigs';
import { refreshSensorData } from '@/data/sensors/refreshSensorData';
import { syncAfterAddingOrUpdatingLogs } from '@/data/sync-starts/syncAfterAddingOrUpdatingLogs';
import { getMeFromCache } from '@/data/user/getMeFromCache';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

const G7_ACCOUNT = { model: 'g7', connection: 'dexcom_oauth' };

/** A G7 can deliver readings late. What cannot be fetched now comes with a later refresh. */
async function fetchLateReadings(day: Date): Promise<void> {
  try {
    const sensor = (await getMeFromCache()).me?.sensorConfig ?? null;
    // The two sources exclude each other: an account that matches the G7 one has its sensor data
    // refreshed, a "mobile" connection imports from the health app, and any other sensor, or none,
    // fetches nothing here.
    if (matchOnConfigs(sensor, G7_ACCOUNT)) await refreshSensorData('user_initiated', sensor);
    else if (sensor?.connection === 'mobile') await importGlucoseOfDay(day);
  } catch (error) {
    sendErrorReport(error, 'NowRenderer.onRefresh.refreshDexcomOAuth');
  }
}

async function importGlucoseOfDay(day: Date): Promise<void> {
  // Without the permission the import is skipped silently, and no error is reported.
  if (!useHealth.getState().healthPermissionsGiven) return;
  try {
    await importGlucoseFromHealthAppForDay(day);
  } catch (error) {
    const context = 'NowRenderer.onRefresh.importGlucoseFromHealthAppForDay';
    // The error goes through the converter before it is reported, unlike those of the other steps.
    sendErrorReport(toSafeGlucoseImportError(error), context);
  }
}

/** Brings the selected day up to date. The first step that fails ends it and is reported. */
export async function refreshToday(reproductiveHealthImportEnabled = false): Promise<void> {
  setNow(Date.now());
  refetchCheckInsData();
  const day = parseDate(useDaySliderStore.getState().selectedDay);
  await fetchLateReadings(day);
  try {
    // The window runs from the parsed day to the last millisecond of that day.
    await maybeSyncGlucose(day, endOfDay(day), true, true);
    // It takes a while, and the header shows how far it is.
    void useHealth
      .getState()
      .runImport({ defaultDate: day, showProgress: true, reproductiveHealthImportEnabled });
    await syncAfterAddingOrUpdatingLogs([day]);
  } catch (error) {
    sendErrorReport(error, 'NowRenderer.onRefresh');
  }
}
