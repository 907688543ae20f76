/*
 * Turns the cells of an adherence behavior into a fixed row of dots and tells what the member can
 * do about it today. Today is the last cell that is not 'future', which makes the backend's day
 * count instead of the device clock. The status checks, the due dose and the row action rest on
 * that cell, and the track builder uses its date to cut off what lies ahead. The searches run from
 * the end, so the cells have to come oldest first.
 */
import { formatDate, parseDate, WEEKDAY_ABBREVIATED_FORMAT } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from './GLP1AdherenceSummary';

type Cell = Pick<GLP1AdherenceBehavior['cells'][number], 'date' | 'status'>;

export type GLP1OccurrenceStatus =
  | 'completed'
  | 'held'
  | 'missed'
  | 'no_activity'
  | 'due'
  | 'upcoming'
  | 'empty';

/** One dot of a track. */
export interface GLP1OccurrenceSlot {
  key: string;
  /** "yyyy-MM-dd"; null in front of the first occurrence. */
  date: string | null;
  status: GLP1OccurrenceStatus;
  label: string;
}

export const GLP1_OCCURRENCE_SLOT_COUNT = 8;

/**
 * A cell status without an entry here, such as 'future', gets no dot.
 */
const STATUS_OF_CELL: Partial<Record<string, GLP1OccurrenceStatus>> = {
  completed: 'completed',
  held: 'held',
  missed: 'missed',
  no_activity: 'no_activity',
  pending: 'due',
};

export const getGLP1AdherenceBehavior = (
  behaviors: readonly GLP1AdherenceBehavior[],
  kind: GLP1BehaviorKind,
) => behaviors.find((behavior) => behavior.kind === kind);

const findToday = (cells: readonly Cell[]) => cells.findLast(({ status }) => status !== 'future');

/** The backend's today: a summary of yesterday keeps telling of yesterday. */
export const getGLP1TodayClientDate = (cells: readonly Cell[]): string | null =>
  findToday(cells)?.date ?? null;

export const getGLP1BehaviorTodayStatus = ({ cells }: GLP1AdherenceBehavior): string | null =>
  findToday(cells)?.status ?? null;

/**
 * A held occurrence counts as done as well. Without a cell for today the status is null, and the
 * empty text stands in for it and matches neither.
 */
export const isGLP1BehaviorDoneToday = (behavior: GLP1AdherenceBehavior): boolean =>
  ['completed', 'held'].includes(getGLP1BehaviorTodayStatus(behavior) ?? '');

/**
 * A behavior that is not available is never due, even when its cell is pending.
 */
export const isGLP1BehaviorDueToday = (behavior: GLP1AdherenceBehavior): boolean =>
  behavior.isAvailable && getGLP1BehaviorTodayStatus(behavior) === 'pending';

/**
 * An earlier streak is enough to end the first run, even when completedCount is 0.
 */
export const isGLP1BehaviorFirstRun = ({
  completedCount,
  longestStreakCount,
}: GLP1AdherenceBehavior): boolean => !completedCount && !longestStreakCount;

/** The last occurrences and the next one, oldest first, always as many as the track has room for. */
export function buildGLP1OccurrenceTrack({
  cadence,
  cells,
  nextOccurrenceDate,
}: GLP1AdherenceBehavior): GLP1OccurrenceSlot[] {
  const today = getGLP1TodayClientDate(cells);
  const isDaily = cadence === 'daily';
  const labelOf = (date: string) =>
    date === today ? 'Today' : formatDate(parseDate(date), isDaily ? WEEKDAY_ABBREVIATED_FORMAT : 'M/d');

  // Days written as "yyyy-MM-dd" sort as text in calendar order, so <= compares them correctly.
  // The slice(-7) at the end runs after the unmapped cells are dropped, so it keeps the latest
  // seven real dots and leaves one place for the upcoming one.
  const tracked = cells
    .filter(({ date }) => !today || date <= today)
    .flatMap(({ date, status: cellStatus }): GLP1OccurrenceSlot[] => {
      const status = STATUS_OF_CELL[cellStatus];
      return status ? [{ key: date, date, status, label: labelOf(date) }] : [];
    })
    .slice(1 - GLP1_OCCURRENCE_SLOT_COUNT);
  const upcoming: GLP1OccurrenceSlot[] = nextOccurrenceDate
    ? [
        {
          key: nextOccurrenceDate,
          date: nextOccurrenceDate,
          status: 'upcoming',
          label: labelOf(nextOccurrenceDate),
        },
      ]
    : [];
  // This cannot fall below 0, as there are at most seven tracked dots and one upcoming. Three
  // tracked and one upcoming leave 4 empty slots.
  const emptyCount = GLP1_OCCURRENCE_SLOT_COUNT - tracked.length - upcoming.length;
  // Only a daily track with a tracked dot can name the days in front of it. With 4 empty slots the
  // shifts run from -4 to -1, ending on the day before the first dot. Other tracks leave these
  // labels blank.
  const first = isDaily && tracked[0]?.date;
  const empty = Array.from({ length: emptyCount }, (_, index): GLP1OccurrenceSlot => {
    // The weekdays run on without a gap.
    const label = first ? labelOf(shiftClientDate(first, index - emptyCount)) : '';
    // Empty slots have no date to serve as a key, so their position does.
    return { key: `empty-${index}`, date: null, status: 'empty', label };
  });
  return [...empty, ...tracked, ...upcoming];
}

export const hasGLP1TrackedOccurrences = (slots: readonly GLP1OccurrenceSlot[]): boolean =>
  slots.some(({ status }) => status !== 'empty' && status !== 'upcoming');

/** The day of the dose that the summary calls due. */
export function getDueGLP1DoseDate(behaviors: readonly GLP1AdherenceBehavior[]): string | null {
  const doses = getGLP1AdherenceBehavior(behaviors, 'medication_doses');
  return doses && isGLP1BehaviorDueToday(doses) ? getGLP1TodayClientDate(doses.cells) : null;
}

/** The latest dose that was neither taken nor held. */
export const getLatestMissedGLP1DoseDate = (behaviors: readonly GLP1AdherenceBehavior[]): string | null =>
  getGLP1AdherenceBehavior(behaviors, 'medication_doses')?.cells.findLast(({ status }) => status === 'missed')
    ?.date ?? null;

export type GLP1RowActionState =
  | 'unavailable'
  | 'done_today'
  | 'due_today'
  | 'off_schedule'
  | 'schedule_only';

export function getGLP1RowActionState(
  behavior: GLP1AdherenceBehavior,
  canLogNow: boolean,
): GLP1RowActionState {
  // The order matters: the check for done does not look at isAvailable, so an unavailable behavior
  // has to be caught first.
  if (!behavior.isAvailable) return 'unavailable';
  if (isGLP1BehaviorDoneToday(behavior)) return 'done_today';
  if (isGLP1BehaviorDueToday(behavior)) return 'due_today';
  return canLogNow ? 'off_schedule' : 'schedule_only';
}

/** The longest streak worth a celebration that was reached between two counts. */
export const findCrossedGLP1Milestone = (
  previous: number,
  current: number,
  milestones: readonly number[],
): number | null => {
  // The lower end is excluded and the upper included: going from 6 to 7 crosses a milestone of 7,
  // while staying at 7 does not cross it again. A count that falls crosses none.
  const crossed = milestones.filter((milestone) => previous < milestone && milestone <= current);
  // Math.max of no numbers is -Infinity, hence the check for an empty list.
  return crossed.length ? Math.max(...crossed) : null;
};
