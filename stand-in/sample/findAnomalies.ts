import { MINUTE_MS } from './calendar';
import type { GlucoseState } from './findGlucoseStates';
import { isMeal, type LogRecord } from './logRecord';

/** Spikes that no meal explains. */
export const findAnomalies = (states: GlucoseState[], logs: LogRecord[], dismissed: string[]) =>
  states
    .filter(
      ({ id, type, unroundedStartTime, peak }) =>
        type === 'spike' &&
        !dismissed.includes(id) &&
        !logs.some(
          (log) =>
            isMeal(log) &&
            log.state === 'active' &&
            log.timestamp > unroundedStartTime - 60 * MINUTE_MS &&
            log.timestamp < peak.time,
        ),
    )
    .map(({ id, startTime, peak }) => ({ id, type: 'RAPID_RISE', startTime, endTime: peak.time }));
