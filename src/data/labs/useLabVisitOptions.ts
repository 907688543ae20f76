/*
 * Turns the visits that have results into labelled options, led by one that stands for all visits.
 * The hook memoises the list on the fetched data; until that arrives it holds the leading option
 * alone.
 */
import { useMemo } from 'react';

import { formatDate } from '@/lib/dateHelper/formatDate';

import type { LabVisit } from './labRecords';
import { useGetAllVisitsWithResultsAvailable } from './useGetAllVisitsWithResultsAvailable';

export const ALL_VISITS = 'all';

export interface LabVisitOption {
  label: string;
  /** The visit's id, or `ALL_VISITS`. */
  value: string;
}

const dateLabel = ({ visitTimestamp }: LabVisit) =>
  visitTimestamp ? formatDate(visitTimestamp, 'MMM dd, yyyy') : 'N/A';

/** Newest first. Several visits of one day are numbered, so that no two labels are the same. */
export function getLabVisitOptions(visits: readonly LabVisit[] = []): LabVisitOption[] {
  // A visit without a time counts as 0 and so comes after the dated ones.
  const sorted = visits.toSorted((one, other) => (other.visitTimestamp ?? 0) - (one.visitTimestamp ?? 0));
  const options = sorted.map((visit) => {
    const date = dateLabel(visit);
    const sameDay = sorted.filter((other) => dateLabel(other) === date);
    // Two visits of one day get #1 and #2, the newer one #1, even when their types differ. Visits
    // without a time share the date label 'N/A' and are numbered among themselves in the same way.
    const number = sameDay.length > 1 ? ` #${sameDay.indexOf(visit) + 1}` : '';
    return { label: `${date} - ${visit.visitTypeLabel ?? 'Manual Import'}${number}`, value: visit.id };
  });
  return [{ label: 'All Lab Results', value: ALL_VISITS }, ...options];
}

export function useLabVisitOptions() {
  const { data, isLoading: initialLoadInProgress } = useGetAllVisitsWithResultsAvailable();
  return { visitOptions: useMemo(() => getLabVisitOptions(data), [data]), initialLoadInProgress };
}
