/*
 * Reads steps from HealthKit or Health Connect in three forms: timed portions for import, totals
 * by day, and one total between two moments. The timed portions go through getHealthData, and the
 * totals by day through getAggregationRange and emptyAfterFailure, so a failure there ends in an
 * empty list. getStepsStats lets its failures reach the caller. The raw readers ask for no
 * permission, so the functions built on them demand it before they read.
 */
import { startOfDay } from 'date-fns/startOfDay';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { DailyAggregatedMetric, MetricImport } from '@/data/gql/graphql';
import { getMostRecentStepsByTimestamp } from '@/data/steps/stepsQueries';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';
import { tracer } from '@/lib/instrumentation/tracer';
import type { Bucket } from '@/platform/health-store/HealthConnectClient';
import { healthKit } from '@/platform/health-store/healthKit';
import type { QuantitySample } from '@/platform/health-store/HealthKitClient';

import { productTypeOf } from '../appleHealthSources';
import { calculateStepsAndRecords } from '../calculateStepsAndRecords';
import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { isTooLarge, readMinutes, readTotals, readTotalsByDay } from '../healthConnectReads';
import { getAggregationRange, splitDateRangeIntoDays } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { emptyAfterFailure } from './emptyAfterFailure';

const STEPS = 'HKQuantityTypeIdentifierStepCount';
const SLICE_MINUTES = 5;

export interface StepsStats {
  cumulativeSum?: number;
}

export const hasRequestedStepsPermissions = () => hasRequestedDataPermissions(HEALTH_PERMISSIONS.steps);
const demandStepsPermissions = () => demandPermissions(HEALTH_PERMISSIONS.steps, 'steps');

const getRawStepsInRangeForIOS = (from: Date, to: Date) => healthKit.readQuantities(STEPS, 'count', from, to);

/** Five-minute slices, without those in which nobody walked. */
async function getRawStepsInRangeForAndroid(from: Date, to: Date) {
  // Starts at midnight, so that the slices fall on the same five-minute marks whatever time of day
  // `from` has. The result can therefore hold slices from before `from`, which
  // getStepsInRangeForAndroid removes.
  const slices = await readMinutes('Steps', [startOfDay(from), to], SLICE_MINUTES);
  return slices.filter(({ result }) => (result.COUNT_TOTAL ?? 0) > 0);
}

/** As the store has them: from several devices, and without asking for permission. */
export const getRawStepsInRange = (from: Date, to: Date): Promise<(QuantitySample | Bucket<'Steps'>)[]> =>
  DevicePlatform.isIOS ? getRawStepsInRangeForIOS(from, to) : getRawStepsInRangeForAndroid(from, to);

async function getStepsInRangeForIOS(start: Date, end: Date): Promise<MetricImport[]> {
  await demandStepsPermissions();
  // The whole first day is read because a sample from before `start` can overlap one after it, and
  // the overlap can be resolved only with both at hand. The filter on startDate must come after
  // that calculation, not before it.
  const samples = await getRawStepsInRangeForIOS(startOfDay(start), end);
  return calculateStepsAndRecords(samples)
    .nonOverlappingSteps.filter(({ startDate }) => startDate >= start)
    .map((sample) => ({
      timestamp: sample.startDate.getTime(),
      value: sample.quantity,
      source: `mobile/ios - ${productTypeOf(sample)}`,
    }));
}

async function splitDateIntoDayRangesAndGetRawSteps(startDate: Date, endDate: Date) {
  logger.debug(
    '[getStepsInRangeForAndroid] TransactionTooLargeException error thrown. Requesting steps for each day separately',
    { startDate, endDate },
  );
  const slices = [];
  try {
    // One day after the other, so that each answer stays smaller than the one that was too large.
    // The slices are joined in the order of the days.
    for (const day of splitDateRangeIntoDays(startDate, endDate))
      slices.push(...(await getRawStepsInRangeForAndroid(...day)));
    return slices;
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    logger.error(`[getStepsInRangeForAndroid] Error requesting steps chunk data: ${message}`);
    // Thrown on after logging, so the days already read are given up too: if the third of five
    // days fails, the caller gets an error and not two days that look like a complete answer.
    throw error;
  }
}

async function getStepsInRangeForAndroid(start: Date, end: Date): Promise<MetricImport[]> {
  await demandStepsPermissions();
  // The whole range is tried first, in a single read. An error for size leads to the reads by day;
  // another error goes on to the caller unchanged.
  const slices = await getRawStepsInRangeForAndroid(start, end).catch((error: unknown) => {
    if (isTooLarge(error)) return splitDateIntoDayRangesAndGetRawSteps(start, end);
    throw error;
  });
  // A slice has one total but may have several origins, and the first one stands for it; without
  // an origin the source ends in "unknown". The filter removes slices that began before `start`:
  // with a start of 10:02, the slice of 10:00 goes and that of 10:05 stays.
  return slices
    .map(({ startTime, result: { COUNT_TOTAL = 0, dataOrigins } }) => ({
      timestamp: Date.parse(startTime),
      value: Math.floor(COUNT_TOTAL),
      source: `mobile/android - ${dataOrigins[0] ?? 'unknown'}`,
    }))
    .filter(({ timestamp }) => timestamp >= start.getTime());
}

/** Steps with their times, counted once however many devices the member wears. */
export const getStepsFromHealthApp = ({ skipMostRecentCheck, ...options }: HealthReadOptions = {}) =>
  getHealthData({
    ...options,
    dataType: 'steps',
    getMostRecentByTimestamp: skipMostRecentCheck ? nothingStored : getMostRecentStepsByTimestamp,
    getDataInRange: DevicePlatform.isIOS ? getStepsInRangeForIOS : getStepsInRangeForAndroid,
  });

const getStepsSumInRangeForIOS = tracer.wrap(
  'getStepsSumInRangeForIOS',
  (start: Date, end: Date): Promise<DailyAggregatedMetric[]> =>
    Promise.all(
      splitDateRangeIntoDays(start, end).map(async (day) => {
        // A day without a sum counts as 0 and stays in the list. The days are read at the same
        // time, and one rejected read rejects them all.
        const { sumQuantity = 0 } = await healthKit.readStatistics(STEPS, ['cumulativeSum'], 'count', ...day);
        return { clientDate: formatDate(day[0]), value: Math.floor(sumQuantity) };
      }),
    ),
);

async function getStepsSumInRangeForAndroid(start: Date, end: Date): Promise<DailyAggregatedMetric[]> {
  const days = await readTotalsByDay('Steps', [start, end]);
  // A day without totals is left out, while a day whose totals lack COUNT_TOTAL is listed with 0.
  return days.flatMap(({ day, totals }) =>
    totals ? [{ clientDate: formatDate(day), value: Math.floor(totals.COUNT_TOTAL ?? 0) }] : [],
  );
}

/** The steps of each day; none when they cannot be read. */
export const getStepSumByDayFromHealthApp = emptyAfterFailure(
  '[getStepSumByDayFromHealthApp] Error requesting steps data',
  async ({ defaultDate = new Date(), skipMostRecentCheck = false, maxDaysToQuery }: HealthReadOptions) => {
    // Worked out inside the wrapper, so that a failure to find the range also ends in the empty
    // list.
    const range = await getAggregationRange(
      defaultDate,
      skipMostRecentCheck,
      getMostRecentStepsByTimestamp,
      maxDaysToQuery,
    );
    await demandStepsPermissions();
    return DevicePlatform.isIOS ? getStepsSumInRangeForIOS(...range) : getStepsSumInRangeForAndroid(...range);
  },
);

/** The steps between two moments. */
export async function getStepsStats(start: Date, end: Date): Promise<StepsStats> {
  await demandStepsPermissions();
  if (DevicePlatform.isIOS) {
    const { sumQuantity } = await healthKit.readStatistics(STEPS, ['cumulativeSum'], 'count', start, end);
    // On iOS both a missing sum and a sum of 0 become undefined, while Android gives 0 for a
    // missing count. Callers have to cope with either.
    return { cumulativeSum: sumQuantity ? Math.floor(sumQuantity) : undefined };
  }
  const { COUNT_TOTAL = 0 } = await readTotals('Steps', [start, end]);
  return { cumulativeSum: Math.floor(COUNT_TOTAL) };
}
