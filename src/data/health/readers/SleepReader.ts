/*
 * Reads sleep from the phone's health store and gives both platforms a common shape: the store's
 * own fields plus a platform and a readable name. HealthKit yields stages, Health Connect whole
 * sessions. The raw readers ask for no permission; getSleepInRange demands it first, then reads
 * through them, and getHealthData calls it with the range to import.
 */
import { startOfDay } from 'date-fns/startOfDay';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { HealthConnectRecords } from '@/platform/health-store/HealthConnectClient';
import { healthKit } from '@/platform/health-store/healthKit';
import type { CategorySample } from '@/platform/health-store/HealthKitClient';

import { getSleepTypeString } from '../activityNames';
import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { readAllRecords } from '../healthConnectReads';
import { getQueryDatesAndClientDates } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';

export const hasRequestedSleepPermissions = () => hasRequestedDataPermissions(HEALTH_PERMISSIONS.sleep);

const getRawSleepInRangeForIOS = (from: Date, to: Date) =>
  healthKit.readCategories('HKCategoryTypeIdentifierSleepAnalysis', from, to);
/**
 * Moves the lower bound back to midnight, so a caller that asks from 08:00 also gets a session
 * that began at 01:00. Callers that need the exact start must filter.
 */
const getRawSleepInRangeForAndroid = (from: Date, to: Date) =>
  readAllRecords('SleepSession', [startOfDay(from), to], 'getRawSleepInRangeForAndroid');

/** As the store has it, and without asking for permission. */
export const getRawSleepInRange = (
  from: Date,
  to: Date,
): Promise<(CategorySample | HealthConnectRecords['SleepSession'])[]> =>
  DevicePlatform.isIOS ? getRawSleepInRangeForIOS(from, to) : getRawSleepInRangeForAndroid(from, to);

async function readStagesForIOS(from: Date, to: Date) {
  const samples = await getRawSleepInRangeForIOS(from, to);
  // The order of the spread matters: name comes after the sample's own fields and wins over one of
  // the same name, while platform comes before them and would lose.
  return samples.map((sample) => ({ platform: 'ios', ...sample, name: getSleepTypeString(sample.value) }));
}

async function readSessionsForAndroid(from: Date, to: Date, earliest: Date) {
  const sessions = await getRawSleepInRangeForAndroid(from, to);
  // Takes out what the earlier lower bound of the raw read let in. A session that starts exactly
  // at `earliest` stays.
  return sessions
    .filter(({ startTime }) => Date.parse(startTime) >= earliest.getTime())
    .map((session) => ({ platform: 'android', ...session, name: 'Sleep' }));
}

type SleepRecord = Awaited<ReturnType<typeof readStagesForIOS | typeof readSessionsForAndroid>>[number];

async function getSleepInRange(from: Date, to: Date) {
  await demandPermissions(HEALTH_PERMISSIONS.sleep, 'sleep');
  const { queryDates, clientDates } = getQueryDatesAndClientDates(from, to, { bufferHours: 24 });
  // Android gets the unbuffered `from` as a third argument and drops sessions begun before it; on
  // iOS the stages are kept as the buffered read returns them.
  const sleepStages: SleepRecord[] = DevicePlatform.isIOS
    ? await readStagesForIOS(...queryDates)
    : await readSessionsForAndroid(...queryDates, from);
  return { sleepStages, ...clientDates };
}

export const getSleepFromHealthApp = ({ defaultDate, maxDaysToQuery }: HealthReadOptions = {}) =>
  getHealthData({
    defaultDate,
    maxDaysToQuery,
    dataType: 'sleep',
    getMostRecentByTimestamp: nothingStored,
    getDataInRange: getSleepInRange,
  });
