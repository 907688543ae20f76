/*
 * Runs the accept path of the habit card against the data functions, with the member already
 * following the habit at a better target than the recommended one. It checks the two effects that
 * matter together: her own target survives, and the recommendation still ends as completed. The
 * steps depend on their order, since the habit must be in place before the card is drawn.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import { getRecommendationsQuery } from '@/data/recommendations/getRecommendationsQuery';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { NewHabitRecommendationItem } from './NewHabitRecommendationItem';

// An open gate makes the card draw its 'Accept' button; a locked one would show the setup button
// in its place.
jest.mock('@/data/onboarding-tasks/useOnboardingNotCompletedGate', () => ({
  useOnboardingNotCompletedGate: () => ({ isGated: false }),
}));

withStandIn();

test('who accepts a habit that she follows with a better target keeps that, and is done with it', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // For saturated fat less is better, so 15 beats the recommended 18.
  await changeHabits(() => [{ metric: 'total_saturated_fat', target: 15, priority: 4 }]);
  const find = async () =>
    (await getRecommendationsQuery(true, true)).find(({ id }) => id === 'recommendation-saturated-fat')!;
  // `find` runs the query again at each call, so the later check sees the stored status and not
  // this object, which the card keeps as its prop.
  const recommendation = await find();
  expect(recommendation).toMatchObject({ status: 'ACTIVE', metadata: { recommendedTargetValue: 18 } });
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <NewHabitRecommendationItem recommendation={recommendation} />
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // Waiting for 15 g, with its non-breaking space, shows that the habits have loaded and that the
  // card offers 15 instead of 18. Only with that difference does accepting also set the status.
  await screen.findByText('15\u00A0g');
  fireEvent.press(screen.getByText('Accept'));
  // The status is written after the habit change has resolved, hence the polling.
  await waitFor(async () => expect((await find()).status).toBe('COMPLETED'));
  expect(await readPresentHabits()).toContainEqual(
    expect.objectContaining({ metricType: 'total_saturated_fat', targetValue: 15 }),
  );
});
