/*
 * Watches the stored insights of one context and hands them to React as a fetch state.
 */
import isEqual from 'fast-deep-equal';
import { useMemo } from 'react';
import { distinctUntilChanged, map, of } from 'rxjs';

import { useDataFetchState } from '@/data/useDataFetchState';

import { getInsightsByContextQuery } from './insightQueries';
import type { InsightType } from './InsightType';
import { databaseInsightsToUiInsights, type UiInsight } from './UiInsight';

const NONE: UiInsight[] = [];

/** The stored insights about a meal or a day; none without a context. */
export function useGetInsightsByContext(type: InsightType, contextId: string | null) {
  // Memoized so that a render with the same type and context keeps its observable. The deep
  // comparison drops an emission whose mapped insights equal the previous ones.
  const insights = useMemo(
    () =>
      contextId
        ? getInsightsByContextQuery(type, contextId)
            .observe()
            .pipe(map(databaseInsightsToUiInsights), distinctUntilChanged(isEqual))
        : of(NONE),
    [contextId, type],
  );
  return useDataFetchState(insights, 'Error fetching insights: ');
}
