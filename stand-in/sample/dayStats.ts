/*
 * Computes the glucose, sleep, exercise, step and weight statistics of single days. dayStats first
 * picks the dates for which the history holds anything, then dayStat works out each of them
 * independently. Readings, steps and workouts belong to the day of their time, nights to the day
 * on which they end. Averages over nothing are null but sums over nothing are 0, so readers of a
 * record have to tell the two apart.
 */
import { wholeDays } from '../ranges';
import { between } from './between';
import { addDays, MINUTE_MS, startOfDay } from './calendar';
import type { GlucoseState } from './findGlucoseStates';
import type { History } from './history';
import type { LogRecord } from './logRecord';
import { TARGET } from './scoreZone';

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const average = (values: number[]) => (values.length ? sum(values) / values.length : null);
/**
 * To one decimal. `value &&` lets null through as null, where the arithmetic would turn it into 0.
 */
const round = (value: number | null) => value && Math.round(value * 10) / 10;

/**
 * In milliseconds. A state without an end adds 0.
 */
const lasting = (states: GlucoseState[], type: GlucoseState['type']) =>
  sum(
    states
      .filter((state) => state.type === type)
      .map(
        ({ unroundedStartTime, unroundedEndTime }) =>
          (unroundedEndTime ?? unroundedStartTime) - unroundedStartTime,
      ),
  );
const minutes = ({ timestamp, endTimestamp }: LogRecord) =>
  ((endTimestamp ?? timestamp) - timestamp) / MINUTE_MS;

/** The statistics of one day, from its readings without the ranges that are set aside. */
function dayStat(history: History, clientDate: string) {
  const start = startOfDay(clientDate, history.zone);
  const end = startOfDay(addDays(clientDate, 1), history.zone);
  // The start is part of the day and the end is not, so midnight belongs to one day only. A
  // missing time belongs to none.
  const isOfDay = (time?: number | null) => !!time && start <= time && time < end;
  const ignored = history.exclusions();
  const readings = between(history.glucose(), start, end).filter(
    ({ time }) => !ignored.some(({ startTime, endTime }) => startTime <= time && time < endTime),
  );
  // A state counts with its full length for the day it starts in, even if it runs past midnight.
  const states = history.states().filter(({ unroundedStartTime }) => isOfDay(unroundedStartTime));
  const logs = history.activeLogs();
  // Sleep from 23:00 to 7:00 belongs to the date of the morning. A night without an end is left
  // out.
  const nights = logs.filter(({ type, endTimestamp }) => type === 'SLEEP' && isOfDay(endTimestamp));
  const workouts = logs.filter(({ type, timestamp }) => type === 'EXERCISE' && isOfDay(timestamp));
  const values = readings.map(({ value }) => value);
  const avg = average(values);
  // Divides by the number of readings, not by one less: 70 and 110 give an average of 90 and a
  // deviation of 20.
  const std = avg && Math.sqrt(average(values.map((value) => (value - avg) ** 2)) ?? 0);
  // A percentage, as the average of 100s and 0s: three of four readings in range give 75.
  const inTarget = average(values.map((value) => (value >= 70 && value <= TARGET ? 100 : 0)));
  // Each reading stands for five minutes: 288 of them give 240 / 10 = 24 hours.
  const hoursOfData = Math.round((values.length * 5) / 6) / 10;
  const wokeUpAt = nights.at(-1)?.payload?.sleepMetadata?.wokeUpAt;
  const waking = readings.filter(({ time }) => wokeUpAt && Math.abs(time - wokeUpAt) <= 15 * MINUTE_MS);
  const scores = history.zones().flatMap(({ range, stats }) => {
    const { score, scoreVersion } = stats ?? {};
    if (score === undefined || !isOfDay(range[0])) return [];
    // Version 1 scores are brought down to a tenth, but not below 1: 83 becomes 8, and 4 becomes
    // 1.
    return [scoreVersion === 1 ? Math.max(1, Math.round(score / 10)) : score];
  });
  // Ten hours take 120 readings. With a deviation of 20 and 80 percent in target, the score is 110
  // - 32 - 10 = 68.
  const isScored = hoursOfData >= 10 && std !== null && inTarget !== null;
  return {
    clientDate,
    hoursOfData,
    computationTrigger: 'GLUCOSE',
    dayScoreVersion: '2',
    dayScore: isScored
      ? Math.round(Math.min(100, Math.max(1, 110 - 1.6 * std - 0.5 * (100 - inTarget))))
      : null,
    glucoseAvg: round(avg),
    glucoseStd: round(std),
    glucoseCvPercent: round(avg && std && (100 * std) / avg),
    glucoseMin: values.length ? Math.min(...values) : null,
    percentTimeInTarget: round(inTarget),
    wakingGlucoseAvg: round(average(waking.map(({ value }) => value))),
    mealScoreAvg: round(average(scores)),
    spikeCount: states.filter(({ type }) => type === 'spike').length,
    spikeDuration: lasting(states, 'spike'),
    recoveryDuration: lasting(states, 'recovery'),
    exerciseDurationMinutes: sum(workouts.map(minutes)),
    sleepDurationMinutes: sum(
      nights.map((night) => night.payload?.sleepMetadata?.asleepDuration ?? minutes(night)),
    ),
    stepsSum: sum(between(history.steps(), start, end).map(({ value }) => value)),
    weightAvg: history.weights().get(clientDate) ?? null,
  };
}

/** Only days on which something is known have statistics. */
export function dayStats(history: History, dates: string[]) {
  const planned = new Set(history.days().map(({ date }) => date));
  const hasLogs = (date: string) => {
    const isOfDay = wholeDays({ fromDate: date, toDate: date }, history.zone);
    return history.activeLogs().some(({ timestamp }) => isOfDay(timestamp));
  };
  const isMeasured = (date: string) => {
    const start = startOfDay(date, history.zone);
    const end = startOfDay(addDays(date, 1), history.zone);
    // Readings in excluded ranges count here, so a day can have a record and still lack a glucose
    // average.
    return [history.glucose(), history.steps()].some((values) => between(values, start, end).length > 0);
  };
  const weights = history.weights();
  return dates
    .filter((date) => planned.has(date) || weights.has(date) || isMeasured(date) || hasLogs(date))
    .map((date) => dayStat(history, date));
}
