import { formattedDurationForMinutes } from '@/lib/dateHelper/durations';

/** "2:05". Seconds within a minute are written like minutes within an hour. */
export const formatSeconds = (seconds: number): string =>
  formattedDurationForMinutes(seconds, { useColonFormat: true });
