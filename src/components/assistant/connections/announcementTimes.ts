import { HOUR_MS } from '@/lib/dateHelper/units';

/** From then on new members find the outside assistants there from the first day. */
const CONNECTORS_SINCE = Date.parse('2026-10-15T00:00:00Z');
const FIRST_WEEK_MS = 7 * 24 * HOUR_MS;

export const startedBeforeConnectors = (startedAt?: string | null): boolean =>
  Date.parse(startedAt ?? '') < CONNECTORS_SINCE;

/** New members hear of it after their first week. */
export const isTimeToAnnounce = (startedAt?: string | null, now = Date.now()): boolean =>
  startedBeforeConnectors(startedAt) || now - Date.parse(startedAt ?? '') >= FIRST_WEEK_MS;
