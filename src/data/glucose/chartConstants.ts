import { MINUTE_MS } from '@/lib/dateHelper/units';

/** In mg/dL. */
export const TARGET_GLUCOSE_RANGE_FROM = 70;
export const TARGET_GLUCOSE_RANGE_TO = 140;

/** The value of the points before the first reading of a series. */
export const FAKE_DATA_VALUE = -1;

/** The glucose of a zone counts from this long before its first log. */
export const ZONE_OFFSET = 30 * MINUTE_MS;
