import { BIOMARKERS } from './biomarkers';
import { addDays, dayOf, HOUR_MS, startOfDay } from './calendar';
import type { SampleMember } from './members';

/** Oldest first, as many as the biomarkers have values. The first was brought along from another doctor. */
const VISITS = [
  { id: 'lab-visit-1', daysAgo: 412, resultsAfter: 2, visitTypeLabel: null },
  { id: 'lab-visit-2', daysAgo: 86, resultsAfter: 5, visitTypeLabel: 'Expanded Panel' },
  { id: 'lab-visit-3', daysAgo: 15, resultsAfter: 4, visitTypeLabel: 'Expanded Panel' },
];

/** Counted from the day on which the member's sample days end, so that a visit keeps its date. */
export const labVisits = (
  { daysWithSensor, zone }: SampleMember,
  begun: number,
  /** In place of the time at which the results of the latest visit came. */
  newResultsAt?: number,
) =>
  daysWithSensor === 0
    ? []
    : VISITS.map(({ id, daysAgo, resultsAfter, visitTypeLabel }, index) => {
        const morning = (ago: number) => startOfDay(addDays(dayOf(begun, zone), -ago), zone) + 8.25 * HOUR_MS;
        return {
          id,
          status: 'results_completed',
          visitTimestamp: morning(daysAgo),
          resultsTimestamp: (index === VISITS.length - 1 && newResultsAt) || morning(daysAgo - resultsAfter),
          visitTypeLabel,
        };
      });

export type SampleVisit = ReturnType<typeof labVisits>[number];

export const labResults = (visits: SampleVisit[]) =>
  visits.flatMap(({ id: visitId, visitTimestamp, visitTypeLabel }, visit) =>
    BIOMARKERS.flatMap(({ key, unit, range: [labLowerBound, labUpperBound], values }) => {
      const value = values[visit];
      if (value === null || value === undefined) return [];
      const isText = typeof value === 'string';
      return {
        id: `${visitId}-${key}`,
        type: key,
        value: isText ? -1 : value,
        unit,
        visitId,
        timestamp: new Date(visitTimestamp).toISOString(),
        labLowerBound,
        labUpperBound,
        labQualitative: isText ? value : null,
        metadata: null,
        status: 'final',
        source: visitTypeLabel ? 'lab' : 'manual',
        visitTypeLabel,
      };
    }),
  );
