import type {
  HealthConnectClient,
  HealthConnectRecords,
  HealthConnectTotals,
  RecordType,
  TimeRangeFilter,
  TotalsType,
} from './HealthConnectClient';

/** One measurement, session or drink. Times are in epoch milliseconds. */
export interface Recorded {
  id: string;
  from: number;
  to: number;
  /** In mg/dL, inches, fluid ounces, pounds, steps, beats per minute or kilocalories. */
  value: number;
  title?: string;
  exerciseType?: number;
  stages?: { startTime: string; endTime: string; stage: number }[];
}

type ReadRecorded = (
  type: RecordType | TotalsType,
  from: number,
  to: number,
) => Promise<Recorded[]> | Recorded[];

const MINUTE_MS = 60_000;
const iso = (time: number) => new Date(time).toISOString();
const about = ({ id, to }: Recorded) => ({ id, lastModifiedTime: iso(to) });
const moment = (recorded: Recorded) => ({ time: iso(recorded.from), metadata: about(recorded) });
const interval = (recorded: Recorded) => ({
  startTime: iso(recorded.from),
  endTime: iso(recorded.to),
  metadata: about(recorded),
});

const RECORDS: { [Type in RecordType]: (recorded: Recorded) => HealthConnectRecords[Type] } = {
  BloodGlucose: (recorded) => ({
    ...moment(recorded),
    level: { inMilligramsPerDeciliter: recorded.value },
  }),
  ExerciseSession: (recorded) => ({
    ...interval(recorded),
    title: recorded.title,
    exerciseType: recorded.exerciseType ?? 0,
  }),
  Height: (recorded) => ({ ...moment(recorded), height: { inInches: recorded.value } }),
  Hydration: (recorded) => ({ ...interval(recorded), volume: { inFluidOuncesUs: recorded.value } }),
  SleepSession: (recorded) => ({ ...interval(recorded), stages: recorded.stages }),
  Weight: (recorded) => ({ ...moment(recorded), weight: { inPounds: recorded.value } }),
};

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const average = (values: number[]) => (values.length ? sum(values) / values.length : 0);
const dataOrigins = ['com.google.android.apps.fitness'];

const TOTALS: { [Type in TotalsType]: (values: number[]) => HealthConnectTotals[Type] } = {
  ActiveCaloriesBurned: (values) => ({
    dataOrigins,
    ACTIVE_CALORIES_TOTAL: { inKilocalories: sum(values) },
  }),
  BasalMetabolicRate: (values) => ({ dataOrigins, BASAL_CALORIES_TOTAL: { inKilocalories: sum(values) } }),
  HeartRate: (values) => ({
    dataOrigins,
    BPM_AVG: average(values),
    BPM_MAX: Math.max(0, ...values),
    BPM_MIN: values.length ? Math.min(...values) : 0,
  }),
  Hydration: (values) => ({ dataOrigins, VOLUME_TOTAL: { inFluidOuncesUs: sum(values) } }),
  Steps: (values) => ({ dataOrigins, COUNT_TOTAL: sum(values) }),
  Weight: (values) => ({ dataOrigins, WEIGHT_AVG: { inPounds: average(values) } }),
};

type Reads = Pick<HealthConnectClient, 'readRecords' | 'aggregateRecord' | 'aggregateGroupByDuration'>;

/** Answers as Health Connect does, from what `read` knows. */
export function recordedHealthStore(read: ReadRecorded): Reads {
  async function readRange(type: RecordType | TotalsType, { startTime, endTime }: TimeRangeFilter) {
    const [from, to] = [Date.parse(startTime), Date.parse(endTime)];
    return (await read(type, from, to)).filter((recorded) => from <= recorded.from && recorded.from < to);
  }
  return {
    readRecords: async (type, { timeRangeFilter }) => ({
      records: (await readRange(type, timeRangeFilter)).map(RECORDS[type]),
    }),
    aggregateRecord: async ({ recordType, timeRangeFilter }) =>
      TOTALS[recordType]((await readRange(recordType, timeRangeFilter)).map(({ value }) => value)),
    async aggregateGroupByDuration({ recordType, timeRangeFilter, timeRangeSlicer }) {
      const begin = Date.parse(timeRangeFilter.startTime);
      const length = timeRangeSlicer.length * MINUTE_MS;
      const slices = new Map<number, number[]>();
      for (const { from, value } of await readRange(recordType, timeRangeFilter)) {
        const start = from - ((from - begin) % length);
        slices.set(start, [...(slices.get(start) ?? []), value]);
      }
      return [...slices].map(([start, values]) => ({
        startTime: iso(start),
        endTime: iso(start + length),
        result: TOTALS[recordType](values),
      }));
    },
  };
}
