/*
 * Takes useMetricHistory through a first load, a failed and a repeated loadMore, a refresh with a
 * new value and a refresh that fails. The steps build on one another: the later ones expect the
 * two pages that the earlier ones have loaded.
 */
import { ApolloProvider } from '@apollo/client';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { cacheClient } from '@/data/backend/cacheClient';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { TrendMetric } from '@/data/gql/enums';
import { WeightCheckInImportMutation } from '@/data/health/graphql/WeightCheckInImportMutation';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { withStandIn } from '@test/withStandIn';

import { useMetricHistory } from './useMetricHistory';

const standIn = withStandIn();

test('a value that came meanwhile shows after a refresh, and the older periods stay', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // The hook reads through Apollo, and its date comes from useFocusEffect, which needs the
  // navigation around it.
  const { result } = renderHook(() => useMetricHistory({ metric: TrendMetric.WeightAvg, duration: '7d' }), {
    wrapper: ({ children }) => (
      <ApolloProvider client={cacheClient}>
        <NavigationContainer>{children}</NavigationContainer>
      </ApolloProvider>
    ),
  });
  const days = () => result.current.timePeriods.flatMap(({ values }) => values);
  // Three periods of seven days with a point for each day: 3 × 7 = 21. The second page makes it
  // 42.
  await waitFor(() => expect(days()).toHaveLength(21));
  // Fails a single time, so the next loadMore gets through. loadMore itself does not reject; the
  // failure shows only in its flag.
  standIn().fail({ on: 'MetricHistory', status: 502, times: 1 });
  await act(() => result.current.loadMore());
  expect(result.current.hasFetchingMoreFailed).toBe(true);
  await act(() => result.current.loadMore());
  await waitFor(() => expect(days()).toHaveLength(42));
  expect(result.current.hasFetchingMoreFailed).toBe(false);

  const dataPoints = [{ clientDate: getTodaysDateFormatted(), value: 151 }];
  // Goes through another client than the one the hook reads from, so it takes the refresh to bring
  // 151 into view.
  await graphqlRequestClient.request(WeightCheckInImportMutation, { dataPoints });
  await act(() => result.current.refresh());
  await waitFor(() => expect(result.current.timePeriods[0]?.values.at(-1)?.value).toBe(151));
  expect(days()).toHaveLength(42);

  // Unlike loadMore, refresh passes the failure on. The 42 days stay because the cache is written
  // only after an answer.
  standIn().fail({ on: 'MetricHistory', code: 'INTERNAL_SERVER_ERROR' });
  await act(() => expect(result.current.refresh()).rejects.toThrow('INTERNAL_SERVER_ERROR'));
  expect(days()).toHaveLength(42);
});
