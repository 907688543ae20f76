import type { LabVisit } from '@/data/labs/labRecords';
import { formatDate } from '@/lib/dateHelper/formatDate';

/** The backend's two notes of one visit can differ by less than that. */
const SAME_VISIT_MS = 1000;

/** The visit before the current one. Others of the same day do not count: they are parts of one test. */
export function calculatePreviousVisitId(
  visits: readonly LabVisit[] = [],
  currentTimestamp?: number | null,
  currentVisitId?: string | null,
): string | null {
  if (!currentTimestamp) return null;
  const newestFirst = visits.toSorted(
    (one, other) => (other.visitTimestamp ?? 0) - (one.visitTimestamp ?? 0),
  );
  const current = newestFirst.findIndex(
    ({ id, visitTimestamp }) =>
      id === currentVisitId || Math.abs((visitTimestamp ?? 0) - currentTimestamp) < SAME_VISIT_MS,
  );
  if (current < 0) return null;
  const today = formatDate(currentTimestamp);
  const previous = newestFirst
    .slice(current + 1)
    .find(({ visitTimestamp }) => visitTimestamp && formatDate(visitTimestamp) !== today);
  return previous?.id ?? null;
}
