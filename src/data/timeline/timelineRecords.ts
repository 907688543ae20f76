import { catchError, combineLatest, map, type Observable, of } from 'rxjs';

import type { DataFetchState } from '@/data/dataFetchState';
import type { UiEntry } from '@/data/entries/UiEntry';
import { queryEntriesByTypeAndRange$ } from '@/data/entries/useEntriesByTypeAndRange';
import { queryAnomaliesInRange$, type UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import { queryIgnoredGlucoseInRange$ } from '@/data/glucose/useIgnoredGlucoseInRange';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import { queryNightsOfDay$ } from '@/data/sleep/useAllSleepDataParamsForDay';
import type { UiZone } from '@/data/zones/UiZone';
import { queryZonesOfDay$ } from '@/data/zones/zonesOfDay';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import type { DayWindow } from './useDayWindow';

/** What both timelines of a day read on the phone. */
interface CommonRecords {
  /** The "yyyy-MM-dd" day of the records. Those of the day before stay until the new ones are all in. */
  date: string;
  anomalies: UiAnomaly[];
  sleep: SleepDataParams[];
  zones: UiZone[];
  waterIntake: UiEntry[];
  mindfulSessions: UiEntry[];
  lifestyleActivities: UiEntry[];
  reproductiveLogs: UiEntry[];
}

export interface DayRecords extends CommonRecords {
  ignoredGlucose: IgnoredGlucoseRange[];
}

interface WindowRecords extends CommonRecords {
  window: DayWindow;
}

/** What cannot be read leaves a gap, not an empty day. */
const orNone = <R>(records: Observable<R[]>): Observable<R[]> =>
  records.pipe(
    catchError((error) => {
      sendErrorReport(error, 'timelineRecords');
      return of([]);
    }),
  );

const valuesOf = <R>(states: Observable<DataFetchState<R[]>>) => states.pipe(map(({ value }) => value ?? []));

/** The logs that open no zone. */
const LOG_TYPES = ['WATER_INTAKE', 'MINDFUL_TIME', 'LIFESTYLE', 'REPRODUCTIVE'];

const observeCommonRecords = (
  date: string,
  [start, end]: DayWindow,
  zones: Observable<UiZone[]>,
): Observable<CommonRecords> =>
  combineLatest([
    orNone(valuesOf(queryAnomaliesInRange$(start, end))),
    orNone(queryNightsOfDay$(parseDate(date).getTime())),
    orNone(zones),
    orNone(queryEntriesByTypeAndRange$(LOG_TYPES, start, end)),
  ]).pipe(
    map(([anomalies, sleep, zones, logs]) => {
      const ofType = (type: string) => logs.filter((log) => log.type === type);
      return {
        date,
        anomalies,
        sleep,
        zones,
        waterIntake: ofType('WATER_INTAKE'),
        mindfulSessions: ofType('MINDFUL_TIME'),
        lifestyleActivities: ofType('LIFESTYLE'),
        reproductiveLogs: ofType('REPRODUCTIVE'),
      };
    }),
  );

/** All of a day, live. The range is where it begins and ends on this phone. */
export const observeDay = (date: string, range: DayWindow): Observable<DayRecords> =>
  combineLatest([
    observeCommonRecords(date, range, queryZonesOfDay$(date)),
    orNone(valuesOf(queryIgnoredGlucoseInRange$(...range, 'desc'))),
  ]).pipe(map(([records, ignoredGlucose]) => ({ ...records, ignoredGlucose })));

/** What the window of a day's glucose chart holds, live. Today's reaches back into yesterday. */
export const observeWindow = (date: string, window: DayWindow): Observable<WindowRecords> =>
  observeCommonRecords(
    date,
    window,
    combineLatest([queryZonesOfDay$(shiftClientDate(date, -1)), queryZonesOfDay$(date)]).pipe(
      map((days) => days.flat().filter(({ range }) => range[1] >= window[0])),
    ),
  ).pipe(map((records) => ({ ...records, window })));
