import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';

type Data = Record<string, unknown>;

/** All values of a message arrive as texts. */
const toInstant = (value: unknown) => {
  const instant = Number(value);
  return value !== undefined && value !== '' && Number.isFinite(instant) ? instant : undefined;
};

export type DataMessageKind = 'health_log_updated' | 'program_updated';

export function kindOf(data: Data): DataMessageKind | undefined {
  if (data.health_log_updated) return 'health_log_updated';
  return data.program_updated ? 'program_updated' : undefined;
}

/** The first and the last moment of the days that a changed log touches; today when the message does not say. */
export function daysOfChangedLog({ healthLogTimestamp, healthLogEndTimestamp }: Data): [Date, Date] {
  const start = startOfDay(toInstant(healthLogTimestamp) ?? Date.now());
  const end = healthLogTimestamp ? toInstant(healthLogEndTimestamp) : undefined;
  return [start, endOfDay(end ?? start)];
}
