/*
 * Keeps what a member answered to meal suggestions as one JSON text, grouped by day. Reading
 * accepts the current form and several older ones and turns them all into the same lists by date;
 * writing adds an answer to those lists and gives back the current form. The functions store
 * nothing themselves: the caller passes the old text in and keeps the new one.
 */
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { isRecord } from '@/lib/isRecord';

import { getSuggestedMealIdentity } from './getSuggestedMealIdentity';

const MAX_RESOLUTION_DAYS_KEPT = 4;

/** What the member did with a suggestion. */
interface SuggestionResolution {
  action: 'accepted' | 'dismissed';
  /**
   * Null only in older entries. The parser drops entries that have neither this nor a log id, so
   * one of the two is there to match by.
   */
  mealIdentity: string | null;
  /** Older versions of the app named the log in place of the meal. */
  legacySourceLogId: string | null;
  resolvedAt: number | null;
}

type ResolutionsByDate = Readonly<Record<string, readonly SuggestionResolution[]>>;

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null);

/**
 * Gives null for an entry that cannot be used, so that one bad entry is dropped while its
 * neighbours stay.
 */
function parseSuggestionResolution(value: unknown): SuggestionResolution | null {
  if (!isRecord(value)) return null;
  const { action, resolvedAt } = value;
  if (action !== 'accepted' && action !== 'dismissed') return null;
  const mealIdentity = textOrNull(value.mealIdentity);
  const legacySourceLogId = textOrNull(value.legacySourceLogId) ?? textOrNull(value.sourceLogId);
  if (mealIdentity === null && legacySourceLogId === null) return null;
  return {
    action,
    mealIdentity,
    legacySourceLogId,
    resolvedAt: typeof resolvedAt === 'number' ? resolvedAt : null,
  };
}

const parseSuggestionResolutions = (values: readonly unknown[]) =>
  values.map(parseSuggestionResolution).filter((resolution) => resolution !== null);

/** The forms of older versions hold one day only. */
function readOlderForm(stored: Record<string, unknown>): readonly SuggestionResolution[] {
  if (Array.isArray(stored.resolutions)) return parseSuggestionResolutions(stored.resolutions);
  // In this form the stored object is itself the one answer, with its action and sourceLogId
  // beside the date.
  const single = parseSuggestionResolution(stored);
  if (single) return [single];
  // A plain list of ids carries no action, so each id is read as dismissed.
  const logIds: unknown[] = Array.isArray(stored.logIds) ? stored.logIds : [];
  return parseSuggestionResolutions(logIds.map((sourceLogId) => ({ action: 'dismissed', sourceLogId })));
}

/**
 * Text that is broken or of an unknown form counts as no answers instead of throwing, and the next
 * answer then replaces it.
 */
function getSuggestionResolutionsByDate(text: string): ResolutionsByDate {
  let stored: unknown;
  try {
    stored = JSON.parse(text);
  } catch {
    return {};
  }
  if (!isRecord(stored)) return {};
  if (isRecord(stored.resolutionsByDate))
    return Object.fromEntries(
      Object.entries(stored.resolutionsByDate)
        .filter((day): day is [string, unknown[]] => Array.isArray(day[1]))
        .map(([date, values]) => [date, parseSuggestionResolutions(values)]),
    );
  return typeof stored.date === 'string' ? { [stored.date]: readOlderForm(stored) } : {};
}

/** What was done with the suggestions of a "yyyy-MM-dd" day. */
export const getSuggestionResolutions = (text: string, date: string): readonly SuggestionResolution[] =>
  getSuggestionResolutionsByDate(text)[date] ?? [];

/** The text to store once the member has logged or dismissed a suggestion of that day. */
export function resolveSuggestion(
  text: string,
  date: string,
  action: SuggestionResolution['action'],
  meal: FoodLogWithFoodItems,
  resolvedAt: number,
): string {
  const mealIdentity = getSuggestedMealIdentity(meal);
  const byDate = getSuggestionResolutionsByDate(text);
  // Removes an earlier answer for this meal, so it has one per day. Entries known by log id alone
  // have a null identity and stay.
  const others = (byDate[date] ?? []).filter((resolution) => resolution.mealIdentity !== mealIdentity);
  const resolution = { action, mealIdentity, legacySourceLogId: null, resolvedAt };
  // Days written as "yyyy-MM-dd" sort as text in date order. The newest four stay whatever their
  // resolvedAt, so an answer for a day older than four stored ones is itself cut.
  const latest = Object.entries({ ...byDate, [date]: [...others, resolution] })
    .sort(([one], [other]) => (one < other ? 1 : -1))
    .slice(0, MAX_RESOLUTION_DAYS_KEPT);
  return JSON.stringify({ resolutionsByDate: Object.fromEntries(latest) });
}

/**
 * An identity, where there is one, decides alone, so another log of the same meal is hidden too.
 * The log id counts only for entries without an identity.
 */
export const shouldHideSuggestedMeal = (
  resolutions: readonly SuggestionResolution[],
  meal: FoodLogWithFoodItems,
): boolean =>
  resolutions.some(({ legacySourceLogId, mealIdentity }) =>
    mealIdentity === null
      ? legacySourceLogId === meal.logId
      : mealIdentity === getSuggestedMealIdentity(meal),
  );
