/*
 * Keeps one list of metrics per date and calls the listeners of that date after a changed list has
 * been stored. The list is set before the listeners run, so one that reads the day at once gets
 * the new list.
 */
import { replaceEqualDeep } from '@tanstack/react-query';

import type { GetDayAggregateMetricsQuery } from '@/data/gql/graphql';
import { createMemberMap } from '@/lib/memberStore';

export type DayAggregateMetric = GetDayAggregateMetricsQuery['getDayAggregateMetrics'][number];

type Listener = () => void;

const metricsByDate = createMemberMap<string, readonly DayAggregateMetric[]>('dayMetrics');
const listeners = new Map<string, Set<Listener>>();

const emit = (date: string) => listeners.get(date)?.forEach((listener) => listener());

/** The metrics of each day, as they came from the backend. */
export const DayMetricsStore = {
  /** Tells those who follow the day only when something has changed. */
  updateDayMetrics(date: string, metrics: readonly DayAggregateMetric[]): void {
    const known = metricsByDate.get(date);
    // Gives back `known` itself when both lists are deeply equal, so comparing identity below is
    // enough to skip the write and the calls.
    const next = replaceEqualDeep(known, metrics);
    if (next === known) return;
    metricsByDate.set(date, next);
    emit(date);
  },
  // Null means that nothing is stored for the day, unlike an empty list.
  getDayMetrics: (date: string) => metricsByDate.get(date) ?? null,
  subscribe(date: string, listener: Listener): () => void {
    const ofDate = listeners.get(date) ?? new Set();
    listeners.set(date, ofDate.add(listener));
    return () => void ofDate.delete(listener);
  },
};
