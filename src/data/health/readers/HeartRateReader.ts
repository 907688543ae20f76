/*
 * Reads heart rate from the health store, as a series for import and as average, highest and
 * lowest of a time span. iOS gives each reading, Android the averages of single minutes. Health
 * Connect may refuse reads while the app is in the background, so the Android functions check the
 * app's state first and treat such a refusal as an empty or partial result, not as a failure. A
 * range too large for one answer is read again day by day. Other errors reach the caller.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { AppState } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { MetricImport } from '@/data/gql/graphql';
import { getMostRecentHeartRateByTimestamp } from '@/data/heartRate/heartRateQueries';
import { logger } from '@/lib/instrumentation/logger';
import { healthKit } from '@/platform/health-store/healthKit';

import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import {
  isForegroundOnlyHealthConnectError,
  isTooLarge,
  readMinutes,
  readTotals,
} from '../healthConnectReads';
import { splitDateRangeIntoDays } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';

const HEART_RATE = 'HKQuantityTypeIdentifierHeartRate';
const BEATS = 'count/min';
/**
 * Length of the slices that are averaged on Android.
 */
const SLICE_MINUTES = 1;
/**
 * How far back a read goes unless the caller gives maxDaysToQuery.
 */
const DAYS_TO_QUERY = 1;

/** Whole beats per minute. Without readings all are missing. */
export interface HeartRateStats {
  discreteAverage?: number;
  discreteMax?: number;
  discreteMin?: number;
}

export const hasRequestedHeartRatePermissions = () =>
  hasRequestedDataPermissions(HEALTH_PERMISSIONS.heartRate);
const demandHeartRatePermissions = () => demandPermissions(HEALTH_PERMISSIONS.heartRate, 'heart rate');

/**
 * Asked anew before each read, since the member can leave the app while an earlier one is awaited.
 */
const isSeen = () => AppState.currentState === 'active';

async function getHeartRateInRangeForIOS(from: Date, to: Date): Promise<MetricImport[]> {
  await demandHeartRatePermissions();
  const samples = await healthKit.readQuantities(HEART_RATE, BEATS, from, to);
  return samples.map(({ startDate, quantity }) => ({
    timestamp: startDate.getTime(),
    value: quantity,
    source: 'mobile/ios',
  }));
}

/**
 * Begins at midnight and so reads more than was asked for; getHeartRateInRangeForAndroid cuts off
 * what lies before the start.
 */
const getRawHeartRateInRangeForAndroid = (from: Date, to: Date) =>
  readMinutes('HeartRate', [startOfDay(from), to], SLICE_MINUTES);

/** Ends early, with the days read so far, when the member leaves the app. */
async function splitDateIntoDayRangesAndGetRawHeartRate(startDate: Date, endDate: Date) {
  logger.debug(
    '[getHeartRateInRangeForAndroid] TransactionTooLargeException error thrown. Requesting heart rate for each day separately',
    { startDate, endDate },
  );
  const caller = '[splitDateIntoDayRangesAndGetRawHeartRate]';
  const slices = [];
  // One day after the other, so that a stop keeps an unbroken run of days from the start of the
  // range.
  for (const day of splitDateRangeIntoDays(startDate, endDate)) {
    if (!isSeen()) {
      logger.debug(`${caller} App no longer active mid-chunk. Returning partial heart rate data`);
      break;
    }
    try {
      slices.push(...(await getRawHeartRateInRangeForAndroid(...day)));
    } catch (error) {
      // The app went to the background after the check above. The days read before stay valid and
      // are returned.
      if (isForegroundOnlyHealthConnectError(error)) {
        logger.debug(
          `${caller} Foreground-only SecurityException mid-chunk. Returning partial heart rate data`,
        );
        break;
      }
      const message = error instanceof Error ? error.message : String(error);
      logger.error(`[getHeartRateInRangeForAndroid] Error requesting heart rate chunk data: ${message}`);
      // Gives up the days already read. This includes a single day that is itself too large, as it
      // is not split further.
      throw error;
    }
  }
  return slices;
}

async function readSlices(start: Date, end: Date) {
  try {
    // The await is needed: without it a rejected read would leave the function without passing
    // through the catch.
    return await getRawHeartRateInRangeForAndroid(start, end);
  } catch (error) {
    // The same range again in days. Errors from there are not caught here.
    if (isTooLarge(error)) return splitDateIntoDayRangesAndGetRawHeartRate(start, end);
    if (!isForegroundOnlyHealthConnectError(error)) throw error;
    logger.debug(
      '[getHeartRateInRangeForAndroid] Foreground-only SecurityException. Skipping heart rate read',
    );
    return [];
  }
}

async function getHeartRateInRangeForAndroid(start: Date, end: Date): Promise<MetricImport[]> {
  await demandHeartRatePermissions();
  // Checked after the permissions, because the app can leave the foreground while they are
  // awaited.
  if (!isSeen()) {
    logger.debug('[getHeartRateInRangeForAndroid] App is not in active state. Skipping heart rate read');
    return [];
  }
  return (await readSlices(start, end))
    .map(({ startTime, result }) => ({
      timestamp: Date.parse(startTime),
      value: result.BPM_AVG ?? 0,
      source: 'mobile/android',
    }))
    .filter(
      ({ timestamp, value }) => value > 0 && start.getTime() <= timestamp && timestamp <= end.getTime(),
    );
}

/** The heart rate between two moments: each reading of an iPhone, the average of each minute elsewhere. */
export const getHeartRateInRangeFromHealthApp = (from: Date, to: Date): Promise<MetricImport[]> =>
  DevicePlatform.isIOS ? getHeartRateInRangeForIOS(from, to) : getHeartRateInRangeForAndroid(from, to);

export const getHeartRateFromHealthApp = ({
  skipMostRecentCheck,
  maxDaysToQuery = DAYS_TO_QUERY,
  ...options
}: HealthReadOptions = {}) =>
  getHealthData({
    ...options,
    maxDaysToQuery,
    dataType: 'heartRate',
    getMostRecentByTimestamp: skipMostRecentCheck ? nothingStored : getMostRecentHeartRateByTimestamp,
    getDataInRange: getHeartRateInRangeFromHealthApp,
  });

/** The stores tell of no readings with nothing or with 0. */
const whole = (rate?: number) => (rate ? Math.round(rate) : undefined);

async function getHeartRateStatsIOS(from: Date, to: Date): Promise<HeartRateStats> {
  const options = ['discreteAverage', 'discreteMax', 'discreteMin'] as const;
  // The names are copied into a new array because the constant is readonly.
  const stats = await healthKit.readStatistics(HEART_RATE, [...options], BEATS, from, to);
  return {
    discreteAverage: whole(stats.averageQuantity),
    discreteMax: whole(stats.maximumQuantity),
    discreteMin: whole(stats.minimumQuantity),
  };
}

async function getHeartRateStatsAndroid(from: Date, to: Date): Promise<HeartRateStats> {
  if (!isSeen()) {
    logger.debug('[getHeartRateStatsAndroid] App is not in active state. Skipping heart rate stats read');
    // An empty object reads the same as a span without readings.
    return {};
  }
  try {
    const { BPM_AVG, BPM_MAX, BPM_MIN } = await readTotals('HeartRate', [from, to]);
    return { discreteAverage: whole(BPM_AVG), discreteMax: whole(BPM_MAX), discreteMin: whole(BPM_MIN) };
  } catch (error) {
    // The app can leave the foreground between the check above and the answer, so the refusal is
    // handled here as well.
    if (!isForegroundOnlyHealthConnectError(error)) throw error;
    logger.debug(
      '[getHeartRateStatsAndroid] Foreground-only SecurityException. Skipping heart rate stats read',
    );
    return {};
  }
}

export async function getHeartRateStats(from: Date, to: Date): Promise<HeartRateStats> {
  // Outside the try of the Android function, so an error about permissions is not turned into
  // empty stats.
  await demandHeartRatePermissions();
  return DevicePlatform.isIOS ? getHeartRateStatsIOS(from, to) : getHeartRateStatsAndroid(from, to);
}
