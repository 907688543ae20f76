import { endOfDay } from 'date-fns/endOfDay';
import { combineLatest, map, type Observable } from 'rxjs';

import { findEntriesByTypesAndRangeQuery } from '@/data/logs/logQueries';
import { ZONE_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { databaseZoneToUiZone } from './databaseZoneToUiZone';
import { ZONE_EXTENDS_PAST_END_OR_START_TIME } from './extendEndTimeForZonesExtendedIntoNextDay';
import { listEachLogOnce } from './listEachLogOnce';
import type { UiZone } from './UiZone';
import { getActiveZonesByRangeQuery } from './zoneQueries';

const REACH = ZONE_EXTENDS_PAST_END_OR_START_TIME * HOUR_MS;

/** From where to where the zones of a "yyyy-MM-dd" day can lie. */
export function getReachOfZones(day: string): [from: number, to: number] {
  const date = parseDate(day);
  return [date.getTime() - REACH, endOfDay(date).getTime() + REACH];
}

/**
 * The zones that hold a log of the day, with all their logs, live. One that runs over midnight belongs to each
 * day on which something in it was logged. It pulls nothing.
 */
export function queryZonesOfDay$(day: string): Observable<UiZone[]> {
  const [from, to] = getReachOfZones(day);
  const [dayStart, dayEnd] = [from + REACH, to - REACH];
  return combineLatest([
    getActiveZonesByRangeQuery(from, to).observe(),
    findEntriesByTypesAndRangeQuery(ZONE_HEALTH_LOG_TYPES, from, to).observe(),
  ]).pipe(
    map(([zones, logs]) =>
      zones.flatMap((zone) => {
        const own = logs.filter(
          ({ timestamp }) => zone.rangeStart <= timestamp && timestamp <= zone.rangeEnd,
        );
        const isOfDay = own.some(({ timestamp }) => dayStart <= timestamp && timestamp <= dayEnd);
        return isOfDay ? databaseZoneToUiZone(zone, own) : [];
      }),
    ),
    map(listEachLogOnce),
  );
}
