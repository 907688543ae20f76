/*
 * Takes in what a phone has measured: series, daily weights, workouts, nights and water. Series
 * points and logs pass isNews, which lets through moments before the first day of history, or all
 * when there are no days. Points are then merged into the diary by join, while workouts, nights
 * and water are first turned into one common shape, which importLogs compares with the known logs
 * and gives to createLog. Weights and height follow rules of their own.
 */
import type { Asker } from '../backend';
import { MINUTE_MS } from '../sample/calendar';
import { exerciseIcon } from '../sample/exerciseIcon';
import type { Reading } from '../sample/glucoseCurve';
import type { HealthLogPayload, HealthLogType, MetricImport, Resolvers } from '../types';
import { createLog } from '../writeLogs';

/**
 * Stages with this value don't count as sleep.
 */
const AWAKE = 1;
const SOURCE = 'Health Connect';

/** Of sample days all is known already. */
const isNews =
  ({ history }: Asker) =>
  (time: number) =>
    time < (history().days()[0]?.start ?? Infinity);

/** A moment that comes again brings nothing new. */
function join(stored: Reading[], points: MetricImport[]): Reading[] {
  // Keyed by time, so a moment is kept once. Stored values go in first and the imported one
  // replaces them: 90 at some time, followed by 95 at the same time, leaves 95.
  const values = new Map(stored.map(({ time, value }) => [time, value]));
  for (const { timestamp, value } of points) values.set(timestamp, value);
  return [...values]
    .map(([time, value]) => ({ time, value }))
    .toSorted((one, other) => one.time - other.time);
}

interface Imported {
  timestamp: number;
  endTimestamp?: number;
  title: string;
  payload: HealthLogPayload;
}

/** Adds the logs that are not there yet. One that the member has deleted stays deleted. */
function importLogs(asker: Asker, type: HealthLogType, found: Imported[]): number {
  // Compared within one type, so a workout and a glass of water may share a moment.
  const known = new Set(
    asker
      .history()
      .logs()
      .flatMap((log) => (log.type === type ? [log.timestamp] : [])),
  );
  const news = found.filter(({ timestamp }) => !known.has(timestamp) && isNews(asker)(timestamp));
  for (const { payload, ...log } of news)
    createLog(asker, { ...log, type }, () => ({ payload: { isImportedFromHealthApp: true, ...payload } }));
  return news.length;
}

interface Session {
  startTime: string;
  endTime: string;
  stages?: { startTime: string; endTime: string; stage: number }[];
}
/**
 * The records come in as unknown. Those without both times are left out before toNight reads them.
 */
const isSession = (record: unknown): record is Session =>
  typeof record === 'object' && record !== null && 'startTime' in record && 'endTime' in record;

function toNight({ startTime, endTime, stages = [] }: Session): Imported {
  const [timestamp, endTimestamp] = [Date.parse(startTime), Date.parse(endTime)];
  // Stages must come in order of time, as the first and last that are not awake mark the night. In
  // bed from 23:00 to 07:00, with sleep from 23:20 to 03:00 and from 03:10 to 06:50, gives 23:20,
  // 06:50 and 440 minutes. When no such stage is left, the whole session counts, here 480 minutes.
  const asleep = stages.filter(({ stage }) => stage !== AWAKE);
  const fellAsleepAt = Date.parse(asleep.at(0)?.startTime ?? startTime);
  const wokeUpAt = Date.parse(asleep.at(-1)?.endTime ?? endTime);
  const spans = asleep.map((stage) => Date.parse(stage.endTime) - Date.parse(stage.startTime));
  const asleepDuration =
    (spans.length ? spans.reduce((sum, ms) => sum + ms, 0) : wokeUpAt - fellAsleepAt) / MINUTE_MS;
  return {
    timestamp,
    endTimestamp,
    title: 'Sleep',
    payload: {
      sleepMetadata: { fellAsleepAt, wokeUpAt, asleepDuration, sleepType: 'ASLEEP', sources: [SOURCE] },
    },
  };
}

/** What the member's phone has measured. */
export const healthImports: Resolvers = {
  Mutation: {
    importMetrics(_, { input: { type, dataPoints } }, asker) {
      const points = dataPoints.filter(({ timestamp }) => isNews(asker)(timestamp));
      const series = (
        { GLUCOSE: 'readings', STEPS: 'steps', HEART_RATE: 'heartRate', HEIGHT: null } as const
      )[type];
      // HEIGHT has no series, and without new points the world is left unchanged.
      if (series && points.length)
        asker.world.change(() => {
          const diary = asker.world.diary(asker.member.id);
          diary[series] = join(diary[series], points);
        });
      // The last point sent is taken from the full list, not from the filtered one: a height may
      // be recent.
      const height = type === 'HEIGHT' ? dataPoints.at(-1) : undefined;
      if (height)
        asker.world.change(() => {
          const diary = asker.world.diary(asker.member.id);
          const time = new Date(height.timestamp).getTime();
          // An older height doesn't replace a newer one.
          if (time >= (diary.height?.time ?? 0)) diary.height = { time, value: height.value };
        });
      return points.length;
    },
    // Without a platform the value overwrites what is there. With 180 stored for a day, a phone's
    // 179 is ignored, and 179 without a platform is written. Types other than WEIGHT are counted
    // but not stored.
    importDailyMetrics(_, { input: { type, dataPoints, healthAppImportPlatform } }, { member, world }) {
      if (type === 'WEIGHT')
        world.change(() => {
          const { weights } = world.diary(member.id);
          for (const { clientDate, value } of dataPoints)
            // A phone sends 0 for a day without a weight, and knows less than the member.
            if (!healthAppImportPlatform || (value > 0 && !(clientDate in weights)))
              weights[clientDate] = value;
        });
      return dataPoints.length;
    },
    importExercise: (_, { input: { workouts } }, asker) =>
      importLogs(
        asker,
        'EXERCISE',
        workouts.map(({ activityName, startDate, endDate, metricStats }) => ({
          timestamp: startDate,
          endTimestamp: endDate,
          title: activityName || 'Workout',
          payload: { metricStats, icon: exerciseIcon(activityName) },
        })),
      ),
    importSleepStages: (_, { input: { sleepStages } }, asker) =>
      importLogs(asker, 'SLEEP', sleepStages.filter(isSession).map(toNight)),
    // Rounding is for the title alone: 8.4 reads as 8 fl oz, and the payload keeps 8.4.
    importWaterConsumption: (_, { input: { waterIntake } }, asker) =>
      importLogs(
        asker,
        'WATER_INTAKE',
        waterIntake.map(({ timestamp, volume }) => ({
          timestamp,
          title: `Water - ${Math.round(volume)} fl oz`,
          payload: { volume, unit: 'fl_oz', source: SOURCE },
        })),
      ),
    // Nothing is stored for these three, and the count says so.
    importMindfulness: () => 0,
    importMenstruation: () => 0,
    importBasalBodyTemperature: () => 0,
  },
};
