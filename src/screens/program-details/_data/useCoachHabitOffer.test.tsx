import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { RecommendationType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useCoachHabitOffer } from './useCoachHabitOffer';

withStandIn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// Steps is one of the member's habit loops, so the toast names it as replaced. Net carbs is not,
// so the same request ends in the plain "goal updated" message.
test.each([
  ['step_count', 'Replaced Steps with Sleep'],
  ['net_carbs', 'Sleep goal updated'],
])('a replacement of %s is told only when it was a habit loop', async (metricTypeToReplace, text1) => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const tell = jest.spyOn(Toast, 'show');
  const recommendation = {
    id: '1',
    type: RecommendationType.NewHabit,
    metadata: { metricType: 'sleep_duration', metricTypeToReplace, recommendedTargetValue: 25_200_000 },
  } as UserRecommendation;
  const { result } = renderHook(() => useCoachHabitOffer(recommendation), { wrapper });
  await act(() => result.current?.accept());
  expect(tell.mock.lastCall).toEqual([{ text1 }]);
});

// The member has 15 g and the coach recommends 18 g, which is looser for a limit. A new habit
// keeps 15, while an adjustment is meant as a change and sets 18.
test.each([
  [RecommendationType.NewHabit, 'Replace Steps with Total Saturated Fat at 15 g', 15],
  [RecommendationType.AdjustHabit, 'Change Total Saturated Fat to 18 g', 18],
])('%s: only a change that is meant loosens a target', async (type, text, target) => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // Gives the fat target without making it a habit loop, as the expected text "Replace Steps with"
  // shows.
  await changeHabits(() => [{ metric: 'total_saturated_fat', target: 15, priority: 4 }]);
  // Emptying the cache makes the hook start without habits, which the early press below depends
  // on.
  queryClient.clear();
  const recommendation = {
    id: '1',
    type,
    metadata: {
      metricType: 'total_saturated_fat',
      metricTypeToReplace: 'step_count',
      recommendedTargetValue: 18,
    },
  } as UserRecommendation;
  const { result } = renderHook(() => useCoachHabitOffer(recommendation), { wrapper });
  // Taken from the first render, so this function still closes over unknown habits even after the
  // text has caught up. The stored target must come out right all the same.
  const accept = result.current?.accept;
  await waitFor(() => expect(result.current?.text).toBe(text));
  // Pressed before the phone knew her habits.
  await act(() => accept?.());
  expect(await readPresentHabits()).toContainEqual(
    expect.objectContaining({ metricType: 'total_saturated_fat', targetValue: target }),
  );
});
