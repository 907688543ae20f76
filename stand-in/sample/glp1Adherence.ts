/*
 * Reports how regularly a member logs meals, takes doses and weighs in, and which dose comes next.
 * glp1Adherence collects the facts by day from the history and the check-ins, then passes them as
 * small functions to describe, which treats the three behaviors alike. That builds one cell per
 * expected day, and countStreaks reads the cells up to today. The dose map and doseStatus serve
 * both the dose behavior and the next dose.
 */
import type { Asker } from '../backend';
import type { Glp1AdherenceBehavior, Glp1AdherenceCell, Glp1NextDose } from '../types';
import { addDays, dayOf, daysBetween, HOUR_MS } from './calendar';
import { answersBetween, choiceOf, occurrencesOf } from './checkInDays';
import { isMeal } from './logRecord';

const DAYS_BACK = 56;
const DAYS_AHEAD = 7;
/**
 * A held dose keeps a streak alive, though it does not count as completed.
 */
const KEPT = ['COMPLETED', 'HELD'];

type Status = 'COMPLETED' | 'HELD' | 'MISSED' | 'NO_ACTIVITY';

interface Tracked {
  kind: string;
  streakUnit: string;
  cadence: 'DAILY' | 'WEEKLY';
  /** The days on which it is expected. */
  isExpected: (date: string) => boolean;
  /** What became of the day, if anything. */
  statusOf: (date: string) => Status | undefined;
  /** What a day without it is called. */
  gap: Status;
  milestoneValues: number[];
  /**
   * A reason marks the behavior as unavailable and empties its cells.
   */
  unavailableReason: string | null;
}

/**
 * Expects cells in order of date. COMPLETED, HELD, MISSED, COMPLETED, PENDING gives a longest
 * streak of 2 and a current one of 1, since a pending day neither adds to a run nor breaks it.
 */
function countStreaks(past: Glp1AdherenceCell[]) {
  let longest = 0;
  let run: Glp1AdherenceCell[] = [];
  for (const cell of past) {
    if (cell.status === 'PENDING') continue;
    run = KEPT.includes(cell.status) ? [...run, cell] : [];
    longest = Math.max(longest, run.length);
  }
  return { streakCount: run.length, longestStreakCount: longest, streakStartDate: run[0]?.date ?? null };
}

function describe(tracked: Tracked, from: string, today: string): Glp1AdherenceBehavior {
  const { cadence, gap, isExpected, kind, milestoneValues, statusOf, streakUnit, unavailableReason } =
    tracked;
  // Days on which nothing is expected get no cell, so a weekly dose can have a streak without the
  // days between breaking it.
  const cells = daysBetween(from, addDays(today, DAYS_AHEAD))
    .filter(isExpected)
    .map((date): Glp1AdherenceCell => {
      // The order matters: a later day is FUTURE whatever is known of it, and today stays PENDING
      // until something is recorded. An earlier empty day gets the gap status.
      const status = date > today ? 'FUTURE' : (statusOf(date) ?? (date === today ? 'PENDING' : gap));
      return {
        date,
        status,
        intensity: status === 'COMPLETED' ? 1 : 0,
        eventCount: status === 'COMPLETED' ? 1 : 0,
      };
    });
  // Today is included even while pending, so six completed days and an open today give a rate of
  // 6/7.
  const past = cells.filter(({ date }) => date <= today);
  const completedCount = past.filter(({ status }) => status === 'COMPLETED').length;
  return {
    kind,
    isAvailable: !unavailableReason,
    unavailableReason,
    cadence,
    streakUnit,
    ...countStreaks(past),
    nextOccurrenceDate: cells.find(({ date }) => date > today)?.date ?? null,
    completedCount,
    expectedCount: past.length,
    rate: past.length ? completedCount / past.length : 0,
    milestoneValues,
    trend: null,
    cells: unavailableReason ? [] : cells,
  };
}

/** How the member keeps up with meals, doses and weigh-ins, and when the next dose is. */
export function glp1Adherence(asker: Asker, start: string | null) {
  const { history: read, now } = asker;
  const history = read();
  const { zone } = history;
  const today = dayOf(now(), zone);
  const earliest = addDays(today, -DAYS_BACK);
  // No start, or one more than 56 days back, gives the earliest day, and a start in the future
  // gives today. The dates are compared as strings.
  const from = !start || start < earliest ? earliest : start < today ? start : today;

  // A set, so several meals on one day count once. Days are those of the member's time zone.
  const daysWithMeals = new Set(
    history.activeLogs().flatMap((log) => (isMeal(log) ? dayOf(log.timestamp, zone) : [])),
  );
  const weights = history.weights();
  // Holds one dose per date; a later one on the same date would replace the earlier. The days
  // ahead are needed for the cadence and the next dose.
  const doses = new Map(
    daysBetween(from, addDays(today, DAYS_AHEAD)).flatMap((date) =>
      occurrencesOf(asker, date)
        .filter(({ checkInId }) => checkInId === 'glp1-medication')
        .map((occurrence) => [date, occurrence] as const),
    ),
  );
  // Keyed by the scheduled check-in, which is how doseStatus gets from a date through its dose to
  // the answer.
  const answers = new Map(
    answersBetween(asker, from, today)
      .filter(({ questionId }) => questionId === 'glp1-dose')
      .map(({ numericAnswer, scheduledCheckInId }) => [scheduledCheckInId, numericAnswer]),
  );
  // An answer of 1 is completed, -1 is held and any other number is missed. Without a numeric
  // answer the status stays open, and describe settles it.
  const doseStatus = (date: string): Status | undefined => {
    const answer = answers.get(doses.get(date)?.scheduledCheckInId);
    if (typeof answer !== 'number') return undefined;
    return answer === 1 ? 'COMPLETED' : answer === -1 ? 'HELD' : 'MISSED';
  };
  // Read off the schedule: doses both today and tomorrow mean daily, anything else weekly. The
  // milestones depend on it too.
  const isDaily = doses.has(today) && doses.has(addDays(today, 1));
  const weighIns = choiceOf(asker, today).find(({ checkInId }) => checkInId === 'weight');

  const behaviors = [
    describe(
      {
        kind: 'FOOD_LOGGING',
        streakUnit: 'DAYS',
        cadence: 'DAILY',
        isExpected: () => true,
        statusOf: (date) => (daysWithMeals.has(date) ? 'COMPLETED' : undefined),
        gap: 'NO_ACTIVITY',
        milestoneValues: [3, 7, 14, 30, 60, 90],
        unavailableReason: null,
      },
      from,
      today,
    ),
    describe(
      {
        kind: 'MEDICATION_DOSES',
        streakUnit: 'DOSES',
        cadence: isDaily ? 'DAILY' : 'WEEKLY',
        isExpected: (date) => doses.has(date),
        statusOf: doseStatus,
        gap: 'MISSED',
        milestoneValues: isDaily ? [3, 7, 14, 30] : [2, 4, 8, 12],
        unavailableReason: doses.size ? null : 'Add your dose schedule to track this.',
      },
      from,
      today,
    ),
    describe(
      {
        kind: 'WEIGH_INS',
        streakUnit: 'WEIGH_INS',
        cadence: 'DAILY',
        isExpected: () => true,
        statusOf: (date) => (weights.has(date) ? 'COMPLETED' : undefined),
        gap: 'NO_ACTIVITY',
        milestoneValues: [3, 7, 14, 30],
        unavailableReason: weighIns ? null : 'Switch on the weigh-in check-in to track this.',
      },
      from,
      today,
    ),
  ];

  // A dose that was left out is over, though it was not taken.
  const isOver = (date: string) => ['HELD', 'MISSED'].includes(doseStatus(date) ?? '');
  // A dose completed today is still the next one for the rest of the day. Earlier days are not
  // considered, even when unanswered.
  const next = [...doses].find(([date]) => date >= today && !isOver(date));
  const nextDose = next && describeDose(next[0], next[1].activeAt, doseStatus(next[0]), now(), today);
  return {
    rangeStart: from,
    rangeEnd: today,
    generatedAt: new Date(now()).toISOString(),
    behaviors,
    nextDose,
  };
}

function describeDose(
  scheduledDate: string,
  dueAt: number,
  answer: Status | undefined,
  now: number,
  today: string,
): Omit<Glp1NextDose, 'medicationLabel'> {
  // A dose due today at 9:00 is DUE at 8:00 and OVERDUE at 10:00. This applies while there is no
  // answer.
  const open = scheduledDate > today ? 'UPCOMING' : dueAt < now ? 'OVERDUE' : 'DUE';
  return {
    scheduledAt: new Date(dueAt).toISOString(),
    scheduledDate,
    status: answer ? 'COMPLETED' : open,
    isActionable: !answer && dueAt - now <= 24 * HOUR_MS,
    checkInId: 'glp1-medication',
  };
}
