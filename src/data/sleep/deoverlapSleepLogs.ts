import type { LogsModel } from '@/data/dbConfig/LogsSchema';
import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';
import { stringToJson } from '@/data/logs/stringToJson';
import { HOUR_MS } from '@/lib/dateHelper/units';

/** From this moment on the backend itself sends one log a night. */
const NIGHTS_ARE_SINGLE_FROM = Date.UTC(2025, 3, 8);
const IN_BED_GAP_HOURS = 5;

type SleepLog = Pick<LogsModel, 'timestamp' | 'endTimestamp' | 'note' | 'payload'>;

const isInBed = ({ note }: SleepLog) => note?.includes('INBED') ?? false;
const endOf = ({ endTimestamp }: SleepLog) => endTimestamp ?? 0;
const durationOf = (log: SleepLog) => endOf(log) - log.timestamp;
const hasDetails = ({ payload }: SleepLog) => !!stringToJson<HealthLogPayload>(payload)?.sleepMetadata;

function overlap(current: SleepLog, other: SleepLog): boolean {
  const [first, second] = current.timestamp <= other.timestamp ? [current, other] : [other, current];
  const hoursBetween = Math.trunc((second.timestamp - endOf(first)) / HOUR_MS);
  return hoursBetween <= (isInBed(first) || isInBed(second) ? IN_BED_GAP_HOURS : 0);
}

/** Of the logs of one night: the longest time asleep, else the longest time in bed. */
function pickNight<L extends SleepLog>(group: readonly L[]): L | undefined {
  const longestFirst = [...group].sort(
    (one, other) => durationOf(other) - durationOf(one) || one.timestamp - other.timestamp,
  );
  return longestFirst.find((log) => !isInBed(log)) ?? longestFirst[0];
}

/** One sleep log a night, of those that end in the range. The logs come and go newest first. */
export function deoverlapSleepLogs<L extends SleepLog>(logs: readonly L[], from: number, to: number): L[] {
  const nights = logs.filter((log) => log.endTimestamp && endOf(log) >= from && endOf(log) <= to);
  if (nights.length < 2 || from >= NIGHTS_ARE_SINGLE_FROM || nights.every(hasDetails)) return nights;
  const groups: L[][] = [];
  for (const log of [...nights].sort((one, other) => one.timestamp - other.timestamp)) {
    const latest = groups.at(-1);
    if (latest?.some((member) => overlap(log, member))) latest.push(log);
    else groups.push([log]);
  }
  return groups.flatMap((group) => pickNight(group) ?? []).reverse();
}
