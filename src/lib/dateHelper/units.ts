export const SECOND_MS = 1000;
export const MINUTE_MS = 60 * SECOND_MS;
/** For spans of time. A calendar day can have 23 or 25 of them: move between days with date-fns. */
export const HOUR_MS = 60 * MINUTE_MS;
