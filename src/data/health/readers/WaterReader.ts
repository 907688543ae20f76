/*
 * Reads water from HealthKit or Health Connect, as single drinks for import and as totals by day.
 * Volumes are in US fluid ounces on both platforms and are not rounded. The drinks go through
 * getHealthData, which calls getWaterIntakeInRange; the totals take their range from
 * getAggregationRange and turn a failure into an empty list. Both paths demand the permission
 * before they touch the store.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { MobilePlatform, WaterVolumeUnit } from '@/data/gql/enums';
import type {
  DailyAggregatedMetric,
  ImportedWaterIntake,
  ImportWaterConsumptionInput,
} from '@/data/gql/graphql';
import { getMostRecentWaterIntakeFromHealthAppByTimestamp } from '@/data/logs/logQueries';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { tracer } from '@/lib/instrumentation/tracer';
import { healthKit } from '@/platform/health-store/healthKit';

import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { readAllRecords, readTotalsByDay } from '../healthConnectReads';
import { getAggregationRange, getQueryDatesAndClientDates } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { emptyAfterFailure } from './emptyAfterFailure';

const WATER = 'HKQuantityTypeIdentifierDietaryWater';
/**
 * Passed to HealthKit for drinks and totals alike. It has to agree with WaterVolumeUnit.Oz below
 * and with inFluidOuncesUs on Android, or the numbers of the two platforms would no longer
 * compare.
 */
const OUNCES = 'fl_oz_us';

export const hasRequestedWaterIntakePermissions = () => hasRequestedDataPermissions(HEALTH_PERMISSIONS.water);

async function readWaterForIOS(from: Date, to: Date): Promise<ImportedWaterIntake[]> {
  const samples = await healthKit.readQuantities(WATER, OUNCES, from, to);
  return samples.map(({ uuid, startDate, quantity }) => ({
    timestamp: startDate.getTime(),
    volume: quantity,
    unit: WaterVolumeUnit.Oz,
    externalId: uuid,
  }));
}

async function readWaterForAndroid(from: Date, to: Date): Promise<ImportedWaterIntake[]> {
  const records = await readAllRecords('Hydration', [from, to], 'getWaterIntakeInRangeForAndroid');
  // A record without an id is known by its start time, so two such records with the same start
  // would share an externalId. lastModifiedTime stays undefined when the record has none, because
  // parsing a missing value would give NaN.
  return records.map(({ startTime, volume, metadata }) => ({
    timestamp: Date.parse(startTime),
    volume: volume.inFluidOuncesUs,
    unit: WaterVolumeUnit.Oz,
    externalId: metadata?.id ?? startTime,
    lastModifiedTime: metadata?.lastModifiedTime ? Date.parse(metadata.lastModifiedTime) : undefined,
  }));
}

async function getWaterIntakeInRange(from: Date, to: Date): Promise<ImportWaterConsumptionInput> {
  const { isIOS } = DevicePlatform;
  await demandPermissions(HEALTH_PERMISSIONS.water, isIOS ? 'dietary water' : 'hydration');
  const { queryDates, clientDates } = getQueryDatesAndClientDates(from, to);
  // The reader is chosen first and then called with queryDates, while the input carries
  // clientDates, so the drinks are not cut to the dates that are sent with them.
  return {
    ...clientDates,
    platform: isIOS ? MobilePlatform.Ios : MobilePlatform.Android,
    waterIntake: await (isIOS ? readWaterForIOS : readWaterForAndroid)(...queryDates),
  };
}

/** Each drink. */
export const getWaterIntakeFromHealthApp = ({ defaultDate, maxDaysToQuery }: HealthReadOptions = {}) =>
  getHealthData({
    defaultDate,
    maxDaysToQuery,
    dataType: 'waterIntake',
    getMostRecentByTimestamp: nothingStored,
    getDataInRange: getWaterIntakeInRange,
  });

const getWaterIntakeSumInRangeForIOS = tracer.wrap(
  'getWaterIntakeSumInRangeForIOS',
  async (from: Date, to: Date): Promise<DailyAggregatedMetric[]> => {
    const days = await healthKit.readStatisticsByDay(WATER, ['cumulativeSum'], OUNCES, from, to);
    // Compared with undefined and not tested for truth, so a sum of 0 is kept as a day with 0. A
    // day without a start date or a sum is dropped.
    return days.flatMap(({ startDate, sumQuantity }) =>
      startDate && sumQuantity !== undefined
        ? [{ clientDate: formatDate(startDate), value: sumQuantity }]
        : [],
    );
  },
);

async function getWaterIntakeSumInRangeForAndroid(from: Date, to: Date): Promise<DailyAggregatedMetric[]> {
  const days = await readTotalsByDay('Hydration', [from, to]);
  return days.flatMap(({ day, totals }) => {
    // Totals, volume or ounces may each be missing. A day of 0 ounces is dropped along with them,
    // unlike on iOS.
    const ounces = totals?.VOLUME_TOTAL?.inFluidOuncesUs;
    return ounces ? [{ clientDate: formatDate(day), value: ounces }] : [];
  });
}

/** The fluid ounces of each day with water; none when they cannot be read. */
export const getWaterIntakeSumByDayFromHealthApp = emptyAfterFailure(
  '[getWaterIntakeSumByDayFromHealthApp] Error requesting water intake data',
  async ({ defaultDate = new Date(), skipMostRecentCheck = false, maxDaysToQuery }) => {
    // With skipMostRecentCheck off by default, the newest stored water intake is there to help
    // settle the range. The lookup is passed as a function, not as a value.
    const range = await getAggregationRange(
      defaultDate,
      skipMostRecentCheck,
      getMostRecentWaterIntakeFromHealthAppByTimestamp,
      maxDaysToQuery,
    );
    await demandPermissions(HEALTH_PERMISSIONS.water, 'water intake');
    return DevicePlatform.isIOS
      ? getWaterIntakeSumInRangeForIOS(...range)
      : getWaterIntakeSumInRangeForAndroid(...range);
  },
);
