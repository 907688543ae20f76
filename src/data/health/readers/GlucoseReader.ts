/*
 * Reads blood glucose in mg/dL from the health store in two ways. getGlucoseFromHealthApp returns
 * what is new and lets getHealthData find the range, while importGlucoseFromHealthAppForDay reads
 * around one given day and sends the readings to the backend itself. Both end in the same two
 * platform functions. On iOS the samples are reduced to those of one source, chosen by how often
 * it occurs; on Android the records are taken from all sources.
 */
import { addHours } from 'date-fns/addHours';
import { endOfDay } from 'date-fns/endOfDay';
import { min } from 'date-fns/min';
import { startOfDay } from 'date-fns/startOfDay';
import { subHours } from 'date-fns/subHours';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { getMostRecentGlucoseByTimestamp } from '@/data/glucose/glucoseQueries';
import type { MetricImport } from '@/data/gql/graphql';
import { whileSignedIn } from '@/lib/auth/whileSignedIn';
import { logger } from '@/lib/instrumentation/logger';
import { healthConnect } from '@/platform/health-store/healthConnect';
import { healthKit } from '@/platform/health-store/healthKit';

import {
  filterAppleHealthRecordsByMostFrequentSource,
  filterByMostFrequentSourceOnDay,
} from '../appleHealthSources';
import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { readAllRecords } from '../healthConnectReads';
import { GLUCOSE_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { importGlucoseInChunks } from '../importGlucose';

/** Readings around a day tell which device has recorded it. */
const HOURS_AROUND_DAY = 26;

export const hasRequestedGlucosePermissions = () => hasRequestedDataPermissions(GLUCOSE_PERMISSIONS);

/**
 * With a day, the source is chosen by that day, although the samples reach further. Without one,
 * it is chosen from all samples of the range.
 */
async function getGlucoseInRangeForIOS(
  from: Date,
  to: Date,
  day?: readonly [Date, Date],
): Promise<MetricImport[]> {
  await demandPermissions(GLUCOSE_PERMISSIONS, 'glucose');
  const samples = await healthKit.readQuantities('HKQuantityTypeIdentifierBloodGlucose', 'mg/dL', from, to);
  const kept = day
    ? filterByMostFrequentSourceOnDay(samples, day)
    : filterAppleHealthRecordsByMostFrequentSource(samples);
  return kept.map(({ startDate, quantity }) => ({
    timestamp: startDate.getTime(),
    value: quantity,
    source: 'mobile/ios',
  }));
}

async function getGlucoseInRangeForAndroid(from: Date, to: Date): Promise<MetricImport[]> {
  // A store that cannot be initialized gives no readings instead of an error, so the caller sees
  // the same as for an empty range.
  if (!(await healthConnect.initialize())) {
    logger.error('[getGlucoseInRangeForAndroid] Failed to initialize Health Connect');
    return [];
  }
  await demandPermissions(GLUCOSE_PERMISSIONS, 'glucose');
  const records = await readAllRecords('BloodGlucose', [from, to], 'getGlucoseInRangeForAndroid');
  return records
    .map(({ time, level }) => ({
      timestamp: Date.parse(time),
      value: level.inMilligramsPerDeciliter,
      source: 'mobile/android',
    }))
    .filter(({ timestamp }) => timestamp >= from.getTime());
}

/** The readings since the newest that the app knows. */
export const getGlucoseFromHealthApp = ({ skipMostRecentCheck, ...options }: HealthReadOptions = {}) =>
  getHealthData({
    ...options,
    dataType: 'glucose',
    getMostRecentByTimestamp: skipMostRecentCheck ? nothingStored : getMostRecentGlucoseByTimestamp,
    // Passes just the two ends, so on iOS the source is chosen from the whole range.
    getDataInRange: (from, to) =>
      DevicePlatform.isIOS ? getGlucoseInRangeForIOS(from, to) : getGlucoseInRangeForAndroid(from, to),
  });

/** Imports what the health store knows of one day. Gives the number of readings. */
export async function importGlucoseFromHealthAppForDay(date: Date): Promise<number> {
  // Ends here without asking the user for anything when permissions were not requested before.
  if (!(await hasRequestedGlucosePermissions())) {
    logger.info('[importGlucoseFromHealthAppForDay] Skipped, glucose permissions not requested');
    return 0;
  }
  const day = [startOfDay(date), endOfDay(date)] as const;
  // For 10 May this reaches from 8 May 22:00 to 12 May 01:59:59.999, in a week without a clock
  // change, but no further than now.
  const from = subHours(day[0], HOURS_AROUND_DAY);
  const to = min([addHours(day[1], HOURS_AROUND_DAY), new Date()]);
  // Catches days so far ahead that even the widened range begins after now.
  if (from >= to) return 0;
  const readings = await whileSignedIn(() =>
    DevicePlatform.isIOS ? getGlucoseInRangeForIOS(from, to, day) : getGlucoseInRangeForAndroid(from, to),
  );
  logger.info('[importGlucoseFromHealthAppForDay] Read glucose from health app', { count: readings.length });
  // Awaited before the count is returned, so a failed chunk gives an error and no number.
  await importGlucoseInChunks(readings);
  return readings.length;
}
