/*
 * Turns one log into the titled sections of label-and-text rows that make up its report, for SLEEP
 * and EXERCISE logs only. getEntryDetailBodyConfig picks the builder by type, and both builders
 * take the same Options but read only the fields that concern them. Values leave as finished text,
 * so each builder also settles what becomes of an absent one: its row is left out, or it stays
 * with a placeholder.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import type { MetricStats, SleepMetadata } from '@/data/logs/HealthLogPayload';
import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { formatNumber } from '@/lib/formatNumber';

import { formattedHeartRateForEntry } from './entryTexts';

export interface EntryDetailBodyItem {
  title: string;
  value: string;
  /** There is no value. */
  showAsDimmed?: boolean;
}

export interface EntryDetailBodySection {
  sectionTitle: string;
  /** What the section's terms mean. */
  info?: { title: string; message: string; event: string };
  items: EntryDetailBodyItem[];
}

/**
 * One shape serves both reports. The two sleep fields are read for nights only; note, isStrenuous
 * and metricsStats for exercises only. Times are epoch milliseconds.
 */
interface Options {
  type: string;
  timestamp: number;
  endTimestamp?: number | null;
  note?: string;
  isStrenuous?: boolean | null;
  sleepMetadata?: SleepMetadata | null;
  sleepGlucoseStats?: { glucoseAvg?: number | null; glucoseWaking?: number | null } | null;
  metricsStats?: MetricStats | null;
}

const timeText = (time: number) => formatDate(time, DEVICE_TIME_FORMAT);
/**
 * Cuts off a started minute instead of rounding: 40 minutes and 59 seconds give 40.
 */
const minutesBetween = (start: number, end: number) => Math.trunc((end - start) / MINUTE_MS);
/**
 * A span of less than a minute comes to 0 here, and this asks for a text for that too.
 */
const withZero = { formatZeroDuration: true };

/**
 * Any falsy value, an empty text included, gives a dimmed N/A, so the row keeps its place instead
 * of vanishing.
 */
const orMissing = (title: string, value: string | false | null | undefined): EntryDetailBodyItem =>
  value ? { title, value } : { title, value: 'N/A', showAsDimmed: true };

/**
 * These texts explain the rows that getSleepSections builds, so a change to how a row is worked
 * out has to be made here as well. The event is only handed on with the section; nothing here
 * sends it.
 */
const SLEEP_INFO = {
  glucose: {
    title: 'Glucose Stats',
    event: 'Entry Detail - Sleep - Glucose Stats - Info Icon Pressed',
    message:
      'Average glucose is the average of your readings while you slept. Where the sleep data is detailed enough, the time before you fell asleep and after you woke up is left out; otherwise it covers your whole time in bed.\n\nWaking glucose is the reading around the time you woke up or, when that is not known, around the time you got out of bed.',
  },
  summary: {
    title: 'Sleep Summary',
    event: 'Entry Detail - Sleep - Summary - Info Icon Pressed',
    message:
      'Time in bed is the whole duration of your sleep data.\n\nTime asleep is the total time detected as asleep, when it is known. The times you were awake during the night do not count.\n\nSleep latency is how long it took you to fall asleep, when it is known: the time between going to bed and falling asleep.',
  },
  timeline: {
    title: 'Sleep Timeline',
    event: 'Entry Detail - Sleep - Timeline - Info Icon Pressed',
    message:
      'Went to bed is when sleep tracking began, likely when you got into bed.\n\nFell asleep is the start of the first sleep stage that is not awake, when it is known.\n\nWoke up is the end of the last sleep stage that is not awake, when it is known.\n\nOut of bed is when sleep tracking ended, likely when you got out of bed.',
  },
};

/**
 * Time in Bed and Sleep Latency are both counted from the start of the log. A night from 23:00 to
 * 07:00 with sleep from 23:12 on has 480 minutes in bed and a latency of 12.
 */
function getSleepSections(night: Options): EntryDetailBodySection[] {
  const { endTimestamp, sleepGlucoseStats, sleepMetadata, timestamp } = night;
  // The fallback to an empty object is needed because taking fields out of null or undefined
  // throws.
  const { asleepDuration, fellAsleepAt, wokeUpAt } = sleepMetadata ?? {};
  const { glucoseAvg, glucoseWaking } = sleepGlucoseStats ?? {};
  // Only readings that exist get a row, and a 0 counts as none. Others are rounded to whole
  // numbers, so 104.5 reads 105mg/dL.
  const glucose = [
    ...(glucoseAvg ? [{ title: 'Avg. Glucose', value: `${Math.round(glucoseAvg)}mg/dL` }] : []),
    ...(glucoseWaking ? [{ title: 'Waking Glucose', value: `${Math.round(glucoseWaking)}mg/dL` }] : []),
  ];
  // Without an end this gives back the end itself, which may be 0. That is no value orMissing
  // accepts, hence the null that the callers fall back to.
  const duration = (start: number, end?: number | null) =>
    end && formattedDurationForMinutes(minutesBetween(start, end), withZero);
  // The glucose section goes away when it would be empty. Summary and Timeline always stand, with
  // N/A in the rows that lack a value.
  return [
    ...(glucose.length ? [{ sectionTitle: 'Glucose Stats', info: SLEEP_INFO.glucose, items: glucose }] : []),
    {
      sectionTitle: 'Summary',
      info: SLEEP_INFO.summary,
      items: [
        orMissing('Time in Bed', duration(timestamp, endTimestamp) || null),
        orMissing('Time Asleep', asleepDuration ? formattedDurationForMinutes(asleepDuration) : null),
        orMissing('Sleep Latency', duration(timestamp, fellAsleepAt) || null),
      ],
    },
    {
      sectionTitle: 'Timeline',
      info: SLEEP_INFO.timeline,
      items: [
        { title: 'Went to Bed', value: timeText(timestamp) },
        orMissing('Fell Asleep', fellAsleepAt ? timeText(fellAsleepAt) : null),
        orMissing('Woke Up', wokeUpAt ? timeText(wokeUpAt) : null),
        orMissing('Out of Bed', endTimestamp ? timeText(endTimestamp) : null),
      ],
    },
  ];
}

/** When a log was and, where it has an end, how long. */
export function getTimeItems(timestamp: number, endTimestamp?: number | null): EntryDetailBodyItem[] {
  const start = { title: 'Start', value: timeText(timestamp) };
  // An end of null, undefined or 0 means that none is known, so neither a duration nor a finish
  // can be told.
  if (!endTimestamp) return [start];
  const duration = formattedDurationForMinutes(minutesBetween(timestamp, endTimestamp), withZero);
  return [{ title: 'Duration', value: duration }, start, { title: 'Finish', value: timeText(endTimestamp) }];
}

/**
 * The Summary grows and shrinks with what is known of the workout, while Health Stats always has
 * its three rows.
 */
function getExerciseSections(exercise: Options): EntryDetailBodySection[] {
  const { endTimestamp, isStrenuous, metricsStats, note, timestamp } = exercise;
  const { heartRate, steps } = metricsStats ?? {};
  // Stays undefined when there are no stats. The row below tests for a number rather than for
  // truth, so that 0 steps are shown as a count and not as a dash.
  const stepCount = steps?.cumulativeSum;
  const healthAppName = DevicePlatform.getDeviceHealthAppName();
  return [
    {
      sectionTitle: 'Summary',
      items: [
        ...(note ? [{ title: 'Type', value: note }] : []),
        ...getTimeItems(timestamp, endTimestamp),
        ...(isStrenuous ? [{ title: 'Bonus', value: 'Strenuous exercise' }] : []),
      ],
    },
    {
      sectionTitle: 'Health Stats',
      info: {
        title: 'Health Stats',
        event: 'Entry Detail - Exercise - Stats - Info Icon Pressed',
        message: `This data comes from ${healthAppName} (if available). If you want to see more detailed data, please connect ${healthAppName} under More > Settings.`,
      },
      items: [
        { title: 'Steps', value: typeof stepCount === 'number' ? formatNumber(stepCount) : '--' },
        { title: 'Avg Heart Rate', value: formattedHeartRateForEntry(heartRate?.discreteAverage, true) },
        { title: 'Max Heart Rate', value: formattedHeartRateForEntry(heartRate?.discreteMax, true) },
      ],
    },
  ];
}

/** The report of a night or a workout; other logs have none. */
export function getEntryDetailBodyConfig(log: Options) {
  // The type has to match exactly. Callers must be ready for null, which every type but these two
  // gives.
  if (log.type === 'SLEEP') return { title: 'SLEEP REPORT', data: getSleepSections(log) };
  if (log.type === 'EXERCISE') return { title: 'EXERCISE REPORT', data: getExerciseSections(log) };
  return null;
}
