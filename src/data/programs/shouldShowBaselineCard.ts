import { differenceInDays } from 'date-fns/differenceInDays';

import type { BaselineStatus } from './baselineStatus';

/** Members who began earlier had another baseline. */
const FIRST_START = Date.parse('2025-08-31');
const DAYS_AFTER_SEEN = 7;
const DAYS_AFTER_COMPLETION = 28;

interface Member {
  /** ISO date-time. */
  startedAt?: string | null;
  /** When the member first saw the baseline complete. */
  seenTimestamp?: number;
}

/** The card stays until the member has seen the baseline complete, and for some days more. */
export function shouldShowBaselineCard(
  { complete, dateCompleted }: BaselineStatus,
  { startedAt, seenTimestamp }: Member,
  now = Date.now(),
): boolean {
  if (!startedAt || Date.parse(startedAt) < FIRST_START) return false;
  if (!complete) return true;
  if (seenTimestamp) return differenceInDays(now, seenTimestamp) < DAYS_AFTER_SEEN;
  return !dateCompleted || differenceInDays(now, Date.parse(dateCompleted)) < DAYS_AFTER_COMPLETION;
}
