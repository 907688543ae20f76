import { CheckInCategory } from '@/data/gql/enums';

import { type ConfiguredCheckIn, isAnytime } from './ConfiguredCheckIn';

type CheckIns = readonly ConfiguredCheckIn[];

const byActiveAt = (one: ConfiguredCheckIn, other: ConfiguredCheckIn) => one.activeAt - other.activeAt;

/** While one rating is answered and still holds, the day's other ratings of that check-in stay hidden. */
const ratingsToShow = (ratings: CheckIns, now: number) =>
  ratings.filter(
    ({ checkInId, isComplete }) =>
      isComplete ||
      !ratings.some((other) => other.checkInId === checkInId && other.isComplete && other.expiresAt > now),
  );

/** Of several times of one reminder the member sees one: the last that is done, else the first that is due. */
function reminderToShow(occurrences: CheckIns, now: number): ConfiguredCheckIn | undefined {
  const inOrder = occurrences.toSorted(byActiveAt);
  return (
    inOrder.findLast(({ isComplete }) => isComplete) ??
    inOrder.find(({ activeAt }) => activeAt < now) ??
    inOrder[0]
  );
}

/** What is due, then what has no set time, then what comes later in the day. */
function bandOf(checkIn: ConfiguredCheckIn, now: number): number {
  if (isAnytime(checkIn)) return 1;
  return checkIn.activeAt < now ? 0 : 2;
}

/** The check-ins that the member sees on their day, in the order in which they see them. */
export function arrangeCheckInsOfDay(checkIns: CheckIns, now: number): ConfiguredCheckIn[] {
  const current = checkIns.filter(({ expiresAt }) => expiresAt >= now);
  const ratings = current.filter(({ category }) => category === CheckInCategory.Subjective);
  const others = current.filter(
    ({ category }) => category === CheckInCategory.Reminder || category === CheckInCategory.Suggestion,
  );
  const byCheckIn = new Map<string, ConfiguredCheckIn[]>();
  for (const occurrence of others)
    byCheckIn.set(occurrence.checkInId, [...(byCheckIn.get(occurrence.checkInId) ?? []), occurrence]);
  const reminders = [...byCheckIn.values()].flatMap((occurrences) => reminderToShow(occurrences, now) ?? []);

  return [...ratingsToShow(ratings, now), ...reminders].toSorted((one, other) => {
    const band = bandOf(one, now);
    return band - bandOf(other, now) || (band === 1 ? 0 : byActiveAt(one, other));
  });
}
