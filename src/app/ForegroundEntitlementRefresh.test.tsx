import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { AppState, type AppStateStatus, Text } from 'react-native';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { JoinChallenge } from '@/data/challenges/graphql/JoinChallenge';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { useGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { emitSumsChanged } from '@/data/logs/changedDays';
import { doLogin } from '@/data/start-up/doLogin';
import { delay } from '@/lib/promiseHelper';
import { createStack } from '@/navigation/core/createStack';
import { ChallengeDetailsScreen } from '@/screens/challenge-details/ChallengeDetailsScreen';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { ForegroundEntitlementRefresh } from './ForegroundEntitlementRefresh';

let now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => now });
const asked = (operation: string) => standIn().requests.filter(({ name }) => name === operation).length;

beforeEach(() => atTime(now));

/**
 * Holds the handlers that are subscribed at the moment. `remove` takes one out again, so views
 * that are gone no longer hear of a turn.
 */
const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));

/**
 * Draws nothing and only keeps the query in use. One stands before and one after the refresher, so
 * the single request does not hang on who hears of the return first.
 */
function CheckIns() {
  useCheckInsDataForProgramsSupportedTypes('2026-03-02');
  return null;
}

test('each return asks once for what several views show', async () => {
  await doLogin('ann@example.com', 'sample-password');
  render(
    <QueryClientProvider client={queryClient}>
      <CheckIns />
      <ForegroundEntitlementRefresh />
      <CheckIns />
    </QueryClientProvider>,
  );
  // Count 1 is the first load; 2 and 3 come from the returns that end the round before.
  for (const count of [1, 2, 3]) {
    await waitFor(() => expect(asked('GetCheckInsForUserV2')).toBe(count));
    // `waitFor` stops as soon as the count is reached. The pause gives a surplus request time to
    // show up.
    await act(() => delay(300));
    expect(asked('GetCheckInsForUserV2')).toBe(count);
    turn('background');
    turn('active');
  }
});

/**
 * The text appears once the first load has ended, which gives the test something to wait for.
 */
function Streaks() {
  const { isLoading } = useGLP1AdherenceSummary();
  return isLoading ? null : <Text>Known</Text>;
}

test('each change of the logs asks anew for what is made of them, also while an older question is under way', async () => {
  await doLogin('cleo@example.com', 'sample-password');
  render(
    <QueryClientProvider client={queryClient}>
      <ForegroundEntitlementRefresh />
      <Streaks />
    </QueryClientProvider>,
  );
  await screen.findByText('Known');
  // Late answers keep the question of the first change open while the second change comes. Were
  // the second joined to it, the count would stay at 2.
  standIn().fail({ on: 'GetGLP1AdherenceSummary', delayMs: 1000 });
  for (const count of [2, 3]) {
    act(() => emitSumsChanged());
    await waitFor(() => expect(asked('GetGLP1AdherenceSummary')).toBe(count));
  }
});

const Stack = createStack();

test('details that stay open move on with the days, from before the challenge too', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const challengeId = 'heart-month';
  await graphqlRequestClient.request(JoinChallenge, { input: { challengeId } });
  render(
    <QueryClientProvider client={queryClient}>
      <ForegroundEntitlementRefresh />
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            component={ChallengeDetailsScreen}
            initialParams={{ challengeId, status: 'upcoming' }}
            name="ChallengeDetails"
          />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await screen.findByText(/^Starts on/);
  // Taken once the details are on view, so that requests of the first load do not pass for later
  // ones.
  const before = asked('GetChallengeAdherenceById');

  // 36 days after 18 June is 24 July. "Day 11" then means that day 1 was 14 July, well after the
  // details were opened.
  now = addDays(now, 36).getTime();
  atTime(now);
  turn('background');
  turn('active');
  expect(await screen.findByText('Day 11')).toBeOnTheScreen();
  expect(await screen.findByText('Not met', {}, { timeout: 5000 })).toBeOnTheScreen();
  expect(asked('GetChallengeAdherenceById')).toBeGreaterThan(before);
});
