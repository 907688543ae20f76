import { map, type Observable, of, switchMap } from 'rxjs';

import { dataFetchHasError, type DataFetchState, dataFetchSucceededWithValue } from '@/data/dataFetchState';
import type { ZonesModel } from '@/data/dbConfig/ZonesSchema';
import { findEntriesByTypesAndRangeQuery } from '@/data/logs/logQueries';
import { ZONE_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';

import { databaseZoneToUiZone } from './databaseZoneToUiZone';
import type { UiZone } from './UiZone';
import { getActiveZoneByPubIdQuery } from './zoneQueries';

type ZoneState = DataFetchState<UiZone>;

/** The zone with its logs as they come, change and go. It does not follow the zone's own row. */
export const zoneContentsObservable = (zone: ZonesModel): Observable<ZoneState> =>
  findEntriesByTypesAndRangeQuery(ZONE_HEALTH_LOG_TYPES, zone.rangeStart, zone.rangeEnd)
    .observe()
    .pipe(map((logs) => dataFetchSucceededWithValue(databaseZoneToUiZone(zone, logs))));

/** Each change of the row drops the logs of its old range. */
export const followZone = (
  zones: Observable<readonly ZonesModel[]>,
  missing: string,
): Observable<ZoneState> =>
  zones.pipe(
    switchMap(([zone]) => (zone ? zoneContentsObservable(zone) : of(dataFetchHasError<UiZone>(missing)))),
  );

export const zoneByIdObservable = (pubId: string): Observable<ZoneState> =>
  followZone(getActiveZoneByPubIdQuery(pubId).observe(), `Zone with ${pubId} not found`);
