/*
 * Reads body measurements from the health store: the latest weight and height, and the average
 * weight of each day. Every value is in pounds or inches on both platforms, so callers need not
 * know where it came from. Each public read demands its permission and then branches by platform.
 * HealthKit is asked directly for the newest sample, while Health Connect's records of recent
 * months are all read and the newest is picked here.
 */
import { subDays } from 'date-fns/subDays';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { DailyAggregatedMetric, MetricImport } from '@/data/gql/graphql';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { tracer } from '@/lib/instrumentation/tracer';
import { healthKit } from '@/platform/health-store/healthKit';
import type { QuantityType } from '@/platform/health-store/HealthKitClient';

import { nothingStored } from '../getHealthData';
import { readAllRecords, readTotalsByDay } from '../healthConnectReads';
import { getAggregationRange } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { emptyAfterFailure } from './emptyAfterFailure';

/**
 * Shared by the latest weight and the daily averages, as is the unit, so that both speak of the
 * same quantity.
 */
const BODY_MASS = 'HKQuantityTypeIdentifierBodyMass';
const POUNDS = 'lb';
/** How far Health Connect is searched for the latest measurement. */
const SEARCHED_DAYS = 150;

export const hasRequestedWeightPermissions = () => hasRequestedDataPermissions(HEALTH_PERMISSIONS.weight);
export const hasRequestedHeightPermissions = () => hasRequestedDataPermissions(HEALTH_PERMISSIONS.height);

async function getLastForIOS(type: QuantityType, unit: string): Promise<MetricImport | null> {
  const sample = await healthKit.readNewestQuantity(type, unit);
  // Without a sample the empty result is passed on as it is.
  return sample && { timestamp: sample.startDate.getTime(), value: sample.quantity, source: 'mobile/ios' };
}

/**
 * Sorts a copy with the latest time first and takes its head. An empty list gives null. Of two
 * measurements with the same time the earlier in the list wins, because the sort is stable.
 */
function newestOf(measurements: { time: string; value: number }[]): MetricImport | null {
  const [newest] = measurements.toSorted((one, other) => Date.parse(other.time) - Date.parse(one.time));
  return newest
    ? { timestamp: Date.parse(newest.time), value: newest.value, source: 'mobile/android' }
    : null;
}
/**
 * A function, so that the range ends at the moment of the call and not at the moment the module
 * was loaded.
 */
const searchedDays = () => [subDays(new Date(), SEARCHED_DAYS), new Date()] as const;

async function getLastWeightForAndroid(): Promise<MetricImport | null> {
  const records = await readAllRecords('Weight', searchedDays(), 'getLastWeightForAndroid');
  // Weight and height keep their values under different names, so each is brought to the same
  // shape for newestOf.
  return newestOf(records.map(({ time, weight }) => ({ time, value: weight.inPounds })));
}

async function getLastHeightForAndroid(): Promise<MetricImport | null> {
  const records = await readAllRecords('Height', searchedDays(), 'getLastHeightForAndroid');
  return newestOf(records.map(({ time, height }) => ({ time, value: height.inInches })));
}

/** The latest weight in pounds, if there is any. */
export async function getWeightFromHealthApp(): Promise<MetricImport | null> {
  // Awaited before the platforms part, so an error here ends the call before any measurement is
  // read, and it reaches the caller.
  await demandPermissions(HEALTH_PERMISSIONS.weight, 'weight');
  return DevicePlatform.isIOS ? getLastForIOS(BODY_MASS, POUNDS) : getLastWeightForAndroid();
}

/** The latest height in inches, if there is any. */
export async function getHeightFromHealthApp(): Promise<MetricImport | null> {
  await demandPermissions(HEALTH_PERMISSIONS.height, 'height');
  return DevicePlatform.isIOS
    ? getLastForIOS('HKQuantityTypeIdentifierHeight', 'in')
    : getLastHeightForAndroid();
}

const getWeightAverageInRangeForIOS = tracer.wrap(
  'getWeightAverageInRangeForIOS',
  async (from: Date, to: Date): Promise<DailyAggregatedMetric[]> => {
    const days = await healthKit.readStatisticsByDay(BODY_MASS, ['discreteAverage'], POUNDS, from, to);
    // An entry without a start date cannot be assigned to a day and is dropped. One without an
    // average stays, with 0.
    return days.flatMap(({ startDate, averageQuantity = 0 }) =>
      startDate ? [{ clientDate: formatDate(startDate), value: averageQuantity }] : [],
    );
  },
);

async function getWeightAverageInRangeForAndroid(from: Date, to: Date): Promise<DailyAggregatedMetric[]> {
  const days = await readTotalsByDay('Weight', [from, to]);
  // Days without totals stay in the list with 0, as on iOS.
  return days.map(({ day, totals }) => ({
    clientDate: formatDate(day),
    value: totals?.WEIGHT_AVG?.inPounds ?? 0,
  }));
}

/** The pounds of each day, 0 for one without a measurement; none when they cannot be read. */
export const getWeightAverageByDayFromHealthApp = emptyAfterFailure(
  '[getWeightAverageByDayFromHealthApp] Error requesting weight data',
  async ({ defaultDate = new Date(), maxDaysToQuery }) => {
    // With nothingStored as the lookup, rows that the app already has do not shorten the range. It
    // depends on the default date and maxDaysToQuery.
    const range = await getAggregationRange(defaultDate, true, nothingStored, maxDaysToQuery);
    // Inside the wrapped function, so an error here is handled like a failed read, unlike in
    // getWeightFromHealthApp.
    await demandPermissions(HEALTH_PERMISSIONS.weight, 'weight');
    return DevicePlatform.isIOS
      ? getWeightAverageInRangeForIOS(...range)
      : getWeightAverageInRangeForAndroid(...range);
  },
);
