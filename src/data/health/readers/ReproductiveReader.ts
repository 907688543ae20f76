/*
 * Reads menstrual flow and basal body temperature from HealthKit for import. Both exported readers
 * hand getHealthData a range callback that works out two sets of dates: queryDates bound the read
 * from the store, and clientDates are spread into the input. Android gets an input with an empty
 * list, before any permission is asked for. Menstruation differs in its dates, which are widened
 * to cover at least CYCLE_DAYS.
 */
import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { MobilePlatform } from '@/data/gql/enums';
import type { ImportBasalBodyTemperatureInput, ImportMenstruationInput } from '@/data/gql/graphql';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { healthKit } from '@/platform/health-store/healthKit';
import type { CategorySample, QuantitySample } from '@/platform/health-store/HealthKitClient';

import { getHealthData, type HealthReadOptions, nothingStored } from '../getHealthData';
import { getQueryDatesAndClientDates } from '../healthDateRanges';
import { BASAL_BODY_TEMPERATURE_PERMISSIONS, MENSTRUATION_PERMISSIONS } from '../healthPermissionLists';
import { demandPermissions, hasRequestedDataPermissions } from '../healthPermissions';

/** The backend finds the days of a cycle only within a whole one. */
const CYCLE_DAYS = 45;

export const hasRequestedMenstruationPermissions = () =>
  hasRequestedDataPermissions(MENSTRUATION_PERMISSIONS);
export const hasRequestedBasalBodyTemperaturePermissions = () =>
  hasRequestedDataPermissions(BASAL_BODY_TEMPERATURE_PERMISSIONS);

function getMenstruationQueryDatesAndClientDates(from: Date, to: Date) {
  // Rounded up, so that a part of a day counts as a whole one: 44 days and one hour give 45, which
  // is no longer below CYCLE_DAYS, and `from` is kept.
  const span = Math.ceil((to.getTime() - from.getTime()) / (24 * HOUR_MS));
  // One day less than CYCLE_DAYS is subtracted because the day of `to` counts as well. For a `to`
  // on 31 December and a span of 5, start is midnight on 17 November, and 17 November to 31
  // December are 45 days.
  const start = startOfDay(span < CYCLE_DAYS ? subDays(to, CYCLE_DAYS - 1) : from);
  // The read begins another CYCLE_DAYS earlier, on 3 October in that example, and runs to the end
  // of today even when `to` lies in the past. clientDates are worked out from start and `to`
  // alone, so the list can hold samples from before start or after `to`.
  return {
    queryDates: [subDays(start, CYCLE_DAYS), endOfDay(new Date())] as const,
    clientDates: getQueryDatesAndClientDates(start, to).clientDates,
  };
}

/** Health Connect gives no cycle, so that an Android phone has an empty answer. */
async function getMenstruationInRange(
  from: Date,
  to: Date,
): Promise<ImportMenstruationInput & { menstruationData: CategorySample[] }> {
  const { queryDates, clientDates } = getMenstruationQueryDatesAndClientDates(from, to);
  if (!DevicePlatform.isIOS)
    return { ...clientDates, menstruationData: [], platform: MobilePlatform.Android };
  await demandPermissions(MENSTRUATION_PERMISSIONS, 'menstruation data');
  return {
    ...clientDates,
    menstruationData: await healthKit.readCategories('HKCategoryTypeIdentifierMenstrualFlow', ...queryDates),
    platform: MobilePlatform.Ios,
  };
}

async function getBasalBodyTemperatureInRange(
  from: Date,
  to: Date,
): Promise<ImportBasalBodyTemperatureInput & { basalBodyTempData: QuantitySample[] }> {
  const { queryDates, clientDates } = getQueryDatesAndClientDates(from, to);
  if (!DevicePlatform.isIOS)
    return { ...clientDates, basalBodyTempData: [], platform: MobilePlatform.Android };
  await demandPermissions(BASAL_BODY_TEMPERATURE_PERMISSIONS, 'basal body temperature data');
  return {
    ...clientDates,
    basalBodyTempData: await healthKit.readQuantities(
      'HKQuantityTypeIdentifierBasalBodyTemperature',
      'degF',
      ...queryDates,
    ),
    platform: MobilePlatform.Ios,
  };
}

export const getMenstruationFromHealthApp = ({ defaultDate, maxDaysToQuery }: HealthReadOptions = {}) =>
  getHealthData({
    defaultDate,
    maxDaysToQuery,
    dataType: 'menstruation',
    getMostRecentByTimestamp: nothingStored,
    getDataInRange: getMenstruationInRange,
  });

export const getBasalBodyTemperatureFromHealthApp = ({
  defaultDate,
  maxDaysToQuery,
}: HealthReadOptions = {}) =>
  getHealthData({
    defaultDate,
    maxDaysToQuery,
    dataType: 'basalBodyTemperature',
    getMostRecentByTimestamp: nothingStored,
    getDataInRange: getBasalBodyTemperatureInRange,
  });
