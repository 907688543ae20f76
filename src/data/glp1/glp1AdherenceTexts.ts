import {
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT,
  formatDate,
  MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT,
  parseDate,
} from '@/lib/dateHelper/formatDate';

import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from './GLP1AdherenceSummary';
import {
  type GLP1OccurrenceSlot,
  type GLP1OccurrenceStatus,
  isGLP1BehaviorDoneToday,
  isGLP1BehaviorDueToday,
  isGLP1BehaviorFirstRun,
} from './glp1OccurrenceTrack';

interface Labels {
  label: string;
  singular: string;
  plural: string;
  /** What begins a new streak. */
  restartNoun: string;
  cta: string;
  firstRunCta: string;
  offScheduleCta: string;
  /** Said as long as nothing was ever logged. */
  firstRunLine: string;
}

export const GLP1_ADHERENCE_LABELS: Readonly<Record<GLP1BehaviorKind, Labels>> = {
  food_logging: {
    label: 'Food',
    singular: 'day',
    plural: 'days',
    restartNoun: 'meal',
    cta: 'Log a meal',
    firstRunCta: 'Log first meal',
    offScheduleCta: 'Log a meal',
    firstRunLine: 'Log anything you eat today — that’s day 1.',
  },
  medication_doses: {
    label: 'Doses',
    singular: 'dose',
    plural: 'doses',
    restartNoun: 'dose',
    cta: 'Log dose',
    firstRunCta: 'Log first dose',
    offScheduleCta: 'Log extra dose',
    firstRunLine: 'Your first logged dose starts this streak.',
  },
  weigh_ins: {
    label: 'Weight',
    singular: 'weigh-in',
    plural: 'weigh-ins',
    restartNoun: 'weigh-in',
    cta: 'Add weigh-in',
    firstRunCta: 'Add first weigh-in',
    offScheduleCta: 'Log extra weigh-in',
    firstRunLine: 'A single weigh-in starts this one.',
  },
};

const SPOKEN: Readonly<Record<Exclude<GLP1OccurrenceStatus, 'empty'>, string>> = {
  completed: 'completed',
  held: 'held with clinician guidance',
  missed: 'missed',
  no_activity: 'not logged',
  due: 'due',
  upcoming: 'upcoming',
};

const nounFor = (kind: GLP1BehaviorKind, count: number): string =>
  GLP1_ADHERENCE_LABELS[kind][count === 1 ? 'singular' : 'plural'];

/** "Next dose Mon, Mar 3". A day on which something is due or done speaks for itself. */
export function getGLP1NextOccurrenceLine(behavior: GLP1AdherenceBehavior): string | null {
  const { isAvailable, kind, nextOccurrenceDate } = behavior;
  if (!isAvailable || !nextOccurrenceDate) return null;
  if (isGLP1BehaviorDueToday(behavior) || isGLP1BehaviorDoneToday(behavior)) return null;
  const which = isGLP1BehaviorFirstRun(behavior) ? 'First' : 'Next';
  const date = formatDate(parseDate(nextOccurrenceDate), ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT);
  return `${which} ${GLP1_ADHERENCE_LABELS[kind].singular} ${date}`;
}

export function getGLP1RowAccessibilityLabel(
  { kind, streakCount }: GLP1AdherenceBehavior,
  slots: readonly GLP1OccurrenceSlot[],
): string {
  const { label } = GLP1_ADHERENCE_LABELS[kind];
  const sentences = [
    `${label}, ${streakCount} ${nounFor(kind, streakCount)} streak`,
    ...slots.flatMap((slot) => (slot.status === 'empty' ? [] : `${slot.label} ${SPOKEN[slot.status]}`)),
  ];
  return `${sentences.join('. ')}.`;
}

/** What the member can reach next, or how a new streak begins. */
export function getGLP1StreakMotivation(behavior: GLP1AdherenceBehavior): string | null {
  const { cells, kind, longestStreakCount: best, milestoneValues, streakCount: streak } = behavior;
  const { firstRunLine, plural, restartNoun } = GLP1_ADHERENCE_LABELS[kind];
  if (streak > 0) {
    const missing = best - streak + 1;
    if (best > streak) return `${missing} more ${nounFor(kind, missing)} to beat your best`;
    const milestone = milestoneValues.find((value) => value > streak);
    if (!milestone) return 'Longest run yet — keep it rolling.';
    return `${milestone - streak} more to hit ${milestone} ${plural}`;
  }
  if (isGLP1BehaviorFirstRun(behavior)) return getGLP1NextOccurrenceLine(behavior) ? null : firstRunLine;
  const gap = cells.findLast(({ status }) => status === 'missed' || status === 'no_activity');
  if (!gap) return `One ${restartNoun} starts a new run.`;
  const date = formatDate(parseDate(gap.date), MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT);
  return `Missed ${date} — one ${restartNoun} restarts it.`;
}

export function getGLP1BestStreakLine({
  kind,
  longestStreakCount: best,
  streakCount,
}: GLP1AdherenceBehavior): string | null {
  return best > streakCount ? `Best so far ${best} ${nounFor(kind, best)}` : null;
}

export function getGLP1CadenceLabel({ cadence, isAvailable }: GLP1AdherenceBehavior): string {
  if (!isAvailable) return 'Not set up';
  return cadence === 'daily' ? 'Every day' : 'On your schedule';
}
