import { HOUR_MS } from '@/lib/dateHelper/units';

/** How many hours a zone may reach past the end or before the start of its day. */
export const ZONE_EXTENDS_PAST_END_OR_START_TIME = 4;

/** A day's end, moved on so that a zone that runs over midnight lies within. */
export const extendEndTimeForZonesExtendedIntoNextDay = (time: Date | number): number =>
  Number(time) + ZONE_EXTENDS_PAST_END_OR_START_TIME * HOUR_MS;
