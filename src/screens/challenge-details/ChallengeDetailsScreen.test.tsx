import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { AppState, type AppStateStatus } from 'react-native';

import { ForegroundEntitlementRefresh } from '@/app/ForegroundEntitlementRefresh';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';
import { JoinChallenge } from '@/data/challenges/graphql/JoinChallenge';
import { doLogin } from '@/data/start-up/doLogin';
import { createStack } from '@/navigation/core/createStack';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { ChallengeDetailsScreen } from './ChallengeDetailsScreen';

let now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => now });
const asked = () => standIn().requests.filter(({ name }) => name === 'GetChallengeAdherenceById').length;

const listeners = new Set<(state: AppStateStatus) => void>();
// Keeps the subscribers in a set, so turn can play a change of app state to them.
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) => act(() => listeners.forEach((listener) => listener(state)));

const Stack = createStack();

test('details that stay open move on with the days, from before the challenge too', async () => {
  atTime(now);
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
  const before = asked();

  // 18 June plus 36 days is 24 July, which the day card has to show as Day 11.
  now = addDays(now, 36).getTime();
  atTime(now);
  turn('background');
  turn('active');
  expect(await screen.findByText('Day 11')).toBeOnTheScreen();
  // Needs an adherence entry for the chosen day; without one the card shows an explanatory
  // sentence instead.
  expect(await screen.findByText('Not met', {}, { timeout: 5000 })).toBeOnTheScreen();
  expect(asked()).toBeGreaterThan(before);
});
