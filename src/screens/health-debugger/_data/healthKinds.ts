/*
 * Describes each kind of health data as one object: how to check its permissions, read it, turn a
 * record into a row and find it in Apple Health. The readers answer in different shapes, and each
 * dataFn evens this out to a plain array, so that the hooks can map it and check its length
 * without knowing the kind. The formatFn of a kind then gets the items of its own dataFn.
 * Workouts, sleep and steps also have raw, which reads a chosen range for the export.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { formatEntryDuration } from '@/data/entries/entryTexts';
import { calculateStepsAndRecords } from '@/data/health/calculateStepsAndRecords';
import { displayableMenstrualFlowValueIOS } from '@/data/health/displayableMenstrualFlowValueIOS';
import {
  getHeightFromHealthApp,
  getWeightFromHealthApp,
  hasRequestedHeightPermissions,
  hasRequestedWeightPermissions,
} from '@/data/health/readers/BodyReader';
import {
  getActiveEnergyBurnedFromHealthApp,
  getBasalEnergyBurnedFromHealthApp,
  hasRequestedActiveEnergyBurnedPermissions,
  hasRequestedBasalEnergyBurnedPermissions,
} from '@/data/health/readers/EnergyReader';
import { getGlucoseFromHealthApp, hasRequestedGlucosePermissions } from '@/data/health/readers/GlucoseReader';
import {
  getHeartRateFromHealthApp,
  hasRequestedHeartRatePermissions,
} from '@/data/health/readers/HeartRateReader';
import {
  getMindfulSessionsFromHealthApp,
  hasRequestedMindfulTimePermissions,
} from '@/data/health/readers/MindfulnessReader';
import {
  getBasalBodyTemperatureFromHealthApp,
  getMenstruationFromHealthApp,
  hasRequestedBasalBodyTemperaturePermissions,
  hasRequestedMenstruationPermissions,
} from '@/data/health/readers/ReproductiveReader';
import {
  getRawSleepInRange,
  getSleepFromHealthApp,
  hasRequestedSleepPermissions,
} from '@/data/health/readers/SleepReader';
import {
  getRawStepsInRange,
  getStepsFromHealthApp,
  hasRequestedStepsPermissions,
} from '@/data/health/readers/StepsReader';
import {
  getWaterIntakeFromHealthApp,
  hasRequestedWaterIntakePermissions,
} from '@/data/health/readers/WaterReader';
import {
  getRawWorkoutsInRange,
  getWorkoutsFromHealthApp,
  hasRequestedWorkoutsPermissions,
} from '@/data/health/readers/WorkoutReader';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { formatNumber } from '@/lib/formatNumber';
import { roundToDecimals } from '@/lib/roundToDecimals';

import type { HealthKind } from './HealthKind';

/** All days count, also those that are stored already. */
const FROM_NOW = { skipMostRecentCheck: true };

/**
 * Returns its argument unchanged. It is there for the types: Item and Raw are inferred from the
 * object, so formatFn knows what dataFn yields and neither type has to be written out.
 */
const kindOf = <Item, Raw>(kind: HealthKind<Item, Raw>) => kind;
/**
 * The Date constructor takes all three forms, so readers may give dates, milliseconds or date
 * strings. A row then reads like 2026-03-08 07:05.
 */
const timeOf = (time: Date | number | string) => formatDate(new Date(time), 'yyyy-MM-dd HH:mm');
/**
 * Fits a reader of a single measurement to the array that dataFn must return. Null becomes an
 * empty array, which the status check treats as having no records.
 */
const oneOrNone = <Item>(item: Item | null) => (item ? [item] : []);

interface Measured {
  timestamp: number;
  value: number;
}
/**
 * Called with a unit, it returns the formatFn for that unit. Without decimals the value is printed
 * as it comes, so 70 with bpm gives "70 bpm". With decimals it goes through formatNumber first.
 */
const showAs =
  (unit: string, decimals?: number) =>
  ({ timestamp, value }: Measured) => ({
    date: timeOf(timestamp),
    value: `${decimals === undefined ? value : formatNumber(value, decimals, decimals)} ${unit}`,
  });
/**
 * The energy readers give a clientDate instead of a timestamp, and it is shown as it is, without a
 * time of day. A value of 1850 gives "1850 cal".
 */
const showCalories = ({ clientDate, value }: { clientDate: string; value: number }) => ({
  date: clientDate,
  value: `${value} cal`,
});

export const workouts = kindOf({
  permissionsFn: hasRequestedWorkoutsPermissions,
  dataFn: async () => (await getWorkoutsFromHealthApp(FROM_NOW)).workouts,
  formatFn: ({ activityName, endDate, startDate }) => ({
    date: timeOf(startDate),
    date2: timeOf(endDate),
    value: activityName,
  }),
  place: 'Workouts',
  raw: { dataType: 'workouts', rawDataFn: getRawWorkoutsInRange },
});

/**
 * The raw dataType must stay 'sleep': exportHealthRecords compares against that word to start the
 * range one day earlier.
 */
export const sleep = kindOf({
  permissionsFn: hasRequestedSleepPermissions,
  dataFn: async () => (await getSleepFromHealthApp(FROM_NOW)).sleepStages,
  formatFn: (stage) => {
    // Stages come in two shapes, with either startDate and endDate or startTime and endTime. The
    // check for startDate tells them apart, and timeOf accepts both.
    const [start, end] =
      'startDate' in stage ? [stage.startDate, stage.endDate] : [stage.startTime, stage.endTime];
    return { date: timeOf(start), date2: timeOf(end), value: stage.name };
  },
  place: 'Sleep',
  raw: { dataType: 'sleep', rawDataFn: getRawSleepInRange },
});

export const heartRate = kindOf({
  permissionsFn: hasRequestedHeartRatePermissions,
  dataFn: () => getHeartRateFromHealthApp(FROM_NOW),
  formatFn: showAs('bpm'),
  place: 'Heart -> Heart Rate',
});

export const steps = kindOf({
  permissionsFn: hasRequestedStepsPermissions,
  dataFn: () => getStepsFromHealthApp(FROM_NOW),
  // The second line of a step row names the source of the record, where other kinds show an end
  // time.
  formatFn: (item) => ({ ...showAs('steps')(item), date2: item.source }),
  place: 'Activity -> Steps',
  raw: {
    dataType: 'steps',
    rawDataFn: getRawStepsInRange,
    // Health Connect has counted the steps of several devices once already.
    countFn: DevicePlatform.isIOS
      ? (records) => calculateStepsAndRecords(records.filter((record) => 'quantity' in record)).totalSteps
      : undefined,
  },
});

export const activeEnergy = kindOf({
  permissionsFn: hasRequestedActiveEnergyBurnedPermissions,
  dataFn: () => getActiveEnergyBurnedFromHealthApp(FROM_NOW),
  formatFn: showCalories,
  place: 'Activity -> Active Energy',
});

/**
 * The place follows the wording in Apple Health, Resting Energy, while the list of kinds says
 * Basal Energy.
 */
export const basalEnergy = kindOf({
  permissionsFn: hasRequestedBasalEnergyBurnedPermissions,
  dataFn: () => getBasalEnergyBurnedFromHealthApp(FROM_NOW),
  formatFn: showCalories,
  place: 'Activity -> Resting Energy',
});

export const glucose = kindOf({
  permissionsFn: hasRequestedGlucosePermissions,
  dataFn: () => getGlucoseFromHealthApp(FROM_NOW),
  formatFn: showAs('mg/dL'),
  place: 'Vitals -> Blood Glucose',
});

export const waterIntake = kindOf({
  permissionsFn: hasRequestedWaterIntakePermissions,
  dataFn: async () => (await getWaterIntakeFromHealthApp(FROM_NOW)).waterIntake,
  // Renames volume to value, because showAs expects that field.
  formatFn: ({ timestamp, volume }) => showAs('fl oz', 2)({ timestamp, value: volume }),
  place: 'Nutrition -> Water',
});

export const mindfulTime = kindOf({
  permissionsFn: hasRequestedMindfulTimePermissions,
  // The reader may give no result at all. The fallback to an empty array keeps the later map and
  // length calls from failing.
  dataFn: async () => (await getMindfulSessionsFromHealthApp(FROM_NOW))?.mindfulTime ?? [],
  // The difference is in milliseconds and is cut down to whole minutes: a session of 2 minutes 30
  // seconds counts as 2.
  formatFn: ({ endTime, startTime }) => ({
    date: timeOf(startTime),
    date2: timeOf(endTime),
    value: formatEntryDuration(Math.trunc((endTime - startTime) / MINUTE_MS)),
  }),
  place: 'Mental Wellbeing -> Mindful Minutes',
});

export const weight = kindOf({
  permissionsFn: hasRequestedWeightPermissions,
  // This reader gives one measurement or null and takes no options, unlike those that are passed
  // FROM_NOW. Height works the same way.
  dataFn: async () => oneOrNone(await getWeightFromHealthApp()),
  formatFn: showAs('lbs', 2),
  place: 'Body Measurements -> Weight',
});

export const height = kindOf({
  permissionsFn: hasRequestedHeightPermissions,
  dataFn: async () => oneOrNone(await getHeightFromHealthApp()),
  formatFn: showAs('inches', 2),
  place: 'Body Measurements -> Height',
});

export const menstruation = kindOf({
  permissionsFn: hasRequestedMenstruationPermissions,
  dataFn: async () => (await getMenstruationFromHealthApp(FROM_NOW)).menstruationData,
  // A row has just the start, and the flow value is turned into readable text before it is shown.
  formatFn: ({ startDate, value }) => ({
    date: timeOf(startDate),
    value: displayableMenstrualFlowValueIOS(value),
  }),
  place: 'Reproductive Health -> Menstruation',
});

export const basalBodyTemperature = kindOf({
  permissionsFn: hasRequestedBasalBodyTemperaturePermissions,
  dataFn: async () => (await getBasalBodyTemperatureFromHealthApp(FROM_NOW)).basalBodyTempData,
  // Rounded to one decimal, so 97.84 is shown as 97.8°F. The unit is only appended here, nothing
  // is converted.
  formatFn: ({ quantity, startDate }) => ({
    date: timeOf(startDate),
    value: `${roundToDecimals(quantity, 1)}°F`,
  }),
  place: 'Reproductive Health -> Basal Body Temperature',
});
