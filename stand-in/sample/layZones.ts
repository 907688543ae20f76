import type { HealthLogType } from '../types';
import { HOUR_MS, MINUTE_MS } from './calendar';
import type { LogRecord } from './logRecord';
import { type Span } from './sketchDay';

const LENGTH_MS = 2 * HOUR_MS;
const LONGEST_MS = 4 * HOUR_MS;

/** A window of glucose response, named after the log that opened it. */
export interface ZoneRange {
  pubId: string;
  range: Span;
  logs: LogRecord[];
}

export const zoneIdOf = ({ pubId }: Pick<LogRecord, 'pubId'>) => `zone-${pubId}`;

export const ZONE_TYPES = new Set<HealthLogType>(['FOOD', 'FOOD_WITH_MACROS', 'EXERCISE', 'NOTE']);

const makesZone = ({ type, state, isExcludedFromZone }: LogRecord) =>
  ZONE_TYPES.has(type) && state === 'active' && !isExcludedFromZone;

/** Lays a window around every meal, exercise and note. One that falls into a window joins it and makes it longer. */
export function layZones(logs: LogRecord[]): ZoneRange[] {
  const zones: ZoneRange[] = [];
  for (const log of logs.filter(makesZone).toSorted((one, other) => one.placedAt - other.placedAt)) {
    let index = zones.length;
    while (index > 0 && (zones[index - 1]?.range[0] ?? 0) > log.timestamp) index--;
    const next = zones[index]?.range[0] ?? Infinity;
    const [before] = zones.slice(index - 1, index);
    const end = Math.min(log.timestamp + LENGTH_MS, Math.round((next - MINUTE_MS) / MINUTE_MS) * MINUTE_MS);
    if (before && log.timestamp <= before.range[1]) {
      before.logs.push(log);
      const [start, presentEnd] = before.range;
      before.range = [start, Math.max(presentEnd, Math.min(end, start + LONGEST_MS))];
    } else {
      zones.splice(index, 0, {
        pubId: zoneIdOf(log),
        range: [log.timestamp, Math.max(end, log.timestamp)],
        logs: [log],
      });
    }
  }
  return zones;
}
