import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { RecommendationType } from '@/data/gql/enums';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useCoachHabitOffer } from './useCoachHabitOffer';

withStandIn();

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
  const { result } = renderHook(() => useCoachHabitOffer(recommendation), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await act(() => result.current?.accept());
  expect(tell.mock.lastCall).toEqual([{ text1 }]);
});
