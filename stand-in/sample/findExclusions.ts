import type { Diary } from '../world';
import { HOUR_MS } from './calendar';
import type { LogRecord } from './logRecord';
import type { SampleDay } from './sampleDays';

/** The ranges that do not count: those that the member set aside, and those of logs that are left out. */
export function findExclusions(days: SampleDay[], logs: LogRecord[], diary: Diary) {
  const planned = days.flatMap(({ date, ignored }) =>
    ignored.map(([startTime, endTime], index) => ({ id: `${date}-ignored-${index}`, startTime, endTime })),
  );
  const set = [...planned, ...diary.exclusions].filter(({ id }) => !diary.dismissed.includes(id));
  return [
    ...set.map((exclusion) => ({ ...exclusion, type: 'excluded', childOfHealthLogId: null })),
    ...logs
      .filter(({ isExcludedFromGlucoseStats }) => isExcludedFromGlucoseStats)
      .map(({ pubId, timestamp, endTimestamp }) => ({
        id: `${pubId}-ignored`,
        startTime: timestamp,
        endTime: endTimestamp ?? timestamp + HOUR_MS,
        type: 'excluded',
        childOfHealthLogId: pubId,
      })),
  ];
}
