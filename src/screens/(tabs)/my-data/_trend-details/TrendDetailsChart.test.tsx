/*
 * Runs the chart with its real providers and data clients to check that a choice made in one
 * period carries over to the next. It signs in, imports two weeks of weights and hides the trend
 * with a press. Then it changes the duration and looks at the summary button again. The order
 * matters: the import needs the signed-in member, and the chart must find the weights when it
 * first loads.
 */
import { ApolloProvider } from '@apollo/client';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { subDays } from 'date-fns/subDays';

import { cacheClient } from '@/data/backend/cacheClient';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { TrendMetric } from '@/data/gql/enums';
import { WeightCheckInImportMutation } from '@/data/health/graphql/WeightCheckInImportMutation';
import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { withStandIn } from '@test/withStandIn';

import { TrendDetailsChart } from './TrendDetailsChart';
import { VisibleTimeRangeContext } from './VisibleTimeRangeContext';

withStandIn();
beforeAll(() => {
  Object.assign(performance, { clearMarks: jest.fn() });
});

test('a trend that the member has hidden stays hidden in another period', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // Today and the three days before it get 150, the ten earlier days 170. That one step is the
  // trend whose summary reads "4 days avg of 150 lbs".
  const dataPoints = Array.from({ length: 14 }, (_, daysAgo) => ({
    clientDate: getClientDate(subDays(Date.now(), daysAgo)),
    value: daysAgo < 4 ? 150 : 170,
  }));
  await graphqlRequestClient.request(WeightCheckInImportMutation, { dataPoints });
  const chart = (duration: TrendsDuration) => (
    <ApolloProvider client={cacheClient}>
      <QueryClientProvider client={queryClient}>
        <FeatureFlagsContextProvider>
          <NavigationContainer>
            <VisibleTimeRangeContext>
              <TrendDetailsChart duration={duration} metric={TrendMetric.WeightAvg} />
            </VisibleTimeRangeContext>
          </NavigationContainer>
        </FeatureFlagsContextProvider>
      </QueryClientProvider>
    </ApolloProvider>
  );
  const { rerender } = render(chart('14d'));
  // Looked up anew each time, because the renderer is mounted again for another duration and an
  // element found earlier would be out of date.
  const summary = () => screen.findByRole('button', { name: '4 days avg of 150 lbs' });
  // The press toggles, so the next check holds only if the trend was displayed from the start.
  fireEvent.press(await summary());
  expect(await summary()).not.toBeSelected();
  // The four days fit into seven as well, so the button keeps its name.
  rerender(chart('7d'));
  expect(await summary()).not.toBeSelected();
});
