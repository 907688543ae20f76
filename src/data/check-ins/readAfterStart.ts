import type { Query } from '@tanstack/react-query';

const STALE_AFTER_MS = 5 * 60_000;
const STARTED_AT = Date.now();

/** What the phone has kept since an earlier start can lack the last answer that was given, so it is read again. */
export const readAfterStart = ({ state }: Pick<Query, 'state'>): number =>
  state.dataUpdatedAt < STARTED_AT ? 0 : STALE_AFTER_MS;
