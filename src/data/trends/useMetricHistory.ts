/*
 * Loads a metric's history page by page and gathers the pages in one entry of the Apollo cache,
 * the one that useQuery watches. loadMore and refresh read past the cache with another offset or
 * limit and write what they get into that entry, which brings the longer or newer list to the
 * screen. Another metric, duration or day makes a new input and with it an entry of its own.
 */
import { useQuery } from '@apollo/client/react';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { unlessRefused } from '@/data/backend/unlessRefused';
import type { TrendMetric } from '@/data/gql/enums';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { augmentTimePeriodsWithAdjacentValues } from './augmentTimePeriodsWithAdjacentValues';
import { MetricHistory } from './graphql/MetricHistory';
import { TRENDS_API_VERSION } from './metricKeys';
import {
  DURATION_VALUES_TO_DAYS,
  getAggregationDaysForDuration,
  type TrendsDuration,
} from './trendsDuration';
import { useUpdatingRelativeClientDate } from './useUpdatingRelativeClientDate';

const PERIODS_PER_PAGE = 3;

interface Options {
  metric: TrendMetric;
  duration: TrendsDuration;
}

/** A metric in periods of one length, the newest first. The ones before come on demand. */
export function useMetricHistory({ metric, duration }: Options) {
  const latestDate = useUpdatingRelativeClientDate(0);
  const aggregationDays = getAggregationDaysForDuration(duration);
  const input = useMemo(
    () => ({
      latestDate,
      timePeriodDays: DURATION_VALUES_TO_DAYS[duration],
      aggregationDays,
      metric,
      version: TRENDS_API_VERSION,
      limit: PERIODS_PER_PAGE,
      offset: 0,
    }),
    [aggregationDays, duration, latestDate, metric],
  );
  const { client, data, error, loading, refetch } = useQuery(MetricHistory, { variables: { input } });
  const history = data?.getMetricHistory;
  const timePeriods = useMemo(() => augmentTimePeriodsWithAdjacentValues(history?.data ?? []), [history]);
  const [fetchingMore, setFetchingMore] = useState(false);
  // Stands beside the state because it changes at once: a second loadMore before the next render
  // would still see fetchingMore as false and ask for the same page again.
  const isFetching = useRef(false);
  /** The periods whose older ones could not be loaded. */
  const [failedInput, setFailedInput] = useState<typeof input>();

  useEffect(() => {
    if (error) sendErrorReport(error, 'useMetricHistory');
  }, [error]);

  // Overrides limit or offset of the watched input. Without 'no-cache' the answer would also be
  // stored under these other variables, in an entry that useQuery does not watch.
  const read = useCallback(
    (periods: { limit?: number; offset?: number }) => {
      const variables = { input: { ...input, ...periods } };
      return unlessRefused(client.query({ query: MetricHistory, variables, fetchPolicy: 'no-cache' }));
    },
    [client, input],
  );

  /** Reads all periods that are on the phone again, so that the member keeps the place among them. */
  const refresh = useCallback(async () => {
    const query = { query: MetricHistory, variables: { input } };
    // Counted before the request for its limit and again after it. If loadMore has made 9 periods
    // out of 6 by then, the answer with 6 is not written, since it would cut off the last three.
    const countPeriods = () => client.cache.readQuery(query)?.getMetricHistory?.data.length;
    const limit = countPeriods();
    // Without periods in the cache, or with an empty history, there is no place to keep, and a
    // plain refetch will do.
    if (!limit) return refetch();
    const data = await read({ limit }).catch((failure: unknown) => {
      sendErrorReport(failure, 'useMetricHistory');
      throw failure;
    });
    // Older ones may have come meanwhile.
    if (countPeriods() === limit) client.cache.writeQuery({ ...query, data });
  }, [client, input, read, refetch]);

  async function loadMore(): Promise<void> {
    // The last period is the oldest. If no value comes before it, or there are no periods at all,
    // nothing older is asked for.
    if (loading || isFetching.current || !timePeriods.at(-1)?.previousValue) return;
    isFetching.current = true;
    setFetchingMore(true);
    setFailedInput(undefined);
    try {
      // The offset counts pages, not periods: 3 known periods give 1, 6 give 2. This needs pages
      // that came in full.
      const { getMetricHistory: older } = await read({ offset: timePeriods.length / PERIODS_PER_PAGE });
      // The member may look at another period by now: what came belongs to the one that asked.
      client.cache.updateQuery({ query: MetricHistory, variables: { input } }, (known) => {
        // Returning what is known leaves the list as it was. Otherwise the older periods go to the
        // end, as the newest come first.
        if (!known?.getMetricHistory || !older) return known;
        return { getMetricHistory: { ...older, data: [...known.getMetricHistory.data, ...older.data] } };
      });
    } catch (failure) {
      sendErrorReport(failure, 'useMetricHistory');
      // Holds the input itself instead of a flag: hasFetchingMoreFailed compares by identity, so
      // the failure no longer shows once the metric, duration or day changes.
      setFailedInput(input);
    } finally {
      isFetching.current = false;
      setFetchingMore(false);
    }
  }

  // An error counts as hasFailed only while there are no periods to show; with some at hand it is
  // just reported.
  return {
    metric,
    unit: history?.unit ?? null,
    timePeriods,
    initialising: loading,
    hasFailed: !!error && !timePeriods.length,
    fetchingMore,
    hasFetchingMoreFailed: failedInput === input,
    aggregationDays,
    loadMore,
    refresh,
  };
}
