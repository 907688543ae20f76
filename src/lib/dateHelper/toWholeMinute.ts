import { MINUTE_MS } from './units';

/** The nearest full minute; half a minute goes up. */
export const toWholeMinute = (time: number): number => Math.round(time / MINUTE_MS) * MINUTE_MS;
