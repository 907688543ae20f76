/*
 * Decides which single lab prompt is due and words the one about results. Without a visit only the
 * invitation is possible; otherwise the newest visit is checked first for fresh results, then for
 * a reminder. Closing a prompt is recorded elsewhere: the flags are only read here.
 */
import { differenceInDays } from 'date-fns/differenceInDays';

import type { LabResultsProgress, LabVisit } from './labRecords';

export type LabsPromptType = 'discovery' | 'results_are_in' | 'time_for_another_test';

/** Which prompts the member has closed; those of a visit by its id, with the time in milliseconds. */
export interface LabsModalDisplayFlags {
  discovery_modal_seen: boolean;
  results_are_in_seen: Record<string, number>;
  time_for_another_test_seen: Record<string, number>;
}

export interface LabsPrompt {
  type: LabsPromptType;
  visitId?: string;
}

const FIRST_DAY_FOR_DISCOVERY = 5;
const RESULTS_ARE_NEWS_FOR_DAYS = 7;
const DAYS_BETWEEN_TESTS = 90;
const DAYS_SINCE_LAST_TEST_OR_SEEN_TRIGGER = 90;
const READY = ['results_available', 'results_completed'];

/**
 * Counts full days and compares strictly: 90 days and 23 hours are 90 full days, so not yet more
 * than 90.
 */
const isDaysAgo = (time: number, days: number) => differenceInDays(Date.now(), time) > days;

interface Situation {
  /** Oldest first. */
  visits: readonly Omit<LabVisit, 'visitTypeLabel'>[];
  flags: LabsModalDisplayFlags;
  daysFromFirstDayOfUsage: number;
}

/** What there is to say about the member's labs today, if anything. */
export function getLabsPrompt({ visits, flags, daysFromFirstDayOfUsage }: Situation): LabsPrompt | null {
  // Relies on the visits being sorted oldest first. Earlier visits are not looked at, even if
  // their results were never seen.
  const latest = visits.at(-1);
  if (!latest) {
    // Day 4 gives nothing, day 5 the invitation, and closing it once ends it for good.
    const isDue = daysFromFirstDayOfUsage >= FIRST_DAY_FOR_DISCOVERY && !flags.discovery_modal_seen;
    return isDue ? { type: 'discovery' } : null;
  }
  const { id: visitId, resultsTimestamp, status, visitTimestamp } = latest;
  // Without a results time there is no news, whatever the status says.
  const areResultsNews = !!resultsTimestamp && !isDaysAgo(resultsTimestamp, RESULTS_ARE_NEWS_FOR_DAYS);
  // Comes before the reminder, so a visit 95 days ago with results from 2 days ago announces the
  // results. The flag is kept by visit id, so a later visit is announced again.
  if (READY.includes(status) && areResultsNews && !flags.results_are_in_seen[visitId]) {
    return { type: 'results_are_in', visitId };
  }
  const lastReminder = flags.time_for_another_test_seen[visitId];
  const isTestDue = !!visitTimestamp && isDaysAgo(visitTimestamp, DAYS_BETWEEN_TESTS);
  // A visit without a recorded reminder may get one at once; after that, more than 90 days must
  // pass since the last.
  const mayRemind = !lastReminder || isDaysAgo(lastReminder, DAYS_SINCE_LAST_TEST_OR_SEEN_TRIGGER);
  return isTestDue && mayRemind ? { type: 'time_for_another_test', visitId } : null;
}

/** Results can arrive one by one. */
export function getResultsAreInModalCopy(progress?: LabResultsProgress | null) {
  if (!progress) {
    return {
      title: 'New lab results are available',
      subtitle: 'Open your lab results to see the latest markers that are ready.',
      button: 'See lab results',
    };
  }
  const { expectedCount, pendingCount, receivedCount } = progress;
  // The pending count alone decides. With 12 received, 40 expected and 28 pending, the text says
  // 12 of 40.
  return pendingCount > 0
    ? {
        title: 'Some of your results are in',
        subtitle: `${receivedCount} of ${expectedCount} lab markers are ready. We'll keep updating as the rest arrive.`,
        button: 'See available results',
      }
    : {
        title: 'Your results are in',
        subtitle: 'Your lab results are done processing and are ready to view.',
        button: 'See lab results',
      };
}
