/*
 * Reads the active and the basal energy of each day from the health store. KINDS holds what sets
 * the two apart, and readerOf builds one reader for each from it. A reader leaves the choice of
 * the range to getHealthData, which calls back with its two ends; only then are permissions
 * demanded and the days read. Both platforms deliver a list of days with optional calories, which
 * is turned into whole numbers in one place.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { ActiveEnergyBurnedSchema } from '@/data/dbConfig/ActiveEnergyBurnedSchema';
import { BasalEnergyBurnedSchema } from '@/data/dbConfig/BasalEnergyBurnedSchema';
import type { DailyAggregatedMetric } from '@/data/gql/graphql';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { healthKit } from '@/platform/health-store/healthKit';

import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { readTotalsByDay } from '../healthConnectReads';
import { splitDateRangeIntoDays } from '../healthDateRanges';
import { HEALTH_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';
import { newestReading } from '../readingQueries';

/**
 * Declared as const so that the quantity names keep their literal types, which HealthKit's
 * functions ask for.
 */
const KINDS = {
  activeEnergyBurned: {
    permissions: HEALTH_PERMISSIONS.activeEnergy,
    table: ActiveEnergyBurnedSchema,
    quantity: 'HKQuantityTypeIdentifierActiveEnergyBurned',
  },
  basalEnergyBurned: {
    permissions: HEALTH_PERMISSIONS.basalEnergy,
    table: BasalEnergyBurnedSchema,
    quantity: 'HKQuantityTypeIdentifierBasalEnergyBurned',
  },
} as const;
type Kind = keyof typeof KINDS;

export const hasRequestedActiveEnergyBurnedPermissions = () =>
  hasRequestedDataPermissions(HEALTH_PERMISSIONS.activeEnergy);
export const hasRequestedBasalEnergyBurnedPermissions = () =>
  hasRequestedDataPermissions(HEALTH_PERMISSIONS.basalEnergy);

/**
 * Calories are missing for a day of which the store has no total.
 */
type Calories = { day: Date; calories?: number };

/**
 * Asks for one sum per day, all at once. Promise.all keeps the days in order, and a single failed
 * day fails the whole read. Days begin at midnight, so a range from 14:00 on still gives the sum
 * of that whole day.
 */
const readDaysForIOS = (kind: Kind, from: Date, to: Date): Promise<Calories[]> =>
  Promise.all(
    splitDateRangeIntoDays(from, to).map(async ([start, end]) => {
      const { quantity } = KINDS[kind];
      const stats = await healthKit.readStatistics(quantity, ['cumulativeSum'], 'kcal', start, end);
      return { day: start, calories: stats.sumQuantity };
    }),
  );

/**
 * One read covers the whole range here. The branches differ in the record type and in the name of
 * its total.
 */
async function readDaysForAndroid(kind: Kind, from: Date, to: Date): Promise<Calories[]> {
  if (kind === 'activeEnergyBurned')
    return (await readTotalsByDay('ActiveCaloriesBurned', [from, to])).map(({ day, totals }) => ({
      day,
      calories: totals?.ACTIVE_CALORIES_TOTAL?.inKilocalories,
    }));
  return (await readTotalsByDay('BasalMetabolicRate', [from, to])).map(({ day, totals }) => ({
    day,
    calories: totals?.BASAL_CALORIES_TOTAL?.inKilocalories,
  }));
}

const readerOf =
  (kind: Kind) =>
  ({ skipMostRecentCheck, ...options }: HealthReadOptions = {}): Promise<DailyAggregatedMetric[]> =>
    getHealthData({
      ...options,
      dataType: kind,
      getMostRecentByTimestamp: skipMostRecentCheck ? nothingStored : () => newestReading(KINDS[kind].table),
      async getDataInRange(from, to) {
        await demandPermissions(KINDS[kind].permissions, kind);
        const days = await (DevicePlatform.isIOS ? readDaysForIOS : readDaysForAndroid)(kind, from, to);
        // Fractions are cut off, not rounded: 312.9 becomes 312. A day without calories becomes 0
        // and keeps its row.
        return days.map(({ day, calories = 0 }) => ({
          clientDate: formatDate(day),
          value: Math.floor(calories),
        }));
      },
    });

/** Whole kilocalories of each day. */
export const getActiveEnergyBurnedFromHealthApp = readerOf('activeEnergyBurned');
export const getBasalEnergyBurnedFromHealthApp = readerOf('basalEnergyBurned');
