/*
 * Plays the health records of a phone, derived from the same kind of sample days as the members
 * have. A query names a record type, a span of time and a zone. The days that may touch the span
 * are looked up, `KINDS` turns each into records of that type, and those that start within the
 * span are returned.
 */
import type { Recorded } from '../../src/platform/health-store/recordedHealthStore';
import type { World } from '../world';
import { DAY_MS, HOUR_MS, MINUTE_MS } from './calendar';
import type { LogRecord } from './logRecord';
import { createSampleDays, type SampleDay } from './sampleDays';
import { sleepStages } from './sleepStages';

const DAYS = 400;
const HEIGHT_IN_INCHES = 68;
const KILOCALORIES_PER_STEP = 0.04;
const KILOCALORIES_AT_REST = 62;
/** Codes of Health Connect. */
const EXERCISE_TYPES: Record<string, number> = { Run: 56, Walk: 79 };
/**
 * A stage that is not listed here is given as 2 further down.
 */
const STAGES: Record<string, number> = { AWAKE: 1, CORE: 4, DEEP: 5, REM: 6 };

/**
 * The id is made of type and start, so a record keeps its id from one query to the next. Without
 * minutes it starts and ends at the same moment.
 */
const at = (type: string, from: number, value: number, minutes = 0): Recorded => ({
  id: `${type}-${from}`,
  from,
  to: from + minutes * MINUTE_MS,
  value,
});
/**
 * A log without an end is taken to last one minute. The value of 0 is a default that water logs
 * replace with their volume.
 */
const spanOf = ({ pubId, timestamp, endTimestamp }: LogRecord) => ({
  id: pubId,
  from: timestamp,
  to: endTimestamp ?? timestamp + MINUTE_MS,
  value: 0,
});
const logsOf = ({ logs }: SampleDay, type: string) => logs.filter((log) => log.type === type);
/**
 * The count follows from the day's real length, so a day of 23 hours, when clocks go forward, gets
 * 23 records.
 */
const hoursOf = ({ start, end }: SampleDay) =>
  Array.from({ length: (end - start) / HOUR_MS }, (_, hour) => start + hour * HOUR_MS);

/** What each kind of record says of a day. */
const KINDS: Record<string, (day: SampleDay) => Recorded[]> = {
  // 1,500 steps in a quarter of an hour make 60 kilocalories.
  ActiveCaloriesBurned: ({ steps }) =>
    steps.map(({ time, value }) => at('active', time, value * KILOCALORIES_PER_STEP, 15)),
  BasalMetabolicRate: (day) => hoursOf(day).map((hour) => at('basal', hour, KILOCALORIES_AT_REST, 60)),
  BloodGlucose: ({ glucose }) => glucose.map(({ time, value }) => at('glucose', time, value)),
  ExerciseSession: (day) =>
    logsOf(day, 'EXERCISE').map((log) => ({
      ...spanOf(log),
      title: log.title ?? undefined,
      exerciseType: EXERCISE_TYPES[log.title ?? ''],
    })),
  HeartRate: ({ heartRate }) => heartRate.map(({ time, value }) => at('heart', time, value)),
  // Height is recorded on a single day, the one of age 20, so a query that does not reach it finds
  // none.
  Height: ({ age, start }) => (age === 20 ? [at('height', start + 9 * HOUR_MS, HEIGHT_IN_INCHES)] : []),
  Hydration: (day) =>
    logsOf(day, 'WATER_INTAKE').map((log) => ({ ...spanOf(log), value: log.payload?.volume ?? 0 })),
  SleepSession: (day) =>
    logsOf(day, 'SLEEP').map((log) => {
      const { fellAsleepAt, wokeUpAt } = log.payload?.sleepMetadata ?? {};
      return {
        ...spanOf(log),
        stages: sleepStages(fellAsleepAt ?? 0, wokeUpAt ?? 0).map(({ type, start, end }) => ({
          startTime: new Date(start).toISOString(),
          endTime: new Date(end).toISOString(),
          stage: STAGES[type] ?? 2,
        })),
      };
    }),
  Steps: ({ steps }) => steps.map(({ time, value }) => at('steps', time, value, 15)),
  Weight: ({ start, weight }) => (weight ? [at('weight', start + 7 * HOUR_MS, weight)] : []),
};

/** The records of a phone that was carried for more than a year. They lie in its own time zone. */
export function phoneRecords(world: World) {
  // One calendar for each zone, made at the first query and then reused.
  const phones = new Map<string, ReturnType<typeof createSampleDays>>();
  // `from` is included and `to` is not, so of two adjoining queries only one returns a record on
  // the border. A record that began earlier is left out even if it reaches into the span. A type
  // without an entry in `KINDS` gives an empty list.
  return (type: string, from: number, to: number, zone: string): Recorded[] => {
    const phone =
      phones.get(zone) ??
      createSampleDays(
        { id: 'phone', email: '', firstName: '', lastName: '', about: '', zone, daysWithSensor: DAYS },
        world,
      );
    phones.set(zone, phone);
    // A night begins on the day before the one that it belongs to.
    return phone(to)
      .filter(({ start, end }) => start - DAY_MS < to && from < end)
      .flatMap((day) => KINDS[type]?.(day) ?? [])
      .filter((record) => from <= record.from && record.from < to);
  };
}
